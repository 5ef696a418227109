/*
 * Opens two windows that share one browser context and checks that signing out and in as someone
 * else in one is followed by the other.
 */
import { expect, it } from 'vitest'
import { signIn, waitFor } from '../harness'
import { setUpSignedIn } from '../setUpApplication'

const { open } = await setUpSignedIn()

/**
 * The global is absent until the application has loaded. Returning undefined then lets the polling
 * go on where a plain access would throw.
 */
const readViewer = () => ('lumo' in globalThis ? lumo.appStore.userStore.username : undefined)

it('a change of viewer in one window reaches the other, and outlasts a reload', async () => {
  const { page } = await open('phone')
  const other = await page.context().newPage()
  const expectViewer = (username: string | undefined) =>
    waitFor(async () =>
      expect([await page.evaluate(readViewer), await other.evaluate(readViewer)]).toEqual([username, username]),
    )
  await other.goto(page.url())
  await expectViewer('alex')

  await other.evaluate(() => lumo.appStore.loginStore.logoutUser(false))
  await expectViewer(undefined)
  await signIn(other, 'robin', {})
  await expectViewer('robin')
  // After this reload the name must come from what the browser has kept.
  await other.reload()
  await expectViewer('robin')
})
