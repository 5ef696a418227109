/*
 * Shows an episode's duration in a bordered box, then its number and its title, and leaves out
 * what is missing. The duration and the number share a row; the title follows in line with them,
 * or below them on a phone. Text sizes are the theme's font size times a scale.
 */
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { deviceSelect, dip, isPhone } from '@/platform/device'
import { DurationsFormats, formatDuration } from '@/programmes/formatDuration'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { styleHelpers } from '@/ui/styleHelpers'
import { DETAILS_EPISODE_DURATION, DETAILS_EPISODE_NAME, DETAILS_EPISODE_NUMBER } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

/** A middle dot that the typeface has, between spaces that the browser doesn't collapse. */
const SEPARATOR = '\u00A0\u00A0\u00B7\u00A0\u00A0'

interface CardDetailsTitleProps {
  theme: Theme
  /** Milliseconds. */
  duration?: number | undefined
  episodeNumber?: number | undefined
  title?: string | undefined
}

/** An episode's length, number and name. */
export const CardDetailsTitle = ({ theme, duration, episodeNumber, title }: CardDetailsTitleProps) => {
  const { fontSize, textColor } = theme
  // Episode 0 counts as a number and is shown, while a duration of 0 and an empty title are left
  // out.
  const hasNumber = episodeNumber !== undefined
  // The separator goes before the title only where a number stands to its left. Number 3 with the
  // title Pilot gives the number, a dot and Pilot in one row, but on a phone Pilot stands below
  // without a dot.
  return (
    <FastView style={isPhone ? styles.column : styleHelpers.inlineCentered}>
      <FastView style={styleHelpers.inlineCentered}>
        {duration ? (
          <FastView style={styles.duration}>
            <FastText style={font700(fontSize * DETAILS_EPISODE_DURATION, textColor)}>
              {formatDuration(duration, DurationsFormats.minute)}m
            </FastText>
          </FastView>
        ) : null}
        {hasNumber && (
          <FastText style={font400(fontSize * DETAILS_EPISODE_NUMBER, textColor)}>
            {i18n.t('page.ProgramDetails.episode') ?? ''} {episodeNumber}
          </FastText>
        )}
      </FastView>
      {title ? (
        <FastText
          numberOfLines={isPhone ? 2 : 1}
          style={[font700(fontSize * DETAILS_EPISODE_NAME, textColor), styles.title]}
        >
          {!isPhone && hasNumber ? SEPARATOR + title : title}
        </FastText>
      ) : null}
    </FastView>
  )
}

/**
 * The title may shrink, so a long one is cut off within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', flexShrink: 1 },
  duration: {
    borderWidth: 1,
    borderColor: COLORS.grayscale6,
    paddingHorizontal: deviceSelect({ tv: dip(10), tablet: 9, phone: 4 }),
    marginRight: deviceSelect({ tv: dip(20), tablet: 17, phone: 8 }),
  },
  title: { flexShrink: 1, marginTop: isPhone ? 5 : 0 },
})
