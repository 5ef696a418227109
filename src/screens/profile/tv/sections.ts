import { UIDAPresentationTypeEnum } from '@integration'
import type { ComponentType } from 'react'
import { CookiesPolicyScreen } from '../cookies/CookiesPolicyScreen'
import { DevicesManagementTV } from '../devices/DevicesManagement'
import { FavoritesScreenTV } from '../favorites/tv/FavoritesScreenTV'
import { COOKIES_POLICY_TYPE } from '../getMenuItems'
import { ProfileSelectLanguageTV } from '../languages/tv/ProfileSelectLanguageTV'
import { ParentalControlTV } from '../parental/tv/ParentalControlTV'
import { SubscriptionsScreen } from '../subscriptions/SubscriptionsScreen'
import { VideoQualityScreenTV } from '../videoQuality/VideoQualityScreenTV'

/** The content of the television profile by the entry's subtype. Any other entry shows its title alone. */
export const SECTIONS: Record<string, ComponentType> = {
  [UIDAPresentationTypeEnum.parental_control]: ParentalControlTV,
  [UIDAPresentationTypeEnum.devices]: DevicesManagementTV,
  [UIDAPresentationTypeEnum.language]: ProfileSelectLanguageTV,
  [UIDAPresentationTypeEnum.preferred_video_quality]: VideoQualityScreenTV,
  [UIDAPresentationTypeEnum.favorites]: FavoritesScreenTV,
  [UIDAPresentationTypeEnum.subscription]: SubscriptionsScreen,
  [COOKIES_POLICY_TYPE]: CookiesPolicyScreen,
}
