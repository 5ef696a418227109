import { appStore } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { RCUKeyEvent } from '@/focus/keys/createKeyService'
import { DIGIT_KEY_MAPPING, rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { i18n } from '@/localization/i18n'
import type { ChannelNumberAction } from '@/navigation/DigitalWizardParams'
import { navigationServices } from '@/navigation/navigationServices'
import { isAndroidTV } from '@/platform/device'
import { tuneChannel } from './tuneChannel'
import { useDigitKeys } from './useDigitKeys'

/** Until the channels are known. */
const DEFAULT_DIGITS = 3
const COMMIT_DELAY_MS = 2000
const EMPTY_COMMIT_DELAY_MS = 3000

/** When the last complete entry would still have been open. */
let openUntil = 0

/** A digit too many belongs to the entry before it: it would tune another channel. */
export const isEntryJustComplete = (): boolean => Date.now() < openUntil

const findChannel = (digits: string) => appStore.rootStore?.zapper?.findChannelByChannelNumber(Number(digits))

/** Of a longer number, which the next digits may complete. */
const isBeginning = (digits: string) =>
  appStore.rootStore?.zapper?.tvChannels.some(({ data }) =>
    String(data.channelNumber).startsWith(digits.replace(/^0+/, '')),
  )

const getNoChannelText = () => i18n.t('page.DigitWizard.noChannel')

const getChannelName = (digits: string) =>
  findChannel(digits)?.data.title?.trim() || (isBeginning(digits) ? '' : getNoChannelText())

const close = (): void => navigationServices.goBack()

const tune = (digits: string): void => {
  const channel = findChannel(digits)
  close()
  if (channel) tuneChannel(channel)
}

export const useDigitalWizardScreen = (openingKey: RCUKeyEvent, specialAction?: ChannelNumberAction) => {
  // Keys can arrive faster than renders, so they work on the ref.
  const entry = useRef({ digits: '', isWaiting: true })
  const [shown, setShown] = useState<{ digits: string; channelName: string | undefined }>()
  const isFocused = useIsFocused()
  const maxDigits = appStore.rootStore?.zapper?.channelNumberLength || DEFAULT_DIGITS

  const setDigits = (digits: string): void => {
    entry.current.digits = digits
    setShown({ digits, channelName: getChannelName(digits) })
  }

  const commit = useStableCallback(() => {
    const { digits, isWaiting } = entry.current
    if (!isWaiting) return
    if (digits && !findChannel(digits) && shown?.channelName !== getNoChannelText()) {
      // The entry closes when the viewer has had the time to read it.
      setShown({ digits, channelName: getNoChannelText() })
      return
    }
    entry.current.isWaiting = false
    if (!specialAction) return tune(digits)
    specialAction({ channelNumber: Number(digits) })
    close()
  })

  const addDigit = useStableCallback(({ key }: RCUKeyEvent) => {
    const { digits, isWaiting } = entry.current
    const isComplete = digits.length === maxDigits
    if (isComplete && !isWaiting) return
    setDigits((isComplete ? '' : digits) + (DIGIT_KEY_MAPPING.get(key) ?? ''))
    // A number that no channel has stays for a moment, to be read or corrected.
    if (entry.current.digits.length < maxDigits || !findChannel(entry.current.digits)) return
    openUntil = Date.now() + COMMIT_DELAY_MS
    commit()
  })

  // A digit that reaches the screen below while the entry is opening arrives as a new parameter.
  useEffect(() => addDigit(openingKey), [addDigit, openingKey])
  useDigitKeys(addDigit)
  useFocusHandleRCU(rcuKeys.RCU_OK_KEY, commit, { skip: !isAndroidTV })

  // The entry waits while it is covered: its commit would close the screen above in its place.
  useEffect(() => {
    if (!shown || !isFocused) return
    const timer = setTimeout(commit, shown.digits ? COMMIT_DELAY_MS : EMPTY_COMMIT_DELAY_MS)
    return () => clearTimeout(timer)
  }, [shown, isFocused, commit])

  const handleBackButton = useStableCallback((): void => {
    const { length } = entry.current.digits
    if (length > 0 && length < maxDigits) setDigits('')
    else navigationServices.goBack()
  })
  useFocusHandleRCU(rcuKeys.RCU_BACKSPACE_KEY, handleBackButton)

  return { channelNumberText: shown?.digits.padEnd(maxDigits, '-'), channelName: shown?.channelName, handleBackButton }
}
