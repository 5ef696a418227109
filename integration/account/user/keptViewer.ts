import { RevudaOTTUser } from '../../../service-client'
import { RevudaStringValue } from '../../../service-client/types/values'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'

const KEPT_VIEWER_KEY = 'keptViewer'
/** Where an earlier release has kept the age limit alone. */
const FORMER_AGE_LIMIT_KEY = 'keptAgeLimit'
export const KEPT_VIEWER_KEYS = [KEPT_VIEWER_KEY, FORMER_AGE_LIMIT_KEY]

/** What the device remembers of its viewer until they sign out: only what the application itself reads. */
export interface KeptViewer {
  id: string
  householdId?: number
  externalId?: string
  settings: Record<string, string>
  /** The service has lost some of them. */
  isIncomplete?: boolean
}

const readSettings = ({ dynamicData = {} }: RevudaOTTUser) => {
  const settings: Record<string, string> = {}
  for (const key of Object.values(DynamicDataTypeEnum)) {
    const value = dynamicData[key]?.value
    if (value !== undefined) settings[key] = value
  }
  return settings
}

export const readKeptViewer = () => getCacheValue<KeptViewer>(KEPT_VIEWER_KEY, { id: '', settings: {} })

/** For the next load. What an earlier release has kept is too little to start with. */
export const readEarlierSettings = async (): Promise<KeptViewer | null> => {
  const kept = await readKeptViewer()
  if (kept) return kept
  const former = await getCacheValue<{ userId: string; age: string }>(FORMER_AGE_LIMIT_KEY, { userId: '', age: '' })
  return former && { id: former.userId, settings: { [DynamicDataTypeEnum.ageThreshold]: former.age } }
}

/**
 * A record without any settings tells nothing: the viewer has those of before. They also fill the gaps of later records,
 * which may have only what was chosen since, until the service knows all of them again. Returns whether it doesn't.
 */
export const restoreLostSettings = (user: RevudaOTTUser, earlier: KeptViewer | null): boolean => {
  if (!earlier || earlier.id !== user.id) return false
  const told = user.dynamicData ?? {}
  const isTold = (key: string) => Object.hasOwn(told, key)
  const areLost = earlier.isIncomplete || Object.keys(told).length === 0
  if (!areLost || Object.keys(earlier.settings).every(isTold)) return false
  user.dynamicData = { ...toUser(earlier).dynamicData, ...told }
  return true
}

/** Writes only what is new: the viewer is read again every few minutes. */
export const keepViewer = (user: RevudaOTTUser, earlier: KeptViewer | null, isIncomplete: boolean): void => {
  const { id, householdId, externalId } = user
  if (!id) return
  const viewer: KeptViewer = { id, householdId, externalId, settings: readSettings(user), isIncomplete }
  if (JSON.stringify(viewer) === JSON.stringify(earlier)) return
  setCacheValue(KEPT_VIEWER_KEY, viewer, KEPT_MS)
  void vordalGetLocalCache().removeItem(FORMER_AGE_LIMIT_KEY)
}

/** The viewer as a start needs them, while the service tells nothing. */
export const toUser = ({ id, householdId, externalId, settings }: KeptViewer): RevudaOTTUser => {
  const dynamicData = Object.fromEntries(
    Object.entries(settings).map(([key, value]) => [key, new RevudaStringValue({ value })]),
  )
  return Object.assign(new RevudaOTTUser({ externalId, dynamicData }), { id, householdId })
}
