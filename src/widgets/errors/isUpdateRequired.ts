import { appStore } from '@integration'

/** The operator has ended the start, because this version is too old. For observers. */
export const isUpdateRequired = (): boolean => appStore.isForceUpdate && !appStore.isReady
