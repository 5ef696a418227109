import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { railItemToCardSeriesEpisodes } from '../converters/railItemToCard'
import { computeRailState, defaultRailConfig } from '../model/itemsToCards'
import { opensEpisodeDetails } from '../press/opensEpisodeDetails'
import { createNormalizer } from './createNormalizer'
import { createRailRecordHook } from './useRailCards'

export const normalizeSeriesAdditionalStore = createNormalizer<SeriesAdditionalRailStoreV2>((item, rail) => ({
  ...railItemToCardSeriesEpisodes(item, rail, rail.seasonsList.length),
  opensDetails: opensEpisodeDetails(item, rail),
}))

export const computeRecordingScheduledRailState = (rail: SeriesAdditionalRailStoreV2) =>
  computeRailState(rail, normalizeSeriesAdditionalStore, defaultRailConfig)

export const useStore = createRailRecordHook(computeRecordingScheduledRailState)
