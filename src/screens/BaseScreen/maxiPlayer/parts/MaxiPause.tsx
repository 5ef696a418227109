import { COLORS } from '@/ui/colors'
import { MaxiBadge } from './MaxiBadge'

/** Over a picture that the viewer has paused on the full screen. */
export const MaxiPause = () => <MaxiBadge icon="pauseBig" color={COLORS.dark40} testID="maxiPause" />
