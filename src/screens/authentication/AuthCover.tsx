import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { addAlpha } from '@/ui/colors'
import { FadeInImage } from '@/ui/FadeInImage'
import { Picture } from '@/ui/images/Picture'
import { FastGradient } from '@/ui/port/FastGradient'
import type { Theme } from '@/ui/theme/Theme'

export const COVER_BLUR_RADIUS = 10

/** Empty when the operator's login page has no picture. */
export const getAuthCoverImage = (): string => appStore.rootStore?.login.image ?? ''

/** The opacity of the shade at its start and at its end. */
const SHADES = { left: [0.9, 0], bottom: [0.05, 0.95], all: [0.6, 0.85] } as const

interface AuthCoverProps {
  theme: Theme
  /** Where the picture is darkened for the texts. */
  shade: keyof typeof SHADES
  blurRadius?: number | undefined
  noFade?: boolean | undefined
  testID: string
  children: ReactNode
}

/** A screen over the operator's cover picture. */
export const AuthCover = observer(({ theme, shade, blurRadius, noFade, testID, children }: AuthCoverProps) => {
  const { backgroundColor } = theme
  const uri = getAuthCoverImage()
  const image = { source: { uri }, style: styles.fill, resizeMode: 'cover', blurRadius } as const
  const [from, to] = SHADES[shade]
  return (
    <View style={[styles.screen, { backgroundColor }]} testID={testID}>
      {uri !== '' && (noFade ? <Picture {...image} /> : <FadeInImage {...image} errorComponent={false} />)}
      <FastGradient
        colors={[addAlpha(backgroundColor, from), addAlpha(backgroundColor, to)]}
        horizontal={shade === 'left'}
        style={styles.fill}
      />
      {children}
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
})
