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

/** Where nothing else can be pressed, missing offers can be asked for again, and a television's focus gets a Back button. */
export const getShownButtons = (): [name: string, data: ButtonData][] => {
  const { buttonsData, areButtonsLoading, asset } = detailsStore
  if (detailsStore.hasFailed) return [['retry', createRetryButton()]]
  const buttons = Object.entries(buttonsData ?? {}).filter(([, data]) => data)
  const hasStreamList = detailsStore.isMosaic && asset !== undefined
  const isIdle = !areButtonsLoading && !hasStreamList && buttons.every(([, { disabled }]) => disabled)
  if (isIdle && detailsStore.areOffersMissing) return [...buttons, ['retry', createRetryButton()]]
  return isIdle && isTV ? [...buttons, ['back', createBackButtonData()]] : buttons
}
