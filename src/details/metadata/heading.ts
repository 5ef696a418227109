import { type Entity, getAllRates, Program, Series, VodAsset } from '@integration'
import { i18n } from '@/localization/i18n'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { isProgramMosaicEvent } from '@/programmes/mosaic'
import { isLiveProgram } from '@/programmes/programState'
import { getAssetTitle, getProgramTitle, getSeriesTitle } from '@/programmes/programTexts'
import { getProgramRecordingIcon } from '@/programmes/recordIcons'
import { formatSlicedList } from '@/utils/lists'
import { DetailsScreenType } from '../DetailsRoute'
import type { InfoData, TitleData } from './DetailsMetadata'

const MAX_RATINGS = 3
const MAX_GENRES = 3

const getTitleIcon = (asset: Entity, type: DetailsScreenType): TitleData['iconName'] => {
  if (!(asset instanceof Program)) return undefined
  if (isProgramMosaicEvent(asset)) return 'mosaicIconBig'
  return getProgramRecordingIcon(
    type !== DetailsScreenType.series && Boolean(asset.record),
    type !== DetailsScreenType.single && Boolean(asset.seriesRecord),
  )
}

const getTitle = (asset: Entity, type: DetailsScreenType): string | undefined => {
  if (type === DetailsScreenType.series) return getSeriesTitle(asset)
  return asset instanceof Program ? getProgramTitle(asset) : getAssetTitle(asset)
}

export const getTitleData = (asset: Entity, type: DetailsScreenType): TitleData => ({
  title: getTitle(asset, type),
  iconName: getTitleIcon(asset, type),
  isLive: isLiveProgram(asset),
})

const getDurationText = (asset: Entity) => {
  const durationMs = !(asset instanceof Series) && 'duration' in asset.data && Number(asset.data.duration)
  return durationMs ? `${Math.round(durationMs / ONE_MINUTE_MILLISECONDS)}m` : undefined
}

const getSeasonsText = (count: number) =>
  `${count} ${i18n.t(count > 1 ? 'page.ProgramDetails.seasons' : 'page.ProgramDetails.season') ?? ''}`

export const getInfoData = (asset: Entity, numberOfSeasons?: number): InfoData => {
  const { metas = {}, tags = {} } = asset.data
  return {
    ratings: getAllRates({ metas }, MAX_RATINGS),
    info: {
      genre: tags.Genre && formatSlicedList(tags.Genre, MAX_GENRES),
      year: metas.Year,
      country: tags.Country?.[0] ?? tags.CountryOfOrigin?.[0],
      duration: getDurationText(asset),
      numberOfSeasons: numberOfSeasons ? getSeasonsText(numberOfSeasons) : undefined,
    },
    isNewEpisode: asset instanceof Program && asset.isNewEpisode,
    isRented: asset instanceof VodAsset && asset.isRented,
  }
}
