/*
 * Checks the order and filtering of the launcher's applications, the store links, and the tolerant
 * reading of native JSON. Use times are written through updateLastUseTime while Vitest sets the
 * clock.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { itemsToCards, processApplications } from './applications'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { updateLastUseTime } from './lastUseTime'
import { keepRecords, parseNativeJson } from './nativeRecords'

const app = (packageName: string, activityName = 'Main') => ({
  packageName,
  activityName,
  label: packageName,
  icon: '',
})

afterEach(() => {
  // Gives the real clock back, so that a date set in one test does not reach the next.
  vi.useRealTimers()
})

describe('a launcher’s applications', () => {
  it('start with the most recently opened, and leave the settings out', () => {
    // Opened at 300, 100 and 200, these sort as a, c, b. The unopened d and e count as 0 and
    // follow in their given order, which makes acbde.
    for (const [name, now] of Object.entries({ a: 300, b: 100, c: 200 })) {
      vi.setSystemTime(now)
      updateLastUseTime(name)
    }
    const installed = ['d', 'a', 'com.android.tv.settings', 'b', 'c', 'e'].map(name => app(name))
    expect(processApplications(installed, LauncherCategoryApp.APP).map(({ label }) => label)).toEqual([...'acbde'])
  })

  it('link only to the stores’ television activities', () => {
    const store = app('com.android.vending', 'com.google.android.finsky.tvmainactivity.TvMainActivity')
    // Package and activity must both match, so the store's package with the activity Main is
    // dropped too and one card remains.
    const links = processApplications([app('a'), app('com.android.vending'), store], LauncherCategoryApp.LINKS)
    expect(itemsToCards(links, LauncherCategoryApp.LINKS)).toMatchObject({
      railState: 'loaded',
      cards: [{ data: { title: { iconName: 'googlePlayLogo' } } }],
    })
  })

  it.each([
    { json: '[{"label":"a"},null,7,{"label":1}]', records: [{ label: 'a' }] },
    { json: '{"label":"a"}', records: undefined },
    { json: '[{', records: undefined },
  ])('are read from $json without throwing', ({ json, records }) => {
    expect(keepRecords<{ label: string }>(parseNativeJson(json), ['label'])).toEqual(records)
  })
})
