import { createCipheriv, createHash } from 'node:crypto'
import { box, fullBox, int16, int32, readBoxes, replaceBox } from './boxes'
import type { Fragment } from './writeFragment'

/** 16 bytes each. */
export interface ContentKey {
  id: Buffer
  value: Buffer
}

/** The protection system that browsers know as ClearKey. */
export const CLEAR_KEY_SYSTEM_ID = '1077efec-c0b2-4d02-ace3-3c1e52e2fb4b'

const IV_SIZE = 8
const AES_BLOCK_SIZE = 16

/** Tells a player which key to ask for. */
export const psshBox = (key: ContentKey) =>
  fullBox('pssh', 1, 0, Buffer.from(CLEAR_KEY_SYSTEM_ID.replaceAll('-', ''), 'hex'), int32(1), key.id, int32(0))

/** Marks the track of an initialisation segment as encrypted by the scheme `cenc`. */
export const encryptInit = (init: Buffer, key: ContentKey): Buffer => {
  const marked = replaceBox(init, ['moov', 'trak', 'mdia', 'minf', 'stbl', 'stsd'], stsd => {
    const entries = readBoxes(stsd.subarray(8)).map(({ type, content }) =>
      box(type === 'avc1' ? 'encv' : 'enca', content, protectionInfo(type, key)),
    )
    return Buffer.concat([stsd.subarray(0, 8), ...entries])
  })
  return replaceBox(marked, ['moov'], moov => Buffer.concat([moov, psshBox(key)]))
}

const protectionInfo = (originalFormat: string, key: ContentKey) => {
  const isProtected = 1
  return box(
    'sinf',
    box('frma', Buffer.from(originalFormat)),
    fullBox('schm', 0, 0, Buffer.from('cenc'), int32(0x1_0000)),
    box('schi', fullBox('tenc', 0, 0, Buffer.from([0, 0, isProtected, IV_SIZE]), key.id)),
  )
}

/** Sound is encrypted whole. Video keeps its headers readable, because players parse them before they decrypt. */
export const encryptFragment = (fragment: Fragment, key: ContentKey, track: { id: string; kind: string }): Fragment => {
  const hasRanges = track.kind === 'video'
  const records: Buffer[] = []
  const samples = fragment.samples.map((sample, index) => {
    const iv = createHash('sha256')
      .update(`${track.id} ${fragment.sequenceNumber} ${index}`)
      .digest()
      .subarray(0, IV_SIZE)
    const ranges = hasRanges ? videoRanges(sample.data) : [{ clear: 0, encrypted: sample.data.length }]
    const rangeTable = ranges.flatMap(({ clear, encrypted }) => [int16(clear), int32(encrypted)])
    records.push(hasRanges ? Buffer.concat([iv, int16(ranges.length), ...rangeTable]) : iv)
    return { ...sample, data: encryptRanges(sample.data, ranges, key, iv) }
  })
  return { ...fragment, samples, encryption: { records, hasRanges } }
}

/** So many bytes stay as they are, and so many after them are encrypted. */
interface Range {
  clear: number
  encrypted: number
}

const SLICE_HEADER_SIZE = 32

/** A video sample is a row of units, each with its length in front. */
const videoRanges = (data: Buffer): Range[] => {
  const ranges: Range[] = []
  for (let start = 0; start < data.length; ) {
    const size = 4 + data.readUInt32BE(start)
    const encrypted = Math.max(0, Math.floor((size - SLICE_HEADER_SIZE) / AES_BLOCK_SIZE)) * AES_BLOCK_SIZE
    ranges.push({ clear: size - encrypted, encrypted })
    start += size
  }
  return ranges
}

const encryptRanges = (data: Buffer, ranges: Range[], key: ContentKey, iv: Buffer) => {
  const cipher = createCipheriv('aes-128-ctr', key.value, Buffer.concat([iv], AES_BLOCK_SIZE))
  const result = Buffer.from(data)
  let end = 0
  for (const { clear, encrypted } of ranges) {
    const start = end + clear
    end = start + encrypted
    cipher.update(data.subarray(start, end)).copy(result, start)
  }
  return result
}
