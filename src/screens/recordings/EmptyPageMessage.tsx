import { i18n } from '@/localization/i18n'
import type { Theme } from '@/ui/theme/Theme'
import { PageMessage } from '@/widgets/grid/PageMessage'

interface EmptyPageMessageProps {
  theme: Theme
  /** The list is empty because it could not be loaded. */
  hasFailed?: boolean | undefined
}

export const EmptyPageMessage = ({ theme, hasFailed }: EmptyPageMessageProps) => (
  <PageMessage
    theme={theme}
    text={i18n.t(hasFailed ? 'page.RecordingsList.loadFailed' : 'page.RecordingsList.emptyList')}
  />
)
