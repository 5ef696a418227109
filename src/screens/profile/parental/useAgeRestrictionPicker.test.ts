// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { createElement } from 'react'
import { describe, expect, it } from 'vitest'
import { withDemoViewer } from '../../../../integration/testing/demoViewer'
import { holdReply } from '../../../../integration/testing/holdReply'
import { useAgeRestrictionPicker } from './useAgeRestrictionPicker'

const STORE = 'ottuser/updateDynamicData'

const application = withDemoViewer()

let picker: ReturnType<typeof useAgeRestrictionPicker>
const Page = observer(() => {
  picker = useAgeRestrictionPicker()
  return null
})
const openPage = () => render(createElement(Page))

const choose = (...ages: string[]) => act(() => Promise.all(ages.map(age => picker.setValue(age))))

/** Chooses an age, and holds back what the service then says about the viewer. */
const chooseUnread = async (age: string) => {
  const viewer = holdReply('ottuser/action/get')
  let choice: Promise<void> | undefined
  act(() => {
    choice = picker.setValue(age)
  })
  await viewer.isHeld
  return () =>
    act(async () => {
      viewer.release()
      await choice
    })
}

describe('the age limit in the settings is the one that holds', () => {
  it('after three quick choices of which the last fails', async () => {
    openPage()
    application.service.addFault({ action: STORE, times: 2 })
    application.failOnce(STORE)
    await choose('16', '12', '16')
    expect(picker.value).toBe('12')
  })

  it('after a choice that is read only when the next one has failed', async () => {
    openPage()
    const read = await chooseUnread('16')
    application.failOnce(STORE)
    await choose('12')
    await read()
    expect(picker.value).toBe('16')
  })

  it('after a choice that is read only when its page was left and opened again', async () => {
    const left = openPage()
    const read = await chooseUnread('16')
    left.unmount()
    openPage()
    await read()
    expect(picker.value).toBe('16')
  })
})
