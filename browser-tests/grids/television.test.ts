import { describe, expect, it } from 'vitest'
import { COLLECTIONS } from '../../local-service/catalogue/collections'
import { type Viewer, waitFor } from '../harness'
import { setUpSignedIn } from '../setUpApplication'
import { openGrid, readPlace, readRail } from './gridPage'

const { open, service } = await setUpSignedIn()

const expectPlace = ({ page }: Viewer, row: number, column: number) =>
  waitFor(async () => expect(await readPlace(page)).toEqual({ row, column }))

const expectTextIn = ({ page }: Viewer, testId: string, text: string) =>
  waitFor(async () => expect(await page.getByTestId(testId).textContent()).toContain(text))

describe('grids on television', () => {
  it('moves, opens a card, returns to it and leaves in two steps', async () => {
    const viewer = await open('tv')
    const { page } = viewer
    await openGrid(page, 'poster_grid', COLLECTIONS.fresh)
    await expectPlace(viewer, 0, 0)
    await viewer.press('up')
    await viewer.expectFocusOn('topMenu')
    await viewer.press('down', 'down', 'left')
    await expectPlace(viewer, 0, 5)
    await viewer.press('right', 'right')
    await expectPlace(viewer, 1, 1)

    const { titles } = await readRail(page)
    for (const key of ['ok', 'i']) {
      await viewer.press(key)
      await expectTextIn(viewer, 'detailsScreenTitle', titles[7] ?? '?')
      await viewer.press('back')
      await viewer.expectScreen('GridScreen')
      await expectPlace(viewer, 1, 1)
    }

    await viewer.press('back')
    await expectPlace(viewer, 0, 0)
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
    expect(viewer.errors).toEqual([])
  })

  it('recovers from a failed load, pages to the end with few cards mounted, and plays a card', async () => {
    const viewer = await open('tv')
    const { page } = viewer
    for (const action of ['channel/get', 'asset/list']) {
      const removeFault = service.addFault({ action, code: '1' })
      await openGrid(page, 'poster_grid', COLLECTIONS.included)
      await expectTextIn(viewer, 'emptyPageMessage', 'This couldn’t be loaded')
      await viewer.expectFocusOn('topMenu')
      removeFault()
      await page.evaluate(() => lumo.navigationServices.goBack())
      await viewer.expectScreen('BaseScreen')
    }

    await openGrid(page, 'poster_grid', COLLECTIONS.included)
    await expectPlace(viewer, 0, 0)
    const { total } = await readRail(page)
    expect(total).toBeGreaterThan(40)
    const last = { row: Math.floor((total - 1) / 6), column: (total - 1) % 6 }
    await waitFor(async () => {
      await viewer.press('down', 'right')
      expect(await readPlace(page)).toEqual(last)
    })
    await waitFor(async () => {
      const box = await page.getByTestId('focusedGridCard').boundingBox()
      expect(box && box.y > 0 && box.y + box.height < 720).toBe(true)
    })
    expect(await page.getByTestId('gridCard').count()).toBeLessThan(30)

    await viewer.press('back', 'Space')
    await viewer.expectScreen('PlayerScreen')
  })

  it("hands a partner's film to the partner with the Play key", async () => {
    const viewer = await open('tv')
    await openGrid(viewer.page, 'vesper_grid', COLLECTIONS.vesper)
    await expectPlace(viewer, 0, 0)
    await viewer.press('Space')
    await viewer.expectScreen('ActivationModal')
  })

  it('shows the recordings, and is right after one was deleted', async () => {
    const viewer = await open('tv')
    const { page } = viewer
    const readIds = () =>
      page.evaluate(() => {
        const rail = lumo.appStore.rootStore?.recordingsPage?.totalRecordsRail
        return rail?.additionalRail?.isReady ? rail.items.map(({ id }) => id) : []
      })
    await viewer.navigate('RecordingsScreen', { link: 'recordings_page' })
    await expectPlace(viewer, 0, 0)
    await waitFor(async () => expect(await readIds()).not.toEqual([]))
    const before = await readIds()
    const index = await page.evaluate(
      () =>
        lumo.appStore.rootStore?.recordingsPage?.totalRecordsRail?.items.findIndex(
          (item, index) => index > 0 && 'record' in item && !item.data.seriesId,
        ) ?? 0,
    )
    const expectSamePlace = () => expectPlace(viewer, Math.floor(index / 4), index % 4)
    await viewer.press(...Array(index).fill('right'))
    await expectSamePlace()

    await viewer.press('ok')
    const remove = page.getByTestId('detailsScreen-delete recording')
    await remove.click()
    await viewer.expectFocusOn('declineQuestion')
    await viewer.press('back')
    await viewer.expectScreen('DetailsScreen')
    expect(await readIds()).toEqual(before)

    await remove.click()
    await viewer.press('right', 'ok')
    await waitFor(async () => expect(await readIds()).toEqual(before.toSpliced(index, 1)))
    await page.evaluate(() => lumo.navigationServices.returnTo('RecordingsScreen'))
    await expectSamePlace()

    await viewer.press('back', 'back')
    await viewer.expectFocusOn('topMenu')
    expect(viewer.errors).toEqual([])
  })

  it('says that there are no recordings, and gives the menu the focus', async () => {
    const viewer = await open('tv', { account: 'declined' })
    await viewer.navigate('RecordingsScreen', { link: 'recordings_page' })
    await viewer.page.getByTestId('emptyPageMessage').waitFor()
    await viewer.expectFocusOn('topMenu')
    // There is nothing to go back to below the menu, also from another of its items.
    await viewer.press('right', 'back')
    await viewer.expectScreen('BaseScreen')
  })
})

describe('search on television', () => {
  it('searches while the viewer types, keeps the results over details, and leads back step by step', async () => {
    const viewer = await open('tv')
    const { page } = viewer
    await viewer.press('s')
    await viewer.expectFocusOn('searchKey-g')
    await page.getByText('Often searched').waitFor()

    await viewer.press('down', 'down', 'right', 'ok')
    expect(await page.getByText('Often searched').isVisible()).toBe(true)
    await viewer.press('up', 'up', 'ok', 'up', 'up', 'right', 'right', 'right', 'ok')
    await expectTextIn(viewer, 'searchText', 'the')
    await page.getByText('Often searched').waitFor({ state: 'detached' })
    await page.getByTestId('gridCard').first().waitFor()
    await viewer.press('right', 'right', 'down', 'right')
    await expectPlace(viewer, 1, 1)

    await viewer.press('ok')
    await viewer.expectScreen('DetailsScreen')
    await viewer.press('Backspace', 'back')
    await expectPlace(viewer, 1, 1)
    expect(await page.getByTestId('searchText').textContent()).toBe('the')
    await viewer.press('left', 'left')
    await viewer.expectFocusOn('searchKey-g')
    await viewer.press(...Array(6).fill('right'), 'back')
    await expectPlace(viewer, 0, 0)
    await viewer.press('back')
    await viewer.expectFocusOn('searchKey-g')

    await viewer.press('9', '9')
    await expectTextIn(viewer, 'searchMessage', 'Nothing found for "the99"')
    await viewer.press(...Array(5).fill('Backspace'))
    await page.getByText('Often searched').waitFor()
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
    expect(viewer.errors).toEqual([])
  })

  it('can be left when there is no keyboard layout', async () => {
    const viewer = await open('tv')
    await viewer.page.route('**/smart/keyboards/*', route => route.abort())
    await viewer.navigate('SearchScreen')
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
  })
})
