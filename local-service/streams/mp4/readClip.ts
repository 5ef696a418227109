import { findBox, readBoxes } from './boxes'

/** One frame of video or sound. Times are in ticks of the track's timescale. */
export interface Sample {
  data: Buffer
  duration: number
  /** Says, among other things, whether it is a key frame. */
  flags: number
  /** Presentation time minus decoding time; not 0 where frames are stored out of order. */
  compositionOffset: number
}

export interface Clip {
  /** The initialisation segment: everything before the first fragment. */
  init: Buffer
  samples: Sample[]
}

/** Reads a fragmented MP4 file with one track, whose data offsets count from the start of each fragment. */
export const readClip = (file: Buffer): Clip => {
  const fragments = readBoxes(file).filter(({ type }) => type === 'moof')
  return {
    init: file.subarray(0, fragments[0]?.start),
    samples: fragments.flatMap(({ start, content }) => readFragment(content, file.subarray(start))),
  }
}

/** Reads the 32-bit fields of a full box in turn. The box's flags say which of the optional ones are there. */
const fieldReader = (content: Buffer) => {
  const flags = content.readUInt32BE(0)
  let position = 0
  const next = () => {
    position += 4
    return content.readInt32BE(position)
  }
  return { next, optional: (flag: number) => (flags & flag ? next() : undefined) }
}

const readDefaults = (tfhd: Buffer) => {
  const { next: skipTrackId, optional } = fieldReader(tfhd)
  skipTrackId()
  return { description: optional(0x2), duration: optional(0x8), size: optional(0x10), flags: optional(0x20) }
}

const readFragment = (moof: Buffer, fragment: Buffer): Sample[] => {
  const defaults = readDefaults(findBox(moof, 'traf', 'tfhd'))
  const { next, optional } = fieldReader(findBox(moof, 'traf', 'trun'))
  const count = next()
  let offset = optional(0x1) ?? 0
  const firstFlags = optional(0x4)
  return Array.from({ length: count }, (_, index) => {
    const duration = optional(0x100) ?? defaults.duration ?? 0
    const size = optional(0x200) ?? defaults.size ?? 0
    const flags = optional(0x400) ?? (index === 0 ? firstFlags : undefined) ?? defaults.flags ?? 0
    const compositionOffset = optional(0x800) ?? 0
    offset += size
    return { data: fragment.subarray(offset - size, offset), duration, flags, compositionOffset }
  })
}
