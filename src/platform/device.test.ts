/*
 * Checks what the device module derives from a page's address and window size. The module works
 * this out while it loads, so each case stubs the globals first and then imports a new copy
 * through `loadDevice`. The cases go from the kind of device to the size of its screen and end
 * with the network address.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'

/** Loads the device flags anew for a page's address. */
const loadDevice = async (address: string, innerWidth = 1920, innerHeight = 1080) => {
  // Without this the import would return the cached module, with the flags of the previous
  // address.
  vi.resetModules()
  vi.stubGlobal('document', {})
  vi.stubGlobal('window', { location: { search: address }, innerWidth, innerHeight })
  return import('./device')
}

describe('device', () => {
  afterEach(() => {
    vi.unstubAllGlobals()
  })

  // An unknown device falls back to the Android television, and `launcher=1` overrules both the
  // device and the system asked for.
  it.each([
    { address: '', flags: ['isTV', 'isAndroid', 'isAndroidTV'], choice: '100%' },
    { address: '?device=tv&os=ios', flags: ['isTV', 'isIOS', 'isTVOS'], choice: '100%' },
    { address: '?device=tablet', flags: ['isTablet', 'isMobile', 'isAndroid'], choice: 370 },
    { address: '?device=phone&os=ios', flags: ['isPhone', 'isMobile', 'isIOS'], choice: 130 },
    { address: '?device=toaster', flags: ['isTV', 'isAndroid', 'isAndroidTV'], choice: '100%' },
    {
      address: '?device=phone&os=ios&launcher=1',
      flags: ['isTV', 'isAndroid', 'isAndroidTV', 'isLauncher'],
      choice: '100%',
    },
  ])('"$address" is $flags', async ({ address, flags, choice }) => {
    const device = await loadDevice(address)
    const all = ['isTV', 'isTablet', 'isPhone', 'isMobile', 'isAndroid', 'isIOS', 'isAndroidTV', 'isTVOS'] as const
    const found: string[] = all.filter(flag => device[flag])
    // Asked apart from the others because it is a function, which the filter would count as true
    // every time.
    if (device.isLauncher()) found.push('isLauncher')
    expect(found.sort()).toEqual(flags.sort())
    expect(device.deviceSelect({ tv: '100%', tablet: 370, phone: 130 })).toBe(choice)
  })

  // The largest 16:9 area is used: 1400 × 720 is limited by its height and gives 1280 × 720, while
  // 1280 × 900 is limited by its width and gives the same.
  it.each([
    { window: [1920, 1080], screen: [1920, 1080] },
    { window: [1280, 720], screen: [1280, 720] },
    { window: [1400, 720], screen: [1280, 720] },
    { window: [1280, 900], screen: [1280, 720] },
  ])('fits the television into a window of $window', async ({ window: [width, height], screen }) => {
    const { SCREEN_WIDTH_TV, SCREEN_HEIGHT_TV, dip } = await loadDevice('', width, height)
    expect([SCREEN_WIDTH_TV, SCREEN_HEIGHT_TV]).toEqual(screen)
    // Sizes are given for a screen 1080 high, so `dip(1080)` is the full height, and a negative
    // size mirrors the positive one.
    expect([dip(1080), dip(0), dip(-40)]).toEqual([SCREEN_HEIGHT_TV, 0, -dip(40)])
  })

  // A phone counts as turned only if the window is at most 430 high: 844 × 390 is swapped, while
  // 1280 × 720 is taken for a desktop window and just cut to 430 wide.
  it.each([
    { when: 'a real one', device: 'phone', window: [360, 640], screen: [360, 640] },
    { when: 'held the other way', device: 'phone', window: [844, 390], screen: [390, 844] },
    { when: 'in a wide window', device: 'phone', window: [1920, 1080], screen: [430, 932] },
    { when: 'in a low window', device: 'phone', window: [1280, 720], screen: [430, 720] },
    { when: 'a real one', device: 'tablet', window: [1180, 820], screen: [1180, 820] },
    { when: 'held the other way', device: 'tablet', window: [820, 1180], screen: [1180, 820] },
  ])('gives the $device a screen of $screen: $when', async ({ device, window: [width, height], screen }) => {
    const { SCREEN_WIDTH_MOBILE, SCREEN_HEIGHT_MOBILE } = await loadDevice(`?device=${device}`, width, height)
    expect([SCREEN_WIDTH_MOBILE, SCREEN_HEIGHT_MOBILE]).toEqual(screen)
  })

  it('has a network address only as an operator’s box, the same in every form', async () => {
    const tv = await loadDevice('')
    expect(await tv.getMacAddressLan()).toBeUndefined()
    expect(await tv.getLauncherMacAddress()).toBeUndefined()
    // A separate copy of the module, so `tv` keeps the flags it was loaded with.
    const box = await loadDevice('?launcher=1')
    const address = await box.getLauncherMacAddress()
    expect(address).toMatch(/^[\dA-F]{2}(:[\dA-F]{2}){5}$/)
    expect(await box.getMacAddressLan()).toBe(address)
  })
})
