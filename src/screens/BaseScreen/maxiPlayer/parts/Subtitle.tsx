/*
 * Shows a single line under the title, such as the season, episode and episode name. useSubtitle
 * chooses between the player store and the hero programme, getSubtitle builds the text, and an
 * empty text draws nothing.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { playerStore } from '@/player/PlayerStore'
import { addAlpha } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { RAIL_CARD_TITLE_SCALE } from '@/ui/textScales'
import { getSubtitle } from './getSubtitle'
import type { MaxiPartProps } from './MaxiPartProps'
import { TITLE_MAX_WIDTH } from './Title'

export const useSubtitle = ({ heroRailFirstProgram }: MaxiPartProps): string => {
  const { metas, isMosaic } = playerStore
  // All fields come from one source: a playing film must not get the episode of the hero channel.
  if (metas.title || !heroRailFirstProgram) return getSubtitle(metas, isMosaic)
  // Reached only while the store has no title and there is a hero programme. Its episodeName has
  // to be passed on as episodeTitle, the name that getSubtitle reads.
  const { title, episodeName, seasonNumber, episodeNumber } = heroRailFirstProgram.data
  return getSubtitle({ title, episodeTitle: episodeName, seasonNumber, episodeNumber }, isMosaic)
}

export const Subtitle = observer((props: MaxiPartProps) => {
  const text = useSubtitle(props)
  const { fontSize, textColor } = props.theme
  // The theme's textColor may be missing, and addAlpha is called only with a colour.
  const font = font400(fontSize * RAIL_CARD_TITLE_SCALE, textColor && addAlpha(textColor, 0.8))
  return text ? (
    <FastText numberOfLines={1} style={[font, styles.text]}>
      {text}
    </FastText>
  ) : null
})

const styles = StyleSheet.create({
  text: { maxWidth: TITLE_MAX_WIDTH },
})
