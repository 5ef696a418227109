/** Leaves the last character readable, so that the viewer sees which key they have hit. */
export const maskPassword = (password: string): string =>
  [...password].map((character, index, all) => (index < all.length - 1 ? '· ' : character)).join('')
