import { createEventEmitter, type EventEmitter } from '@/utils/createEventEmitter'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import type { FocusLayer } from './FocusLayer'
import type { FocusableId } from './focusableId'
import type { FocusHostView } from './port/FocusPort'

export const FocusEventsEnum = {
  SCREEN_READY: 'SCREEN_READY',
  RESET_FOCUS: 'RESET_FOCUS',
  REFRESH_FOCUS: 'REFRESH_FOCUS',
  BACK_READY: 'BACK_READY',
} as const
export type FocusEvent = keyof typeof FocusEventsEnum

/** Each value names the counter's field. */
export const GroupsMapCountersEnum = {
  REGISTERED: 'numOfRegisteredFocusables',
  READY: 'numOfReadyFocusables',
} as const

export const CounterOperationsEnum = { INCREMENT: 'INCREMENT', DECREMENT: 'DECREMENT' } as const

export interface FocusableInfo {
  focusableId: FocusableId
  layer: FocusLayer | undefined
  /** Laid out, with its native tag known. */
  isReady: boolean
  nativeTag?: number | undefined
  view?: FocusHostView
  isDisabled: boolean
}

interface LastFocused {
  focusableId: FocusableId
  /** Its neighbours, recorded at unmount, when its position in the group is still known. */
  successors?: FocusableId[]
}

/** The focusables of one mounted screen. */
export class ScreenFocusRecord {
  groups = new Map<string, Map<string, FocusableInfo>>()
  numOfRegisteredFocusables = 0
  numOfReadyFocusables = 0
  focusEventEmitter: EventEmitter<FocusEvent> = createEventEmitter()
  /**
   * The view that last had or was sent the focus since the screen came to the front. Clearing the history keeps it, so
   * that focus events still count after a Back that led nowhere.
   */
  focusedId: FocusableId | undefined
  /** The viewer's last key on this screen was an arrow, so the focus is where the viewer wants it. */
  isLedByViewer = false
  /** Open popups over the screen, the front one last. */
  popups: FocusLayer[] = []
  /** The mounted views that asked to be the default, newest last. */
  #defaultIds: FocusableId[] = []
  /** The views that had the focus last, on the screen itself and in each of its popups. */
  #lastFocused = new Map<FocusLayer | undefined, LastFocused>()

  /** The newest default wins: a popup's overrides the screen's until the popup unmounts. */
  get defaultId(): FocusableId | undefined {
    return this.#defaultIds.at(-1)
  }

  addDefault(focusableId: FocusableId): void {
    this.#defaultIds.push(focusableId)
  }

  get frontPopup(): FocusLayer | undefined {
    return this.popups.at(-1)
  }

  get lastFocusedId(): FocusableId | undefined {
    return this.#lastFocused.get(this.frontPopup)?.focusableId
  }

  /** Candidates for the focus when the last focused view is removed or disabled, nearest first. */
  get successors(): FocusableId[] {
    const last = this.#lastFocused.get(this.frontPopup)
    return last?.successors ?? (last ? this.#neighboursOf(last.focusableId) : [])
  }

  find({ group, id }: FocusableId): FocusableInfo | undefined {
    return this.groups.get(group)?.get(id)
  }

  /** The views that come after it in its group, and then the ones before it. */
  #neighboursOf({ group, id }: FocusableId): FocusableId[] {
    const ids = [...(this.groups.get(group)?.values() ?? [])].map(info => info.focusableId)
    const place = ids.findIndex(focusableId => focusableId.id === id)
    return [...ids.slice(place + 1), ...ids.slice(0, Math.max(place, 0)).reverse()]
  }

  remove(info: FocusableInfo): void {
    const { group, id } = info.focusableId
    for (const last of this.#lastFocused.values()) {
      if (shallowObjectCompare(last.focusableId, info.focusableId))
        last.successors = this.#neighboursOf(info.focusableId)
    }
    this.groups.get(group)?.delete(id)
    if (shallowObjectCompare(this.focusedId, info.focusableId)) this.focusedId = undefined
    this.#defaultIds = this.#defaultIds.filter(defaultId => !shallowObjectCompare(defaultId, info.focusableId))
  }

  rememberFocus(focusableId: FocusableId): void {
    this.focusedId = focusableId
    this.#lastFocused.set(this.frontPopup, { focusableId })
  }

  closePopup(popup: FocusLayer): void {
    this.popups = this.popups.filter(other => other !== popup)
    this.#lastFocused.delete(popup)
  }

  forgetFocus(): void {
    this.#lastFocused.clear()
  }

  get focusables(): FocusableInfo[] {
    return [...this.groups.values()].flatMap(group => [...group.values()])
  }
}
