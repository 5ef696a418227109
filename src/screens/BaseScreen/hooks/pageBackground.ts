/*
 * Decides whether a page paints its background or leaves it clear for the video, with the viewer's
 * age level as one of the conditions.
 */
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import type { Theme } from '@/ui/theme/Theme'

/**
 * A missing asset is never restricted. A required level equal to the viewer's still passes.
 */
export const getIsAssetRestricted = (ageRestrictionLevel: number, asset: object | undefined): boolean =>
  Boolean(asset) && getAssetRestrictions(asset).requiredAccessLevel > ageRestrictionLevel

interface PageBackground {
  withMaxi: boolean
  isPlayerActive: boolean
  isAssetRestricted: boolean
  theme: Pick<Theme, 'backgroundColor'>
}

/** No colour where the video behind the page is to show. */
export const getBaseScreenBackgroundColor = (page: PageBackground): string | undefined =>
  page.withMaxi && page.isPlayerActive && !page.isAssetRestricted ? undefined : page.theme.backgroundColor
