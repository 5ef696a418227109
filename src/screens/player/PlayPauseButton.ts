import { isTV } from '@/platform/device'
import { PlayPauseButtonMobile } from './mobile/PlayPauseButtonMobile'
import { PlayPauseButtonTV } from './tv/PlayPauseButtonTV'

export const PlayPauseButton = isTV ? PlayPauseButtonTV : PlayPauseButtonMobile
