import { appStore, EpgStore } from '@integration'

/** The guide's data. It is replaced whenever the category tree is built again. */
export const getEPGStore = (): EpgStore | undefined => {
  const page = appStore.rootStore?.guidePage
  return page instanceof EpgStore ? page : undefined
}
