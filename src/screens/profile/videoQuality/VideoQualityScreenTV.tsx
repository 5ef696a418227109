/*
 * Shows the video quality section: a description above a scrolling list of buttons, one for each
 * bitrate limit. The hook prepares focus, title, press action and tick; this component adds the
 * looks.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { FastText } from '@/ui/FastText'
import { useVideoQuality } from './useVideoQuality'

/**
 * The hook reads the stored bitrate during this render, so `observer` is what lets the tick follow
 * a new choice.
 */
export const VideoQualityScreenTV = observer(() => {
  // `bitrate` is kept out of the spread onto the button. Options without a tick get an empty view
  // of the same size, which keeps the titles aligned.
  const { enrichedBitrateLimits, descriptionStyle, theme, fontSize, nextFocusLeft, onFocus } = useVideoQuality()
  return (
    <>
      <FastText style={descriptionStyle}>{i18n.t('page.VideoSettings.desc')}</FastText>
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
        {enrichedBitrateLimits.map(({ title, bitrate: _, buttonTitle, ...option }) => (
          <ButtonV2
            key={title}
            {...option}
            theme={theme}
            title={buttonTitle}
            titleFontSize={fontSize}
            icon={option.iconName ? undefined : <View style={styles.tick} />}
            iconStyle={styles.tick}
            nextFocusLeft={nextFocusLeft}
            nextFocusRight={option.focusableId}
            onFocus={onFocus}
            containerStyle={styles.button}
          />
        ))}
      </ScrollView>
    </>
  )
})

const styles = StyleSheet.create({
  list: { marginTop: dip(15), marginRight: dip(41) },
  button: { height: dip(97), marginTop: dip(20), justifyContent: 'flex-start', paddingHorizontal: dip(40) },
  tick: { width: dip(25), height: dip(25), marginRight: dip(20) },
})
