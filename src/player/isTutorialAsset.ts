import { appStore } from '@integration'

export const isTutorialAsset = (assetId: number | undefined): boolean =>
  assetId !== undefined && assetId === Number(appStore.dms?.tutorialVideoAssetId)
