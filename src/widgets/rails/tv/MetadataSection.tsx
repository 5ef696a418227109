/*
 * Draws the title line and the description of an episode. As an observer it renders again when
 * observable fields that it reads from the asset change. It keeps no state: the caller supplies
 * the asset and says whether the rail has the focus.
 */
import { isEntity, type RailItem } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { CardDetailsTitle } from '../../Card/parts/CardDetailsTitle'
import { Description } from '../../Card/parts/Description'
import { getEpisodeData, getEpisodeDetails } from '../converters/cardFields'

interface MetadataSectionProps {
  theme: Theme
  asset: RailItem | undefined
  isRailFocused: boolean
}

/** Describes the focused episode under its rail. */
export const MetadataSection = observer(({ theme, asset, isRailFocused }: MetadataSectionProps) => {
  // `isEntity` also narrows the asset's type for the calls below.
  if (!asset || !isEntity(asset) || !isRailFocused) return null
  // The title line takes the duration and the number; what remains goes to `Description`.
  const { duration, episodeNumber, ...description } = getEpisodeDetails(asset)
  return (
    <FastView testID="episodeMetadata" style={styles.section}>
      <CardDetailsTitle {...{ theme, duration, episodeNumber }} title={getEpisodeData(asset)?.episodeName} />
      <Description theme={theme} {...description} />
    </FastView>
  )
})

const styles = StyleSheet.create({
  section: { width: dip(860) },
})
