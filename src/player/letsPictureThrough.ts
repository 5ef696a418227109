import { UIDAPresentationTypeEnum } from '@integration'
import { isTV } from '@/platform/device'

/** Of details that were opened over the player. */
export const PLAYER_CONTEXT = 'player'

const OVER_PICTURE: unknown[] = [PLAYER_CONTEXT, UIDAPresentationTypeEnum.hero]

/** A television's details of what is playing are drawn over its picture, which runs on beside the text. */
export const letsPictureThrough = ({ params }: { params?: object | undefined }): boolean =>
  isTV && params !== undefined && 'context' in params && OVER_PICTURE.includes(params.context)
