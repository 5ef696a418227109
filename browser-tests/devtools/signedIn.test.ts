import { afterAll, describe, expect, it } from 'vitest'
import { ROOT_IDS } from '../../local-service/operator/categoryTree'
import { RETURNING_VIEWER, startApplication, type Viewer } from '../harness'
import { openTool } from './tools'

const application = await startApplication()
afterAll(() => application.close())

const openFromHome = async (viewer: Viewer, tool: string) => {
  await viewer.expectScreen('BaseScreen')
  await viewer.press('d')
  await openTool(viewer, tool)
}

const pressAndRestart = async (viewer: Viewer, button: string) => {
  await Promise.all([viewer.page.waitForEvent('load'), viewer.page.getByText(button, { exact: true }).click()])
  await viewer.expectScreen('BaseScreen')
}

describe.concurrent('the developer tools of a signed-in television', () => {
  it("open by the settings key, show the session's data, and lead back to the home page", async () => {
    const viewer = await application.open('tv', {
      account: 'alex',
      flags: { LOGGER_CATEGORIES_FILTER: 'ALL' },
      stored: { ...RETURNING_VIEWER, 'qel/persistedString/networkDebug': 'true', liveTimeout: '7' },
    })
    await viewer.page.reload()
    for (const [tool, text] of [
      ['Logs', 'Last list of logs'],
      ['DMS Viewer', 'rootCategoryID'],
      ['LD Viewer', 'LOGGER_CATEGORIES_FILTER'],
      ['Network debug', `POST ${application.service.url}`],
      ['Live resume timeout', 'Current live timeout (min): 7'],
    ] as const) {
      await openFromHome(viewer, tool)
      await viewer.page.getByText(text).first().waitFor()
      await viewer.press('back')
    }
    await viewer.expectScreen('BaseScreen')
    await viewer.close()
  })

  it('start with a session token and a draft tree', async () => {
    const other = await application.open('phone', { account: 'robin' })
    await other.close()
    const session = [...application.service.state.sessions.values()].findLast(({ user }) => user.username === 'robin')
    const viewer = await application.open('tv', { account: 'alex' })
    const { page } = viewer

    await openFromHome(viewer, 'Set ZS')
    await page.locator('input').fill(session?.zs ?? '')
    await pressAndRestart(viewer, 'Set new ZS')
    expect(await page.evaluate(() => lumo.appStore.userStore.userData?.username)).toBe('robin')

    await openFromHome(viewer, 'Switch environment')
    await page.getByText('Set Draft Tree').click()
    await page.locator('input').fill(String(ROOT_IDS.handheld))
    await pressAndRestart(viewer, 'Select & reload')
    expect(await page.evaluate(() => lumo.appStore.rootStore?.categoryTree.id)).toBe(ROOT_IDS.handheld)
    await viewer.close()
  })
})
