/*
 * Gives the views that can take the focus and the code that sends it there one set of names. The
 * first part holds ids alone, which become an address together with a group; the last part holds
 * finished pairs of group and id. Both focus systems look elements up by such pairs, so an id has
 * to be unique within its group but not beyond it.
 */
import { FocusableGroups } from './FocusableGroups'
import type { FocusableId } from './focusableId'

/**
 * `as const` keeps each value as a literal type, so the ids can form exact unions instead of plain
 * strings.
 */
export const COMMON_MODAL_BUTTONS = {
  back: 'back',
  confirm: 'confirm',
  tryAgain: 'tryAgain',
  goOffline: 'goOffline',
  purchaseScreenButtons: 'purchaseScreenButtons',
} as const

export const FocusableLanguageButtonsIds = { audio: 'audio', subtitles: 'subtitles', display: 'display' } as const

/**
 * `back` is also an id among the common modal buttons. The two stay apart as long as their groups
 * differ.
 */
export const FocusablePurchaseButtonsIds = { buy: 'buy', back: 'back' } as const

export const fixedMenuButtonIds = {
  appGames: 'appGames',
  search: 'search',
  profile: 'profile',
  notifications: 'notifications',
  settings: 'settings',
  devTools: 'devTools',
} as const

export const RecordButtonIds = { series: 'series', episode: 'episode' } as const

export const FocusableVideoSettingsButtonsIds = { auto: 'auto' } as const

export const FocusableProviderActivationButtonsIds = {
  openApp: 'openApp',
  skipScreenNextTime: 'skipScreenNextTime',
} as const

/** The groups of the columns of the player's settings. */
export const FocusableSettingsGroups = {
  subtitlesSettings: 'subtitlesSettings',
  audioSettings: 'audioSettings',
  videoQualitySettings: 'videoQualitySettings',
} as const

export const FocusablePlayerButtonsIds = {
  play: 'play',
  replay: 'replay',
  information: 'information',
  settings: 'settings',
  seekBar: 'seekBar',
  backToLive: 'backToLive',
  record: 'record',
  mosaic: 'mosaic',
} as const

export const FocusableMaxiPlayerButtonsIds = {
  fullScreen: 'fullScreen',
  watchLive: 'watchLive',
  maxiInfo: 'maxiInfo',
  dummyPlay: 'dummyPlay',
} as const

/**
 * The keys and the values differ here: `NumericKeyboard7` stands for the id `numeric_7`, and the
 * value is what gets registered.
 */
export const FocusableNumericButtonsIds = {
  NumericKeyboard0: 'numeric_0',
  NumericKeyboard1: 'numeric_1',
  NumericKeyboard2: 'numeric_2',
  NumericKeyboard3: 'numeric_3',
  NumericKeyboard4: 'numeric_4',
  NumericKeyboard5: 'numeric_5',
  NumericKeyboard6: 'numeric_6',
  NumericKeyboard7: 'numeric_7',
  NumericKeyboard8: 'numeric_8',
  NumericKeyboard9: 'numeric_9',
  NumericKeyboardDelete: 'numeric_delete',
} as const

export const DevToolFocusables = {
  devTools: {
    BUTTON1: 'btn1',
    BUTTON2: 'btn2',
    BUTTON3: 'btn3',
    BUTTON4: 'btn4',
    BUTTON5: 'btn5',
    BUTTON6: 'btn6',
    BUTTON7: 'btn7',
    BUTTON8: 'btn8',
    BUTTON9: 'btn9',
  },
} as const

/** The id of a group's default element. */
export const DEFAULT_FOCUSABLE = 'default'

/**
 * An index that also serves as an id, once it is turned into a string below.
 */
export const DETAILS_BUTTONS_DEFAULT_INDEX = 0

const { menu, grid, profileDeviceButtons, detailsButtons, maxiPlayerButtons } = FocusableGroups

/**
 * Stands for no element. Several records of the focus manager start as this one object, so replace
 * such a record and leave its fields alone.
 */
export const EMPTY_FOCUSABLE_CREDENTIALS: FocusableId = { group: '', id: '' }
export const MENU_FOCUSABLE_CREDENTIALS: FocusableId = { group: menu, id: 'menu' }
export const SEARCH_GRID_CREDENTIALS: FocusableId = { group: grid, id: 'grid' }
/**
 * Shares its group with the search grid's pair. The id `default` is what makes the focus manager
 * take it for a default element.
 */
export const DEFAULT_GRID_CREDENTIALS: FocusableId = { group: grid, id: DEFAULT_FOCUSABLE }
export const DEFAULT_DEVICE_LIST_CREDENTIALS: FocusableId = { group: profileDeviceButtons, id: DEFAULT_FOCUSABLE }
export const DETAILS_MORE_BUTTON_CREDENTIALS: FocusableId = { group: detailsButtons, id: 'more' }
/**
 * Here the id is the index as a string, `0`, and not `default`, so registering it does not change
 * the focus manager's default.
 */
export const DETAILS_DEFAULT_FOCUSABLE_CREDENTIALS: FocusableId = {
  group: detailsButtons,
  id: String(DETAILS_BUTTONS_DEFAULT_INDEX),
}
/**
 * Uses the id `default`, not `fullScreen` from the ids above, so a lookup by that other id misses
 * this element.
 */
export const MAXI_FULL_SCREEN_BUTTON_CREDENTIALS: FocusableId = { group: maxiPlayerButtons, id: DEFAULT_FOCUSABLE }
export const OFFLINE_ERROR_BUTTON_CREDENTIALS: FocusableId = {
  group: FocusableGroups.offlineButtons,
  id: DEFAULT_FOCUSABLE,
}
