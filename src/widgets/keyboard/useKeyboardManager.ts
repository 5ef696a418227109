/*
 * Joins the loaded layouts, the keyboard's modes and the field's value into the rows to draw and
 * the handlers for their keys. Text arrives by three ways: keys on the screen through
 * onKeyPressed, typed text through typeText, and the remote's backspace through deleteCharacter.
 * Each of them hands the new text to onChange; the value itself belongs to the parent. The
 * handlers read props and state from a ref at the time of the call, and hasPressedKey decides
 * whether an empty field pulls the focus to the centre key.
 */
import { validateEmail } from '@integration'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { focusRegistry } from '@/focus/focusRegistry'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useTypedText } from '@/focus/keys/useTypedText'
import { useLatest } from '@/hooks/useLatest'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { finishEmail, isFinishSequence, removeLastCharacter } from './editText'
import { keyboards } from './keyboards'
import { indexKeysByLocation, toKeyFocusableId } from './keyFocus'
import { buildKeyRows, findCenterKey, NEXT_KEY_ID, PREV_KEY_ID } from './keyRows'
import { BACKSPACE_KEY, CAPS_KEY, type DrawnKey, type KeyAction } from './QwertyKey'
import type { QwertyKeyboardProps } from './QwertyKeyboardProps'
import { useDiacritics } from './useDiacritics'

/**
 * Does nothing without an id, as when no rows are loaded and there is no centre key.
 */
const focusKey = (id: string | undefined) => id && focusRegistry.focusById(toKeyFocusableId(id))

const useKeyRows = (props: QwertyKeyboardProps, languageIndex: number, showSpecialChars: boolean) => {
  const { navigationPrevKeyStyle, navigationNextKeyStyle } = props
  const { name = '', layout } = keyboards.languages[languageIndex] ?? {}
  const characterRows = showSpecialChars ? keyboards.specialChars : layout?.keys
  // The switch is labelled with the characters it leads to, not with those on show.
  const specialChars = showSpecialChars ? (i18n.t('keyboard.ABC') ?? '') : '!#%'
  const prev = i18n.t('page.Login.back') ?? ''
  const next = i18n.t('page.Login.next') ?? ''
  const reveal = props.reveal?.title
  // The rows keep their identity until a dependency changes, which in turn keeps the index of
  // locations below.
  return useMemo(
    () =>
      buildKeyRows({
        characterRows: characterRows ?? [],
        topDomains: layout?.topDomains ?? [],
        titles: { language: name, specialChars, reveal, prev, next },
        prevStyle: [navigationPrevKeyStyle, styles.navigationKey],
        nextStyle: [navigationNextKeyStyle, styles.navigationKey],
      }),
    [characterRows, layout, name, specialChars, reveal, prev, next, navigationPrevKeyStyle, navigationNextKeyStyle],
  )
}

/** The keyboard's state and key handling. Its callbacks don't change with the text, so typing re-renders no key. */
export const useKeyboardManager = (props: QwertyKeyboardProps) => {
  const { value, isEmail = false, disableNext = false } = props
  const [languageIndex, setLanguageIndex] = useState(0)
  const [showSpecialChars, setShowSpecialChars] = useState(false)
  const [isCaps, setIsCaps] = useState(false)
  const [lastPressedLocation, setLastPressedLocation] = useState<string>()
  // A ref, as changing it must not cause a render.
  const hasPressedKey = useRef(false)
  const { diacritics, hideDiacritics, onKeyFocused } = useDiacritics(!isEmail)

  const rows = useKeyRows(props, languageIndex, showSpecialChars)
  // Gives letters and special characters different locations for the same row and column.
  const prefix = showSpecialChars ? '1' : '0'
  const buttonsRefsByIndex = useMemo(() => indexKeysByLocation(rows, prefix), [rows, prefix])
  const centerKeyId = findCenterKey(rows)?.id
  const latest = useLatest({ ...props, isCaps, centerKeyId })

  const deleteCharacter = useCallback(
    () => latest.current.onChange(removeLastCharacter(latest.current.value)),
    [latest],
  )
  useHandleRCU(rcuKeys.RCU_BACKSPACE_KEY, deleteCharacter, { event: 'KeyDown' })

  const typeText = useCallback(
    (text: string) => {
      hasPressedKey.current = true
      // While the field is disabled the text is dropped, though the key press above still counts.
      if (!latest.current.disabled) latest.current.onChange(latest.current.value + text)
    },
    [latest],
  )

  const onKeyPressed = useCallback(
    ({ text = '' }: Pick<DrawnKey, 'text'>, location: string) => {
      const { value, isEmail, isCaps, onChange } = latest.current
      const resetModifiers = () => {
        setIsCaps(false)
        setShowSpecialChars(false)
      }
      hasPressedKey.current = true
      hideDiacritics()

      if (isEmail && isFinishSequence(text)) {
        const email = finishEmail(value, text)
        onChange(email)
        if (!validateEmail(email)) return
        setLastPressedLocation(location)
        focusKey(NEXT_KEY_ID)
        resetModifiers()
      } else if (text === BACKSPACE_KEY) deleteCharacter()
      else if (text === CAPS_KEY) setIsCaps(!isCaps)
      else {
        // A key without text types nothing but still ends caps and special characters, which last
        // for one character.
        if (text) onChange(value + (isCaps ? text.toUpperCase() : text))
        resetModifiers()
      }
    },
    [latest, hideDiacritics, deleteCharacter],
  )

  const actions = useMemo<Record<KeyAction, () => void>>(
    () => ({
      language: () =>
        setLanguageIndex(index => {
          // Of three languages, index 2 is followed by 0. If the next one has no layout yet, the
          // index stays. It stays for an empty list too, where the remainder is NaN and finds no
          // language.
          const nextIndex = (index + 1) % keyboards.languages.length
          return keyboards.languages[nextIndex]?.layout ? nextIndex : index
        }),
      specialChars: () => setShowSpecialChars(isShown => !isShown),
      reveal: () => latest.current.reveal?.onPress(),
      prev: () => {
        latest.current.onPrev()
        focusKey(NEXT_KEY_ID)
      },
      next: () => {
        // Allows the effect below to focus the centre key once the value is empty.
        hasPressedKey.current = false
        setShowSpecialChars(false)
        latest.current.onNext()
      },
    }),
    [latest],
  )

  // The check is needed here because actions.next doesn't look at disableNext itself.
  const finishText = useCallback(() => {
    if (!latest.current.disableNext) actions.next()
  }, [latest, actions])
  useTypedText(typeText, finishText)

  // Next has led to another, empty field.
  useEffect(() => {
    // Also runs on mounting. Emptying the field with the on-screen backspace leaves the focus
    // there, as onKeyPressed has set the flag by then.
    if (!value && !hasPressedKey.current) focusKey(latest.current.centerKeyId)
  }, [value, latest])

  // Turns a key's id into its location; an undefined id matches no key and gives undefined.
  const locate = (id: string | undefined) => [...buttonsRefsByIndex].find(([, key]) => key.id === id)?.[0]

  return {
    fullKeyboardLayoutData: rows,
    prefix,
    buttonsRefsByIndex,
    centerOfKeyboardIndex: locate(centerKeyId),
    prevButtonRefIndex: locate(PREV_KEY_ID),
    nextButtonRefIndex: locate(NEXT_KEY_ID),
    lastPressedLocation,
    nextDisabled: disableNext,
    showSpecialChars,
    isCaps,
    diacritics,
    actions,
    onKeyPressed,
    onKeyFocused,
  }
}

const styles = StyleSheet.create({
  navigationKey: { marginTop: dip(20) },
})
