/*
 * Draws the info button, which opens the details of what is playing. useDetailsButton takes the
 * player store's asset, or the hero programme while there is none, and goToDetails navigates with
 * it. With neither, a placeholder fills the button's place.
 */
import { type Entity, Linear, UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { FocusableMaxiPlayerButtonsIds } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { Placeholder } from '@/ui/placeholders'
import { testIds } from '@/ui/testIds'
import { MaxiButton, type MaxiButtonProps } from './MaxiButton'

export const goToDetails = (asset: Entity | undefined): void => {
  if (!asset) return
  // A channel leads to its current programme, or to itself if it has none.
  const initialAsset = (asset instanceof Linear && asset.currentProgram) || asset
  // restrictedBy gets the asset from before that swap: for a channel it is the channel, even
  // though its programme is shown.
  goToDetailsScreen({ initialAsset, restrictedBy: asset, context: UIDAPresentationTypeEnum.hero })
}

export const useDetailsButton = (fallback: Entity | undefined) => {
  // Read while rendering, so the caller must be an observer. A press then uses the asset of the
  // latest render.
  const asset = playerStore.asset ?? fallback
  return { hasAsset: Boolean(asset), onPress: () => goToDetails(asset) }
}

export const DetailsButton = observer((props: MaxiButtonProps & { currentRouteLink: string }) => {
  const { heroRailFirstProgram, currentRouteLink, ...button } = props
  const { hasAsset, onPress } = useDetailsButton(heroRailFirstProgram)
  if (!hasAsset) return <Placeholder style={styles.placeholder} />

  // Also given as nextFocusRight: pointing at itself, the button keeps the focus at the right end
  // of the row.
  const focusableId = { group: currentRouteLink, id: FocusableMaxiPlayerButtonsIds.maxiInfo }
  return (
    <MaxiButton
      {...button}
      icon="info"
      title={i18n.t('player.info')}
      focusableId={focusableId}
      nextFocusRight={focusableId}
      onPress={onPress}
      testID={testIds.maxiPlayer.maxiInfo}
    />
  )
})

const styles = StyleSheet.create({
  placeholder: { width: dip(150) },
})
