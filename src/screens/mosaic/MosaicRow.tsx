import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { mosaicLayouts } from './constants'

interface MosaicRowProps {
  numberOfChannels: number
  /** Lifts the row over its neighbour, into which the focused tile's border reaches. */
  hasFocus?: boolean
}

export const MosaicRow = ({ numberOfChannels, hasFocus, children }: PropsWithChildren<MosaicRowProps>) => {
  const layout = mosaicLayouts[numberOfChannels]
  return (
    <View style={{ flexDirection: 'row', top: layout?.y, height: layout?.h, zIndex: hasFocus ? 1 : 0 }}>
      {children}
    </View>
  )
}
