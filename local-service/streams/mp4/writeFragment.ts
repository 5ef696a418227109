import { BOX_HEADER_SIZE, box, fullBox, int32, int64 } from './boxes'
import type { Sample } from './readClip'

export interface Fragment {
  /** From 1. */
  sequenceNumber: number
  /** The time of the first sample, in ticks from the stream's origin. */
  decodeTime: number
  samples: Sample[]
  /** For encrypted samples: one record each, with its initialisation vector and its encrypted ranges. */
  encryption?: { records: Buffer[]; hasRanges: boolean }
}

const TRACK_ID = 1
const OFFSETS_FROM_FRAGMENT_START = 0x02_0000
/** A data offset, and per sample its duration, size, flags and composition offset. */
const TRUN_FIELDS = 0xf01
const SENC_HAS_RANGES = 0x2

/** A media segment: `moof` and `mdat`. */
export const writeFragment = ({ sequenceNumber, decodeTime, samples, encryption }: Fragment): Buffer => {
  const mfhd = fullBox('mfhd', 0, 0, int32(sequenceNumber))
  const tfhd = fullBox('tfhd', 0, OFFSETS_FROM_FRAGMENT_START, int32(TRACK_ID))
  const tfdt = fullBox('tfdt', 1, 0, int64(decodeTime))
  const table = samples.flatMap(({ duration, data, flags, compositionOffset }) => [
    duration,
    data.length,
    flags,
    compositionOffset,
  ])
  const writeMoof = (dataOffset: number) => {
    const trun = fullBox('trun', 1, TRUN_FIELDS, int32(samples.length, dataOffset, ...table))
    const trunEnd = 2 * BOX_HEADER_SIZE + mfhd.length + tfhd.length + tfdt.length + trun.length
    return box('moof', mfhd, box('traf', tfhd, tfdt, trun, ...(encryption ? encryptionBoxes(encryption, trunEnd) : [])))
  }
  // The data offset depends on the size of the box that holds it.
  const moof = writeMoof(writeMoof(0).length + BOX_HEADER_SIZE)
  return Buffer.concat([moof, box('mdat', ...samples.map(({ data }) => data))])
}

/** `position` is where the first of these boxes will begin in the fragment. */
const encryptionBoxes = ({ records, hasRanges }: Required<Fragment>['encryption'], position: number) => {
  const count = int32(records.length)
  const senc = fullBox('senc', 0, hasRanges ? SENC_HAS_RANGES : 0, count, ...records)
  const firstRecord = position + senc.length - Buffer.concat(records).length
  const noDefaultSize = Buffer.alloc(1)
  return [
    senc,
    fullBox('saiz', 0, 0, noDefaultSize, count, Buffer.from(records.map(({ length }) => length))),
    fullBox('saio', 0, 0, int32(1, firstRecord)),
  ]
}
