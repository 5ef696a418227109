import { FocusableGroups } from '../../../focus/FocusableGroups'
import { DEFAULT_FOCUSABLE } from '../../../focus/knownFocusables'

const { offlineButtons, appsRail, gamesRail, linksRail } = FocusableGroups

export const OfflineFocusableIds = {
  errorButton: { group: offlineButtons, id: DEFAULT_FOCUSABLE },
  appsRail: { group: appsRail, id: appsRail },
  gamesRail: { group: gamesRail, id: gamesRail },
  linksRail: { group: linksRail, id: linksRail },
}
