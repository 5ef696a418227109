import { Image, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import { findIcon } from '@/ui/icons/iconAddress'

interface EntryIconProps {
  uri: string | undefined
  size: number
  color: string | undefined
}

/** The icon of a settings entry; an empty circle where it has none. */
export const EntryIcon = ({ uri, size, color = COLORS.grayscale6 }: EntryIconProps) => {
  const box = { width: size, height: size }
  const icon = findIcon(uri)
  if (icon) return <Icon name={icon} style={[box, { tintColor: color }]} />
  if (uri) return <Image source={{ uri }} resizeMode="stretch" tintColor={color} style={box} />
  return <View style={[box, { borderRadius: size / 2, borderWidth: dip(1), borderColor: color }]} />
}
