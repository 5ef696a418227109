/*
 * Runs service assets through the converters of this folder and checks the plain records that come
 * out. The tests build their input with the same small helpers, as class instances with a few
 * fields set, because the expected record depends on the asset's type, metas and tags. A scripted
 * service is started before each test, and console errors are silenced and collected, so that a
 * test can compare exactly what was reported.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import {
  type RevudaAsset,
  RevudaLiveAsset,
  RevudaMediaAsset,
  RevudaProgramAsset,
  RevudaRecordingAsset,
} from '../../../service-client/types/assets'
import { startScriptedService } from '../../testing/scriptedService'
import { assetToLinear } from './assetToLinear'
import { assetToProgram } from './assetToProgram'
import { assetsToType, assetToType } from './assetToType'
import { getEpisodeMetas } from './getEpisodeMetas'
import { getMosaicTags } from './getMosaicTags'

const errors = vi.spyOn(console, 'error')

beforeEach(() => {
  startScriptedService()
  errors.mockReturnValue()
})
// The spy lives as long as the module, so its calls are cleared here; otherwise the exact list of
// errors expected below would include those of earlier tests.
afterEach(() => {
  vi.unstubAllGlobals()
  errors.mockReset()
})

/**
 * `fields` comes last and wins over the defaults, even with an explicit `name: undefined`.
 */
const create = <T extends RevudaAsset>(Class: new () => T, fields: object): T =>
  Object.assign(new Class(), { id: 7, name: 'Sea', ...fields })

/**
 * Wraps plain values as the service sends metas: `{ Adult: '1' }` becomes `{ Adult: { value: '1' }
 * }`.
 */
const toMetas = (metas: object) => Object.fromEntries(Object.entries(metas).map(([name, value]) => [name, { value }]))

/**
 * The order matters: Main_HD stands before Main, and a film is expected to take file 3, a series
 * its trailer, file 2, and a channel the live file 5.
 */
const FILES = [
  { id: 1, type: 'Other' },
  { id: 2, type: 'Trailer' },
  { id: 3, type: 'Main_HD' },
  { id: 4, type: 'Main' },
  { id: 5, type: 'Live' },
]

// Each row gets the same metas, tags and files, so the differences in the result come from the
// type alone.
describe('assetToType', () => {
  it.each([
    { type: 0, mediaType: 'Program', has: { isRecordProgram: false, isGroupedSeries: true } },
    { type: 600, mediaType: 'Linear', has: { mediaFileId: 5, mediaFilesTypes: FILES.map(({ type }) => type) } },
    { type: 601, mediaType: 'Movie', has: { mediaFileId: 3, duration: '90' } },
    { type: 602, mediaType: 'Series', has: { mediaFileId: 2, seriesId: 's1' } },
    { type: 603, mediaType: 'Episode', has: { mediaFileId: 3, seriesId: 's1', isGroupedSeries: true } },
    { type: 605, mediaType: 'Package', has: { startDate: 60, image: 'a', subscriptionId: '12', parentalRating: 0 } },
    { type: 606, mediaType: 'Person', has: { adult: false, parentalRating: 0 } },
    { type: 607, mediaType: 'Logo', has: { adult: false, parentalRating: 0 } },
    { type: 608, mediaType: 'in_application_link_asset', has: { linkItem: undefined, adult: false } },
  ])('makes a $mediaType of the type $type', ({ type, mediaType, has }) => {
    const asset = create(RevudaMediaAsset, {
      type,
      startDate: 60,
      mediaFiles: FILES,
      images: [{ url: 'a', ratio: '16x9', imageTypeId: 3 }],
      metas: toMetas({ SeriesID: 's1', duration: '90', SubscriptionID: '12', Adult: 'TRUE' }),
      tags: { ParentalRating: { objects: [{ value: '16+' }] } },
    })
    expect(assetToType(asset, { isGroupedGrid: true })).toMatchObject({
      id: 7,
      type,
      mediaType,
      title: 'Sea',
      images: { '16x9': { url: 'a' }, 3: { url: 'a' } },
      ...has,
    })
  })

  // Only an empty string counts as an empty name: the asset whose name is undefined stays, without
  // a title.
  it('drops and reports what it knows no type of, and what has an empty name', () => {
    const assets = [{ type: 999 }, { type: 601, name: '' }, { type: 601, name: undefined }, { type: 606 }]
    const records = assetsToType(assets.map(fields => create(RevudaMediaAsset, fields)))
    expect(records.map(({ type, title }) => [type, title])).toEqual([
      [601, undefined],
      [606, 'Sea'],
    ])
    expect(errors.mock.calls).toEqual([['Type of asset is not defined 999'], ['Empty asset 7']])
  })
})

describe('assetToProgram', () => {
  // Seconds become milliseconds: 39,600 - 36,000 = 3,600 seconds, so the duration is 3,600,000.
  // The adult flag overrules `enableCdvr`.
  it('counts in milliseconds, and keeps from the recorder what is for adults', () => {
    const fields = { type: 0, startDate: 36_000, endDate: 39_600, enableCdvr: true }
    const programme = assetToProgram(create(RevudaProgramAsset, fields))
    expect(programme).toMatchObject({ startDate: 36_000_000, duration: 3_600_000, recordable: true, adult: false })
    // The key itself must be absent when no boundary is passed, which a match against undefined
    // would not tell.
    expect(programme).not.toHaveProperty('recordingExpirationBoundary')
    const metas = toMetas({ Adult: '1' })
    expect(assetToProgram(create(RevudaProgramAsset, { ...fields, metas })).recordable).toBe(false)
  })

  // The id arrives as text and leaves as a number, and the episode count is taken from the group's
  // total.
  it('tells what is known of a recording', () => {
    const recording = create(RevudaRecordingAsset, {
      recordingId: '12',
      recordingType: 'SINGLE',
      viewableUntilDate: 5,
      relatedObjects: { group_result: { totalCount: 3 } },
    })
    expect(assetToProgram(recording, { recordingExpirationBoundary: 10 })).toMatchObject({
      isRecordProgram: true,
      recordingExpirationBoundary: 10,
      recordData: { recordingId: 12, recordingType: 'SINGLE', viewableUntilDate: 5, totalRecordedEpisodes: 3 },
      mosaicInfo: { isMosaicEvent: '0' },
    })
  })
})

// The buffer goes from minutes to milliseconds: 120 × 60,000 = 7,200,000. Missing numbers give
// NaN, not undefined, so a fallback with `??` would not catch them.
it('reads a channel', () => {
  const metas = toMetas({ ChannelNumber: '12', LinearChannelType: '' })
  expect(assetToLinear(create(RevudaLiveAsset, { catchUpBuffer: 120, metas }))).toMatchObject({
    catchUpBuffer: 7_200_000,
    channelNumber: 12,
    linearChannelType: undefined,
  })
  expect(assetToLinear(create(RevudaLiveAsset, {}))).toMatchObject({ catchUpBuffer: NaN, channelNumber: NaN })
})

// 9999 is dropped, together with the season, only in season 1 of an asset with a series id; the
// second and third rows each change one of these conditions and keep both numbers.
it.each([
  [{ SeriesID: 's', EpisodeNumber: 9999, SeasonNumber: 1 }, undefined, undefined],
  [{ SeriesID: 's', EpisodeNumber: 9999, SeasonNumber: 2 }, 9999, 2],
  [{ EpisodeNumber: '9999', SeasonNumber: '1' }, 9999, 1],
  [{ SeriesID: 's', EpisodeNumber: 'x' }, NaN, undefined],
])('numbers the episode of %j', (metas, episodeNumber, seasonNumber) => {
  expect(getEpisodeMetas(metas)).toMatchObject({ episodeNumber, seasonNumber })
})

// A part without `=` can name the type, an empty id is left out, and `none` adds no channel. A tag
// with only `none` still gives an empty list, while a missing tag gives no list.
it('reads what belongs to a mosaic', () => {
  const tags = {
    MosaicInfo: ['mosaic', 'MosaicProgramExternalId=x,SourceProgramExternalId=', 'other'],
    MosaicChannelsInfo: ['none', 'Order=2,Title=Left,ProgramExternalID=p'],
  }
  const channel = { order: 2, title: 'Left', programExternalId: 'p' }
  expect(getMosaicTags(tags)).toEqual({
    type: 'mosaic',
    mosaicProgramExternalId: 'x',
    mosaicChannelsInfo: [channel],
  })
  expect(getMosaicTags({ MosaicChannelsInfo: ['none'] })).toEqual({ mosaicChannelsInfo: [] })
  expect(getMosaicTags({})).toEqual({})
})
