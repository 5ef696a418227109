/*
 * Draws up to three path layers into one SVG whose view box is scaled to the view's size, skipping
 * the layers without a path.
 */
import type { ComponentProps } from 'react'
import Svg, { Path } from 'react-native-svg'
import { FAINT, type VectorPictureProps } from './VectorPictureProps'

export const VectorPicture = ({
  width,
  height,
  line,
  solid,
  faint,
  strokeWidth = 0,
  color,
  style,
}: VectorPictureProps) => {
  // Shared by the three paths. The default width of 0 becomes 'none', so only the solid fill
  // shows.
  const stroke = {
    stroke: strokeWidth ? color : 'none',
    strokeWidth,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const
  return (
    <Svg viewBox={`0 0 ${width} ${height}`} style={style as ComponentProps<typeof Svg>['style']}>
      {solid ? <Path d={solid} fill={color} fillRule="evenodd" {...stroke} /> : null}
      {line ? <Path d={line} fill="none" {...stroke} /> : null}
      {faint ? <Path d={faint} fill="none" {...stroke} opacity={FAINT} /> : null}
    </Svg>
  )
}
