/*
 * Prepares the bitrate limits of the video store as buttons and applies the chosen one. A press
 * saves the limit in the user store and then hands it to the player; the tick is derived from the
 * saved value on the next render.
 */
import { appStore, UIDAPresentationTypeEnum } from '@integration'
import { useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusableVideoSettingsButtonsIds, MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { setMaxBitrate } from '@/player/control/setMaxBitrate'
import { BITS_IN_MEGABIT, getVideoStore } from '@/player/options/bitrateCap'
import { font400 } from '@/ui/fonts'
import { useSectionFocus } from '../focus/useSectionFocus'
import { getProfileSectionTheme } from '../getProfileSectionTheme'

export const DEFAULT_FOCUSABLE_ID = FocusableVideoSettingsButtonsIds.auto

const group = FocusableGroups.profileVideoSettingsButtons

/** Megabits per second; 0 lifts the cap. */
export const setTopRangeBitrate = async (bitrate: number | undefined): Promise<void> => {
  // Only undefined is turned away; 0 has to pass, as it lifts the cap.
  if (bitrate === undefined) return
  await appStore.userStore.setBitrate(bitrate)
  // Read back after the save, so the player gets what the store holds: 8 becomes `8 *
  // BITS_IN_MEGABIT`.
  const { userBitrate } = appStore.userStore
  if (userBitrate !== undefined) setMaxBitrate(userBitrate * BITS_IN_MEGABIT, { reloadAsset: true })
}

export const useVideoQuality = () => {
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.preferred_video_quality)
  const nextFocusLeft = useSectionFocus({ defaultId: { group, id: DEFAULT_FOCUSABLE_ID } })
  // Lets the default button ask for the focus until a button has had it. Later renders, such as
  // after a choice, then don't pull it back.
  const [isFocusRequested, setIsFocusRequested] = useState(true)
  // Without a saved bitrate the tick lands on the entry with bitrate 0.
  const chosen = appStore.userStore.userBitrate ?? 0
  const limits = getVideoStore()?.bitrateLimits ?? []

  const enrichedBitrateLimits = limits.map(({ title, bitrate }, index) => {
    // The entry without a cap gets the id that `useSectionFocus` is given as default; a limit
    // titled `8` becomes `btn8`.
    const focusableId = { group, id: bitrate ? `btn${title}` : DEFAULT_FOCUSABLE_ID }
    return {
      title,
      bitrate,
      focusableId,
      requestFocus: !bitrate && isFocusRequested,
      buttonTitle: bitrate ? title : i18n.t('page.VideoSettings.auto'),
      onPress: () => setTopRangeBitrate(bitrate),
      nextFocusUp: index === 0 ? MENU_FOCUSABLE_CREDENTIALS : undefined,
      nextFocusDown: index === limits.length - 1 ? focusableId : undefined,
      iconName: bitrate === chosen ? ('tick' as const) : undefined,
    }
  })
  return {
    enrichedBitrateLimits,
    descriptionStyle: font400(theme.fontSize, theme.textColor),
    theme,
    fontSize: theme.fontSize,
    nextFocusLeft,
    onFocus: () => setIsFocusRequested(false),
  }
}
