import { setTimeout as pause } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import { film } from '../../integration/testing/demoTitles'
import { FILMS } from '../../local-service/catalogue/films'
import type { Random } from '../../local-service/catalogue/random'
import type { PinKind } from '../../local-service/state/DemoState'
import { openDetails } from '../details/openDetails'
import type { Viewer } from '../harness'
import { type Input, phoneBack, pressKey, twice, weighted } from './inputs'

/** An errand gives up a step whose control doesn't come: the service may have failed. */
const STEP_MS = 8000
/** At most so many on the home page. */
const RAILS = 12
const MENU_ITEMS = 9
const TABS = 5

const FOR_RENT = FILMS.filter(({ access, age }) => access.startsWith('rent') && age <= 12)
const RESTRICTED = FILMS.filter(({ access, age }) => access === 'adult' || (access === 'base' && age >= 16))
/** For adults, rated 16, a mosaic, and one that isn't in the plan. */
const CHANNELS = ['99', '105', '32', '31']
/** A phone's random taps seldom get this deep. */
const PHONE_SCREENS = ['ParentalControl', 'DevicesManagement', 'SubscriptionsScreen', 'FavoritesScreenMobile'] as const

export const typePin = (pin: string): Input => ({
  name: 'the PIN',
  perform: async page => {
    await page.evaluate(() => [...document.querySelectorAll<HTMLElement>('[data-testid="pinField"]')].at(-1)?.focus())
    await page.keyboard.type(pin, { delay: 30 })
  },
})

/** The few steps to a place where chance alone would seldom get. They start on the home page. */
export const chooseErrand = (random: Random, viewer: Viewer, isTV: boolean, pins: Record<PinKind, string>): Input[] => {
  const open = (title: string): Input => ({
    name: `details of ${title}`,
    perform: () => Promise.race([openDetails(viewer, film(title)), pause(STEP_MS, undefined, { ref: false })]),
  })

  const press = (name: string, find: (page: Page) => ReturnType<Page['locator']>): Input => ({
    name,
    perform: async page => {
      if (!isTV) return find(page).filter({ visible: true }).first().tap({ timeout: STEP_MS })
      await find(page).and(page.locator(':focus')).waitFor({ timeout: STEP_MS })
      await viewer.press('ok')
    },
  })

  const enterPin = (screen: string, kind: PinKind): Input => ({
    name: `the ${kind} PIN`,
    perform: async (page, session) => {
      await page.waitForFunction(screen => lumo.navigationServices.getCurrentScreen() === screen, screen, {
        timeout: STEP_MS,
      })
      await page.locator('[data-testid="pinField"], [data-testid="numeric_5"]:focus').waitFor({ timeout: STEP_MS })
      await typePin(pins[kind]).perform(page, session)
    },
  })

  const rent = (): Input[] => {
    const { title, access } = random.pick(FOR_RENT)
    const chooseOption = press('an option', page => (isTV ? page.getByTestId(/€/) : page.getByText(/^\S+€ for/)))
    const pin = enterPin('PurchasePinScreen', 'purchase')
    const order = [
      press('rent', page => page.getByTestId(/^detailsScreen-rent/)),
      ...(access === 'rent2' ? [chooseOption] : []),
      random.chance(0.3) ? twice(pin) : pin,
    ]
    // An impatient viewer goes back while the payment is under way, and orders again.
    return [open(title), ...order, ...(random.chance(0.5) ? [isTV ? pressKey('Escape') : phoneBack, ...order] : [])]
  }

  const watchRestricted = (): Input[] => [
    open(random.pick(RESTRICTED).title),
    press('watch', page => page.getByTestId(/^detailsScreen-(watch|resume)$/)),
  ]

  const tune = (): Input[] => {
    const digits = random.pick(CHANNELS)
    return [{ name: `channel ${digits}`, perform: () => viewer.press(...digits, 'ok') }]
  }

  const openMenuItem = (): Input[] => {
    const item = random.whole(1, MENU_ITEMS)
    const keys = [...Array<string>(RAILS).fill('up'), ...Array<string>(item).fill('right'), 'ok']
    return [{ name: `menu item ${item}`, perform: () => viewer.press(...keys) }]
  }

  const openTab = (): Input[] => {
    const tab = random.whole(1, TABS - 1)
    return [press(`tab ${tab}`, page => page.getByTestId(/^BottomMenu_/).nth(tab))]
  }

  const openScreen = (): Input[] => {
    const screen = random.pick(PHONE_SCREENS)
    const navigate = `lumo.navigationServices.getCurrentScreen() === 'MoreScreen' && lumo.navigationServices.navigate('${screen}')`
    return [
      press('the last tab', page => page.getByTestId(/^BottomMenu_/).last()),
      { name: screen, perform: page => page.evaluate(navigate) },
    ]
  }

  const errands = weighted<() => Input[]>([
    [rent, 3],
    [watchRestricted, 1],
    [isTV ? tune : openScreen, 2],
    [isTV ? openMenuItem : openTab, 5],
    [() => [], 2],
  ])
  return random.pick(errands)()
}
