import { expect, it } from 'vitest'
import { COLLECTIONS } from '../../local-service/catalogue/collections'
import { waitFor } from '../harness'
import { setUpSignedIn } from '../setUpApplication'
import { openGrid, readRail } from './gridPage'

const { open } = await setUpSignedIn()

it.each(['phone', 'tablet'] as const)('pages through a grid on a %s, and returns to the same card', async device => {
  const viewer = await open(device)
  const { page } = viewer
  await openGrid(page, 'poster_grid', COLLECTIONS.included)
  const grid = page.getByTestId('grid')
  await waitFor(async () => {
    await grid.evaluate(list => list.scrollBy(0, list.clientHeight))
    const { titles, total } = await readRail(page)
    expect(titles).toHaveLength(total)
    expect(await grid.getByTestId('card').last().textContent()).toContain(titles.at(-1))
  })
  expect(await grid.evaluate(list => list.scrollWidth - list.clientWidth)).toBe(0)

  const card = grid.getByTestId('card').last()
  await card.tap()
  await viewer.expectScreen('DetailsScreen')
  await page.getByTestId('headerBack').last().tap()
  await viewer.expectScreen('GridScreen')
  await waitFor(async () => expect((await card.boundingBox())?.y).toBeLessThan(800))
  expect(viewer.errors).toEqual([])
})

it('searches on a phone, keeps the text over details and a popup, and drops it for another tab', async () => {
  const viewer = await open('phone')
  const { page } = viewer
  const field = page.getByTestId('searchField')
  await page.getByTestId('BottomMenu_Search').tap()
  await page.getByText('Often searched').waitFor()

  await field.fill(`zz') (or name~'a"%`)
  await page.getByText(`Nothing found for "zz') (or name~'a"%"`).waitFor()
  await field.fill('meridian')
  await page.getByTestId('grid').getByText('Meridian', { exact: true }).first().tap()
  await viewer.expectScreen('DetailsScreen')
  await page.getByTestId('headerBack').last().tap()
  await viewer.expectScreen('SearchScreen')
  // Such as the PIN that a locked result asks for.
  await viewer.navigate('EnterPinPopup', { type: 'access' })
  await page.evaluate(() => lumo.navigationServices.goBack())
  await viewer.expectScreen('SearchScreen')
  expect(await field.inputValue()).toBe('meridian')

  await viewer.navigate('RecordingsScreen', { link: 'recordings_page' })
  await page.getByTestId('recordingsScreen').getByTestId('card').first().waitFor()
  await page.getByTestId('BottomMenu_Search').tap()
  await page.getByText('Often searched').waitFor()
  expect(await field.inputValue()).toBe('')

  await field.fill('meridian')
  await page.getByTestId('searchClear').tap()
  expect(await field.inputValue()).toBe('')
  await page.getByText('Often searched').waitFor()

  // A page that the operator has taken out of the tree.
  await page.evaluate(() => lumo.navigationServices.navigate('RecordingsScreen', { link: 'removed_page' }))
  await page.getByText('This page isn’t available right now.').waitFor()
  await viewer.expectScreen('SearchScreen')
  expect(viewer.errors).toEqual([])
})
