import { useIsFocused } from '@react-navigation/native'
import { reaction, when } from 'mobx'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  addCachedPurchaseToPlayable,
  analyticsEvents,
  appStore,
  type Episode,
  type Movie,
  PurchaseErrors,
  type PurchaseResult,
  PurchaseStates,
  type VodAsset,
} from '../../../../../integration'
import { userActionEvents } from '../../../../analytics/userActionEvents'
import { navigateToPlayerFromDetails } from '../../../../details/detailsStore'
import { followPendingPurchase, refreshPurchase } from '../../../../details/followPendingPurchase'
import { ErrorType } from '../../../../errors/ErrorType'
import { errorStore } from '../../../../errors/errorStore'
import { focusNavigation } from '../../../../focus/manager/focusNavigation'
import { useRunOnMount } from '../../../../hooks/useRunOnMount'
import { i18n } from '../../../../localization/i18n'
import { ONE_MINUTE_MILLISECONDS } from '../../../../localization/time'
import { logger } from '../../../../logging/logger'
import { navigationServices } from '../../../../navigation/navigationServices'
import { Screens } from '../../../../navigation/Screens'
import { useIsStillShown } from '../../../../parental/pin/useIsStillShown'
import { useMockTvodPurchaseResponseState } from '../../../../stores/mockData/useMockData'
import { getDevtoolsEnabled } from '../../../../stores/useDevtoolsFlag'
import { getRentedAsset } from '../getRentedAsset'
import { getPurchaseResponseData, type PurchaseResponseData, PurchaseState } from '../PurchaseState'

/** Long enough to outlast the restart of the application layer, which comes before the welcome screen. */
const SIGN_OUT_NOTICE_MS = 15_000

/** Later, the viewer is told that the payment is on its way. Its answer may come, or be lost. */
const USUAL_ANSWER_MS = 20_000

const FAILED: PurchaseResult = { state: PurchaseStates.error }

const rent = async (asset: VodAsset, rentOptionIndex: number): Promise<PurchaseResult> => {
  const option = asset.rents[rentOptionIndex]
  // A rejection is the viewer's cancel in the global error. Nothing has been paid then.
  const result = option ? await option.rent().catch(() => FAILED) : FAILED
  await addCachedPurchaseToPlayable(asset).catch(logger.error)
  return result
}

/** The welcome screen is about to take this one's place, and with it the reason. */
const explainSignOut = async (code: string) => {
  await when(() => appStore.loginStore.isAnonymous, { timeout: ONE_MINUTE_MILLISECONDS })
  errorStore.addError({
    type: ErrorType.ActionCanNotBeCompleted,
    errorTitle: i18n.fromData(`customer.purchase.error.${code}`),
    popup: { timeout: SIGN_OUT_NOTICE_MS },
  })
}

const openPaymentPage = (link: string) =>
  navigationServices.navigate(Screens.RedirectScreen, {
    link,
    title: i18n.t('page.Purchase.noPaymentMethodFound'),
    subtitle: i18n.t('page.Purchase.scanQR'),
    onBack: () => focusNavigation({ navCallback: () => navigationServices.pop(2) }),
  })

const playRented = (asset: Movie | Episode) =>
  navigateToPlayerFromDetails({ asset, startPosition: { type: 'BEGINNING' }, replace: true })

export const useRentPurchase = (rentOptionIndex: number) => {
  const [{ status, code }, setOutcome] = useState<PurchaseResponseData>({ status: PurchaseState.pin })
  const { mockResponse } = useMockTvodPurchaseResponseState()
  const isStillShown = useIsStillShown()
  const isFocused = useIsFocused()
  const asset = getRentedAsset()
  /** From the start of a rent until its answer asks for the PIN again. */
  const isTaken = useRef(false)
  const unconfirmedAsset = useRef<VodAsset>(undefined)
  const hasLeft = useRef(false)

  // The payment may have gone through nevertheless, and the details below must not offer the title again.
  const checkUnconfirmed = () => {
    if (unconfirmedAsset.current) void refreshPurchase(unconfirmedAsset.current)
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
    const slowAnswer = setTimeout(() => {
      addCachedPurchaseToPlayable(asset).catch(logger.error)
      setOutcome({ status: PurchaseState.pending })
    }, USUAL_ANSWER_MS)
    const outcome = getPurchaseResponseData(mock ?? (await rent(asset, rentOptionIndex)))
    clearTimeout(slowAnswer)
    const leadsNowhere = outcome.status === PurchaseState.redirect && !outcome.redirectUrl
    setOutcome(leadsNowhere ? { ...outcome, status: PurchaseState.error } : outcome)
    isTaken.current = outcome.status !== PurchaseState.pin
    if (outcome.status !== PurchaseState.success) {
      unconfirmedAsset.current = asset
      if (hasLeft.current) checkUnconfirmed()
    }

    if (outcome.code === PurchaseErrors.accessTokenNotPassed) explainSignOut(outcome.code).catch(logger.error)

    if (!isStillShown()) return
    if (outcome.redirectUrl) openPaymentPage(outcome.redirectUrl)
    else if (outcome.status === PurchaseState.success) playRented(asset)
  }

  const onPendingPurchaseEnd = useEffectEvent((decided: Movie | Episode) => {
    if (decided.isPurchased) {
      setOutcome({ status: PurchaseState.success })
      if (isStillShown()) playRented(decided)
    } else if (status === PurchaseState.pending) {
      setOutcome({ status: PurchaseState.error })
    }
  })
  // Also after an error: the answer can have got lost on the way of a payment that succeeds.
  const isWaiting = status === PurchaseState.pending || status === PurchaseState.error
  useEffect(() => {
    if (!asset || !isFocused || !isWaiting) return
    const stopFollowing = followPendingPurchase()
    const stopWatching = reaction(
      () => asset.isPurchasePending,
      isPending => !isPending && onPendingPurchaseEnd(asset),
    )
    return () => {
      stopFollowing()
      stopWatching()
    }
  }, [asset, isFocused, isWaiting])

  return {
    onRent,
    purchaseState: status,
    errorCode: code,
    disabled: status === PurchaseState.processing,
    showPinpad: status === PurchaseState.pin || status === PurchaseState.processing,
    showStatus: isWaiting,
  }
}
