import { i18n } from '../../localization/i18n'
import type { Theme } from '../../ui/theme/Theme'
import { PageMessage } from '../../widgets/grid/PageMessage'

/** Also for a failed load, which the rail reports as an empty list. Opening the page again repeats it. */
export const EmptyGridMessage = ({ theme }: { theme: Theme }) => (
  <PageMessage theme={theme} text={i18n.t('page.Grid.emptyList')} />
)
