/** The default corner radius. */
const CORNER = 2

/**
 * Two half arcs, since an arc that ends where it starts draws nothing: `circle(12, 12, 10)` starts
 * at 2, goes 20 right and 20 back.
 */
export const circle = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`

export const box = (x: number, y: number, width: number, height: number, corner = CORNER): string => {
  const arc = (right: number, down: number) => `a${corner} ${corner} 0 0 1 ${right} ${down}`
  // The straight parts between the corners: a width of 20 with corners of 2 leaves 16.
  const [across, along] = [width - 2 * corner, height - 2 * corner]
  return (
    `M${x + corner} ${y}h${across}${arc(corner, corner)}v${along}${arc(-corner, corner)}` +
    `h${-across}${arc(-corner, -corner)}v${-along}${arc(corner, -corner)}z`
  )
}

/** A dot with the stroke's width. */
export const dot = (x: number, y: number): string => `M${x} ${y}h.01`
