/*
 * Fixes how large texts are relative to the theme, with separate factors for televisions, tablets
 * and phones where those differ. The device is consulted while the module loads, so each export is
 * a plain number from then on and doesn't follow a later change. Since the sizes are multiples, an
 * operator who raises the theme's size enlarges a page's texts in proportion.
 */
import { deviceSelect } from '@/platform/device'

/**
 * The order is television, tablet, phone. All three are numbers, so the type checker can't notice
 * two that are swapped.
 */
const forDevice = (tv: number, tablet: number, phone: number): number => deviceSelect({ tv, tablet, phone })

// A text's size is one of these times the theme's fontSize, or times its btnFontSize where that is said.

/** Smaller texts can't be read from a sofa. For those that are a small share of the theme's size. */
export const LEAST_TEXT_SIZE = forDevice(23, 0, 0)

export const TOP_BAR_SCALE = forDevice(1.5, 1.833, 1.5)
/**
 * With a fontSize of 20, this gives 43.32 on a television or phone and 58.32 on a tablet.
 */
export const TITLE_SCALE = forDevice(2.166, 2.916, 2.166)
export const INPUT_SCALE = 1.33
export const INPUT_ERROR_SCALE = 1.33
export const SUBTITLE_SCALE = forDevice(1.33, 2, 1.33)
/**
 * Equal to SUBTITLE_SCALE on each device but not tied to it, so a change to one leaves the other
 * as it is.
 */
export const SIGN_UP_LINK_SCALE = forDevice(1.33, 2, 1.33)

export const RAIL_TITLE_SCALE = forDevice(1.34, 1.66, 1.33)
export const RAIL_CARD_TITLE_SCALE = forDevice(1, 1.33, 1)
export const MAXI_TITLE_SCALE = forDevice(1.9, 1.33, 1.2)
export const RAIL_CARD_SUB_TITLE_SCALE = forDevice(0.76, 1, 0.76)
/**
 * On television, 0.67 times a fontSize of 30 is 20.1, which is under LEAST_TEXT_SIZE. The factor
 * doesn't include that floor; the product reaches 23 only from a fontSize of about 34.4.
 */
export const BADGE_RENTED_SCALE = forDevice(0.67, 1, 0.83)

export const DETAILS_TAG_SCALE = forDevice(0.86, 1, 0.833)
export const DETAIL_TITLE_SCALE = forDevice(2.24, 2.33, 1.5)
export const DETAILS_LIVE_SCALE = forDevice(0.86, 1, 0.833)
export const DETAILS_SUBTITLE_SCALE = forDevice(1.3, 1.5, 1)
export const DETAILS_BADGE_SCALE = forDevice(0.69, 1, 0.83)
export const DETAILS_RAITING_SCALE = forDevice(0.8, 1.166, 1.166)
export const DETAILS_INFO_LINE_SCALE = forDevice(0.86, 1.166, 1)
export const DETAILS_REMAINING_TIME_SCALE = forDevice(0.86, 1, 1)
export const DETAILS_PURCHASE_SCALE = forDevice(1, 1.33, 1.166)
export const DETAILS_EXPIRATION_TIME_SCALE = forDevice(0.69, 1.166, 1)
export const DETAILS_AIRED_SCALE = forDevice(0.86, 1.166, 1)
export const DETAILS_SYNOPSYS_SCALE = forDevice(1, 1.166, 1)
export const DETAILS_MORE_TEXT_SCALE = forDevice(0.69, 1, 1)
export const DETAILS_PURCHASE_NOT_ALLOW_TITLE_SCALE = forDevice(1.22, 1.83, 1.33)
export const DETAILS_PURCHASE_NOT_ALLOW_SCALE = forDevice(1, 1.166, 1)
export const DETAILS_EPISODE_DESCRIPTION_SCALE = forDevice(0.86, 1.16, 0.91)
export const DETAILS_RAIL_SELECTOR_SCALE = forDevice(1.166, 1.333, 1.166)
/**
 * This and the next three are factors like the rest, not sizes, though their names lack the usual
 * ending: 0.86 times a fontSize of 30 is 25.8.
 */
export const DETAILS_EPISODE_DATES = forDevice(0.86, 1.16, 1)
export const DETAILS_EPISODE_DURATION = forDevice(1, 1.33, 1)
export const DETAILS_EPISODE_NUMBER = forDevice(1, 1.33, 1)
export const DETAILS_EPISODE_NAME = forDevice(1.08, 1.33, 1)
export const SEASON_NUMBER_SCALE = forDevice(1.33, 1.66, 1.33)

export const PLAYER_CHANNEL_NUMBER_SCALE = 1
/**
 * Smaller on tablets than elsewhere, unlike most headings: a fontSize of 25 gives 21 there and 25
 * on the other devices. The schedule and series factors follow the same pattern.
 */
export const PLAYER_CHANNEL_SCALE = forDevice(1, 0.84, 1)
export const PLAYER_SCHEDULE_SCALE = forDevice(1, 0.84, 1)
export const PLAYER_TITLE_SCALE = forDevice(1.2, 1.15, 1.5)
export const PLAYER_SERIES_SCALE = forDevice(1, 0.84, 1)
export const PLAYER_SETTINGS_TITLE_SCALE = forDevice(1, 1.2, 1.3)
export const PLAYER_SETTINGS_TEXT_SCALE = forDevice(1, 1.1, 1.2)
export const PLAYER_REWIND_TEXT_SCALE = 1.33
export const PLAYER_LIVE_TEXT_SCALE = 2.41
export const CLOCK_SCALE = 1.57

// Times btnFontSize.
export const EPG_SELECTET_PROGRAM_TITLE_SCALE = 1.1
/**
 * With a btnFontSize of 20, the selected programme's title is 22 and its time 13.4.
 */
export const EPG_SELECTET_PROGRAM_TIME_SCALE = 0.67
export const EPG_PROGRAM_TITLE_SCALE = 1
export const EPG_PROGRAM_TIME_SCALE = 0.83

/**
 * Back to multiples of fontSize, which hold wherever btnFontSize isn't mentioned.
 */
export const PIN_TITLE_SCALE = forDevice(1.72, 2.33, 1.66)
export const PIN_SUB_TITLE_SCALE = forDevice(1, 1.33, 1.16)
export const PIN_RENT_TITLE_SCALE = 1
export const PIN_RENT_NAME_SCALE = 1.72
export const PIN_RENT_PRICE_SCALE = 1.34
export const PIN_RENT_DURATION_SCALE = 1
/**
 * The smallest factor here. Even a fontSize of 40 gives just 20, below the television's
 * LEAST_TEXT_SIZE of 23.
 */
export const PIN_PARENTAL_GROUP_SCALE = 0.5
export const PIN_PARENTAL_RATING_SCALE = forDevice(0.89, 1.08, 0.83)
export const PIN_PARENTAL_ERROR_SCALE = forDevice(1.2, 1.33, 1)

export const POPUP_TITLE_SCALE = forDevice(1.724, 2.3, 1.666)
export const POPUP_TEXT_SCALE = forDevice(1.2, 1.666, 1.1)
/**
 * Differs from POPUP_TEXT_SCALE on phones only, 1.166 against 1.1.
 */
export const POPUP_ALLTEXTS_SCALE = forDevice(1.2, 1.666, 1.166)

export const ERROR_MODAL_TEXT_SCALE = forDevice(1.2, 1.66, 1)

export const GRID_TITLE_SCALE = forDevice(1.65, 2.334, 1.834)

// Times btnFontSize.
export const SEARCH_KEYBOARD_TEXT_SCALE = 0.96

export const ACTIVATION_MODAL_TITLE_SCALE = forDevice(1.72, 1.3, 1.16)
export const ACTIVATION_MODAL_TEXT_SCALE = forDevice(1, 1.16, 1.16)
export const ACTIVATION_MODAL_CODE_SCALE = forDevice(2, 2.66, 2.5)
export const ACTIVATION_MODAL_SUPPORT_LINE_SCALE = 0.89
/**
 * Phones have the largest factor here, not tablets: a fontSize of 20 gives 46.6 on a phone and
 * 33.2 on a tablet.
 */
export const ENTITLEMENTS_MODAL_TITLE_SCALE = forDevice(1.72, 1.66, 2.33)
export const ENTITLEMENTS_MODAL_COMMON_SCALE = forDevice(1, 1.33, 1.16)
export const ENTITLEMENTS_MODAL_DESCRIPTION = forDevice(1, 1.33, 1.33)
/**
 * Holds the largest factor here, the tablet's 3.3, which turns a fontSize of 20 into 66.
 */
export const ENTITLEMENTS_MODAL_CODE_SCALE = forDevice(3.1, 3.3, 2.5)

export const PURCHASE_TITLE_SCALE = forDevice(1.72, 2.5, 2.5)
export const PURCHASE_DESCRIPTION_SCALE = forDevice(1, 1.16, 1.16)
export const PURCHASE_SUBSCRIBED_SINCE_SCALE = forDevice(1, 1.33, 1.33)
export const PURCHASE_STATUS_DESCRIPTION_SCALE = 1
export const PURCHASE_STATUS_SUBTEXT_SCALE = 1
export const PURCHASE_BACK_TO_ACC_SCALE = 1.16

export const REDIRECT_TITLE_SCALE = 2.06
export const REDIRECT_SUBTITLE_SCALE = 1.2
export const REDIRECT_LINK_SCALE = 1.2

export const MIGRATION_ERROR_TITLE_SCALE = forDevice(2.3, 2.91, 2.16)
export const MIGRATION_ERROR_SUB_TITLE_SCALE = forDevice(1.2, 2.08, 1.33)
export const MIGRATION_ERROR_BUTTON_SCALE = forDevice(1.13, 1.66, 1.33)
export const MIGRATION_ERROR_BACK_BUTTON_SCALE = forDevice(1.5, 1.83, 1.5)

export const DEVICE_MGMT_DESCRIPTION_SCALE = forDevice(1.2, 1.6, 1.3)
export const DEVICE_MGMT_SECONDARY_TEXT_SCALE = forDevice(0.8, 1.33, 1)

export const MORE_SCREEN_ITEM_NAME_SCALE = forDevice(1.6, 2.2, 1.6)
export const MORE_SCREEN_FOOTER_TEXT_SCALE = forDevice(1.4, 2.2, 1.4)
export const MORE_SCREEN_COMPANY_INFO_SCALE = forDevice(1.2, 2.2, 1.2)

export const PROFILE_MOBILE_TITLE_SCALE = forDevice(1.5, 1.83, 1.5)
export const PROFILE_POLICY_DESCRIPTION_SCALE = forDevice(1, 1.33, 1.33)
export const PROFILE_SECTION_TITLE_SCALE = 2.06
export const PROFILE_DEVICE_INFO_SCALE = forDevice(0.75, 1, 1)
export const SETTINGS_MENU_ITEM_SCALE = forDevice(1, 1.33, 1.33)
export const SETTINGS_PARENTAL_DESCRIPTION_SCALE = forDevice(1, 1.33, 1.33)
export const SETTINGS_PARENTAL_SECTION_TITLE_SCALE = forDevice(1.34, 1.33, 1.33)
export const SETTINGS_PARENTAL_AGE_VALUE_SCALE = forDevice(1.34, 1.33, 1.16)
/**
 * Below SETTINGS_PARENTAL_AGE_VALUE_SCALE on each device, for instance 0.91 against 1.16 on
 * phones.
 */
export const SETTINGS_PARENTAL_NONE_VALUE_SCALE = forDevice(1.1, 1.08, 0.91)
export const FAVORITES_DESCRIPTION_SCALE = forDevice(1, 1.2, 1.2)

export const LANGUAGE_SECTION_NAME_SCALE = forDevice(1.34, 1.33, 1.33)
export const LANGUAGE_SELECTED_NAME_SCALE = forDevice(1, 1.66, 1.33)
export const LANGUAGE_BUTTON_TEXT_SCALE = forDevice(1, 1.66, 1.33)
export const LANGUAGE_SCREEN_DESCRIPTION_SCALE = forDevice(1, 1.33, 1.33)

export const SUBSCRIPTIONS_GROUP_TITLE_SCALE = forDevice(1.34, 1.33, 1.33)
export const SUBSCRIPTIONS_CURRENT_PLAN_NAME_SCALE = forDevice(1, 1.5, 1.33)
export const SUBSCRIPTIONS_SUBSCRIPTION_NAME_SCALE = forDevice(1, 1.33, 1.33)
export const SUBSCRIPTION_CARD_TITLE_SCALE = forDevice(1.2, 1.66, 1.66)
export const SUBSCRIPTION_CARD_DESC_SCALE = forDevice(1, 1.16, 1.16)
/**
 * About twice the factor of the price's description on each device, so changing one alone shifts
 * that proportion.
 */
export const SUBSCRIPTION_CARD_PRICE_SCALE = forDevice(2, 2.33, 2.33)
export const SUBSCRIPTION_CARD_PRICE_DESC_SCALE = forDevice(1, 1.16, 1.16)

/** Enlarges the pictures of episodes on a tablet's details screen. */
export const SERIES_EPISODE_POSTER_SCALE = 1.55
