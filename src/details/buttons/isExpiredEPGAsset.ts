import { Program, UIDAPresentationTypeEnum } from '../../../integration'
import { ONE_DAY_MILLISECONDS } from '../../localization/time'
import type { DetailsContext } from '../DetailsRoute'

const WEEK_MS = 7 * ONE_DAY_MILLISECONDS
/** Fixed at start, so that no button is disabled while the viewer looks at it. */
const EPG_CUT_OFF = Date.now() - WEEK_MS

/** A programme opened from the guide or the zapper that is too old for any action. */
export const isExpiredEPGAsset = (asset: unknown, context: DetailsContext | undefined): boolean =>
  asset instanceof Program &&
  (context === UIDAPresentationTypeEnum.epg || context === UIDAPresentationTypeEnum.zapper) &&
  asset.catchUpAirDate.startDate < EPG_CUT_OFF
