import { appStore } from '@integration'

/** Whether the page asks for the parental PIN. */
export const isLinkProtected = (link: string): boolean =>
  Boolean(appStore.rootStore?.getPage(link)?.parentalPinProtected)
