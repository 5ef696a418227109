import { afterAll, beforeEach, describe, expect, it } from 'vitest'
import { startApplication, waitFor } from '../harness'
import { countCardRenders, findRail, goDownToRail, RENDER_COUNTER, readFocusedIndex } from './railsPage'

const application = await startApplication()
afterAll(application.close)
beforeEach(() => application.service.reset())

describe('rails on television', () => {
  it('render two cards per move, page to their show-more card, and keep the place', async () => {
    const viewer = await application.open('tv', { account: 'alex' })
    const { page, press } = viewer
    await page.addInitScript(RENDER_COUNTER)
    await page.reload()
    await viewer.expectScreen('BaseScreen')
    const focusedCard = page.getByTestId('focusedCard')
    const rail = findRail(page, 'Missed last night?')

    await goDownToRail(page, 'Missed last night?')
    await press('right', 'right')
    // Repeated, because a price or a recording may arrive during a move and render its card.
    await waitFor(async () => expect((await countCardRenders(page, () => press('right', 'left'))).updated).toBe(4))

    await waitFor(async () => {
      await press('right')
      expect(await focusedCard.textContent()).toBe('Show all')
    })
    expect(await readFocusedIndex(page)).toBeGreaterThan(20)
    expect(await rail.getByTestId('card').count()).toBeLessThan(10)

    await press('left', 'left')
    const place = await readFocusedIndex(page)
    await press('ok')
    await viewer.expectScreen('DetailsScreen')
    await press('back')
    await viewer.expectScreen('BaseScreen')
    await rail.getByTestId('focusedCard').waitFor()
    expect(await readFocusedIndex(page)).toBe(place)
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it('lock an adult channel, show details on INFO, and follow the watched channel to the front', async () => {
    const viewer = await application.open('tv', { account: 'nightowl' })
    const { page, press } = viewer
    const focusedCard = page.getByTestId('focusedCard')
    await goDownToRail(page, 'On now')

    await press('i')
    await viewer.expectScreen('DetailsScreen')
    await press('back')
    await viewer.expectScreen('BaseScreen')
    await focusedCard.waitFor()

    await press('right')
    const logo = await focusedCard.locator('img').last().getAttribute('src')
    await press('ok')
    await viewer.expectScreen('PlayerScreen')
    await waitFor(async () => {
      const first = findRail(page, 'On now').locator('[data-testid=card], [data-testid=focusedCard]').first()
      expect(await first.locator('img').last().getAttribute('src')).toBe(logo)
    })
    await page.evaluate(() => lumo.navigationServices.goBack())
    await viewer.expectScreen('BaseScreen')
    expect(await readFocusedIndex(page)).toBe(0)

    await waitFor(async () => {
      await press('right')
      expect(await focusedCard.textContent()).toBe('For adults')
    })
    await press('i')
    await viewer.expectScreen('EnterPinPopup')
    await viewer.close()
  })

  it('bring the launcher’s store links into view', async () => {
    const viewer = await application.open('tv', { account: 'alex', query: { launcher: '1' } })
    await viewer.navigate('AppGameRailScreen', { link: 'app' })
    const focusedCard = viewer.page.getByTestId('appsScreen').getByTestId('focusedCard')
    await waitFor(async () => expect(await focusedCard.textContent()).toBe('Weather'))
    await viewer.press('down', 'down', 'right')
    await waitFor(async () => {
      expect(await focusedCard.textContent()).toBe('Games')
      const { y = 0, height = 0 } = (await focusedCard.boundingBox()) ?? {}
      expect(y + height).toBeLessThan(690)
    })
    await viewer.close()
  })

  it.each([
    { installed: 'games', missing: 'demo.apps', game: 'Chess' },
    { installed: 'nothing', missing: '', game: undefined },
  ])('have the focus on a launcher with $installed installed, or the menu has it', async ({ missing, game }) => {
    const viewer = await application.open('tv', { account: 'alex', query: { launcher: '1' } })
    await viewer.page.evaluate(missing => {
      const parse = JSON.parse
      // The box answers with texts.
      JSON.parse = text => {
        const value = parse(text)
        return value?.[0]?.packageName
          ? value.filter((app: { packageName: string }) => !app.packageName.startsWith(missing))
          : value
      }
    }, missing)
    await viewer.navigate('AppGameRailScreen', { link: 'app' })
    if (game) {
      await viewer.page.getByTestId('appsScreen').getByTestId('focusedCard').getByText(game).waitFor()
      await viewer.press('back')
    }
    await viewer.expectFocusOn('topMenu')
    await viewer.close()
  })
})

describe('rails on a phone', () => {
  it('page while they are scrolled, and open a tapped card', async () => {
    const viewer = await application.open('phone', { account: 'alex' })
    const { page } = viewer
    const list = findRail(page, 'Fresh this week').getByTestId('railList')
    const card = list.getByTestId('card').first()
    const { width = 0 } = (await card.boundingBox()) ?? {}
    const { height } = (await list.boundingBox()) ?? {}

    await waitFor(async () => {
      const scrolled = await list.evaluate(element => {
        element.scrollLeft += 300
        return element.scrollLeft
      })
      expect(scrolled / (width + 10)).toBeGreaterThan(21)
    })
    expect((await list.boundingBox())?.height).toBe(height)

    await findRail(page, 'Continue watching').getByTestId('card').first().tap()
    await viewer.expectScreen('DetailsScreen')
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })
})
