/*
 * Tests the focus manager's bookkeeping and the record it keeps across a modal. The first suite
 * builds a new manager for each test. The second works on the shared instance, because
 * `focusNavigation` writes to that one, and it needs a device that counts as a television, since
 * nothing is recorded elsewhere.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { EMPTY_FOCUSABLE_CREDENTIALS } from '../knownFocusables'
import { FocusManager, focusManager } from './FocusManager'
import { focusNavigation } from './focusNavigation'
import { useFocusManager } from './useFocusManager'

/**
 * A ref without a view is enough, as these tests register elements but do not move the native
 * focus.
 */
const pressableRef = { current: null }

describe('the focus manager', () => {
  let manager: FocusManager
  beforeEach(() => {
    manager = new FocusManager()
  })

  it('takes the default from whoever registers under that id, and looks past the menu', () => {
    const added = vi.fn()
    manager.focusEventEmitter.addEventListener('ADDED_TO_GROUP_MAP', added)
    manager.register({ group: '', id: 'default', pressableRef })
    expect(added).not.toHaveBeenCalled()
    // The menu comes last on purpose: it becomes the recorded default, while the search for a
    // default element skips it and finds the grid.
    for (const group of ['grid', 'menu']) manager.register({ group, id: 'default', pressableRef })
    expect(added).toHaveBeenCalledTimes(2)
    expect(manager.getDefaultFocusableCredentials()).toEqual({ group: 'menu', id: 'default' })
    expect(manager.getDefaultFocusable()).toEqual({ group: 'grid', id: 'default' })
    // Two registrations in all, and 2 - 1 = 1 without the menu's single element.
    expect([true, false].map(withMenu => manager.getTotalFocusablesLength(withMenu))).toEqual([2, 1])
    manager.unregister({ group: 'grid', id: 'default' })
    // The grid lost its last element, so the whole group is gone.
    expect(manager.getAllFocusableGroups()).toEqual(['menu'])
  })

  it('remembers eleven presses and then starts over, none of them in the menu', () => {
    manager.setLastPressedId({ group: 'menu', id: 'films' })
    // The last press was in the menu, so `home` leaves no entry.
    manager.addLastPressedIdToHistory('home')
    manager.setLastPressedId({ group: 'grid', id: '4', currentIndex: 4 })
    // The length is compared before each push: at the eleventh press it is 10, which is not above
    // the threshold of 10.
    for (let press = 0; press < 11; press += 1) manager.addLastPressedIdToHistory(`page${press}`)
    expect(manager.focusHistory.length).toBe(11)
    expect(manager.getFocusHistoryHead('page3')?.focusable).toEqual({ group: 'grid', id: '4', currentIndex: 4 })
    // Now the length is 11, so the history is emptied first and `page11` is its one entry.
    manager.addLastPressedIdToHistory('page11')
    expect(manager.focusHistory.length).toBe(1)
  })
})

describe('the way into a modal and back', () => {
  const focused = { group: 'seekBar', id: 'scrubber', currentIndex: 3 }
  // Works outside a component because the function calls no React hook.
  const { isDefaultFocused } = useFocusManager()

  it('keeps the focused element with its index', () => {
    const order: string[] = []
    focusManager.setCurrentFocusedCredentials(focused)
    focusNavigation({ isToModal: true, navCallback: () => order.push('opened') })
    // Clears the record, so that the expected value can only come from what was kept on the way
    // into the modal.
    focusManager.setCurrentFocusedCredentials(EMPTY_FOCUSABLE_CREDENTIALS)
    focusNavigation({ isBackFromModal: true, navCallback: () => order.push('closed') })
    expect(focusManager.getCurrentFocusedCredentials()).toEqual(focused)
    expect(focusManager.getCurrentFocusedCredentials(false)).toEqual({ group: 'seekBar', id: 'scrubber' })
    expect(order).toEqual(['opened', 'closed'])
  })

  it('takes two empty records for no focus on the default', () => {
    focusNavigation({ isBackFromModal: true, navCallback() {} })
    focusNavigation({ navCallback() {} })
    expect(focusManager.getCurrentFocusedCredentials()).toEqual(EMPTY_FOCUSABLE_CREDENTIALS)
    // The current and the default record are equal here, so comparing them is not enough: the
    // validity check has to turn the answer to false.
    expect(isDefaultFocused()).toBe(false)
  })
})
