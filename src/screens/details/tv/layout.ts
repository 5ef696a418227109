import { dip } from '@/platform/device'

export const SIDE_INSET = dip(100)

// The top of the episodes section, from the top of the screen.
export const INITIAL_EPISODES_SECTION_OFFSET = dip(882)
export const FOCUSED_EPISODES_SECTION_OFFSET = dip(246)
export const FOCUSED_FUTURE_EPISODES_OFFSET = dip(-450)

// The top of the scheduled recordings, from the top of the section.
export const INITIAL_FUTURE_EPISODES_OFFSET = dip(427)
export const EPISODES_METADATA_VISIBLE_FUTURE_EPISODES_OFFSET = dip(708)

export const SEASON_CARD_SIZE = { width: dip(187), height: dip(70) }

// Milliseconds.
export const EPISODES_SECTION_ANIMATION_DURATION = 600
export const FUTURE_EPISODES_ANIMATION_DURATION = 600
export const RAIL_SLIDE_DURATION = 250
export const SETUP_SEASON_DEBOUNCE = 500

/** A block across the screen, which a transform moves into place. */
export const sectionFrame = { position: 'absolute', top: 0, left: 0, right: 0, paddingHorizontal: SIDE_INSET } as const
