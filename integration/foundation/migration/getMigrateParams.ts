import { firstValue } from '../client/firstValue'
import { getJson } from '../client/getJson'
import { maskSecrets } from '../privacy/mask'

/** The viewer's settings as the earlier set-top-box software kept them. */
export interface MigratedSettings {
  /** Language of the sound, then of the subtitles. */
  pl_aud_lang_p1?: string
  pl_subt_lang_p1?: string
  ui_language?: string
  /** "UHD" stands for the "4k" quality. */
  stream_quality?: string
}

/** Never fails. An empty record means that the settings are not known: apply nothing, and ask again next time. */
export const getMigrateParams = async (baseUrl: string, deviceId: string): Promise<MigratedSettings> => {
  try {
    return (await firstValue(getJson<MigratedSettings>(`${baseUrl}/settings/${encodeURIComponent(deviceId)}`))) ?? {}
  } catch (error) {
    console.error(maskSecrets(error))
    return {}
  }
}
