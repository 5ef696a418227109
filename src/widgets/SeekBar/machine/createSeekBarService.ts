/*
 * Runs the seek machine and publishes its state. `send` looks up the transition for the current
 * state and event, lets its action write to the context, replaces the snapshot and then calls the
 * listeners. The context stays the same object throughout, so a change shows in the identity of
 * the snapshot, not in that of the context.
 */
import { releaseScrub } from '@/player/position/scrub'
import type { SeekBarContext } from './SeekBarContext'
import { type PlainSeekBarEvent, type SeekBarEvent, type SeekBarStateName, seekBarMachine } from './seekBarMachine'

export interface SeekBarSnapshot {
  value: SeekBarStateName
  context: Readonly<SeekBarContext>
  matches(name: SeekBarStateName): boolean
}

export const isKeyScrub = ({ matches }: SeekBarSnapshot): boolean => matches('scrubingLeft') || matches('scrubingRight')

export const isAnyScrub = (state: SeekBarSnapshot): boolean => state.matches('scrubing') || isKeyScrub(state)

/** A running `seekBarMachine`. */
export const createSeekBarService = () => {
  // A copy, so that running machines don't share one context or change the initial values.
  const context = { ...seekBarMachine.context }
  const listeners = new Set<() => void>()
  const toSnapshot = (value: SeekBarStateName): SeekBarSnapshot => ({ value, context, matches: name => name === value })
  let state = toSnapshot(seekBarMachine.initial)

  const send = (input: SeekBarEvent | PlainSeekBarEvent): void => {
    const event = typeof input === 'string' ? { type: input } : input
    const transition = seekBarMachine.states[state.value][event.type]
    // An event that the current state doesn't know is dropped, and no listener is called.
    if (!transition) return
    if (transition.action) seekBarMachine.actions[transition.action](context, event)
    state = toSnapshot(transition.target ?? state.value)
    for (const listener of listeners) listener()
  }

  return {
    send,
    getSnapshot: (): SeekBarSnapshot => state,

    subscribe(listener: () => void): () => void {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },

    /** Gets the machine ready for a scrub, abandoning one that is under way. */
    initiateSeek(): void {
      // Must come before RESET, after which the state no longer tells that a scrub was under way.
      if (isAnyScrub(state)) releaseScrub()
      send('RESET')
      send('PLAY')
    },
  }
}

export type SeekBarService = ReturnType<typeof createSeekBarService>
