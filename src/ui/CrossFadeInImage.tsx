import { useMemo } from 'react'
import { type DimensionValue, View } from 'react-native'
import { COLORS } from './colors'
import { FadeInImage } from './FadeInImage'
import { Icon } from './icons/Icon'
import { LockedImageOverlay } from './LockedImageOverlay'
import type { Theme } from './theme/Theme'

interface CrossFadeInImageProps {
  source: { uri?: string | undefined }
  height: DimensionValue
  width: DimensionValue
  locked?: boolean | undefined
  theme: Theme
}

/** A picture in a box of a fixed size, under a lock where the viewer may not see it yet. */
export const CrossFadeInImage = ({ source: { uri }, height, width, locked, theme }: CrossFadeInImageProps) => {
  const source = useMemo(() => ({ uri }), [uri])
  const style = useMemo(() => ({ height, width, backgroundColor: COLORS.light20 }), [height, width])
  return (
    <View>
      <FadeInImage source={source} style={style} />
      {locked ? (
        <LockedImageOverlay lockImage={<Icon name="circleLock" />} theme={theme} height={height} width={width} />
      ) : null}
    </View>
  )
}
