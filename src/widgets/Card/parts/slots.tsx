import type { ReactNode } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { FastView } from '@/ui/port/FastView'
import { IMAGE_FRAME_WIDTH, tvOrMobile } from '../constants'

export const SLOT_MARGIN = tvOrMobile(20, 10)
export const BOTTOM_ABOVE_GAP = tvOrMobile(15, SLOT_MARGIN)

const fullWidth = { position: 'absolute', left: SLOT_MARGIN, right: SLOT_MARGIN } as const
const bottomRow = { ...fullWidth, bottom: BOTTOM_ABOVE_GAP, flexDirection: 'row', alignItems: 'flex-end' } as const

const styles = StyleSheet.create({
  top: { ...fullWidth, top: SLOT_MARGIN },
  topLeft: { position: 'absolute', top: dip(8), left: 0, elevation: 10 },
  framed: { margin: IMAGE_FRAME_WIDTH },
  topRight: { position: 'absolute', top: deviceSelect({ tv: dip(8), tablet: 12, phone: 10 }), right: 0 },
  center: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  preBottom: { ...bottomRow, bottom: BOTTOM_ABOVE_GAP + SLOT_MARGIN, justifyContent: 'flex-end' },
  bottomAbove: bottomRow,
  bottomAboveRight: { ...bottomRow, justifyContent: 'flex-end' },
  bottom: { ...fullWidth, bottom: SLOT_MARGIN },
})

const createSlot =
  (style: ViewStyle) =>
  ({ children }: { children?: ReactNode }) => <FastView style={style}>{children}</FastView>

/** A slot at the image's edge, which makes way for the focus border that lies over it. */
const createCorner =
  (style: ViewStyle) =>
  ({ framed, children }: { framed?: boolean | undefined; children?: ReactNode }) => (
    <FastView style={framed ? [style, styles.framed] : style}>{children}</FastView>
  )

// Positions over a card's image, each independent of the others.

export const Top = createSlot(styles.top)
export const TopLeft = createCorner(styles.topLeft)
export const TopRight = createCorner(styles.topRight)
export const Center = createSlot(styles.center)
export const PreBottom = createSlot(styles.preBottom)
export const BottomAbove = createSlot(styles.bottomAbove)
export const BottomAboveRight = createSlot(styles.bottomAboveRight)
export const Bottom = createSlot(styles.bottom)
