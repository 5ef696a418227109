import { type DemoTitle, film, programme, series } from '../../integration/testing/demoTitles'
import { COLLECTIONS } from '../../local-service/catalogue/collections'
import type { Screen } from './readScreen'
import type { Device, Visit } from './Visit'

export interface Step {
  name: string
  /** Keys or taps. It throws when a control that it needs doesn't come. */
  act(visit: Visit): Promise<unknown>
  isDone(screen: Screen, device: Device): boolean
  /** Ends with a question in a popup, which is no message then. */
  isQuestion?: boolean
  /** What the service's records say against the screen, if anything. */
  findLie?(visit: Visit, screen: Screen): string | undefined
}

export interface Journey {
  name: string
  device: Device
  /** Starts signed out. */
  isSignedOut?: boolean
  /** Its first step restarts the page, so that several cases can follow each other in it. */
  isRestart?: boolean
  /** Only the calls of the first step are spoilt; the others look at what that has done. */
  isLookAround?: boolean
  /** Runs before calls are counted or spoilt. */
  prepare?(visit: Visit): Promise<unknown>
  steps: Step[]
}

const on =
  (name: string, focus?: string | RegExp) =>
  (screen: Screen, device: Device): boolean =>
    screen.screen === name &&
    !screen.loader &&
    !screen.modal &&
    (!focus || device === 'phone' || (typeof focus === 'string' ? screen.focus === focus : focus.test(screen.focus)))

const shows = (screen: Screen, text: string | RegExp) =>
  screen.lines.some(line => (typeof text === 'string' ? line === text : text.test(line)))

const plays = (playMode: string, title?: string) => (screen: Screen) =>
  screen.screen === 'PlayerScreen' &&
  screen.isPlaying &&
  screen.playMode === playMode &&
  (!title || screen.title === title)

/** The home page with its rails. */
const hasRails = (screen: Screen) => screen.lines.filter(line => line.startsWith('card')).length > 2

const atHome = (screen: Screen, device: Device) =>
  on('BaseScreen', 'maxiPlay')(screen, device) && screen.isPlaying && hasRails(screen)

const digits = (pin: string) => async (visit: Visit) => {
  if (visit.device === 'phone') return visit.page.getByTestId('pinField').last().pressSequentially(pin)
  await visit.expectFocus('numeric_5')
  await visit.press(...pin)
}

/** What a card already has when it is pressed is loaded before calls count. */
const withAsset = (title: DemoTitle) => (visit: Visit) =>
  visit.page.evaluate(async title => {
    const loader = lumo.appStore.rootStore?.detailsStore
    await loader?.init(title)
    Object.assign(globalThis, { pressedAsset: loader?.asset })
  }, title)

const openDetails: Step['act'] = ({ page }) =>
  page.evaluate('lumo.goToDetailsScreen({ initialAsset: pressedAsset, context: "collection" })')

const openSection = (section: string) => (visit: Visit) =>
  visit.page.evaluate(section => lumo.navigationServices.replaceRoot('ProfileScreen', { section }), section)

const openProfileRow =
  (row: string): Step['act'] =>
  async visit => {
    if ((await visit.read())?.screen !== 'ProfileScreen') await visit.page.getByTestId('headerProfile').last().tap()
    await visit.tapText(row)
  }

const goBack: Step = {
  name: 'Back to the page',
  act: async visit => {
    // The first one may only hide or show the controls.
    for (let count = 0; count < 4 && (await visit.read())?.screen === 'PlayerScreen'; count++) {
      if (visit.device === 'tv') await visit.back()
      else await visit.page.getByTestId('player-back').tap({ force: true, timeout: 3000 })
      await visit.waitUntil(screen => screen?.screen !== 'PlayerScreen', 1500)
    }
  },
  isDone: (screen, device) => on('BaseScreen')(screen, device) && hasRails(screen),
}

const play = (mode: string, title?: string): Step => ({
  name: 'play',
  act: visit => visit.choose(/^detailsScreen-(watch|resume)/),
  isDone: plays(mode, title),
})

const details = (device: Device, name: string, title: DemoTitle, button: RegExp, steps: Step[]): Journey => ({
  name,
  device,
  prepare: withAsset(title),
  steps: [
    {
      name: 'open the details',
      act: openDetails,
      isDone: screen =>
        screen.screen === 'DetailsScreen' &&
        !screen.loader &&
        (device === 'phone' ? screen.buttons.some(name => button.test(name)) : button.test(screen.focus)),
    },
    ...steps,
  ],
})

const openGrid: Step = {
  name: 'open the grid',
  act: ({ page }) =>
    page.evaluate(
      attachedCollectionId =>
        lumo.navigationServices.navigate('GridScreen', {
          menuItem: { inAppLink: 'poster_grid', attachedCollectionId } as never,
        }),
      COLLECTIONS.included,
    ),
  isDone: (screen, device) => on('GridScreen')(screen, device) && screen.lines.some(line => line.startsWith('card')),
}

const openRecordings: Step = {
  name: 'open the recordings',
  act: ({ page }) =>
    page.evaluate(() => lumo.navigationServices.navigate('RecordingsScreen', { link: 'recordings_page' })),
  isDone: on('RecordingsScreen'),
}

const lookAround: Step[] = [
  openGrid,
  openRecordings,
  {
    name: 'open the favourites',
    act: visit =>
      visit.device === 'tv'
        ? openSection('favorites')(visit)
        : visit.page.evaluate(() => lumo.navigationServices.navigate('FavoritesScreenMobile')),
    isDone: screen => !screen.loader && !screen.modal && screen.lines.some(line => /^\w*hannel \d/.test(line)),
  },
  {
    name: 'open the guide',
    act: ({ page }) => page.evaluate(() => lumo.navigationServices.navigate('EPGScreen')),
    isDone: on('EPGScreen'),
  },
]

const countRentals = (visit: Visit) =>
  visit.household?.transactions.filter(({ purchasedItemName }) => /Glass Harbour/.test(purchasedItemName)).length ?? 0

const buildJourneys = (device: Device): Journey[] => {
  const isTV = device === 'tv'
  return [
    {
      name: 'start of a signed-in box',
      device,
      isRestart: true,
      steps: [{ name: 'start', act: ({ page }) => page.reload(), isDone: atHome }],
    },
    {
      name: 'look around after a start',
      device,
      isRestart: true,
      isLookAround: true,
      steps: [{ name: 'start', act: ({ page }) => page.reload(), isDone: atHome }, ...lookAround],
    },
    {
      name: 'sign-in with e-mail',
      device,
      isSignedOut: true,
      steps: isTV
        ? [
            { name: 'open the form', act: visit => visit.press('ok'), isDone: on('SignInEmailPasswordScreen', 't') },
            {
              name: 'type the address',
              act: async ({ page }) => {
                for (const key of ['a', 'l', 'e', 'x', '@lumo.example', 'signInNextButton'])
                  await page.getByTestId('qwertyKeyboard').getByTestId(key).click()
              },
              isDone: screen => shows(screen, /assword/),
            },
            {
              name: 'type the password',
              act: async ({ page }) => {
                for (const key of ['d', 'e', 'm', 'o', 'signInNextButton'])
                  await page.getByTestId('qwertyKeyboard').getByTestId(key).click()
              },
              isDone: on('BaseScreen', 'Show me around'),
            },
            {
              name: 'answer the greeting',
              // No keys: a page tree that loads late builds the greeting anew, and OK would open the tutorial.
              act: ({ page }) => page.getByTestId('closePopup').click(),
              isDone: atHome,
            },
          ]
        : [
            {
              name: 'open the form',
              act: visit => visit.tapText('Sign in'),
              isDone: on('SignInEmailPasswordScreen'),
            },
            {
              name: 'send the form',
              act: async ({ page }) => {
                await page.getByTestId('emailAddressInput').fill('alex@lumo.example')
                await page.getByTestId('passwordInput').fill('demo')
                await page.getByTestId('signInButton').tap()
              },
              isDone: atHome,
            },
          ],
    },
    {
      name: 'player and zap',
      device,
      steps: [
        { name: 'full screen', act: visit => visit.choose('maxiPlay'), isDone: plays('LIVE') },
        ...(isTV
          ? [
              {
                name: 'next channel',
                act: (visit: Visit) => visit.press('PageUp'),
                isDone: (screen: Screen) => plays('LIVE')(screen) && screen.channel === 2,
              },
            ]
          : []),
        goBack,
        ...(isTV
          ? []
          : [
              {
                name: 'another channel',
                act: ({ page }: Visit) => page.getByTestId('rail').first().getByTestId('card').nth(1).tap(),
                isDone: (screen: Screen) =>
                  screen.screen === 'PlayerScreen' && screen.isPlaying && screen.channel !== 1,
              },
            ]),
      ],
    },
    {
      name: 'guide and another day',
      device,
      steps: [
        {
          name: 'open the guide',
          act: visit => (isTV ? visit.press('g') : visit.page.getByTestId('BottomMenu_Guide').tap()),
          isDone: on('EPGScreen'),
        },
        {
          name: 'next day',
          act: visit => (isTV ? visit.press('.') : visit.page.getByTestId('epgDays').getByText('Tomorrow').tap()),
          isDone: on('EPGScreen'),
        },
        ...(isTV
          ? [
              {
                name: 'details of a programme',
                act: (visit: Visit) => visit.press('down', 'ok'),
                isDone: on('DetailsScreen', /^detailsScreen-/),
              },
            ]
          : []),
      ],
    },
    details(device, 'film', film('Harbour Lights'), /-(watch|resume)/, [play('VOD', 'Harbour Lights')]),
    details(device, 'series', series('A Year in Small Things'), /-(watch|resume)/, [play('VOD')]),
    details(device, 'past programme', programme('past'), /-(watch|resume)/, [play('CATCHUP')]),
    details(device, 'rent a film', film('The Glass Harbour'), /-rent/, [
      {
        name: 'ask for the options',
        act: visit => visit.choose('detailsScreen-rent'),
        isDone: (screen, device) =>
          shows(screen, /3\.99€ for 48/) && (device === 'phone' || /3\.99/.test(screen.focus)),
      },
      {
        name: 'choose one',
        act: visit => (isTV ? visit.press('ok') : visit.tapText(/^3\.99€ for 48/)),
        isDone: on('PurchasePinScreen', 'numeric_5'),
      },
      {
        name: 'pay with the PIN',
        act: digits('4321'),
        isDone: plays('VOD', 'The Glass Harbour'),
        findLie: visit => (countRentals(visit) === 1 ? undefined : `${countRentals(visit)} payments`),
      },
    ]),
    details(device, 'record and cancel', programme('future'), /-record/, [
      {
        name: 'record',
        act: visit => visit.choose('detailsScreen-record'),
        isDone: (screen, device) =>
          shows(screen, /^Don’t record/) && !screen.loader && (device === 'phone' || /don’t record/.test(screen.focus)),
        findLie: visit => {
          const { id } = programme('future')
          const isThere = [...(visit.household?.recordings.values() ?? [])].some(({ programme }) => programme.id === id)
          return isThere ? undefined : 'shown as recorded, but the service has no recording'
        },
      },
      {
        name: 'don’t record',
        act: visit => visit.choose(/^detailsScreen-don’t record/),
        isDone: (screen, device) =>
          shows(screen, /^Record/) &&
          !shows(screen, /^Don’t record/) &&
          !screen.loader &&
          (device === 'phone' || /-record/.test(screen.focus)),
        findLie: visit => {
          const { id } = programme('future')
          const left = [...(visit.household?.recordings.values() ?? [])].find(({ programme }) => programme.id === id)
          return left && !/CANCEL|DELETE/i.test(JSON.stringify({ ...left, programme: 0 }))
            ? 'shown as cancelled, but the service still has the recording'
            : undefined
        },
      },
    ]),
    {
      name: 'search',
      device,
      steps: [
        {
          name: 'open the search',
          act: visit => (isTV ? visit.press('s') : visit.page.getByTestId('BottomMenu_Search').tap()),
          isDone: (screen, device) =>
            on('SearchScreen', 'searchKey-g')(screen, device) && shows(screen, 'Often searched'),
        },
        {
          name: 'type',
          act: async ({ page }) => {
            if (!isTV) return page.getByTestId('searchField').fill('merid')
            for (const letter of 'merid') await page.getByTestId(`searchKey-${letter}`).click()
          },
          isDone: screen => screen.screen === 'SearchScreen' && !screen.loader && shows(screen, 'Meridian'),
        },
        {
          name: 'open the hit',
          act: async visit => {
            if (!isTV) return visit.page.getByTestId('grid').getByText('Meridian', { exact: true }).first().tap()
            for (let count = 0; count < 9; count++) {
              if (await visit.page.getByTestId('focusedGridCard').isVisible()) return visit.press('ok')
              await visit.press('right')
            }
            throw new Error('No arrow leads to the hits')
          },
          isDone: on('DetailsScreen', /^detailsScreen-/),
        },
      ],
    },
    {
      name: 'show more grid',
      device,
      steps: [
        openGrid,
        {
          name: 'go down',
          act: async visit => {
            // A row that is still loading takes no focus.
            for (let count = 0; isTV && count < 8; count++) {
              await visit.press('down')
              await visit.page.waitForTimeout(400)
            }
            if (isTV) return
            const grid = visit.page.getByTestId('grid')
            for (let count = 0; count < 6; count++) {
              await grid.evaluate(list => list.scrollBy(0, list.clientHeight))
              await visit.page.waitForTimeout(300)
            }
          },
          isDone: screen => on('GridScreen')(screen, device) && screen.lines.some(line => line.startsWith('card')),
        },
      ],
    },
    {
      name: 'recordings',
      device,
      steps: [
        openRecordings,
        {
          name: 'open one',
          act: async visit => {
            if (isTV) return visit.press('ok')
            return visit.page.getByTestId('grid').getByTestId('card').first().tap()
          },
          isDone: on('DetailsScreen', /^detailsScreen-/),
        },
      ],
    },
    {
      name: 'devices',
      device,
      steps: [
        {
          name: 'open the section',
          act: isTV ? openSection('devices') : openProfileRow('Devices'),
          isDone: screen => !screen.loader && !screen.modal && shows(screen, /Android phone|Living room/),
        },
      ],
    },
    {
      name: 'favourites',
      device,
      steps: [
        {
          name: 'open the section',
          act: isTV ? openSection('favorites') : openProfileRow('Favourite channels'),
          isDone: (screen, device) =>
            !screen.loader && screen.favourites > 0 && (device === 'phone' || screen.focus === 'favoritesGrid'),
        },
        {
          name: 'star a channel',
          act: visit =>
            isTV
              ? visit.press('down', 'ok')
              : visit.page.getByTestId('channel').filter({ visible: true }).first().tap(),
          // The household has four already.
          isDone: screen => !screen.loader && !screen.modal && screen.favourites > 4,
          findLie: (visit, { favourites }) =>
            favourites === visit.user?.favorites.size
              ? undefined
              : `shows ${favourites} favourites, and the service has ${visit.user?.favorites.size}`,
        },
      ],
    },
    {
      name: 'languages',
      device,
      steps: [
        {
          name: 'open the section',
          act: isTV ? openSection('language') : openProfileRow('Languages'),
          isDone: (screen, device) => !screen.loader && (device === 'phone' || screen.focus === 'language-audio'),
        },
        {
          name: 'open the choice',
          act: visit =>
            isTV
              ? visit.press('ok')
              : visit.page.getByText('Change', { exact: true }).filter({ visible: true }).first().tap(),
          isDone: (screen, device) =>
            !screen.loader && shows(screen, 'Deutsch') && (device === 'phone' || screen.focus === 'English'),
        },
        {
          name: 'choose German sound',
          act: visit => (isTV ? visit.press('down', 'ok') : visit.tapText('Deutsch')),
          isDone: (screen, device) =>
            !screen.loader && shows(screen, 'Deutsch') && (device === 'phone' || screen.focus === 'language-audio'),
          findLie: visit =>
            JSON.stringify([...(visit.user?.dynamicData ?? [])]).match(/audio[^\]]*(de|deu|ger)/i)
              ? undefined
              : 'shown as chosen, but not saved',
        },
      ],
    },
    {
      name: 'subscriptions',
      device,
      steps: [
        {
          name: 'open the section',
          act: isTV
            ? openSection('subscription')
            : ({ page }) => page.evaluate(() => lumo.navigationServices.navigate('SubscriptionsScreen')),
          isDone: (screen, device) =>
            !screen.loader && !screen.modal && (device === 'phone' || screen.focus === 'plan-0'),
        },
      ],
    },
    {
      name: 'age limit',
      device,
      steps: [
        {
          name: 'open the section',
          act: isTV ? openSection('parental_control') : openProfileRow('Parental control'),
          isDone: (screen, device) => !screen.loader && (device === 'phone' || screen.focus === 'numeric_5'),
        },
        {
          name: 'the PIN',
          act: digits('1234'),
          isDone: (screen, device) =>
            !screen.loader &&
            shows(screen, /Change the parental PIN/) &&
            (device === 'phone' || /^age-/.test(screen.focus)),
        },
        {
          name: 'choose 7',
          act: visit => (isTV ? visit.press('right', 'ok') : visit.page.getByTestId('age-7').tap()),
          isDone: (screen, device) => !screen.loader && (device === 'phone' || screen.focus === 'age-7'),
          findLie: visit =>
            visit.user?.dynamicData.get('age_threshold') === '7' ? undefined : 'the service has another limit',
        },
      ],
    },
    {
      name: 'sign-out',
      device,
      steps: [
        {
          name: 'ask to sign out',
          act: async visit => {
            if (!isTV) return openProfileRow('Sign out')(visit)
            await openSection('favorites')(visit)
            await visit.expectFocus('favoritesGrid')
            await visit.press('left', 'down', 'down', 'down', 'down', 'down', 'down', 'down', 'down')
            await visit.expectFocus('Sign out')
            await visit.press('ok')
          },
          isDone: (screen, device) => (device === 'phone' ? screen.screen === 'DialogPopup' : screen.focus === 'Stay'),
          isQuestion: true,
        },
        {
          name: 'confirm',
          act: visit => (isTV ? visit.press('right', 'ok') : visit.tapText('Sign out')),
          isDone: (screen, device) => on('AuthenticateScreen', 'Sign in')(screen, device) && screen.isSignedOut,
        },
      ],
    },
    {
      name: 'display language',
      device,
      steps: [
        {
          name: 'open the choice',
          act: async visit => {
            if (isTV) {
              await openSection('language')(visit)
              await visit.expectFocus('language-audio')
              return visit.press('down', 'down', 'ok')
            }
            await openProfileRow('Languages')(visit)
            await visit.page.getByText('Change', { exact: true }).filter({ visible: true }).last().tap()
          },
          isDone: (screen, device) =>
            !screen.loader && shows(screen, 'Deutsch') && (device === 'phone' || screen.focus === 'English'),
        },
        {
          name: 'choose German',
          act: visit => (isTV ? visit.press('down', 'ok') : visit.tapText('Deutsch')),
          isDone: (screen, device) => (device === 'phone' ? shows(screen, 'Restart') : screen.focus === 'backButton'),
          isQuestion: true,
        },
        {
          name: 'restart',
          act: visit => (isTV ? visit.press('right', 'ok') : visit.tapText('Restart')),
          isDone: (screen, device) => on('BaseScreen')(screen, device) && shows(screen, 'Filme'),
        },
      ],
    },
  ]
}

/** In the order in which they run: each journey on both devices. */
export const JOURNEYS: Journey[] = buildJourneys('tv').flatMap((journey, index) => {
  const onPhone = buildJourneys('phone')[index]
  return onPhone ? [journey, onPhone] : [journey]
})
