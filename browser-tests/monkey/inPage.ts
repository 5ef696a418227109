/** These functions run in the page, so they use nothing from outside their own bodies. */

export const VIOLATION_PREFIX = 'violation: '

/** Runs before the application at every start. Logs what must not happen even for a moment. */
export const watchPage = (prefix: string) => {
  if (location.protocol !== 'http:') return

  // The developer tools can wipe the storage and change the service: they may open, but nothing in them is pressed.
  for (const type of ['keydown', 'keyup', 'touchstart', 'touchend', 'click'])
    addEventListener(
      type,
      event => {
        const isBack = event instanceof KeyboardEvent && event.key === 'Escape'
        const isInTools = 'lumo' in globalThis && lumo.navigationServices.getCurrentScreen().startsWith('Devtools')
        if (isInTools && !isBack && type !== 'keyup') event.stopImmediatePropagation()
      },
      true,
    )

  // Decoding is most of a run's work, so only the smallest rendition plays.
  const decodingInfo = navigator.mediaCapabilities.decodingInfo.bind(navigator.mediaCapabilities)
  navigator.mediaCapabilities.decodingInfo = async media => {
    const info = await decodingInfo(media)
    return (media.video?.height ?? 0) > 360 ? { ...info, supported: false } : info
  }

  // Media elements outside the document make sound, too.
  const media = new Set<HTMLMediaElement>()
  const { play } = HTMLMediaElement.prototype
  HTMLMediaElement.prototype.play = function () {
    media.add(this)
    return play.call(this)
  }

  let restrictedSamples = 0
  setInterval(() => {
    if (!('lumo' in globalThis)) return
    const { logger } = lumo
    logger.setCategoriesFilter({ mode: 'all' })
    // Errors that the application catches go to error reporting only, which masks them as the log does.
    logger.error = error => logger.log(error instanceof Error ? error.stack : error)
    for (const element of document.querySelectorAll<HTMLMediaElement>('video, audio')) media.add(element)
    const running = [...media].filter(({ paused, readyState }) => !paused && readyState > 2)
    const audible = running.filter(({ muted, volume }) => !muted && volume > 0)
    if (audible.length > 1) console.log(`${prefix}two sounds`)

    restrictedSamples = audible.length > 0 && lumo.isPlayerAssetRestricted() ? restrictedSamples + 1 : 0
    if (restrictedSamples === 10)
      console.log(`${prefix}a restricted sound without the PIN: ${lumo.store.player.metas.title}`)
  }, 100)
}

export const waitForFrame = () => new Promise(requestAnimationFrame)

/** What the viewer has in front of them. */
export const readView = () => {
  const isOnScreen = (element: Element) => {
    const { left, top, right, bottom } = element.getBoundingClientRect()
    const isInside = right > 0 && bottom > 0 && left < innerWidth && top < innerHeight
    return (
      isInside &&
      element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
      !element.parentElement?.closest('[aria-hidden="true"]')
    )
  }
  const isShown = (selector: string) => [...document.querySelectorAll(selector)].some(isOnScreen)

  if (!('lumo' in globalThis)) return undefined
  const { navigationServices, store, errorStore, appStore } = lumo
  const screen = navigationServices.getCurrentScreen()
  const focused = document.activeElement
  const video = document.querySelector('video')
  const hasPicture = Boolean(video && video.readyState > 1 && store.player.isPlayerVisible)
  const isPlayerLoading = store.player.isLoading || store.player.state === 'BUFFERING'
  const isStarting = isShown('[data-testid="Splash"]')
  const isLoading =
    isStarting ||
    isShown('[data-testid="epgGridPlaceholder"], [data-testid$="Skeleton"]') ||
    isShown('[role="progressbar"]:not([aria-valuenow]), [data-testid="playerLoader"]') ||
    // The player's spinner only comes after four seconds.
    (screen === 'PlayerScreen' && isPlayerLoading && errorStore.errors.length === 0) ||
    screen === 'PromotionScreen'
  return {
    screen,
    link: String(Reflect.get(navigationServices.getCurrentRoute()?.params ?? {}, 'link') ?? ''),
    homeLink: store.homePageLink,
    isStarting,
    isLoading,
    hasPicture,
    hasSound: Boolean(video && video.readyState > 2 && !video.paused && !video.muted && video.volume > 0),
    /** The title in the player, if the application itself takes it for locked. */
    lockedTitle: lumo.isPlayerAssetRestricted() ? store.player.metas.title : undefined,
    // biome-ignore lint/performance/useDomNodeTextContent: only text that is drawn counts.
    isBlank: !isLoading && !hasPicture && document.body.innerText.trim() === '',
    hasCrashed: isShown('[data-testid="errorBoundary"]'),
    /** The guide draws a cursor of its own, and neither a picture that fills the screen nor a mere text needs a focus. */
    hasFocus:
      (focused !== null && focused !== document.body && isOnScreen(focused)) ||
      isShown('[data-testid="epgSelectedProgram"], [data-testid="epgSelectedDay"]') ||
      screen === 'ProviderEntitlementsModal' ||
      (['PlayerScreen', 'TutorialScreen'].includes(screen) && (hasPicture || isLoading)),
    /** A sign-in that failed halfway has a session already. Nobody can sign in before the boot after a sign-out. */
    isSignedOut:
      store.appStoreState === 'LOADED' &&
      appStore.isReady &&
      (appStore.loginStore.isAnonymous || screen === 'AuthenticateScreen'),
    needsRestart:
      store.appStoreState === 'LOADED_OFFLINE' ||
      errorStore.errors.some(({ type }) => ['Offline', 'Critical'].includes(type)),
    /** A PIN for a card's details still holds on the page that the viewer returns to. */
    isUnlocked: store.session.ageRestrictionLevel > (appStore.parentalPinStoreDepreciated.ageThreshold ?? Infinity),
    /** For the report. */
    details: {
      focus:
        focused === document.body ? 'none' : focused?.outerHTML.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160),
      state: store.appStoreState,
      player: `${store.player.state}, ${store.player.currentPlayMode}, loading: ${store.player.isLoading}`,
      ageLevel: store.session.ageRestrictionLevel,
      errors: errorStore.errors.map(({ type }) => type),
      failedCalls: [...(appStore.apiError?.values() ?? [])].map(({ actionName, code }) => `${actionName} ${code}`),
    },
  }
}

export type View = NonNullable<ReturnType<typeof readView>>
