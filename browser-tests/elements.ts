import type { Viewer } from './harness'

/** Waits for a visible element that contains this text. */
export const expectText = ({ page }: Viewer, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor()

/** Waits for a visible element with exactly this text. Of several it gives the last, which is the one in front. */
export const findText = async ({ page }: Viewer, text: string | RegExp) => {
  const element = page.getByText(text, { exact: true }).filter({ visible: true }).last()
  await element.waitFor()
  return element
}

export const tapText = async (viewer: Viewer, text: string | RegExp) => (await findText(viewer, text)).tap()

export const tapId = ({ page }: Viewer, testId: string | RegExp) => page.getByTestId(testId).last().tap()
