/*
 * Draws the picture as a bare SVG element for the browser. Fill and stroke settings sit on the svg
 * and are inherited by its paths, so a path states only what differs.
 */
import { StyleSheet } from 'react-native'
import { toElementProps } from '@/platform/elementProps'
import { FAINT, type VectorPictureProps } from './VectorPictureProps'

/** Plain SVG elements: react-native-svg's components cost more than the paths themselves. */
export const VectorPicture = ({
  width,
  height,
  line,
  solid,
  faint,
  strokeWidth = 0,
  color,
  style,
}: VectorPictureProps) => (
  <svg
    aria-hidden
    viewBox={`0 0 ${width} ${height}`}
    fill="none"
    fillRule="evenodd"
    stroke={strokeWidth ? color : undefined}
    strokeWidth={strokeWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...toElementProps([styles.picture, style])}
  >
    {solid ? <path d={solid} fill={color} /> : null}
    {line ? <path d={line} /> : null}
    {faint ? <path d={faint} opacity={FAINT} /> : null}
  </svg>
)

/**
 * Placed before the caller's style, so that one wins. Without flexShrink 0, a crowded row could
 * squash the picture.
 */
const styles = StyleSheet.create({
  picture: { position: 'relative', flexShrink: 0 },
})
