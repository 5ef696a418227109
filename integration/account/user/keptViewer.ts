import { RevudaOTTUser } from '../../../service-client'
import { RevudaStringValue } from '../../../service-client/types/values'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'

export const KEPT_VIEWER_KEY = 'keptViewer'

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

/** Writes only what is new: the viewer is read again every few minutes. */
export const keepViewer = (user: RevudaOTTUser, earlier: KeptViewer | null): void => {
  const { id, householdId, externalId } = user
  if (!id) return
  const viewer: KeptViewer = { id, householdId, externalId, settings: readSettings(user) }
  if (JSON.stringify(viewer) !== JSON.stringify(earlier)) setCacheValue(KEPT_VIEWER_KEY, viewer, KEPT_MS)
}

/** The viewer as a start needs them, while the service tells nothing. */
export const toUser = ({ id, householdId, externalId, settings }: KeptViewer): RevudaOTTUser => {
  const dynamicData = Object.fromEntries(
    Object.entries(settings).map(([key, value]) => [key, new RevudaStringValue({ value })]),
  )
  return Object.assign(new RevudaOTTUser({ externalId, dynamicData }), { id, householdId })
}
