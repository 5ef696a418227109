import { RevudaOTTUser } from '../../../service-client'
import { RevudaStringValue } from '../../../service-client/types/values'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'

const KEPT_VIEWER_KEY = 'keptViewer'
/** Where an earlier release has kept the age limit alone. */
const FORMER_AGE_LIMIT_KEY = 'keptAgeLimit'
export const KEPT_VIEWER_KEYS = [KEPT_VIEWER_KEY, FORMER_AGE_LIMIT_KEY]

const { ageThreshold, language, audioLanguage, subtitleLanguage, interestLastUpdate } = DynamicDataTypeEnum

/** Only the operator sets the others. */
const STORED_BY_APPLICATION: readonly string[] = [
  ageThreshold,
  language,
  audioLanguage,
  subtitleLanguage,
  interestLastUpdate,
]

/** What the device remembers of its viewer until they sign out: only what the application itself reads. */
export interface KeptViewer {
  id: string
  householdId?: number
  externalId?: string
  settings: Record<string, string>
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
  return former && { id: former.userId, settings: { [ageThreshold]: former.age } }
}

const isOperators = (key: string) => !STORED_BY_APPLICATION.includes(key)

/**
 * While the service has lost the viewer's settings, those of before count. They are lost when none are left, or when
 * several are gone and with them all of the operator's: the application may have stored the others since.
 */
export const restoreLostSettings = (user: RevudaOTTUser, earlier: KeptViewer | null): void => {
  if (!earlier || earlier.id !== user.id) return
  const told = Object.keys(user.dynamicData ?? {})
  const missing = Object.keys(earlier.settings).filter(key => !told.includes(key))
  const hasOnlyNewOnes = missing.length > 1 && missing.some(isOperators) && !told.some(isOperators)
  if (told.length === 0 || hasOnlyNewOnes) user.dynamicData = { ...toUser(earlier).dynamicData, ...user.dynamicData }
}

/** Writes only what is new: the viewer is read again every few minutes. */
export const keepViewer = (user: RevudaOTTUser, earlier: KeptViewer | null): void => {
  const { id, householdId, externalId } = user
  if (!id) return
  const viewer: KeptViewer = { id, householdId, externalId, settings: readSettings(user) }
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
