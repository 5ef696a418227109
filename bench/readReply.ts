import { AssetListAction } from '../service-client/actions/asset'
import '../service-client/types'
import { report } from './support/report'
import { median, time } from './support/timing'

const PROGRAMMES = 500
const ROUNDS = 60

const text = (value: string) => ({ objectType: 'RevudaStringValue', value })

const tag = (...values: string[]) => ({
  objectType: 'RevudaMultilingualStringValueArray',
  objects: values.map(value => ({ objectType: 'RevudaMultilingualStringValue', value })),
})

const image = (id: number, ratio: string, width: number, height: number) => ({
  objectType: 'RevudaMediaImage',
  ratio,
  width,
  height,
  url: `https://images.example/service/image/id/${id}-${ratio}/version/3`,
  version: 3,
  id: `${id}-${ratio}`,
  isDefault: false,
  imageTypeId: 12,
  imageTypeName: 'Poster',
})

const mediaFile = (id: number, type: string) => ({
  objectType: 'RevudaMediaFile',
  url: `https://media.example/catchup/${id}/${type}/manifest.mpd`,
  assetId: id,
  id: id * 10,
  type,
  typeId: 7,
  duration: 3600,
  externalId: `file-${id}-${type}`,
  startDate: 1_700_000_000,
  endDate: 1_800_000_000,
  isDefaultLanguage: true,
  status: true,
})

/** A programme as a page of the guide gets it, with 25 fields. */
const programme = (id: number) => ({
  objectType: 'RevudaProgramAsset',
  id,
  type: 0,
  name: `Evening programme ${id}`,
  multilingualName: [{ objectType: 'RevudaTranslationToken', language: 'eng', value: `Evening programme ${id}` }],
  description: 'Two friends take the night train north and miss the one stop that matters to both. '.repeat(4),
  multilingualDescription: [
    { objectType: 'RevudaTranslationToken', language: 'eng', value: 'Two friends, one train.' },
  ],
  images: [
    image(id, '16x9', 1280, 720),
    image(id, '2x3', 800, 1200),
    image(id, '1x1', 600, 600),
    image(id, '21x9', 1680, 720),
    image(id, '4x3', 960, 720),
  ],
  mediaFiles: [mediaFile(id, 'DASH_HD'), mediaFile(id, 'HLS_HD'), mediaFile(id, 'DASH_UHD')],
  metas: {
    SeriesId: text(`series-${id % 40}`),
    SeasonNumber: { objectType: 'RevudaDoubleValue', value: 1 + (id % 5) },
    EpisodeNumber: { objectType: 'RevudaDoubleValue', value: 1 + (id % 12) },
    EpisodeName: text('The wrong platform'),
    Year: { objectType: 'RevudaDoubleValue', value: 2021 },
    ShortTitle: text(`Programme ${id}`),
    IsAdult: { objectType: 'RevudaBooleanValue', value: false },
    Runtime: text('00:58:00'),
  },
  tags: {
    Genre: tag('Drama', 'Travel'),
    Actors: tag('Ada Brook', 'Ivo Lind', 'Mara Quist'),
    Director: tag('Jon Aster'),
    ParentalRating: tag('12'),
    Country: tag('Norway'),
    Provider: tag('North Channel'),
    AudioLanguage: tag('eng', 'nor'),
  },
  relatedEntities: {},
  startDate: 1_760_000_000 + id * 3600,
  endDate: 1_760_003_600 + id * 3600,
  createDate: 1_750_000_000,
  updateDate: 1_750_000_500,
  externalId: `programme-${id}`,
  indexStatus: 'Created',
  epgId: String(id),
  linearAssetId: 400 + (id % 40),
  enableCdvr: true,
  enableCatchUp: true,
  enableStartOver: true,
  crid: `crid://example/${id}`,
})

const reply = JSON.stringify({
  executionTime: 0.2,
  result: {
    objectType: 'RevudaAssetListResponse',
    totalCount: PROGRAMMES,
    objects: Array.from({ length: PROGRAMMES }, (_, index) => programme(300_000 + index)),
  },
})

const action = new AssetListAction()
const parseTimes: number[] = []
const readTimes: number[] = []
for (let round = 0; round < ROUNDS; round++) {
  const parsed = time(() => JSON.parse(reply))
  const typed = time(() => action.handleResponse(parsed.result))
  if (typed.result.result?.objects.length !== PROGRAMMES) throw new Error('The reply was misread')
  parseTimes.push(parsed.ms)
  readTimes.push(typed.ms)
}
const parse = median(parseTimes.slice(ROUNDS / 3))
const both = median(readTimes.map((ms, round) => ms + (parseTimes[round] ?? 0)).slice(ROUNDS / 3))
console.log(`${PROGRAMMES} programmes, ${(reply.length / 1e6).toFixed(1)} MB`)
report({ name: 'Typed reply, with its parse', value: both, unit: 'ms', floor: parse, timesFloor: 1.5 })
