/** An MP4 file is a tree of boxes: four bytes of size, four letters of type, then the content. */
export interface Box {
  type: string
  /** Where the box begins in the bytes that it was read from. */
  start: number
  content: Buffer
}

export const BOX_HEADER_SIZE = 8

export const readBoxes = (bytes: Buffer): Box[] => {
  const boxes: Box[] = []
  for (let start = 0; start < bytes.length; ) {
    const end = start + bytes.readUInt32BE(start)
    if (end < start + BOX_HEADER_SIZE || end > bytes.length) throw new Error(`Broken MP4 box at byte ${start}`)
    const type = bytes.toString('latin1', start + 4, start + BOX_HEADER_SIZE)
    boxes.push({ type, start, content: bytes.subarray(start + BOX_HEADER_SIZE, end) })
    start = end
  }
  return boxes
}

/** The content of the first box at a path such as `traf`, `trun`. */
export const findBox = (bytes: Buffer, ...path: string[]): Buffer =>
  path.reduce((parent, wanted) => {
    const found = readBoxes(parent).find(({ type }) => type === wanted)
    if (!found) throw new Error(`Missing MP4 box "${wanted}"`)
    return found.content
  }, bytes)

/** Copies boxes, with new content for the one at the path. The sizes of its parents are updated. */
export const replaceBox = (bytes: Buffer, [wanted, ...path]: string[], change: (content: Buffer) => Buffer): Buffer =>
  wanted === undefined
    ? change(bytes)
    : Buffer.concat(
        readBoxes(bytes).map(({ type, content }) =>
          box(type, type === wanted ? replaceBox(content, path, change) : content),
        ),
      )

export const box = (type: string, ...parts: Buffer[]): Buffer => {
  const size = parts.reduce((sum, { length }) => sum + length, BOX_HEADER_SIZE)
  return Buffer.concat([int32(size), Buffer.from(type, 'latin1'), ...parts])
}

/** A box that begins with a version and flags. */
export const fullBox = (type: string, version: number, flags: number, ...parts: Buffer[]) =>
  box(type, int32((version << 24) | flags), ...parts)

export const int16 = (value: number) => Buffer.from([value >> 8, value & 0xff])

/** Signed or unsigned. */
export const int32 = (...values: number[]) => {
  const bytes = Buffer.alloc(values.length * 4)
  for (const [index, value] of values.entries()) bytes.writeInt32BE(value | 0, index * 4)
  return bytes
}

export const int64 = (value: number) => int32(Math.floor(value / 2 ** 32), value % 2 ** 32)
