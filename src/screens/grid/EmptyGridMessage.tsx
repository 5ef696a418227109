import { i18n } from '@/localization/i18n'
import type { Theme } from '@/ui/theme/Theme'
import { PageMessage } from '@/widgets/grid/PageMessage'

interface EmptyGridMessageProps {
  theme: Theme
  /** The grid is empty because it couldn't be loaded. It is asked for again until it is there. */
  hasFailed: boolean
}

export const EmptyGridMessage = ({ theme, hasFailed }: EmptyGridMessageProps) => (
  <PageMessage theme={theme} text={i18n.t(hasFailed ? 'page.Settings.loadFailed' : 'page.Grid.emptyList')} />
)
