import {
  type LinkAsAsset,
  type MenuItem,
  type RailStoreV2,
  TypeOfApplicationLink,
  UIDAPresentationTypeEnum,
} from '../../../integration'
import { logger } from '../../logging/logger'
import { navigationServices } from '../../navigation/navigationServices'
import { openPage } from '../../navigation/openPage'
import { Screens } from '../../navigation/Screens'
import { openSystemLink } from '../../platform/links/openLink'

const openGrid = (menuItem: MenuItem) =>
  navigationServices.navigate(Screens.GridScreen, { menuItem, isMenuItem: false })

/** A press on a card that is a link. */
export const handlePressCategoryRail = ({ data: { linkItem } }: LinkAsAsset): void => {
  if (!linkItem) return
  const { typeOfAppLink, link, inAppLink = '' } = linkItem
  if (typeOfAppLink === TypeOfApplicationLink.grid) openGrid(linkItem)
  else if (typeOfAppLink !== TypeOfApplicationLink.external) openPage({ link: inAppLink })
  else openSystemLink(link, () => logger.error(new Error(`Unable to open link ${link}`)))
}

/** A press on a rail's "show more" card. */
export const handlePressShowMore = ({ showMoreItem, subtype }: Pick<RailStoreV2, 'showMoreItem' | 'subtype'>): void => {
  if (!showMoreItem) return
  if (subtype === UIDAPresentationTypeEnum.npvr) openPage({ link: showMoreItem.inAppLink ?? '' })
  else if (showMoreItem.typeOfAppLink === TypeOfApplicationLink.grid) openGrid(showMoreItem)
}
