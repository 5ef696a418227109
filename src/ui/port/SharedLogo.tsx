/*
 * Natively a logo is an ordinary cached picture, fitted whole into its style's box.
 */
import { CachedImage } from './CachedImage'
import type { SharedLogoProps } from './SharedLogoProps'

export const SharedLogo = ({ uri, style }: SharedLogoProps) => (
  <CachedImage source={{ uri }} resizeMode="contain" style={style} />
)
