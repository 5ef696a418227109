import { useRef, useState } from 'react'
import {
  addCachedPurchaseToPlayable,
  analyticsEvents,
  checkProductPriceStatus,
  type PurchaseResult,
  PurchaseStates,
  type VodAsset,
} from '../../../../../integration'
import { userActionEvents } from '../../../../analytics/userActionEvents'
import { navigateToPlayerFromDetails } from '../../../../details/detailsStore'
import { focusNavigation } from '../../../../focus/manager/focusNavigation'
import { useRunOnMount } from '../../../../hooks/useRunOnMount'
import { i18n } from '../../../../localization/i18n'
import { logger } from '../../../../logging/logger'
import { navigationServices } from '../../../../navigation/navigationServices'
import { Screens } from '../../../../navigation/Screens'
import { useIsStillShown } from '../../../../parental/pin/useIsStillShown'
import { useMockTvodPurchaseResponseState } from '../../../../stores/mockData/useMockData'
import { getDevtoolsEnabled } from '../../../../stores/useDevtoolsFlag'
import { getRentedAsset } from '../getRentedAsset'
import { getPurchaseResponseData, type PurchaseResponseData, PurchaseState } from '../PurchaseState'

const FAILED: PurchaseResult = { state: PurchaseStates.error }

const rent = async (asset: VodAsset, rentOptionIndex: number): Promise<PurchaseResult> => {
  const option = asset.rents[rentOptionIndex]
  // A rejection is the viewer's cancel in the global error. Nothing has been paid then.
  const result = option ? await option.rent().catch(() => FAILED) : FAILED
  await addCachedPurchaseToPlayable(asset).catch(logger.error)
  return result
}

const openPaymentPage = (link: string) =>
  navigationServices.navigate(Screens.RedirectScreen, {
    link,
    title: i18n.t('page.Purchase.noPaymentMethodFound'),
    subtitle: i18n.t('page.Purchase.scanQR'),
    onBack: () => focusNavigation({ navCallback: () => navigationServices.pop(2) }),
  })

export const useRentPurchase = (rentOptionIndex: number) => {
  const [{ status, code }, setOutcome] = useState<PurchaseResponseData>({ status: PurchaseState.pin })
  const { mockResponse } = useMockTvodPurchaseResponseState()
  const isStillShown = useIsStillShown()
  const asset = getRentedAsset()
  /** From the start of a rent until its answer asks for the PIN again. */
  const isTaken = useRef(false)
  const unconfirmedAsset = useRef<VodAsset>(undefined)
  const hasLeft = useRef(false)

  // The payment may have gone through nevertheless, and the details below must not offer the title again.
  const checkUnconfirmed = () => {
    if (unconfirmedAsset.current) checkProductPriceStatus(unconfirmedAsset.current).catch(logger.error)
  }
  useRunOnMount(() => () => {
    hasLeft.current = true
    checkUnconfirmed()
  })

  const onRent = async () => {
    if (!asset || isTaken.current) return
    isTaken.current = true
    userActionEvents.sendAnalytics({
      action: analyticsEvents.UserActionType.buyTry,
      data: { param1: String(asset.id), param2: analyticsEvents.MediaType.vod },
    })
    setOutcome({ status: PurchaseState.processing })

    const mock = getDevtoolsEnabled() ? mockResponse : undefined
    const outcome = getPurchaseResponseData(mock ?? (await rent(asset, rentOptionIndex)))
    const leadsNowhere = outcome.status === PurchaseState.redirect && !outcome.redirectUrl
    setOutcome(leadsNowhere ? { ...outcome, status: PurchaseState.error } : outcome)
    isTaken.current = outcome.status !== PurchaseState.pin
    if (outcome.status !== PurchaseState.success) {
      unconfirmedAsset.current = asset
      if (hasLeft.current) checkUnconfirmed()
    }

    if (!isStillShown()) return
    if (outcome.redirectUrl) openPaymentPage(outcome.redirectUrl)
    else if (outcome.status === PurchaseState.success)
      navigateToPlayerFromDetails({ asset, startPosition: { type: 'BEGINNING' }, replace: true })
  }

  return {
    onRent,
    purchaseState: status,
    errorCode: code,
    disabled: status === PurchaseState.processing,
    showPinpad: status === PurchaseState.pin || status === PurchaseState.processing,
    showStatus: status === PurchaseState.pending || status === PurchaseState.error,
  }
}
