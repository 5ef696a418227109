import { FocusableGroups } from '@/focus/FocusableGroups'

const { appsRail, gamesRail, linksRail } = FocusableGroups

export const AppGameRailFocusableIds = {
  appsRail: { group: appsRail, id: appsRail },
  gamesRail: { group: gamesRail, id: gamesRail },
  linksRail: { group: linksRail, id: linksRail },
}
