// What the bundler makes of an imported media file: an asset number on devices, an address in the browser.

declare module '*.jpg' {
  const source: number
  export default source
}

declare module '*.png' {
  const source: number
  export default source
}

declare module '*.gif' {
  const source: number
  export default source
}

declare module '*.mp4' {
  const source: number
  export default source
}
