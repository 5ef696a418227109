/*
 * Describes the seek bar as a table of states, where each event can name a next state, an action
 * or both. The actions either change the shared context in place or hand the work to seek, scrubTo
 * and onSeekFinish. Keys lead from playing or paused into scrubingLeft or scrubingRight, and drags
 * lead into scrubing. SCRUB_FINISH ends them all in playing, even when the scrub began in paused,
 * and RESET leads back to default from every state.
 */
import { holdPosition, releaseScrub } from '@/player/position/scrub'
import { SeekDirection } from '../../SeekIndicator/SeekDirection'
import { onSeekFinish } from './onSeekFinish'
import type { SeekBarContext } from './SeekBarContext'
import { scrubTo, seek } from './seek'

export type SeekBarStateName = 'default' | 'playing' | 'paused' | 'scrubing' | 'scrubingLeft' | 'scrubingRight'

export type PlainSeekBarEvent =
  | 'RESET'
  | 'PLAY'
  | 'PAUSE'
  | 'SCRUB_LEFT'
  | 'SCRUB_RIGHT'
  | 'KEY_RELEASED'
  | 'SCRUB_FINISH'
  | 'DISABLE_FF'
  | 'ENABLE_FF'
  | 'SHOW_DISABLE_FF_POPUP'
  | 'HIDE_DISABLE_FF_POPUP'

export type SeekBarEvent = { type: PlainSeekBarEvent } | { type: 'SCRUB'; seekPosition: number }

type Action = (context: SeekBarContext, event: SeekBarEvent) => void

/**
 * Writes into the context object it is given instead of making a new one. Code that holds on to
 * that object, as the commands of useSeekBar do, depends on this to read current values.
 */
const assign =
  (fields: Partial<SeekBarContext>): Action =>
  context =>
    Object.assign(context, fields)

const actions = {
  // The third argument marks the step that opens a key scrub. Only the transitions out of playing
  // and paused use it; a change of direction within a scrub counts as a further step.
  seekLeftFirst: context => seek(context, SeekDirection.LEFT, true),
  seekLeft: context => seek(context, SeekDirection.LEFT),
  seekRightFirst: context => seek(context, SeekDirection.RIGHT, true),
  seekRight: context => seek(context, SeekDirection.RIGHT),
  seekFinish: onSeekFinish,
  seekFinishLeft: onSeekFinish,
  // Under a fast-forward ban a scrub to the right ends without onSeekFinish, and only releaseScrub
  // runs.
  seekFinishRight: context => (context.seekFFEnabled ? onSeekFinish(context) : releaseScrub()),
  scrubingPosition: (context, event) => {
    holdPosition()
    // Only SCRUB carries a position, so the check is needed before the field can be read.
    if (event.type === 'SCRUB') scrubTo(context, event.seekPosition)
  },
  forgetPress: assign({ seekPressTime: 0 }),
  seekReset: assign({ seekPosition: 0 }),
  seekDisableFF: assign({ seekFFEnabled: false }),
  seekEnableFF: assign({ seekFFEnabled: true }),
  showDisabledFFPopup: assign({ isDisabledFFPopupVisible: true }),
  hideDisabledFFPopup: assign({ isDisabledFFPopupVisible: false }),
} satisfies Record<string, Action>

/** A transition without a target stays in its state. */
type Transitions = Partial<Record<SeekBarEvent['type'], { target?: SeekBarStateName; action?: keyof typeof actions }>>

const reset: Transitions = { RESET: { target: 'default', action: 'seekReset' } }
const fastForwardBan: Transitions = { DISABLE_FF: { action: 'seekDisableFF' }, ENABLE_FF: { action: 'seekEnableFF' } }
const popup: Transitions = {
  SHOW_DISABLE_FF_POPUP: { action: 'showDisabledFFPopup' },
  HIDE_DISABLE_FF_POPUP: { action: 'hideDisabledFFPopup' },
}
const idle: Transitions = {
  ...reset,
  ...fastForwardBan,
  ...popup,
  SCRUB: { target: 'scrubing', action: 'scrubingPosition' },
  SCRUB_LEFT: { target: 'scrubingLeft', action: 'seekLeftFirst' },
  SCRUB_RIGHT: { target: 'scrubingRight', action: 'seekRightFirst' },
}
/**
 * Either key may follow the other, so a scrub can turn round before it finishes. KEY_RELEASED only
 * zeroes seekPressTime; the scrub lasts until SCRUB_FINISH or RESET.
 */
const keyScrub: Transitions = {
  ...reset,
  SCRUB_LEFT: { target: 'scrubingLeft', action: 'seekLeft' },
  SCRUB_RIGHT: { target: 'scrubingRight', action: 'seekRight' },
  KEY_RELEASED: { action: 'forgetPress' },
}

/**
 * default lists no scrub event, so nothing can seek before PLAY.
 */
const states: Record<SeekBarStateName, Transitions> = {
  default: { ...reset, ...fastForwardBan, PLAY: { target: 'playing' } },
  playing: { ...idle, PAUSE: { target: 'paused' } },
  paused: { ...idle, PLAY: { target: 'playing' } },
  scrubingLeft: { ...keyScrub, SCRUB_FINISH: { target: 'playing', action: 'seekFinishLeft' } },
  scrubingRight: { ...keyScrub, SCRUB_FINISH: { target: 'playing', action: 'seekFinishRight' } },
  scrubing: {
    ...reset,
    ...popup,
    SCRUB: { action: 'scrubingPosition' },
    SCRUB_FINISH: { target: 'playing', action: 'seekFinish' },
  },
}

const context: Readonly<SeekBarContext> = {
  seekPosition: 0,
  seekPressTime: 0,
  seekFFEnabled: true,
  isDisabledFFPopupVisible: false,
}

/** Keys, drags and swipes all seek through this machine. An event that a state doesn't list is dropped. */
export const seekBarMachine = { id: 'seekBar', initial: 'default', context, states, actions } as const
