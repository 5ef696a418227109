/** These functions run in the page, so they use nothing from outside their own bodies. */

/** What the viewer has in front of them, as lines that two runs of a journey can be compared by. */
export const readScreen = () => {
  if (!('lumo' in globalThis)) return undefined
  const isDrawn = (element: Element) => {
    const { width, height } = element.getBoundingClientRect()
    return (
      width > 0 &&
      height > 0 &&
      element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
      !element.parentElement?.closest('[aria-hidden="true"]')
    )
  }
  const isOnScreen = (element: Element) => {
    const { left, top, right, bottom } = element.getBoundingClientRect()
    return right > 0 && bottom > 0 && left < innerWidth && top < innerHeight && isDrawn(element)
  }
  const isShown = (selector: string) => [...document.querySelectorAll(selector)].some(isOnScreen)

  // Texts below the edge count, too: the viewer scrolls.
  const lines: string[] = []
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent?.trim()
    const parent = node.parentElement
    if (text && parent && !/^(STYLE|SCRIPT|NOSCRIPT)$/.test(parent.tagName) && isDrawn(parent)) lines.push(text)
  }
  // Cards on top of each other have the same texts as a sound grid.
  for (const card of document.querySelectorAll('[data-testid$="ard"], [data-testid$="hannel"]')) {
    if (!isOnScreen(card)) continue
    const { left, top, width, height } = card.getBoundingClientRect()
    const name = card.getAttribute('data-testid')?.endsWith('hannel') ? card.getAttribute('data-testid') : 'card'
    lines.push(`${name} ${[left, top, width, height].map(value => Math.round(value / 10) * 10).join(' ')}`)
  }

  const { navigationServices, store, errorStore, appStore } = lumo
  const screen = navigationServices.getCurrentScreen()
  const focused = document.activeElement
  const video = document.querySelector('video')
  const errors = errorStore.errors.map(({ type }) => String(type))
  const isPlayerLoading = store.player.isLoading || store.player.state === 'BUFFERING'
  const isStarting = isShown('[data-testid="Splash"]')
  return {
    screen: String(screen ?? ''),
    lines,
    focus:
      focused === document.body || !focused
        ? ''
        : (focused.getAttribute('data-testid') ?? (focused.textContent || 'unnamed')),
    isStarting,
    loader: isStarting
      ? 'splash'
      : isShown('[data-testid="epgGridPlaceholder"], [data-testid="epgProgramPlaceholder"], [data-testid$="Skeleton"]')
        ? 'skeleton'
        : isShown(
              '[role="progressbar"]:not([aria-valuenow]), [data-testid="playerLoader"], [data-testid="fullScreenSpinner"]',
            )
          ? 'spinner'
          : screen === 'PlayerScreen' && isPlayerLoading && errors.length === 0
            ? 'player'
            : screen === 'PromotionScreen'
              ? 'promotion'
              : '',
    /** Takes all keys until it is answered. */
    modal: isShown('[data-testid="errorModal"]')
      ? 'errorModal'
      : isShown('[data-testid="concurrencyModal"]')
        ? 'concurrencyModal'
        : isShown('[data-testid="errorBoundary"]')
          ? 'errorBoundary'
          : // Every start begins on the offline screen, below the splash.
            (screen === 'OfflineScreen' && !isStarting) || screen === 'DialogPopup'
            ? screen
            : '',
    /** What the details offer. */
    buttons: [...document.querySelectorAll('[data-testid^="detailsScreen-"]')]
      .filter(isOnScreen)
      .map(button => button.getAttribute('data-testid') ?? ''),
    favourites: document.querySelectorAll('[data-testid="favoriteChannel"]').length,
    isPlaying: Boolean(video && !video.paused && video.readyState > 2) && !store.player.isLoading,
    playMode: String(store.player.currentPlayMode ?? ''),
    title: String(store.player.metas.title ?? ''),
    channel: Number(store.player.metas.channelNumber ?? 0),
    isSignedOut: appStore.loginStore.isAnonymous,
    isBlank: lines.length === 0 && !(video && video.readyState > 1),
    pending: [...(appStore.apiError?.values() ?? [])].map(({ actionName, code }) => `${actionName} ${code}`),
    errors,
  }
}

export type Screen = NonNullable<ReturnType<typeof readScreen>>

/** Decoding is most of a run's work, so only the smallest rendition plays. */
export const sparePage = () => {
  const decodingInfo = navigator.mediaCapabilities?.decodingInfo.bind(navigator.mediaCapabilities)
  if (!decodingInfo) return
  navigator.mediaCapabilities.decodingInfo = async media => {
    const info = await decodingInfo(media)
    return (media.video?.height ?? 0) > 360 ? { ...info, supported: false } : info
  }
}
