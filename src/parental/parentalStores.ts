/*
 * Looks up the parental stores anew at each call; those of the settings are undefined until their
 * page exists.
 */
import { appStore, type PageStore, ParentalControlStore } from '@integration'

export const getParentalPinStore = () => appStore.parentalPinStoreDepreciated

export const getSettingsStore = (): PageStore | undefined => appStore.rootStore?.settingsPage

export const getParentalControlStore = (): ParentalControlStore | undefined =>
  getSettingsStore()?.subpages.find(page => page instanceof ParentalControlStore)
