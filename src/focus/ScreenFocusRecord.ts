import { createEventEmitter, type EventEmitter } from '../utils/createEventEmitter'
import { shallowObjectCompare } from '../utils/shallowObjectCompare'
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
  /** Noted when the view goes: afterwards nobody knows where it was. */
  successors?: FocusableId[]
}

/** The focusables of one mounted screen. */
export class ScreenFocusRecord {
  groups = new Map<string, Map<string, FocusableInfo>>()
  numOfRegisteredFocusables = 0
  numOfReadyFocusables = 0
  focusEventEmitter: EventEmitter<FocusEvent> = createEventEmitter()
  /**
   * The view that has had the focus, or been sent it, last since the screen came to the front. It stays when the
   * screen's history is forgotten: a back press that leads nowhere must leave the viewer free to move on.
   */
  focusedId: FocusableId | undefined
  /** Open popups over the screen, the front one last. */
  popups: FocusLayer[] = []
  /** All that asked to be the default and are still mounted, the newest last. */
  #defaultIds: FocusableId[] = []
  /** The views that had the focus last, on the screen itself and in each of its popups. */
  #lastFocused = new Map<FocusLayer | undefined, LastFocused>()

  /** A popup's default comes before the screen's, and leaves it behind when it goes. */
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

  /** Who takes the focus when the view that had it last can't hold it any longer, the nearest first. */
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
