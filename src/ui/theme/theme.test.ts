import { stores } from '@integration'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { freshStores } from '../../../integration/testing/freshStores'
import '@integration'
import {
  convertToTheme,
  getAuthTheme,
  getDetailsSeriesTheme,
  getDetailsTheme,
  getEPGTheme,
  getRootTheme,
  getSearchTheme,
  getSettingsTheme,
  getZapperTheme,
} from './screenThemes'
import { defaultTheme, normaliseTheme, offlineTheme } from './Theme'

const setPartner = (partnerId: number | undefined) => {
  stores.appParamsStore.params = partnerId ? ({ dmsSetting: { partnerId } } as never) : {}
}

describe('normaliseTheme', () => {
  it('fills in what the operator left open', () => {
    expect(normaliseTheme({ textColor: '#123456' })).toEqual({
      textColor: '#123456',
      fontSize: 10,
      backgroundColor: '#000000',
      selectedColor: undefined,
      focusColor: undefined,
      btnFontSize: 16,
      btnBackgroundColor: '#10B694',
      btnTextColor: '#FFFFFF',
      btnBackgroundColorUnfocused: 'rgba(255, 255, 255, 0.2)',
      btnBackgroundColorSelected: 'rgba(255, 255, 255, 0.1)',
    })
  })

  it.each([
    { typed: '#AbCdEf', color: '#AbCdEf' },
    { typed: ' #FFF ', color: '#ffffff' },
    { typed: 'red', color: '#ff0000' },
    { typed: 'rgb(16, 182, 148)', color: '#10b694' },
    { typed: '#11223380', color: '#11223380', opaque: '#112233' },
    { typed: 'none of them', color: undefined, opaque: '#000000' },
  ])('reads the colour "$typed"', ({ typed, color, opaque = color }) => {
    const theme = normaliseTheme({ textColor: typed, backgroundColor: typed })
    expect([theme.textColor, theme.backgroundColor]).toEqual([color, opaque])
  })

  it('reads sizes that were typed as texts', () => {
    expect(normaliseTheme({ fontSize: '29', btnFontSize: 'large' })).toMatchObject({ fontSize: 29, btnFontSize: 16 })
  })

  it.each([
    { partner: 3200, color: '#c4dfea' },
    { partner: 3204, color: '#c4dfea' },
    { partner: 5002, color: '#c4dfea' },
    { partner: 3201, color: 'rgba(255, 255, 255, 0.2)' },
    { partner: undefined, color: 'rgba(255, 255, 255, 0.2)' },
  ])('gives the buttons of partner $partner the colour $color', ({ partner, color }) => {
    setPartner(partner)
    const themes = [defaultTheme(), offlineTheme(), normaliseTheme({})]
    expect(themes.map(theme => theme.btnBackgroundColorUnfocused)).toEqual([color, color, color])
    setPartner(undefined)
  })
})

describe('the themes of the screens', () => {
  let rootStore: object | undefined
  class AppStore {
    get rootStore() {
      return rootStore
    }
  }
  freshStores({ appStore: AppStore })

  const page = (textColor: string) => ({ uiDesignElements: { textColor } })
  const textColors = () =>
    Object.entries({
      auth: getAuthTheme,
      details: getDetailsTheme,
      series: getDetailsSeriesTheme,
      epg: getEPGTheme,
      search: getSearchTheme,
      settings: getSettingsTheme,
      zapper: getZapperTheme,
    }).map(([name, getTheme]) => [name, getTheme().textColor])

  beforeEach(() => {
    rootStore = {
      ...page('#000001'),
      login: page('#000002'),
      assetDetailsPages: { getDefault: () => undefined },
      detailsStore: {},
    }
  })
  afterEach(() => {
    rootStore = undefined
  })

  it('come from the pages of the tree', () => {
    Object.assign(rootStore as object, {
      guidePage: page('#000003'),
      settingsPage: page('#000004'),
      zapper: page('#000005'),
      search: page('#000006'),
      assetDetailsPages: { getDefault: () => page('#000007') },
      detailsStore: { seriesAdditionalRail: page('#000008') },
    })
    expect(textColors()).toEqual([
      ['auth', '#000002'],
      ['details', '#000007'],
      ['series', '#000008'],
      ['epg', '#000003'],
      ['search', '#000006'],
      ['settings', '#000004'],
      ['zapper', '#000005'],
    ])
  })

  it('are the root page’s where the tree lacks a page', () => {
    expect(
      textColors()
        .filter(([name]) => name !== 'auth')
        .map(([, color]) => color),
    ).toEqual(Array(6).fill('#000001'))
    expect(convertToTheme(undefined)).toEqual(getRootTheme())
  })

  it('are the default before there is a tree', () => {
    rootStore = undefined
    expect([getRootTheme(), getAuthTheme(), convertToTheme()]).toEqual(Array(3).fill(defaultTheme()))
  })
})
