import { PresentationAdditionalTypeEnum, UIDAPresentationTypeEnum } from '@integration'
import type { ComponentType } from 'react'
import { freezeMap } from '@/utils/freezeMap'
import { CardCollection } from '../../Card/tv/CardCollection'
import { CardContinueWatching } from '../../Card/tv/CardContinueWatching'
import { CardHero } from '../../Card/tv/CardHero'
import { CardLink } from '../../Card/tv/CardLink'
import type { CardPropsTV } from '../../Card/tv/CardPropsTV'
import { CardRecording } from '../../Card/tv/CardRecording'
import { CardRecordingScheduled } from '../../Card/tv/CardRecordingScheduled'
import { CardRentals } from '../../Card/tv/CardRentals'
import { CardSeriesCatchup } from '../../Card/tv/CardSeriesCatchup'
import { CardSeriesEpisodes } from '../../Card/tv/CardSeriesEpisodes'
import { LauncherCategoryApp } from '../launcher/LauncherCategoryApp'

/** The card kind of each rail type. */
export const cardsMap = freezeMap(
  new Map<string | undefined, ComponentType<CardPropsTV>>([
    [UIDAPresentationTypeEnum.hero, CardHero],
    [UIDAPresentationTypeEnum.collection, CardCollection],
    [UIDAPresentationTypeEnum.cw, CardContinueWatching],
    [UIDAPresentationTypeEnum.series_catch_up, CardSeriesCatchup],
    [UIDAPresentationTypeEnum.tvod, CardRentals],
    [UIDAPresentationTypeEnum.npvr, CardRecording],
    [UIDAPresentationTypeEnum.channel_api, CardCollection],
    [LauncherCategoryApp.APP, CardCollection],
    [LauncherCategoryApp.GAMES, CardCollection],
    [LauncherCategoryApp.LINKS, CardLink],
    [PresentationAdditionalTypeEnum.series_additional_rail, CardSeriesEpisodes],
    [PresentationAdditionalTypeEnum.record_additional_rail, CardRecordingScheduled],
  ]),
)
