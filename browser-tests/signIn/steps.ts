import { expect } from 'vitest'
import { type Viewer, waitFor } from '../harness'

export const readUsername = ({ page }: Viewer) => page.evaluate(() => lumo.appStore.userStore.username)

/** Types on the television's on-screen keyboard by clicking its keys. */
export const clickKeys = async ({ page }: Viewer, keys: Iterable<string>) => {
  for (const key of keys) await page.getByTestId('qwertyKeyboard').getByTestId(key).click()
}

export const expectTyped = ({ page }: Viewer, text: string) =>
  waitFor(async () => expect(await page.getByTestId('signInTextInput').inputValue()).toBe(text))

/** Fills in the open form of a phone or tablet and sends it. */
export const submitForm = async ({ page }: Viewer, account: string, password = 'demo') => {
  await page.getByTestId('emailAddressInput').fill(`${account}@lumo.example`)
  await page.getByTestId('passwordInput').fill(password)
  await page.getByTestId('signInButton').tap()
}
