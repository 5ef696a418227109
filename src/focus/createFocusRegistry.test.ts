/*
 * Runs the focus registry against an in-memory platform and checks which view ends up with the
 * focus, which requests reach the platform and when OK is heard. The platform answers each focus
 * request at once with a focus event to the registry, so the tests need no waiting for it. A new
 * platform is built before each test and holds all shared state. Tests follow the order of a real
 * screen: open it, mount its views, lay them out, then move, press or unmount. Results are read
 * from the registry's remembered focus or from `requested`, the ids that the platform was asked to
 * focus.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { createFocusRegistry } from './createFocusRegistry'
import type { FocusLayer } from './FocusLayer'
import type { FocusableId } from './focusableId'
import { type FocusHostView, type FocusPort, type FocusRules, NO_ID_NATIVE_TAG } from './port/FocusPort'
import type { FocusEvent } from './ScreenFocusRecord'

/**
 * Views share the group 'buttons' unless a test names another, so `play`, `record` and `info` are
 * neighbours in one group.
 */
const id = (name: string, group = 'buttons'): FocusableId => ({ group, id: name })
const [play, record, info] = [id('play'), id('record'), id('info')]

/** A platform that gives the focus to whatever asks for it and tells the registry, as a device does. */
const createPlatform = () => {
  // Keyed by the view object itself. Entries stay after an unmount, so the position of a view, and
  // with it its native tag, doesn't change during a test.
  const focusables = new Map<FocusHostView, { focusableId: FocusableId; requestFocus: boolean }>()
  const nextTargets = new Map<FocusHostView, Record<string, number>>()
  // Holds only what the registry asked for. Moves made through `moveTo` don't appear here, which
  // lets a test tell a given focus from one the viewer took.
  const requested: string[] = []
  const messages: string[] = []
  // Filled while the registry is being created, because it connects to the port before it returns.
  let rules: FocusRules | undefined

  const port: FocusPort = {
    connect: given => {
      rules = given
    },
    // The tag follows the order of mounting: the first view gets 100, the second 101.
    getNativeTagByRef: view => [...focusables.keys()].indexOf(view) + 100,
    // The registry sets one direction per call, so the earlier directions of the view are merged
    // in, not replaced.
    setNativeNextFocusDirection: ({ direction, nextFocusableNativeTag, targetFocusableRef: view }) =>
      nextTargets.set(view, { ...nextTargets.get(view), [direction]: nextFocusableNativeTag }),
    canHoldFocus: () => true,
    // Records the request before the registry hears of the focus, so a request is listed even if
    // the registry then doesn't count it. `registry` is declared further down, which works because
    // this runs only after the registry has been created.
    setNativeFocusToFocusable: view => {
      const focusable = focusables.get(view)
      if (!focusable) return
      requested.push(focusable.focusableId.id)
      registry.handleFocusableFocus(focusable)
    },
    leaveCoveredView() {},
    setNativeBlurToFocusable() {},
  }
  // With `isTVOS` false, a focus that doesn't count is just refused, without a REFRESH_FOCUS
  // event.
  const registry = createFocusRegistry({ port, isTVOS: false, log: message => messages.push(message) })

  /** Registers a view that is not laid out yet. */
  const mount = (focusableId: FocusableId, requestFocus = false, layer?: FocusLayer) => {
    // An empty object is enough, since only its identity is used.
    const view = {} as FocusHostView
    focusables.set(view, { focusableId, requestFocus })
    // The key that registration returns is kept for laying out and unmounting, so both reach the
    // view's own screen even when another one has come to the front.
    const screen = registry.registerFocusable(focusableId, requestFocus, layer)
    return {
      view,
      layOut: () => {
        // The view must be ready, with its tag known, before it is offered the focus.
        registry.setFocusableReady(focusableId, view, screen)
        if (requestFocus) registry.offerFocus(view, focusableId, screen)
      },
      unmount: () => registry.unregisterFocusable(focusableId, screen),
    }
  }
  /** Registers several views and then lays them out, as a screen does. The first one asks for the focus. */
  const show = (...focusableIds: FocusableId[]) => {
    // All views are registered before the first is laid out. Mounting and laying out one by one
    // would make the screen ready after the first view, with 1 of 1, and again after each further
    // one.
    const views = focusableIds.map((focusableId, index) => mount(focusableId, index === 0))
    for (const view of views) view.layOut()
    return views
  }
  const openScreen = (screen: string, isHistoryEnabled = false) => {
    registry.handleScreenMount(screen)
    registry.handleScreenFocus(screen, isHistoryEnabled)
  }
  const countEvents = (event: FocusEvent) => {
    // An object, so that the caller sees later events too; a returned number would stay at 0. The
    // listener is attached to the screen in front at the time of the call, so a test opens the
    // screen first.
    const counted = { count: 0 }
    registry.addFocusEventListener({
      focusEventKeyEnum: event,
      eventHandler: () => {
        counted.count += 1
      },
    })
    return counted
  }
  /** The viewer moves with an arrow. */
  const moveTo = (focusableId: FocusableId) => registry.handleFocusableFocus({ focusableId, requestFocus: false })

  return {
    registry,
    requested,
    messages,
    nextTargets,
    mount,
    show,
    openScreen,
    countEvents,
    moveTo,
    rules: () => rules,
  }
}

let platform: ReturnType<typeof createPlatform>
beforeEach(() => {
  platform = createPlatform()
})

describe('content that appears late and asks for the focus', () => {
  const [menu, card] = [id('menu', 'menu'), id('card', 'rail')]

  // The last key decides: an arrow marks the viewer as leading, and another key takes that back.
  // After [true, false] the mark is off again, so the late card gets the focus.
  it.each([
    { keys: 'nothing', presses: [], focused: card },
    { keys: 'an arrow', presses: [true], focused: menu },
    { keys: 'an arrow and OK, as on "Try again"', presses: [true, false], focused: card },
  ])('meets a viewer who has pressed $keys', ({ presses, focused }) => {
    const { registry, mount, openScreen } = platform
    openScreen('films')
    mount(menu).layOut()
    registry.focusById(menu)
    for (const isArrow of presses) registry.handlePress(isArrow)
    mount(card, true).layOut()
    expect(registry.getCurrentFocusedFocusableId()).toEqual(focused)
  })

  it('has the focus when the view that the viewer was on has gone, and on the next page', () => {
    const { registry, mount, openScreen } = platform
    openScreen('films')
    const button = mount(menu)
    button.layOut()
    registry.focusById(menu)
    registry.handlePress(true)
    // Once the focused view is gone, the arrow pressed before no longer keeps the late card from
    // the focus.
    button.unmount()
    mount(card, true).layOut()
    expect(registry.getCurrentFocusedFocusableId()).toEqual(card)

    // The mark that an arrow leaves belongs to the record of the screen it was pressed on, so this
    // press on 'films' doesn't hold back the default of 'series'.
    registry.handlePress(true)
    openScreen('series')
    mount(play, true).layOut()
    expect(registry.getCurrentFocusedFocusableId()).toEqual(play)
  })
})

describe('the second of two quick presses on OK', () => {
  const pressOk = () => platform.registry.handlePress(false, true)
  const pressArrow = () => platform.registry.handlePress(true)
  const pressGuideKey = () => platform.registry.handlePress(false)
  const openPopup = () => platform.registry.openPopup({ screen: 'details' })

  // Runs after the outer hook has built the platform. The arrow press comes before the move to
  // `record`, because a change of focus that the viewer didn't lead would raise the shield, and
  // the cases have to start without it.
  beforeEach(() => {
    vi.useFakeTimers()
    platform.openScreen('details')
    platform.show(play, record)
    pressArrow()
    platform.moveTo(record)
  })
  // Without this the tests further down would run on the fake clock.
  afterEach(() => {
    vi.useRealTimers()
  })

  // Steps that use the platform are wrapped in functions, since this table is built before any
  // hook has created one. `openPopup` returns the function that closes the popup, so
  // `openPopup()()` opens and closes one in a single step. In the keypad case the OK press has
  // ended the viewer's lead, so the focus moving from `record` to `info` counts as something new.
  it.each<{ when: string; steps: (() => void)[]; isHeard: boolean }>([
    { when: 'nothing has opened', steps: [pressOk], isHeard: true },
    { when: 'the first has opened a screen', steps: [pressOk, () => platform.openScreen('player')], isHeard: false },
    { when: 'it has opened a popup', steps: [pressOk, openPopup], isHeard: false },
    { when: 'it has closed one', steps: [openPopup, pressOk, () => openPopup()()], isHeard: false },
    { when: 'a message covers everything', steps: [() => platform.registry.coverScreens('message')], isHeard: false },
    { when: 'a keypad has taken the focus', steps: [pressOk, () => platform.moveTo(info)], isHeard: false },
    { when: 'the viewer has moved in the popup', steps: [pressOk, openPopup, pressArrow], isHeard: true },
    { when: 'another key has opened the screen', steps: [pressGuideKey, openPopup], isHeard: true },
  ])('counts $isHeard when $when', ({ steps, isHeard }) => {
    for (const step of steps) step()
    expect(platform.registry.isOkHeard()).toBe(isHeard)
    // In each case OK is heard again after 600 ms without any further press.
    vi.advanceTimersByTime(600)
    expect(platform.registry.isOkHeard()).toBe(true)
  })

  // The popup opens 3000 ms after the first press in both cases; only the gap since the last press
  // differs. With 3000 the second press follows the first at once, with 100 it comes at 2900 ms.
  it.each([
    { when: 'has waited for what comes', lastPressMs: 3000, isHeard: true },
    { when: 'has just pressed again', lastPressMs: 100, isHeard: false },
  ])('is heard 200 ms after something has come: $isHeard for a viewer who $when', ({ lastPressMs, isHeard }) => {
    pressOk()
    vi.advanceTimersByTime(3000 - lastPressMs)
    pressOk()
    vi.advanceTimersByTime(lastPressMs)
    openPopup()
    expect(platform.registry.isOkHeard()).toBe(false)
    vi.advanceTimersByTime(200)
    expect(platform.registry.isOkHeard()).toBe(isHeard)
  })
})

describe('registering', () => {
  it('tells when a screen is ready, and again after views that come later', () => {
    const { mount, openScreen, countEvents } = platform
    openScreen('player')
    const ready = countEvents('SCREEN_READY')
    // Two are registered, so laying out the first gives 1 of 2 and no event, the second 2 of 2 and
    // one event. The late view makes it 2 of 3, which fires nothing until it is laid out as well.
    const views = [mount(play, true), mount(record)]
    views[0]?.layOut()
    expect(ready.count).toBe(0)
    views[1]?.layOut()
    expect(ready.count).toBe(1)
    const late = mount(info)
    expect(ready.count).toBe(1)
    late.layOut()
    expect(ready.count).toBe(2)
  })

  it('knows the targets of the arrows once they are laid out', () => {
    const { registry, nextTargets, mount, openScreen } = platform
    openScreen('player')
    const [first, second] = [mount(play, true), mount(record)]
    first.layOut()
    const targets = { nextFocusRight: record, nextFocusLeft: play }
    // `record` is registered but has no tag yet, so the answer is false. The known target is set
    // all the same: `play` points to itself with tag 100.
    expect(registry.setFocusableNextFocusDirections(first.view, targets)).toBe(false)
    expect(nextTargets.get(first.view)).toMatchObject({ nextFocusRight: NO_ID_NATIVE_TAG, nextFocusLeft: 100 })
    second.layOut()
    expect(registry.setFocusableNextFocusDirections(first.view, targets)).toBe(true)
    // Directions without a target are written too, as NO_ID_NATIVE_TAG.
    expect(nextTargets.get(first.view)).toEqual({
      nextFocusRight: 101,
      nextFocusLeft: 100,
      nextFocusDown: NO_ID_NATIVE_TAG,
      nextFocusUp: NO_ID_NATIVE_TAG,
    })
  })

  it.each([
    {
      what: 'registering without an id',
      act: () => platform.registry.registerFocusable(id(''), false),
      message: 'Invalid focusable Id. Failed registering {group: buttons, id: } to screen player',
    },
    {
      what: 'unregistering from an unknown group',
      act: () => platform.registry.unregisterFocusable(id('play', 'menu'), 'player'),
      message: 'Could not find group {group: menu, id: play}. Failed unregisterFocusable.',
    },
    {
      what: 'unregistering one of two views under the same id twice',
      // Both views share one entry, because the second registration replaces the first. The first
      // unmount removes it and the second finds nothing.
      act: () => {
        const views = [platform.mount(record), platform.mount(record)]
        for (const view of views) view.unmount()
      },
      message: 'Could not get focusable info {group: buttons, id: record}. Failed unregisterFocusable.',
    },
    {
      what: 'disabling the default before it had the focus',
      // `play` asks for the focus and the screen has no history entry yet, so it counts as the
      // awaited default.
      act: () => platform.registry.isDisabledAllowed(play, true, true),
      message:
        'Tried to disable default focusable before receiving initial focus. Failed disabling {group: buttons, id: play}',
    },
  ])('raises on $what', ({ act, message }) => {
    platform.openScreen('player')
    // Mounted but not laid out, so the first focus is still to come when `act` runs.
    platform.mount(play, true)
    expect(act).toThrow(message)
  })

  it('leaves a view that goes after its screen alone', () => {
    const { registry, openScreen, show } = platform
    openScreen('player')
    const [view] = show(play)
    registry.handleScreenUnmount('player')
    // The record went with the screen, so the answer is false where an unknown view on a mounted
    // screen would raise.
    expect(view?.unmount()).toBe(false)
  })

  it('comes back to the earlier default when a popup takes its own away', () => {
    const { registry, openScreen, show, mount } = platform
    openScreen('player')
    show(play, record)
    // Mounted without a layer, so it registers on the same screen and becomes its newer default.
    const confirm = mount(id('confirm', 'modalButtons'), true)
    confirm.layOut()
    expect(registry.isCurrentFocusableDefault()).toBe(true)
    confirm.unmount()
    expect(registry.isFocusableDefault(play)).toBe(true)
  })
})

describe('the first focus', () => {
  it('belongs to the view that asks for it; from then on every focus counts', () => {
    const { registry, openScreen, mount, moveTo } = platform
    openScreen('player')
    mount(record).layOut()
    const asking = mount(play, true)
    // The screen hasn't had its first focus, and `record` is neither the default nor remembered,
    // so this focus is refused.
    expect(moveTo(record)).toBe(false)
    expect(registry.getCurrentFocusedFocusableId()).toBeUndefined()
    asking.layOut()
    expect(registry.getCurrentFocusedFocusableId()).toEqual(play)
    expect(moveTo(record)).toBe(true)
    expect(registry.getCurrentFocusedFocusableId()).toEqual(record)
  })

  it('goes to another view when the default is disabled', () => {
    const { registry, openScreen, mount, requested } = platform
    openScreen('player')
    const views = [mount(play, true), mount(record)]
    // Must follow the mounting: a view that isn't registered yet can't be disabled, and the call
    // would change nothing.
    registry.setFocusableDisabled(play, true, 'player')
    for (const view of views) view.layOut()
    expect(requested.at(-1)).toBe('record')
  })

  it('is not taken by what arrives late on a covered screen', () => {
    const { openScreen, mount, show, requested } = platform
    openScreen('page')
    // Belongs to 'page' and keeps that key, although 'modal' is in front by the time it is laid
    // out.
    const late = mount(play, true, { screen: 'page' })
    openScreen('modal')
    show(id('close'))
    late.layOut()
    expect(requested).toEqual(['close'])
  })
})

describe('coming back to a screen', () => {
  // Leaves the viewer on `record`, opens and closes another screen, and hands the return to the
  // caller, who can change the page before it.
  const leaveAndReturn = (isHistoryEnabled: boolean) => {
    const { registry, openScreen, show, moveTo, requested } = platform
    openScreen('page', isHistoryEnabled)
    const views = show(play, record, info)
    moveTo(record)
    openScreen('details')
    show(id('buy'))
    registry.handleScreenUnmount('details', true)
    // Emptied in place, because the platform goes on writing to this same array.
    requested.length = 0
    return { views, comeBack: () => registry.handleScreenFocus('page', isHistoryEnabled) }
  }

  it.each([
    { history: true, focused: 'record', text: 'where the viewer was' },
    { history: false, focused: 'play', text: 'on the default' },
  ])('finds the focus $text with history $history', ({ history, focused }) => {
    leaveAndReturn(history).comeBack()
    expect(platform.requested).toEqual([focused])
    expect(platform.registry.getCurrentFocusedFocusableId()?.id).toBe(focused)
  })

  it('finds the last focused view when the default has been disabled', () => {
    const { registry, requested } = platform
    const { comeBack } = leaveAndReturn(false)
    registry.setFocusableDisabled(play, true, 'page')
    comeBack()
    registry.restoreFocus()
    // The whole list is compared, so coming back and restoring together may lead to one request
    // only.
    expect(requested).toEqual(['record'])
  })

  it('refreshes the focus once after a modal', () => {
    const { registry, countEvents } = platform
    const { comeBack } = leaveAndReturn(true)
    comeBack()
    const refreshes = countEvents('REFRESH_FOCUS')
    registry.handleScreenFocus('details', false)
    registry.handleScreenFocus('page', true)
    expect(refreshes.count).toBe(0)
  })

  it('finds the default when the remembered view is gone from a screen mounted anew', () => {
    const { registry, openScreen, show, requested } = platform
    const { views } = leaveAndReturn(true)
    // The history is kept by the screen's name and outlives the screen, so the new instance still
    // remembers `record`, which isn't shown again.
    for (const view of views) view.unmount()
    registry.handleScreenUnmount('page')
    openScreen('page', true)
    show(play, info)
    expect(requested).toEqual(['play'])
    expect(registry.getIsPostInitialFocus()).toBe(true)
  })

  it('waits for a late default on a screen without history, also on its second visit', () => {
    const { registry, openScreen, mount, requested } = platform
    const { views } = leaveAndReturn(false)
    for (const view of views) view.unmount()
    registry.handleScreenUnmount('page')
    openScreen('page')
    // This alone makes the screen ready with 1 of 1, yet nothing may be asked for, since the
    // default hasn't been registered.
    mount(info).layOut()
    registry.restoreFocus()
    expect(requested).toEqual([])
    mount(play, true).layOut()
    expect(requested).toEqual(['play'])
  })

  it('keeps apart two screens of one name: the upper one starts on its default, the lower one where it was', () => {
    const { registry, mount, moveTo, requested } = platform
    // The keys are 'details #1' and 'details #2', which share one name and so one history entry.
    const [below, above] = [registry.createScreenKey('details'), registry.createScreenKey('details')]
    for (const screen of [below, above]) {
      registry.handleScreenMount(screen)
      registry.handleScreenFocus(screen, true)
      const views = [play, record, info].map((focusableId, index) => mount(focusableId, index === 0, { screen }))
      for (const view of views) view.layOut()
      expect(registry.getCurrentFocusedFocusableId()).toEqual(play)
      moveTo(screen === below ? record : info)
    }
    registry.handleScreenUnmount(above)
    requested.length = 0
    // The upper screen was last on `info`, but the lower one's own record still holds `record`,
    // and that is preferred to the shared entry.
    registry.handleScreenFocus(below, true)
    registry.restoreFocus()
    expect(requested).toEqual(['record'])
    // Closing the upper screen has left the lower one's record and its views in place.
    expect(registry.unregisterFocusable(record, below)).toBe(true)
  })

  it('finds the neighbour of a view that has been removed meanwhile', () => {
    const { views, comeBack } = leaveAndReturn(true)
    // With `record` gone from between `play` and `info`, the view that followed it is chosen.
    views[1]?.unmount()
    comeBack()
    platform.registry.restoreFocus()
    expect(platform.requested).toEqual(['info'])
  })

  it('starts anew when its history is forgotten', () => {
    const { registry, requested } = platform
    const { comeBack } = leaveAndReturn(true)
    // Also clears the last focus in each mounted screen's record; otherwise `record` would still
    // be found there.
    registry.removeAllFocusableScreenHistory()
    comeBack()
    registry.restoreFocus()
    expect(requested).toEqual(['play'])
  })
})

describe('a lost focus', () => {
  const lose = () => platform.rules()?.onFocusLost()

  it.each([
    { when: 'a neighbour of the group is left', left: [id('menu', 'menu'), play, info], focused: 'info' },
    { when: 'only other groups are left', left: [id('home', 'menu'), id('films', 'menu')], focused: 'home' },
  ])('goes to $focused when $when', ({ left, focused }) => {
    const { openScreen, show, mount, moveTo, requested } = platform
    openScreen('player')
    show(...left)
    // Mounted after the others. In the first case it is the last of its group, next to `info`; in
    // the second it is alone in its group, and the focus goes to the screen's default.
    const doomed = mount(record)
    doomed.layOut()
    moveTo(record)
    doomed.unmount()
    lose()
    expect(requested.at(-1)).toBe(focused)
  })

  it('waits for what takes the place of the whole content', () => {
    const { openScreen, show, mount, requested } = platform
    openScreen('tools')
    const [doomed] = show(play)
    doomed?.unmount()
    // Registered but not laid out when the focus is lost, so nothing can take it yet. The request
    // follows once both are ready.
    const successors = [mount(record), mount(info)]
    lose()
    for (const successor of successors) successor.layOut()
    expect(requested).toEqual(['play', 'record'])
  })

  it('stays inside a popup and returns to where it was when the popup closes', () => {
    const { registry, openScreen, show, mount, moveTo, requested, rules } = platform
    openScreen('player')
    show(play, record)
    moveTo(record)
    // One layer object serves for opening the popup, mounting its view and asking whether it is in
    // front. Views without a layer lie behind it.
    const popup = { screen: 'player' }
    const close = registry.openPopup(popup)
    const confirm = mount(id('confirm'), true, popup)
    confirm.layOut()
    expect(rules()?.isInFront(undefined)).toBe(false)
    expect(rules()?.isInFront(popup)).toBe(true)
    confirm.unmount()
    close()
    expect(requested.at(-1)).toBe('record')
  })

  it('returns to the screen that the navigation has opened below a cover', () => {
    const { registry, openScreen, show, mount, requested } = platform
    openScreen('player')
    show(play)
    const uncover = registry.coverScreens('error')
    mount(id('retry'), true, { screen: 'error' }).layOut()
    openScreen('home')
    // The layer has to name 'home', because a view without one registers with the current screen,
    // which is the cover at this point.
    const home = mount(id('films'), true, { screen: 'home' })
    home.layOut()
    expect(requested.at(-1)).toBe('retry')
    // The focus goes to the view of 'home', not back to `play`, which had it when the cover came.
    uncover()
    expect(requested.at(-1)).toBe('films')
  })
})
