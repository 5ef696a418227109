import { type Entity, Episode, Movie, Program, ProgramStateV2, VodAsset } from '@integration'
import { i18n } from '@/localization/i18n'
import { getWatchedProgress, WATCH_PROGRESS_COMPLETED } from '@/player/position/watchedProgress'
import { isProgramLiveMosaic, isProgramMosaic } from '@/programmes/mosaic'
import { getProgramState, isGone } from '@/programmes/programState'
import type { DetailsStore } from '../detailsStore'
import { handleAllEpisodesButtonPress } from '../entry/goToDetailsScreen'
import { hasEpisodesButton } from '../entry/hasEpisodesButton'
import { checkProviderOpeningFlow } from '../providers/checkProviderOpeningFlow'
import { getWatchButtonIcon, getWatchButtonTitle } from './buttonTitles'
import { type ButtonData, type ButtonsData, DetailsButtonsTypes } from './DetailsButton'
import { getRecordButtonsData } from './getRecordButtonsData'
import { isExpiredEPGAsset } from './isExpiredEPGAsset'
import { getBackButtonData, getPurchaseButtonData, getRentButtonData } from './purchaseButtons'

const isLocked = (subject: Entity, { context }: DetailsStore) =>
  isGone(subject) || (isExpiredEPGAsset(subject, context) && !(subject instanceof Program && subject.isRecorded))

const isWatchable = (asset: Entity): asset is Program | Movie | Episode =>
  asset instanceof Program || asset instanceof Movie || asset instanceof Episode

export const getWatchButtonData = (subject: Entity, details: DetailsStore): ButtonData | undefined => {
  if (!isWatchable(subject) || !details.isPurchased) return undefined
  if (isProgramMosaic(subject) && !isProgramLiveMosaic(subject)) return undefined
  const state = subject instanceof Program ? getProgramState(subject) : undefined
  if (state === ProgramStateV2.FUTURE) return undefined

  const isLive = state === ProgramStateV2.LIVE
  const playsChannel = isLive && subject instanceof Program && subject.data.mosaicInfo?.isMosaicEvent !== '1'
  const asset = (playsChannel && subject.linear) || subject
  return {
    type: DetailsButtonsTypes.single,
    title: getWatchButtonTitle(getWatchedProgress(subject), state, subject),
    iconName: getWatchButtonIcon(isLive),
    disabled: (subject instanceof VodAsset && subject.isPurchasePending) || isLocked(subject, details),
    onPress: () =>
      checkProviderOpeningFlow({
        asset,
        openAssetFallback: () => details.watchResumeFromDetails(asset, details.context),
      }),
  }
}

export const getStartOverButtonData = (subject: Entity, details: DetailsStore): ButtonData | undefined => {
  if (!isWatchable(subject) || !details.isPurchased || isProgramMosaic(subject)) return undefined
  const progress = getWatchedProgress(subject)
  if (!progress || progress > WATCH_PROGRESS_COMPLETED) return undefined
  return {
    type: DetailsButtonsTypes.single,
    title: i18n.t('page.ProgramDetails.startOver'),
    iconName: 'restart',
    disabled: subject instanceof Program && (isLocked(subject, details) || !subject.data.enableStartOver),
    onPress: () =>
      checkProviderOpeningFlow({
        asset: subject,
        openAssetFallback: () => details.startOverFromDetails(subject, details.context),
      }),
  }
}

export const getAllEpisodesButtonData = (subject: Entity, { type, context }: DetailsStore): ButtonData | undefined => {
  if (!hasEpisodesButton(type, context)) return undefined
  return {
    type: DetailsButtonsTypes.single,
    title: i18n.t('page.ProgramDetails.episodes'),
    iconName: 'collection',
    disabled: isExpiredEPGAsset(subject, context),
    onPress: () => handleAllEpisodesButtonPress(context, subject),
  }
}

/** The store is a parameter because it imports these rules. */
export const normalizeButtonsData = (subject: Entity, details: DetailsStore): ButtonsData => {
  const offer = { asset: subject, type: details.type, areOffersMissing: details.areOffersMissing }
  return {
    purchase: getPurchaseButtonData(offer),
    rent: getRentButtonData(offer),
    watch: getWatchButtonData(subject, details),
    startOver: getStartOverButtonData(subject, details),
    record: getRecordButtonsData(details),
    allEpisodes: getAllEpisodesButtonData(subject, details),
    back: getBackButtonData(offer),
  }
}
