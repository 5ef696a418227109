import { type ButtonData, DetailsButtonsTypes } from '@/details/buttons/DetailsButton'
import { createBackButtonData } from '@/details/buttons/purchaseButtons'
import { detailsStore } from '@/details/detailsStore'
import { i18n } from '@/localization/i18n'
import { isTV } from '@/platform/device'

const createRetryButton = (): ButtonData => ({
  type: DetailsButtonsTypes.single,
  title: i18n.t('page.Error.tryAgain'),
  onPress: detailsStore.reload,
})

/** A television gets a Back button where the loaded, or failed, details would have nothing to hold the focus. */
export const getShownButtons = (): [name: string, data: ButtonData][] => {
  const { buttonsData, areButtonsLoading, asset } = detailsStore
  if (detailsStore.hasFailed) return [['retry', createRetryButton()]]
  const buttons = Object.entries(buttonsData ?? {}).filter(([, data]) => data)
  const hasStreamList = detailsStore.isMosaic && asset !== undefined
  const needsBack = isTV && !areButtonsLoading && !hasStreamList && buttons.every(([, { disabled }]) => disabled)
  return needsBack ? [...buttons, ['back', createBackButtonData()]] : buttons
}
