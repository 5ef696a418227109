import { type LinkAsAsset, type RailStoreV2, TypeOfApplicationLink, UIDAPresentationTypeEnum } from '@integration'
import { logger } from '@/logging/logger'
import { openMenuItem } from '@/pages/openMenuItem'
import { openPage } from '@/pages/openPage'
import { openOtherTitle } from '@/parental/openedScreens'
import { openSystemLink } from '@/platform/links/openLink'

/** A press on a card that is a link. */
export const handlePressCategoryRail = ({ data: { linkItem } }: LinkAsAsset): void => {
  if (!linkItem) return
  const { typeOfAppLink, link } = linkItem
  if (typeOfAppLink !== TypeOfApplicationLink.external) openMenuItem(linkItem)
  else openSystemLink(link, () => logger.error(new Error(`Unable to open link ${link}`)))
}

/** A press on a rail's "show more" card. */
export const handlePressShowMore = ({ showMoreItem, subtype }: Pick<RailStoreV2, 'showMoreItem' | 'subtype'>): void => {
  if (!showMoreItem) return
  if (subtype === UIDAPresentationTypeEnum.npvr) openPage({ link: showMoreItem.inAppLink ?? '' })
  else if (showMoreItem.typeOfAppLink === TypeOfApplicationLink.grid) openOtherTitle(() => openMenuItem(showMoreItem))
}
