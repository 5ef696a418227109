import { Icon, type IconProps } from './Icon'

/** Marks what shows several streams at once. */
export const MosaicBadge = (props: Omit<IconProps, 'name'>) => <Icon {...props} name="mosaicIcon" />
