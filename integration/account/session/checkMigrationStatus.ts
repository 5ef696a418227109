import { stores } from '../../container'
import { qelLogger } from '../../foundation/client/qelLogger'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { getMigrateParams, type MigratedSettings } from '../../foundation/migration/getMigrateParams'
import { MigrateOperation, sendMigrationEvent } from '../../foundation/migration/sendMigrationEvent'
import { maskSecrets } from '../../foundation/privacy/mask'
import { toBoolean } from '../../foundation/utils/toBoolean'
import { getFormatedMacAddress } from './getFormatedMacAddress'
import type { LoginStore } from './LoginStore'

/** The operator hasn't moved this household to the application yet. */
const blockHousehold = (store: LoginStore) => {
  const { userStore, appParamsStore, dmsStore } = stores
  const { breloProxy, wrongAppAnalyticsUrl, deviceFamilyId, isSTBMigrationOperation } = dmsStore.dms ?? {}
  store.blockMigration(breloProxy)
  void sendMigrationEvent(MigrateOperation.ACCESS_BLOCKED, {
    wrongAppAnalyticsUrl,
    subscriptionCode: userStore.userData?.externalId,
    brand: String(appParamsStore.params.deviceAttributes?.brandId ?? ''),
    family: String(deviceFamilyId ?? ''),
    isSTBMigrationOperation,
  })
}

const applyLanguages = async (settings: MigratedSettings) => {
  const { localizationStore } = stores
  if (!localizationStore.languagesList?.length) await localizationStore.getLanguageList()
  const { languagesList = [], defaultLanguage } = localizationStore
  const findCode = (name: 'migrationKey' | 'playerMigrationKey', key?: string) =>
    (key && languagesList.find(language => language[name] === key)?.code) || defaultLanguage
  const displayLanguage = findCode('migrationKey', settings.ui_language)
  const audioLanguage = findCode('playerMigrationKey', settings.pl_aud_lang_p1)
  const subtLanguage = findCode('playerMigrationKey', settings.pl_subt_lang_p1)
  await localizationStore.updateLanguages(displayLanguage, audioLanguage, subtLanguage)
  return { displayLanguage, audioLanguage, subtLanguage }
}

const applyBitrate = ({ stream_quality: quality }: MigratedSettings) => {
  const table = stores.dmsStore.dms?.bitrateLimitationManagement.localVqSettings
  if (!table || !quality) return undefined
  const bitrate = table[quality === 'UHD' ? '4k' : quality]?.top_range_bitrate
  void stores.userStore.setBitrate(bitrate)
  return bitrate
}

export const checkMigrationStatus = async (store: LoginStore) => {
  const { userStore, appParamsStore, dmsStore } = stores
  store.isUserMigrationBlock = false
  const isDone = await store.getSTBMigrationFlag()
  const isChecked = featureEnabler.variation('USER_MIGRATION_CHECK')
  const { stbMigrationUrl } = dmsStore.dms ?? {}
  const mac = appParamsStore.params.silentLoginParams?.macLan
  qelLogger('checkMigrationStatus', { stbMigrationUrl, mac, isChecked, isDone })
  if (store.isAnonymous || !isChecked) return

  const migratedFlag = userStore.getFromDynamicData(DynamicDataTypeEnum.migratedFlag)
  if (migratedFlag && !toBoolean(migratedFlag)) {
    blockHousehold(store)
    return
  }
  if (!stbMigrationUrl || !mac || isDone) return

  const settings = await getMigrateParams(stbMigrationUrl, getFormatedMacAddress(mac))
  qelLogger('get settings', settings)
  // The request failed: without the mark, the next check asks again.
  if (Object.keys(settings).length === 0) return
  try {
    const languages = await applyLanguages(settings)
    qelLogger('apply settings', { ...languages, bitrate: applyBitrate(settings) })
    await userStore.loadUserData()
    await store.setSTBMigrationFlag()
  } catch (error) {
    // No reason to break off a start or a sign-in: without the mark, the next one tries again.
    console.warn(maskSecrets(error))
  }
}
