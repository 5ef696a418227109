import { createAtom, reaction } from 'mobx'
import { epgStore } from '@/guide/EpgStore'
import { EPG_CHANNEL_WIDTH } from '@/guide/geometry'
import { isTV } from '@/platform/device'
import { debounce } from '@/utils/debounce'
import { noop } from '@/utils/noop'

const REST_MS = 80

let restingOffset = 0
let stopFollowing = noop

const rest = debounce((offset: number) => {
  restingOffset = offset
  restingAtom.reportChanged()
}, REST_MS)

const restingAtom = createAtom(
  'resting offset of the guide',
  () => {
    restingOffset = epgStore.horizontalOffset
    stopFollowing = reaction(() => epgStore.horizontalOffset, rest)
  },
  () => {
    stopFollowing()
    rest.cancel()
  },
)

/**
 * Where the channel column ends, measured like a cell's `leftOffset`. Under a finger it follows only when the grid
 * rests, so that a drag lays out no text.
 */
export const getColumnEdge = (): number =>
  EPG_CHANNEL_WIDTH - (!isTV && restingAtom.reportObserved() ? restingOffset : epgStore.horizontalOffset)
