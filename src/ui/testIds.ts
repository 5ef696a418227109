/** What automated tests of the interface find elements by. */
export const testIds = {
  authenticate: {
    signInScreen: 'signInScreen',
    authenticateScreen: 'authenticateScreen',
    signInButton: 'signInButton',
    signInTextInput: 'signInTextInput',
    signInEnteredEmail: 'signInEnteredEmail',
    signInFailedPopup: 'signInFailedPopup',
    signInNextButton: 'signInNextButton',
    signInPrevButton: 'signInPrevButton',
    signInKeyboardCapsButton: 'caps',
  },
  loadingScreen: {
    promotionScreen: 'promotionScreen',
  },
  homeScreen: {
    baseScreen: 'baseScreen',
    closePopup: 'closePopup',
    welcomePopup: 'welcomePopup',
  },
  maxiPlayer: {
    maxiPlay: 'maxiPlay',
    maxiInfo: 'maxiInfo',
  },
  detailsScreen: {
    detailsScreenContainer: 'detailsScreenContainer',
    detailsScreenTitle: 'detailsScreenTitle',
    detailsScreenPlayButton: 'detailsScreen-watch',
  },
  playerScreen: {
    playerScreenContainer: 'playerScreenContainer',
  },
} as const
