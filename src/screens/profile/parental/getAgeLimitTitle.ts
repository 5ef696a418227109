import { appStore } from '@integration'
import { i18n } from '@/localization/i18n'

/** The limit is that of whoever is signed in, while the PINs are the household's. */
export const getAgeLimitTitle = (): string | undefined => {
  const { firstName, username } = appStore.userStore.userData ?? {}
  const name = firstName || username
  return (name && i18n.t('page.Parental.ageLimitOf', { name })) || i18n.t('page.Parental.viewingRestrictionsSmall')
}
