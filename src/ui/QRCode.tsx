import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { logger } from '@/logging/logger'
import { dip } from '@/platform/device'
import { FadeInView } from './animation/FadeInView'
import { COLORS } from './colors'
import { IMAGE_FADE_MS } from './FadeInImage'
import { Placeholder } from './placeholders'
import { VectorPicture } from './port/VectorPicture'
import { getQRCodePath, type QRCodePath } from './qrCodePath'

interface QRCodeProps {
  code: string
  /** Width and height, on the television's design grid. */
  size: number
  style?: StyleProp<ViewStyle>
}

export const QRCode = ({ code, size, style }: QRCodeProps) => {
  const [drawing, setDrawing] = useState<QRCodePath>()

  useEffect(() => {
    if (!code) return
    // Deferred by a frame, so that the screen appears first.
    const frame = requestAnimationFrame(() => {
      try {
        setDrawing(getQRCodePath(code))
      } catch (error) {
        // The text is too long for a QR code. The previous code must not stay visible.
        setDrawing(undefined)
        logger.error(error)
      }
    })
    return () => cancelAnimationFrame(frame)
  }, [code])

  const box = { width: dip(size), height: dip(size) }
  return (
    <View style={[styles.paper, style]}>
      {drawing ? (
        <FadeInView duration={IMAGE_FADE_MS}>
          <VectorPicture
            width={drawing.size}
            height={drawing.size}
            solid={drawing.path}
            color={COLORS.grayscale1}
            style={box}
          />
        </FadeInView>
      ) : (
        <Placeholder style={box} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  paper: { backgroundColor: COLORS.grayscale6 },
})
