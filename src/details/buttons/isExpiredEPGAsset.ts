import { getShownTime, Program, UIDAPresentationTypeEnum } from '@integration'
import { ONE_DAY_MILLISECONDS } from '@/localization/time'
import type { DetailsContext } from '../DetailsRoute'

const WEEK_MS = 7 * ONE_DAY_MILLISECONDS

/** A programme opened from the guide or the zapper that is too old for any action. */
export const isExpiredEPGAsset = (asset: unknown, context: DetailsContext | undefined): boolean =>
  asset instanceof Program &&
  (context === UIDAPresentationTypeEnum.epg || context === UIDAPresentationTypeEnum.zapper) &&
  asset.catchUpAirDate.startDate < getShownTime() - WEEK_MS
