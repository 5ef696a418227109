import { type DetailsEntry, goToDetailsScreen } from '../../../details/entry/goToDetailsScreen'
import { conditionAssetRestricted } from '../../../parental/conditionAssetRestricted'
import { runWithParentalCheck } from '../../../parental/runWithParentalCheck'

/** Asks for the PIN first if `restrictedBy` is above the session's age level. */
export const openDetails = (restrictedBy: object, entry: DetailsEntry): void =>
  runWithParentalCheck({
    runOnCondition: () => conditionAssetRestricted(restrictedBy),
    onParentalCheckEnd: () => goToDetailsScreen(entry),
  })
