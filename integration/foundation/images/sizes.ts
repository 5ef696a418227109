type Size = number | null | undefined

const readRatio = (ratio: string) => {
  const [width = 0, height = 0] = ratio.split(/[x:]/).map(Number)
  return { width, height }
}

/** The address of a picture in the given size. The service makes it; a missing side follows from the ratio. */
export const getResizerUrl = (url: string, height?: Size, width?: Size, quality?: Size) => {
  const segment = (name: string, size: Size) => (size ? `/${name}/${Math.ceil(size)}` : '')
  return url + segment('height', height) + segment('width', width) + segment('quality', quality)
}

/** A ratio names the width first: "16x9" or "16:9". */
export const getWidthByHeight = (height?: Size, ratio?: string | null) => {
  if (!height || !ratio) return 0
  const { width: across, height: up } = readRatio(ratio)
  return Math.ceil((height / up) * across)
}

export const getHeightByWidth = (width: number, ratio: string) => {
  const { width: across, height: up } = readRatio(ratio)
  return Math.ceil((width / across) * up)
}
