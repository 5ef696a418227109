import { describe, expect, it } from 'vitest'
import { programme, series } from '../../integration/testing/demoTitles'
import { waitFor } from '../harness'
import { setUpApplication } from '../setUpApplication'
import { openDetails } from './openDetails'

const application = await setUpApplication()

describe.each(['phone', 'tablet'] as const)('details on a %s', device => {
  it('switches seasons, pages a long season, and records through the chooser', async () => {
    const viewer = await application.open(device, { account: 'declined' })
    const { page } = viewer
    const leave = async () => {
      await page.getByTestId('headerBack').last().tap()
      await viewer.expectScreen('BaseScreen')
    }

    await openDetails(viewer, series('The Ferry'))
    await page.getByTestId('seasonSelector').tap()
    const besidePopup = page.getByTestId('besidePopup')
    await besidePopup.waitFor()
    await waitFor(async () => {
      // A tap right after the opening is ignored.
      await besidePopup.tap({ position: { x: 8, y: 8 }, timeout: 1000 }).catch(() => {})
      expect(await besidePopup.count()).toBe(0)
    })
    for (const [season, firstEpisode] of [
      ['Season 3', 'On opening day'],
      ['Season 2', 'The ferry now runs twice a week'],
    ] as const) {
      await page.getByTestId('seasonSelector').tap()
      await page.getByTestId('seasonSelectModal').getByText(season).tap()
      await page.getByText(firstEpisode).waitFor()
    }
    // Back from the player, the page is at the season that the viewer has chosen.
    await page.getByText('The ferry now runs twice a week').tap()
    await viewer.expectScreen('PlayerScreen')
    await page.goBack()
    await page.getByText('The ferry now runs twice a week').waitFor()
    await leave()

    await openDetails(viewer, series('A Year in Small Things'))
    await waitFor(async () => {
      await page.mouse.move(200, 400)
      await page.mouse.wheel(0, 400)
      expect(await page.getByText('Episode 23').count()).toBe(1)
    })
    // From the player the viewer returns to the same episode, and finds those above it when going back up.
    await page.getByText('Episode 23').tap()
    await viewer.expectScreen('PlayerScreen')
    await page.goBack()
    await viewer.expectScreen('DetailsScreen')
    const findEpisodesInUpperHalf = () =>
      page.getByText(/^Episode \d+$/).evaluateAll(episodes => {
        const inSight = episodes.filter(episode => {
          const { top } = episode.getBoundingClientRect()
          return top > 0 && top < innerHeight / 2
        })
        return inSight.map(episode => Number(episode.textContent?.split(' ')[1]))
      })
    // The page may come back in several steps.
    await waitFor(async () => {
      const [first] = await findEpisodesInUpperHalf()
      expect(first).toBeGreaterThan(14)
      await page.waitForTimeout(250)
      expect(await findEpisodesInUpperHalf()).toContain(first)
    })
    await page.mouse.wheel(0, -1500)
    await waitFor(async () => expect((await findEpisodesInUpperHalf())[0]).toBeLessThan(16))
    await leave()

    await openDetails(viewer, programme('future', { isEpisode: true }))
    await page.getByTestId('detailsScreen-record').tap()
    await page.getByTestId('recordButton-episode').tap()
    await viewer.expectScreen('DetailsScreen')
    // A tap right after the recording was set is ignored.
    await waitFor(async () => {
      await page
        .getByText('Don’t record episode')
        .tap({ timeout: 1000 })
        .catch(() => {})
      expect(await page.getByTestId('detailsScreen-record').count()).toBe(1)
    })
    expect(viewer.errors).toEqual([])
  })

  it('deletes a recorded episode after a question, and keeps its page open when that fails', async () => {
    const viewer = await application.open(device, { account: 'alex' })
    const { page } = viewer
    await page.evaluate(async () => {
      const recordings = lumo.appStore.rootStore?.recordingsPage
      await recordings?.initRecordsPage()
      const initialAsset = recordings?.totalRecordsRail?.items.findLast(
        item => 'record' in item && item.record?.isSeriesRecord && item.isRecorded,
      )
      lumo.goToDetailsScreen({ initialAsset, context: 'collection' })
    })
    const remove = async (answer: string) => {
      await page.getByTestId('detailsScreen-delete recording').tap()
      await page.getByTestId('recordButton-episode').tap()
      await page.getByTestId(answer).tap()
      await viewer.expectScreen('DetailsScreen')
    }
    await remove('declineQuestion')
    application.service.addFault({ action: 'recording/delete', code: '4711', times: 1 })
    await remove('confirmQuestion')
    await page.getByText('The recording couldn’t be changed').waitFor()
    await remove('confirmQuestion')
    await page.getByTestId('detailsScreen-change recording').waitFor()
  })
})
