import { create } from 'qrcode'

/** The white margin, in modules. Less than the standard's four, because the code is shown on white anyway. */
const QUIET_ZONE = 2

export interface QRCodePath {
  path: string
  /** The side length of the view box. */
  size: number
}

/** One shape for each run of dark modules in a row. */
export const getQRCodePath = (text: string): QRCodePath => {
  const { data, size } = create(text, { errorCorrectionLevel: 'M' }).modules
  let path = ''
  for (let row = 0; row < size; row++)
    for (let column = 0; column < size; column++) {
      const start = column
      while (column < size && data[row * size + column]) column++
      if (column > start) path += `M${start + QUIET_ZONE} ${row + QUIET_ZONE}h${column - start}v1h${start - column}z`
    }
  return { path, size: size + 2 * QUIET_ZONE }
}
