/**
 * Lets the next request whose URL or body contains `part` reach the service, but holds its reply back until `release`.
 * For tests of what happens in between, without depending on time.
 */
export const holdReply = (part: string) => {
  const send = globalThis.fetch
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  let isWaiting = true
  const isHeld = new Promise<void>(markHeld => {
    globalThis.fetch = async (url, init) => {
      if (!isWaiting || !`${url} ${init?.body}`.includes(part)) return send(url, init)
      isWaiting = false
      const reply = await send(url, init)
      markHeld()
      await released
      return reply
    }
  })
  return { isHeld, release }
}
