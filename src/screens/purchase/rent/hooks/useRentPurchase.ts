/*
 * Runs one rent from the accepted PIN to playback or an error, and tells RentSteps which parts to
 * show. onRent sends the order and maps the answer to an outcome: a link opens the payment page, a
 * success starts the player. While the outcome is redirect or pending, an effect watches the
 * asset's purchase flags and ends the rent from there. The ordered ref ties these together: it
 * blocks a second order and has the details refreshed when the focus leaves.
 */
import {
  abandonOrder,
  addCachedPurchaseToPlayable,
  analyticsEvents,
  type Episode,
  type Movie,
  type PurchaseResult,
  PurchaseStates,
  type VodAsset,
} from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { userActionEvents } from '@/analytics/userActionEvents'
import { navigateToPlayerFromDetails } from '@/details/detailsStore'
import { expectPaymentElsewhere, followPurchase, refreshPurchase } from '@/details/followPurchase'
import { useStableCallback } from '@/hooks/useStableCallback'
import { i18n } from '@/localization/i18n'
import { logger } from '@/logging/logger'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'
import { useMockTvodPurchaseResponseState } from '@/stores/mockData/useMockData'
import { getRentedAsset } from '../getRentedAsset'
import { getPurchaseResponseData, type PurchaseResponseData, PurchaseState } from '../PurchaseState'

/** Later, the viewer is told that the payment is on its way. */
const USUAL_ANSWER_MS = 20_000

/**
 * Also used when the index matches no rent option, so that case ends in the error state instead of
 * throwing.
 */
const FAILED: PurchaseResult = { state: PurchaseStates.error }

const rent = async (asset: VodAsset, rentOptionIndex: number): Promise<PurchaseResult> => {
  const option = asset.rents[rentOptionIndex]
  // The viewer was asked before this screen opened.
  if (asset.isPaymentOverdue) await abandonOrder(asset)
  // A rejection is the viewer's cancel in the global error. Nothing has been paid then.
  const result = option ? await option.rent().catch(() => FAILED) : FAILED
  // Runs after a failed rent too. Its own failure is logged and leaves the result as it was.
  await addCachedPurchaseToPlayable(asset).catch(logger.error)
  return result
}

const toOutcome = (asset: VodAsset, result: PurchaseResult): PurchaseResponseData => {
  const outcome = getPurchaseResponseData(result)
  // A redirect without a link has no page to open. It becomes an error and keeps its code.
  const isDeadEnd = outcome.status === PurchaseState.redirect && !outcome.redirectUrl
  if (isDeadEnd) return { ...outcome, status: PurchaseState.error }
  // The answer got lost, and the order may be paid.
  const isOpen = outcome.status === PurchaseState.error && asset.isPurchasePending
  // An error while the asset still counts as pending is shown as pending, and its code is dropped.
  return isOpen ? { status: PurchaseState.pending } : outcome
}

/** Has the details below show the order at once, whether it was answered or not. */
const showOrder = async (asset: VodAsset) => {
  await addCachedPurchaseToPlayable(asset).catch(logger.error)
  await refreshPurchase(asset)
}

const openPaymentPage = (link: string) =>
  navigationServices.navigate(Screens.RedirectScreen, {
    link,
    title: i18n.t('page.Purchase.noPaymentMethodFound'),
    subtitle: i18n.t('page.Purchase.scanQR'),
    // Takes two screens off the stack at once: the payment page and the purchase screen below it.
    onBack: () => navigationServices.pop(2),
  })

const playRented = (asset: Movie | Episode) =>
  navigateToPlayerFromDetails({ asset, startPosition: { type: 'BEGINNING' }, replace: true })

export const useRentPurchase = (rentOptionIndex: number) => {
  const [{ status, code }, setOutcome] = useState<PurchaseResponseData>({ status: PurchaseState.pin })
  const { mockResponse } = useMockTvodPurchaseResponseState()
  const isStillShown = useIsStillShown()
  const isFocused = useIsFocused()
  const asset = getRentedAsset()
  /** From the start of a rent until it has succeeded, or its answer asks for the PIN again. */
  const ordered = useRef<VodAsset>(undefined)

  // Whatever leads away, with or without closing this screen.
  useEffect(() => {
    if (!isFocused) return
    // The cleanup runs when the focus goes and on unmount. It reads the ref at that moment, so an
    // order placed after the effect started is included.
    return () => {
      if (ordered.current) void showOrder(ordered.current)
    }
  }, [isFocused])

  const onRent = async () => {
    // A ref changes at once, while state would still be old for a second call before the next
    // render. After an error it stays set, so this screen sends no further order.
    if (!asset || ordered.current) return
    ordered.current = asset
    userActionEvents.sendAnalytics({
      action: analyticsEvents.UserActionType.buyTry,
      data: { param1: String(asset.id), param2: analyticsEvents.MediaType.vod },
    })
    setOutcome({ status: PurchaseState.processing })

    const mock = getDevtoolsEnabled() ? mockResponse : undefined
    // At 20 seconds without an answer, processing turns into pending and the overlay goes. The
    // request runs on, and its late answer still sets the outcome below.
    const slowAnswer = setTimeout(() => {
      addCachedPurchaseToPlayable(asset).catch(logger.error)
      setOutcome({ status: PurchaseState.pending })
    }, USUAL_ANSWER_MS)
    const outcome = toOutcome(asset, mock ?? (await rent(asset, rentOptionIndex)))
    // Without this, an answer after 5 seconds would be overwritten by pending at 20 seconds.
    clearTimeout(slowAnswer)
    setOutcome(outcome)
    const isOver = outcome.status === PurchaseState.success || outcome.status === PurchaseState.pin
    if (isOver) ordered.current = undefined

    // Comes before the check for a closed screen, so a payment by link is expected even if the
    // viewer has left.
    if (outcome.redirectUrl) expectPaymentElsewhere(asset)
    if (!isStillShown()) return
    if (outcome.redirectUrl) openPaymentPage(outcome.redirectUrl)
    else if (outcome.status === PurchaseState.success) playRented(asset)
  }

  const onPaid = useStableCallback((paid: Movie | Episode) => {
    setOutcome({ status: PurchaseState.success })
    // If neither this screen nor the payment page is showing, nothing plays. The success state
    // stays, and RentSteps leaves once the focus is back.
    if (isStillShown() || navigationServices.getCurrentScreen() === Screens.RedirectScreen) playRented(paid)
  })
  const onRefused = useStableCallback(() => {
    // While the state is redirect, a refusal changes nothing here.
    if (status === PurchaseState.pending) setOutcome({ status: PurchaseState.error })
  })
  // The payment page lies above this screen.
  const isWaiting = status === PurchaseState.redirect || (status === PurchaseState.pending && isFocused)
  useEffect(() => {
    if (!asset || !isWaiting) return
    const stopFollowing = followPurchase()
    // fireImmediately catches a payment that arrived before the watching began. In that first run
    // before is undefined, so undefined to open does nothing, while awaited to open counts as a
    // refusal.
    const stopWatching = reaction(
      () => (asset.isPurchased ? 'paid' : asset.isPurchasePending ? 'awaited' : 'open'),
      (payment, before) => {
        if (payment === 'paid') onPaid(asset)
        else if (before === 'awaited') onRefused()
      },
      { fireImmediately: true },
    )
    return () => {
      stopFollowing()
      stopWatching()
    }
  }, [asset, isWaiting, onPaid, onRefused])

  return {
    onRent,
    purchaseState: status,
    errorCode: code,
    disabled: status === PurchaseState.processing,
    showPinpad: status === PurchaseState.pin || status === PurchaseState.processing,
    showStatus: status === PurchaseState.pending || status === PurchaseState.error,
  }
}
