/*
 * Works out which focusable lies above and below each rail. Ids come from a rail's subtype and id,
 * and the indexes are rows among the shown rails, not positions on the whole page.
 */
import type { RailStoreV2 } from '@integration'
import { useMemo } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { MAXI_FULL_SCREEN_BUTTON_CREDENTIALS, MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'

/** The shown rails of a page, from the top down. */
type Rails = readonly Pick<RailStoreV2, 'id' | 'subtype'>[]

/**
 * Ids become strings, so 7 and '7' give equal ids when compared field by field.
 */
export const generateFocusableId = (group: string, id: number | string): FocusableId => ({ group, id: String(id) })

/**
 * Undefined outside the list, including index -1, which lets the lookups below fall back with ??.
 */
const idAt = (rails: Rails, index: number): FocusableId | undefined => {
  const rail = rails[index]
  return rail && generateFocusableId(rail.subtype, rail.id)
}

export const isTopRail = (rails: Rails, index: number): boolean => index === 0 && rails.length > 0

/** The rail's own id, which keeps the focus, when there is none above. */
export const findAboveRailFocusableId = (rails: Rails, index: number) => idAt(rails, index - 1) ?? idAt(rails, index)

/**
 * On the last rail this is the rail's own id, so Down keeps the focus there.
 */
export const findBelowRailFocusableId = (rails: Rails, index: number) => idAt(rails, index + 1) ?? idAt(rails, index)

export const getFocusAboveRails = (withMaxi: boolean): FocusableId =>
  withMaxi ? MAXI_FULL_SCREEN_BUTTON_CREDENTIALS : MENU_FOCUSABLE_CREDENTIALS

export const useRailsFocusManager = (rails: Rails, withMaxi: boolean) =>
  useMemo(
    () => ({
      generateFocusableIdByIndex: (index: number) => idAt(rails, index),
      // Row 0 leads out of the rails, to the player's button or the menu; row 2 leads to the rail
      // in row 1.
      getNextFocusUp: (index: number) =>
        isTopRail(rails, index) ? getFocusAboveRails(withMaxi) : findAboveRailFocusableId(rails, index),
      getNextFocusDown: (index: number) => findBelowRailFocusableId(rails, index),
    }),
    [rails, withMaxi],
  )
