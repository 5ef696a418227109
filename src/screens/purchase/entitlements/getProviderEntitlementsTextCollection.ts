import { i18n } from '@/localization/i18n'

export const getProviderEntitlementsTextCollection = (providerName: string) => {
  const text = (field: string) => i18n.fromData(`modal.providerEntitlements.${providerName}.${field}`) ?? ''
  return {
    howDoAccess: text('howDoAccess'),
    notEntitledUser: text('notEntitledUser'),
    title: text('title'),
    pairDevice: text('pairDevice'),
    scanQR: text('scanQR'),
    goDirectlyTo: text('goDirectlyTo'),
    enterCode: text('enterCode'),
  }
}
