/*
 * Runs the local service on a fixed clock and checks its streams, mostly through HTTP. The tests
 * share one service and one catalogue, so IDs found in the catalogue also work in the addresses.
 * Where content matters, they unpack segments with `readClip` and `findBox` and compare the frames
 * with a clip or with another stream. Some ask `findStream` directly which shot is due. Times are
 * in seconds, and a segment lasts two of them.
 */
import { createDecipheriv } from 'node:crypto'
import { readdirSync } from 'node:fs'
import { basename, dirname } from 'node:path'
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { buildCatalogue } from '../catalogue/buildCatalogue'
import { TUTORIAL_ID } from '../catalogue/tutorial'
import { type LocalService, startLocalService } from '../startLocalService'
import type { WireAsset } from '../wire'
import { loadClip, shotPath, soundPath } from './clips'
import { findStream } from './findStream'
import { ENCRYPTED_TITLE } from './licence'
import { findBox } from './mp4/boxes'
import { readClip } from './mp4/readClip'
import { MOSAIC_TILES, mosaicShot, SCENERY } from './shots'
import { signInPlayer } from './testPlayback'
import { audioTrack, VIDEO_TRACKS } from './tracks'

/**
 * Local time, because live subtitles show the local clock: 12:19:58 holds in any time zone. Months
 * count from 0, so this is in March.
 */
const NOW = new Date(2026, 2, 10, 12, 20)
const now = NOW.getTime() / 1000
const catalogue = buildCatalogue(NOW)

const findAsset = (test: (asset: WireAsset) => boolean) => [...catalogue.assets.values()].find(test) as WireAsset
const film = findAsset(({ externalId }) => externalId.startsWith('film-'))
const filmLength = Number(film.mediaFiles[0]?.duration)
const channel = catalogue.channels[0] as WireAsset
/**
 * Takes the first programme that ends after `time`, so the catalogue must list them in order of
 * time.
 */
const programmeAt = (time: number) => {
  const found = catalogue.programmes(channel.id).find(({ endDate = 0 }) => endDate > time)
  const [start, end] = [Number(found?.startDate), Number(found?.endDate)]
  return { folder: `programme/${found?.id}`, start, end, length: end - start }
}
const [running, past] = [programmeAt(now), programmeAt(now - 86_400)]
const [FILM, LIVE] = [`vod/${film.id}`, `live/${channel.id}`]
const LIVE_ORIGIN = Date.UTC(2025, 0, 1) / 1000

let service: LocalService

const get = (path: string) => fetch(`${service.url}/media/${path}`)
const text = async (path: string) => (await get(path)).text()
const bytes = async (path: string) => Buffer.from(await (await get(path)).arrayBuffer())
/**
 * Only the frames' bytes, without sequence numbers, decoding times or filling, so that equal
 * pictures match under different segment numbers.
 */
const frames = async (path: string) => Buffer.concat(readClip(await bytes(path)).samples.map(({ data }) => data))
const iso = (seconds: number) => new Date(seconds * 1000).toISOString()

beforeAll(async () => {
  service = await startLocalService({ port: 0, now: () => NOW, buildCatalogue: () => catalogue })
})
afterAll(() => service.close())
beforeEach(() => service.reset())

// The live playlist covers the last minute in 30 segments; start-over runs from the programme's
// start until now. A missing `start` or `type` means that the matching tag must be missing too.
describe.each([
  { kind: 'a film', folder: FILM, length: filmLength, first: 0, count: filmLength / 2, type: 'VOD' },
  { kind: 'catch-up', ...past, first: 0, count: past.length / 2, type: 'VOD' },
  { kind: 'start-over', ...running, first: 0, count: (now - running.start) / 2, type: 'EVENT' },
  { kind: 'live', folder: LIVE, start: LIVE_ORIGIN, first: (now - LIVE_ORIGIN) / 2 - 30, count: 30 },
])('$kind', ({ folder, start, length, first, count, type }) => {
  it('has a DASH manifest with its times and tracks', async () => {
    const manifest = await text(`${folder}/manifest.mpd`)
    const values = (name: string) => [...manifest.matchAll(RegExp(` ${name}="(.*?)"`, 'g'))].map(([, value]) => value)
    expect(values('type')).toEqual([type === 'VOD' ? 'static' : 'dynamic'])
    expect(values('availabilityStartTime')).toEqual(start ? [iso(start)] : [])
    expect(values('mediaPresentationDuration')).toEqual(type === 'VOD' ? [`PT${length}S`] : [])
    expect(values('minimumUpdatePeriod')).toHaveLength(type === 'VOD' ? 0 : 1)
    expect(manifest.includes(`utc:direct:2014" value="${iso(now)}"`)).toBe(type !== 'VOD')
    expect(values('height')).toEqual(['360', '540', '720'])
    expect(values('lang')).toEqual(['en', 'de', 'en', 'de'])
  })

  it('lists in HLS the segments that exist, for every track', async () => {
    const playlists = (await text(`${folder}/master.m3u8`)).match(/[\w-]+\/playlist\.m3u8/g) ?? []
    expect(playlists).toHaveLength(7)
    for (const path of playlists) {
      const playlist = await text(`${folder}/${path}`)
      const tag = (name: string) => RegExp(`#EXT-X-${name}:(.*)`).exec(playlist)?.[1]
      const segments = playlist.match(/^\d+\.\w+$/gm) ?? []
      expect(segments).toHaveLength(count)
      expect(tag('MEDIA-SEQUENCE')).toBe(String(first))
      expect(tag('PLAYLIST-TYPE')).toBe(type)
      // For the film both sides are undefined: it has no start, and its playlist must have no such
      // tag.
      expect(tag('PROGRAM-DATE-TIME')).toBe(start && iso(start + first * 2))
      expect(playlist.includes('#EXT-X-ENDLIST')).toBe(type === 'VOD')
      expect((await get(`${folder}/${dirname(path)}/${segments.at(-1)}`)).status).toBe(200)
    }
    // Segment `first + count` begins just now in a growing stream, so this asks for the one after
    // it. For a complete stream both numbers lie past the end.
    expect((await get(`${folder}/720p/${first + count + 1}.m4s`)).status).toBe(404)
  })

  it.each([
    { track: '360p', timescale: 12_800 },
    { track: 'audio-de', timescale: 48_000 },
    { track: 'text-de', timescale: 1000 },
  ])('has no gaps between the segments of $track', async ({ track, timescale }) => {
    let previousEnd: number | undefined
    // Six segments cover a whole round of the audio pattern, where three segments have 94 frames
    // and the next has 93.
    for (let number = first; number < first + 6; number++) {
      const segment = await bytes(`${folder}/${track}/${number}.m4s`)
      const time = Number(findBox(segment, 'moof', 'traf', 'tfdt').readBigUInt64BE(4))
      expect(time).toBe(previousEnd ?? time)
      // Audio can start only on a whole AAC frame of 1024 ticks, about 0.021 seconds. Segment 3
      // starts with frame 282, at 6.016 seconds instead of 6.
      expect(Math.abs(time / timescale - number * 2)).toBeLessThan(0.03)
      previousEnd = readClip(segment).samples.reduce((end, { duration }) => end + duration, time)
    }
  })
})

it('ends a start-over stream with its programme', async () => {
  service.shiftClock(running.end - now)
  expect(await text(`${running.folder}/manifest.mpd`)).toContain('type="static"')
  expect(await text(`${running.folder}/720p/playlist.m3u8`)).toMatch(/TYPE:EVENT.*ENDLIST/s)
})

describe('the picture', () => {
  const liveSegment = (id: number, time: number) => frames(`live/${id}/360p/${(time - LIVE_ORIGIN) / 2}.m4s`)
  const streamOf = ({ id }: WireAsset, kind: 'live' | 'vod' = 'live') =>
    findStream({ kind, id }, { catalogue, state: service.state })

  it('is the same in catch-up as it was live', async () => {
    // Segment 7 starts 14 seconds into the programme. The live stream numbers the same moment from
    // `LIVE_ORIGIN`.
    expect(await frames(`${past.folder}/360p/7.m4s`)).toEqual(await liveSegment(channel.id, past.start + 14))
  })

  it('differs between neighbouring channels', () => {
    const shots = catalogue.channels.slice(0, 20).map(asset => streamOf(asset)?.shotAt(now - LIVE_ORIGIN))
    expect(shots.filter((shot, index) => shot === shots[index + 1])).toEqual([])
  })

  it('changes with a seek', () => {
    expect(new Set([0, 10, 30, 60].map(seconds => streamOf(film, 'vod')?.shotAt(seconds))).size).toBe(4)
  })

  it.each(VIDEO_TRACKS)('has key frames every two seconds and one header for all shots at $id', track => {
    const reference = shotPath(track, SCENERY[0] as string)
    // `initSegment` takes the header from the shot at 0 seconds alone, while later segments come
    // from other clips. One header can serve them only if the sample descriptions are equal.
    const header = (path: string) => findBox(loadClip(path).init, 'moov', 'trak', 'mdia', 'minf', 'stbl', 'stsd')
    const NOT_A_KEY_FRAME = 0x1_0000
    for (const file of readdirSync(dirname(reference))) {
      const path = shotPath(track, basename(file, '.mp4'))
      expect(header(path), file).toEqual(header(reference))
      const keyFrames = loadClip(path).samples.flatMap(({ flags }, index) => (flags & NOT_A_KEY_FRAME ? [] : index))
      // A segment is 50 frames at 25 per second, so one can start at each of these frames. A
      // tutorial clip has a key frame only at its start.
      expect(keyFrames, file).toEqual(file.startsWith('tutorial') ? [0] : [0, 50, 100, 150])
    }
  })

  it('shows a new card every eight seconds of the tutorial, to its end', async () => {
    const segments = (await text(`vod/${TUTORIAL_ID}/360p/playlist.m3u8`)).match(/\d+\.m4s/g) ?? []
    const pictures = await Promise.all(segments.map(name => frames(`vod/${TUTORIAL_ID}/360p/${name}`)))
    // A card lasts four segments of two seconds. They must carry identical frames, so the set
    // keeps one picture for each card.
    expect(new Set(pictures.map(picture => picture.toString('hex'))).size).toBe(segments.length / 4)
  })

  it.each(catalogue.channels.filter(({ metas }) => metas.MosaicSupport))('of $name matches its tiles', async mosaic => {
    const event = catalogue.programmes(mosaic.id).find(({ tags }) => tags.MosaicChannelsInfo)
    const infos = event?.tags.MosaicChannelsInfo?.objects as { value: string }[]
    const tiles = infos.map(({ value }) => Object.fromEntries(value.split(',').map(pair => pair.split('='))))
    const number = Number(mosaic.metas.ChannelNumber?.value)
    const seconds = Number(event?.startDate) - LIVE_ORIGIN
    const tileStreams = tiles.map(tile =>
      streamOf(findAsset(({ externalId }) => externalId === tile.ChannelExternalId)),
    )
    const tracks = tiles.map(({ AudioLang }) => audioTrack(AudioLang))

    expect(streamOf(mosaic)?.shotAt(seconds)).toBe(mosaicShot(number))
    // Each tile must show what its own channel shows at the same moment, in the order of
    // `MOSAIC_TILES`.
    expect(tileStreams.map(stream => stream?.shotAt(seconds))).toEqual(MOSAIC_TILES.get(number))
    expect(streamOf(mosaic)?.audioTracks).toEqual(tracks)
    expect(tileStreams.map(stream => stream?.audioTracks[0])).toEqual(tracks)
    expect(new Set(tracks.map(track => loadClip(soundPath(track)).samples[0]?.data.toString('hex'))).size).toBe(4)
    expect((await get(`live/${mosaic.id}/720p/0.m4s`)).status).toBe(200)
  })
})

// Segment 1850 starts at 3700 seconds, which is 01:01:40. The live one starts two seconds before
// `NOW`. In the MP4 file the text follows directly after the box type `payl`.
it.each([
  [`${FILM}/text-en/1850.vtt`, '01:01:40.000 --> 01:01:42.000\nEnglish · 01:01:40'],
  [`${LIVE}/text-de/${(now - LIVE_ORIGIN) / 2 - 1}.vtt`, 'Deutsch · 12:19:58'],
  [`${FILM}/text-en/1850.m4s`, 'paylEnglish · 01:01:40'],
])('states language and time in %s', async (path, cue) => {
  expect(await text(path)).toContain(cue)
})

describe('the encrypted film', () => {
  const { id } = findAsset(({ name }) => name === ENCRYPTED_TITLE)
  // The manifest writes the key ID as a UUID in hex, while a licence request lists the same bytes
  // in base64url.
  const askLicence = async (url: string) => {
    const [, keyId = ''] = /default_KID="(.*?)"/.exec(await text(`vod/${id}/manifest.mpd`)) ?? []
    const kids = [Buffer.from(keyId.replaceAll('-', ''), 'hex').toString('base64url')]
    return fetch(url, { method: 'POST', body: JSON.stringify({ kids }) })
  }

  it('decrypts with the key of its licence', async () => {
    const { sources } = await (await signInPlayer(service, 'alex')).getContext(id)
    const [drm] = sources?.[0]?.drm ?? []
    expect(drm?.scheme).toBe('CUSTOM_DRM')
    const { keys } = await (await askLicence(String(drm?.licenseURL))).json()

    const segment = await bytes(`vod/${id}/audio-en/0.m4s`)
    // The offset follows four bytes of version and flags and four of entry count. It counts from
    // the start of the `moof`, which is also the start of the segment.
    const ivOffset = findBox(segment, 'moof', 'traf', 'saio').readUInt32BE(8)
    // The record of an encrypted sound sample is just its vector of 8 bytes. Zeros fill the other
    // half of the AES block, where the block counter starts.
    const iv = Buffer.concat([segment.subarray(ivOffset, ivOffset + 8)], 16)
    const encrypted = readClip(segment).samples[0]?.data as Buffer
    const decrypted = createDecipheriv('aes-128-ctr', Buffer.from(keys[0].k, 'base64url'), iv).update(encrypted)
    expect(decrypted).not.toEqual(encrypted)
    expect(decrypted).toEqual(loadClip(soundPath(audioTrack('en'))).samples[0]?.data)
    // The part after `=` is the licence token, which must not show up in the list of requests.
    expect(JSON.stringify(service.requests)).not.toContain(drm?.licenseURL?.split('=')[1])
  })

  it('has no licence without a token, and no HLS source', async () => {
    const { sources } = await (await signInPlayer(service, 'alex')).getContext(id, { streamerType: 'applehttp' })
    expect(sources).toEqual([])
    expect((await askLicence(`${service.url}/media/licence`)).status).toBe(403)
  })
})

// Unknown IDs and tracks, a film asked for as live, a subtitle file from a video track, and a
// number that `readStreamFile` does not match.
it.each([
  'vod/404/manifest.mpd',
  `live/${film.id}/manifest.mpd`,
  'recording/404/master.m3u8',
  `${FILM}/1080p/0.m4s`,
  `${FILM}/audio-fr/init.mp4`,
  `${FILM}/720p/0.vtt`,
  `${FILM}/720p/-1.m4s`,
])('has nothing at %s', async path => {
  expect((await get(path)).status).toBe(404)
})

// The statuses belong to the DASH manifest, the HLS playlist and the segment, in this order.
// `media/manifest` hits the first two. A fault with a code but no status answers 403, and `times:
// 1` uses it up on the first request.
it.each([
  { fault: { action: 'media/manifest', status: 404 }, statuses: [404, 404, 200] },
  { fault: { action: 'media/segment', status: 503 }, statuses: [200, 200, 503] },
  { fault: { action: 'media/*', code: '1', times: 1 }, statuses: [403, 200, 200] },
])('fails on request: $fault', async ({ fault, statuses }) => {
  service.addFault(fault)
  const answers: number[] = []
  for (const file of ['manifest.mpd', '720p/playlist.m3u8', '720p/0.m4s'])
    answers.push((await get(`${FILM}/${file}`)).status)
  expect(answers).toEqual(statuses)
})
