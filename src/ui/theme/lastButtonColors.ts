/*
 * Keeps the latest button colours in memory and in local storage, so that default themes can use
 * them before a design is there.
 */
import { readStored } from '@integration'
import { localStorage } from '@/platform/localStorage'
import type { Theme } from './Theme'

type ButtonColors = Pick<Theme, 'btnBackgroundColor' | 'btnTextColor'>

const KEY = 'buttonColors'

let colors: Partial<ButtonColors> = {}

/** The operator's button colours, for what shows before or without the operator's design. */
export const getLastButtonColors = (): Partial<ButtonColors> => colors

/**
 * Themes built before this call don't pick up the restored colours.
 */
export const restoreButtonColors = (): void => {
  colors = readStored<ButtonColors>(localStorage, KEY, { btnBackgroundColor: '', btnTextColor: '' }) ?? {}
}

export const keepButtonColors = ({ btnBackgroundColor, btnTextColor }: ButtonColors): void => {
  colors = { btnBackgroundColor, btnTextColor }
  localStorage.setItem(KEY, JSON.stringify(colors))
}
