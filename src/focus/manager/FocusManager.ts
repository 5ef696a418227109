/*
 * Keeps a register of focusable views in two levels, group and then id, and moves the platform's
 * focus to a view found there. Views register a ref, not the view itself, so each lookup has to
 * cope with a ref that is empty at the moment. Beside the register stand independent records that
 * callers set: the focused element, the last pressed one, the default and the one from before a
 * modal. A press reaches the history in two steps, first `setLastPressedId`, then
 * `addLastPressedIdToHistory` with the link.
 */
import type { RefObject } from 'react'
import { createEventEmitter } from '@/utils/createEventEmitter'
import { FocusableGroups } from '../FocusableGroups'
import { type FocusableId, isFocusableIdValid } from '../focusableId'
import { DEFAULT_FOCUSABLE, EMPTY_FOCUSABLE_CREDENTIALS } from '../knownFocusables'
import type { FocusDirection, FocusHostView } from '../port/FocusPort'
import { platformFocus } from '../port/platformFocus'

export const FocusEvents = {
  ADDED_TO_GROUP_MAP: 'ADDED_TO_GROUP_MAP',
  VIEW_FOCUSED: 'VIEW_FOCUSED',
  VIEW_UN_FOCUSED: 'VIEW_UN_FOCUSED',
} as const

export const GroupTypeEnum = { dynamic: 'dynamic', static: 'static' } as const

export type PressableRef = RefObject<FocusHostView | null>

/**
 * The ids of one group with their refs. A group exists only while it has elements.
 */
interface FocusGroup {
  focusables: Map<string, PressableRef>
}

export interface FocusHistoryItem {
  focusable: FocusableId
  link: string
}

/**
 * The older, imperative focus system. No view of the application registers here any more: take `FocusableView`. It shares
 * ids and the platform's focus with the focus registry, but no state.
 */
export class FocusManager {
  static instance: FocusManager | undefined

  /**
   * Creates the shared instance at the first call. A manager made with `new` is independent of it.
   */
  static getInstance(): FocusManager {
    FocusManager.instance ??= new FocusManager()
    return FocusManager.instance
  }

  /**
   * Oldest first; searches run from the end.
   */
  focusHistory: FocusHistoryItem[] = []
  lastPressedCredentials = EMPTY_FOCUSABLE_CREDENTIALS
  preModalCredentials = EMPTY_FOCUSABLE_CREDENTIALS
  currentFocusedCredentials = EMPTY_FOCUSABLE_CREDENTIALS
  defaultCredentials = EMPTY_FOCUSABLE_CREDENTIALS
  /**
   * The order of insertion matters: `getDefaultFocusable` takes the later group for the newer one.
   */
  groupsMap = new Map<string, FocusGroup>()
  focusEventEmitter = createEventEmitter<keyof typeof FocusEvents>()
  /** Counts every registration, a repeated one too. */
  TotalFocusablesLength = 0
  /**
   * Compared before a push, so the history grows to eleven entries before it starts over.
   */
  HISTORY_NESTING_THRESHOLD = 10

  register({ group, id, pressableRef }: FocusableId & { pressableRef: PressableRef }): void {
    if (!group || !id) return
    const focusables = this.findGroup(group)?.focusables ?? new Map<string, PressableRef>()
    // Setting a key that exists keeps its place in the map, so another element does not make an
    // old group the newest.
    this.groupsMap.set(group, { focusables })
    focusables.set(id, pressableRef)
    // The latest registration under this id wins, the menu's too.
    if (id === DEFAULT_FOCUSABLE) this.defaultCredentials = { group, id }
    this.TotalFocusablesLength += 1
    // Comes last, so listeners find the element already in the map.
    this.focusEventEmitter.fireEvent('ADDED_TO_GROUP_MAP')
  }

  unregister({ group, id }: FocusableId): void {
    const focusables = this.findGroup(group)?.focusables
    if (!focusables) return
    focusables.delete(id)
    this.TotalFocusablesLength -= 1
    // An emptied group leaves the map, and if it registers again later it counts as the newest.
    if (focusables.size === 0) this.groupsMap.delete(group)
  }

  findGroup(group: string): FocusGroup | undefined {
    return this.groupsMap.get(group)
  }

  getTotalFocusablesLength(includeMenu: boolean): number {
    return this.TotalFocusablesLength - (includeMenu ? 0 : this.getGroupFocusablesLength(FocusableGroups.menu))
  }

  /** The default element of the most recently added group, ignoring the menu. */
  getDefaultFocusable(): FocusableId {
    // With the groups `grid` and then `menu`, both with a default element, this finds `grid`. A
    // group without a default element is passed over.
    const group = this.getAllFocusableGroups().findLast(
      name => name !== FocusableGroups.menu && this.findGroup(name)?.focusables.has(DEFAULT_FOCUSABLE),
    )
    return group === undefined ? { group: '', id: '' } : { group, id: DEFAULT_FOCUSABLE }
  }

  setLastPressedId({ group, id, currentIndex }: FocusableId): void {
    // Makes a new object, so history entries that hold an earlier one stay as they were.
    this.lastPressedCredentials = { group, id, currentIndex }
  }

  addLastPressedIdToHistory(link: string): void {
    // Empties the whole history instead of dropping the oldest entry. This happens before the menu
    // check, so a press in the menu can trigger it too.
    if (this.focusHistory.length > this.HISTORY_NESTING_THRESHOLD) this.resetHistory()
    const focusable = this.lastPressedCredentials
    if (focusable.group !== FocusableGroups.menu) this.focusHistory.push({ focusable, link })
  }

  getFocusHistoryHead(link?: string): FocusHistoryItem | undefined {
    // Gives the newest entry for the link, or the newest of all without a link. Despite the name,
    // the entry stays in the history.
    return this.focusHistory.findLast(item => link === undefined || item.link === link)
  }

  removeHistoryItem(item: FocusHistoryItem): void {
    // Compares by identity: pass the very object that `getFocusHistoryHead` returned, as an equal
    // copy removes nothing.
    this.focusHistory = this.focusHistory.filter(other => other !== item)
  }

  resetHistory(): void {
    this.focusHistory = []
  }

  /** Returns whether there is such a view to move the focus to. */
  nextFocus(credentials: FocusableId): boolean {
    // Undefined for an unknown element, and null while a registered view is not mounted.
    const view = this.getRefByGroupAndId(credentials)?.current
    if (!view) return false
    platformFocus.setNativeFocusToFocusable(view)
    return true
  }

  /**
   * Undefined for an invalid id, an unknown element or a ref without a view.
   */
  getNodeHandle(credentials: FocusableId): number | undefined {
    const view = isFocusableIdValid(credentials) && this.getRefByGroupAndId(credentials)?.current
    return view ? platformFocus.getNativeTagByRef(view) : undefined
  }

  /**
   * Both views must be mounted at the time of the call. The target is handed over as a native tag,
   * so a target that mounts later needs another call. Returns false when either is missing.
   */
  setNextFocusDirection(direction: FocusDirection, credentials: FocusableId, target: FocusableId): boolean {
    const view = this.getRefByGroupAndId(credentials)?.current
    const tag = this.getNodeHandle(target)
    if (!view || tag === undefined) return false
    platformFocus.setNativeNextFocusDirection({
      direction,
      nextFocusableNativeTag: tag,
      targetFocusableRef: view,
    })
    return true
  }

  getRefByGroupAndId({ group, id }: FocusableId): PressableRef | undefined {
    return this.findGroup(group)?.focusables.get(id)
  }

  getGroupFocusablesLength(group: string): number {
    return this.findGroup(group)?.focusables.size ?? 0
  }

  setCurrentFocusedCredentials(credentials: FocusableId): void {
    this.currentFocusedCredentials = credentials
  }

  /**
   * Without the index it returns a new object, otherwise the stored record itself.
   */
  getCurrentFocusedCredentials(withIndex = true): FocusableId {
    const { group, id } = this.currentFocusedCredentials
    return withIndex ? this.currentFocusedCredentials : { group, id }
  }

  /**
   * The record last set by a registration or by `setDefaultFocusable`, whereas
   * `getDefaultFocusable` searches the groups that exist now.
   */
  getDefaultFocusableCredentials(): FocusableId {
    return this.defaultCredentials
  }

  getAllFocusableGroups(): string[] {
    return [...this.groupsMap.keys()]
  }

  setDefaultFocusable(credentials: FocusableId): void {
    this.defaultCredentials = credentials
  }

  isHistoryLinkExists(link: string): boolean {
    return this.focusHistory.some(item => item.link === link)
  }

  getPreModalCredentials(): FocusableId {
    return this.preModalCredentials
  }

  setPreModalCredentials(credentials: FocusableId): void {
    this.preModalCredentials = credentials
  }
}

/**
 * The instance that views and hooks share.
 */
export const focusManager = FocusManager.getInstance()
