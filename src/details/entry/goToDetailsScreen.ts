import { type Entity, Episode, Program } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { conditionAssetRestricted } from '@/parental/conditionAssetRestricted'
import { openFromHere, openOtherTitle } from '@/parental/openedScreens'
import { runWithParentalCheck } from '@/parental/runWithParentalCheck'
import { sessionStore } from '@/parental/sessionStore'
import { getAssetSeriesId, isViewableAsset } from '@/programmes/assetPredicates'
import { isProgramMosaic } from '@/programmes/mosaic'
import { featureFlags } from '@/stores/featureFlags'
import {
  type DetailsContext,
  DetailsContexts,
  type DetailsRouteParams,
  DetailsScreenType,
  isEpisodesRailContext,
  type NormalizedInitialAsset,
} from '../DetailsRoute'
import { normalizeStaticMetadata } from '../metadata/normalizeStaticMetadata'
import { expectContent } from './expectedContent'
import { getDetailsType } from './getDetailsType'

const getSeasonNumber = (asset: Entity) =>
  asset instanceof Episode || asset instanceof Program ? asset.data.seasonNumber : undefined

export const getNormalizedInitialAsset = (
  asset: Entity | undefined,
  type: DetailsScreenType | undefined,
): NormalizedInitialAsset | undefined =>
  asset &&
  type && {
    id: asset.id,
    mediaType: asset.data.mediaType,
    isRecord: asset instanceof Program && asset.isProgramRecord,
    isMosaic: isProgramMosaic(asset),
    seriesId: getAssetSeriesId(asset),
    seasonNumber: type === DetailsScreenType.series ? getSeasonNumber(asset) : undefined,
    isEpisode: (asset instanceof Episode || asset instanceof Program) && !asset.isGroupedSeries,
    staticMetadata: normalizeStaticMetadata(asset, type),
  }

export interface DetailsEntry {
  /** Anything but a programme, an episode, a series or a film opens nothing. For a channel, pass its programme. */
  initialAsset?: unknown
  context: DetailsContext | undefined
  /** The external id of a mosaic stream's programme. */
  externalId?: string
  /** Opens above the player or above other details. */
  pushToStack?: boolean | undefined
  /** Whose age rating counts in place of the asset's: the channel, for its programme. */
  restrictedBy?: object | undefined
  /** The player shows it, and has asked for the PIN. */
  isPlaying?: boolean
  /** The title of the screen in front, or part of the same series: a PIN that has opened that screen counts here. */
  isSameTitle?: boolean
  /** Runs when the details are about to open, after the PIN if one was needed. */
  onOpen?: () => void
}

/** The one way to the details. Asks for the PIN first if the asset is above the session's age level. */
export const goToDetailsScreen = (entry: DetailsEntry): void => {
  const { initialAsset, context, externalId, pushToStack, restrictedBy, isPlaying, onOpen } = entry
  const isSameTitle = entry.isSameTitle || isPlaying || context === DetailsContexts.player
  const asset = isViewableAsset(initialAsset) ? initialAsset : undefined
  if (!asset && !(externalId && featureFlags.QEL_MOSAIC_ENABLED)) return
  const type = getDetailsType(context, asset)
  const params: DetailsRouteParams = { context, type, initialAsset: getNormalizedInitialAsset(asset, type), externalId }
  if (params.initialAsset && asset && type) expectContent(params.initialAsset, asset, type, context)
  const route = pushToStack ? Screens.DetailsScreenOverlay : Screens.DetailsScreen
  const level = isSameTitle ? sessionStore.ageRestrictionLevel : sessionStore.levelForOtherTitles
  const openDetails = isSameTitle ? openFromHere : openOtherTitle
  runWithParentalCheck({
    runOnCondition: () => conditionAssetRestricted(isPlaying ? undefined : (restrictedBy ?? asset), level),
    onParentalCheckEnd: () =>
      openDetails(() => {
        onOpen?.()
        navigationServices.navigate(route, params, `${asset?.id ?? 'external'}-${context}-${type}`)
      }),
  })
}

export const handleAllEpisodesButtonPress = (context: DetailsContext | undefined, initialAsset: Entity): void => {
  // Opened from an episodes rail, the series is the screen below.
  if (isEpisodesRailContext(context)) navigationServices.goBack()
  else
    goToDetailsScreen({
      initialAsset,
      context: DetailsContexts.allEpisodesButton,
      pushToStack: true,
      isSameTitle: true,
    })
}
