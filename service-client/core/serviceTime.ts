/**
 * What time it is, as the service says. A device's clock may be wrong, and whoever holds the remote control can set it.
 * So whatever depends on the hour or the day, first of all what is on air, asks `getNow` instead of `Date`.
 */

/** By how much a device's two clocks may differ before one of them has been set, or has stood still. */
const MAX_DRIFT_MS = 60_000

/** How far a live picture may lie behind the broadcast. */
const MAX_PICTURE_DELAY_MS = 5 * 60_000

/** What a `Date` header leaves out. */
const HEADER_STEP_MS = 1000

/** The device's clock, in milliseconds since 1970, and one that nobody can set. */
export const readClocks = () => ({ device: Date.now(), steady: performance.now() })

export type Clocks = ReturnType<typeof readClocks>

let last: (Clocks & { now: number }) | undefined
let hasServiceTime = false
let isGuarded = false
const checkListeners = new Set<() => void>()

const isClose = (one: number, other: number) => Math.abs(one - other) <= MAX_DRIFT_MS

const toServiceTime = ({ device, steady }: Clocks) => {
  if (!last) return device
  const byDevice = last.now + device - last.device
  if (!isGuarded) return byDevice
  const bySteady = last.now + steady - last.steady
  // Many devices stop the steady clock while they sleep, so it may well be behind. Ahead it can't be, and when the
  // device's clock agrees with it, that one has just been set right.
  const wasSet = !isClose(byDevice, bySteady) && (byDevice < bySteady || isClose(device, bySteady))
  return wasSet ? Math.round(bySteady) : byDevice
}

/** Milliseconds since 1970. Until the service has told its time, this is the device's. */
export const getNow = (): number => toServiceTime(readClocks())

/**
 * The service's time for what the viewer must not shorten, such as a lock: the device's clock has no part in it. After
 * a sleep it may lag until the next reply. Undefined until the service has told its time.
 */
export const getCertainTime = (): number | undefined => {
  if (!isGuarded) return getNow()
  return last && hasServiceTime ? last.now + performance.now() - last.steady : undefined
}

/** Takes the nearest time within the limits: one that agrees with them stays as it is. */
const correct = (earliest: number, latest: number) => {
  const clocks = readClocks()
  last = { ...clocks, now: Math.max(earliest, Math.min(toServiceTime(clocks), latest)) }
  for (const listener of checkListeners) listener()
}

/** Calls the listener whenever `getNow` has been compared with the service, and may have jumped. */
export const onTimeChecked = (listener: () => void): (() => void) => {
  checkListeners.add(listener)
  return () => checkListeners.delete(listener)
}

/** Learns from the `Date` header of a reply to a request that was sent at `sentAt`. */
export const readServiceTime = (header: string | null | undefined, sentAt: Clocks): void => {
  const time = Date.parse(header ?? '')
  if (Number.isNaN(time)) return
  const { device, steady } = readClocks()
  const waits = [steady - sentAt.steady, device - sentAt.device]
  const waitedMs = Math.max(...waits)
  // The clock was set during the wait, or the device has slept. The next reply will do.
  if (waitedMs - Math.min(...waits) > HEADER_STEP_MS / 2) return
  hasServiceTime = true
  correct(time, time + HEADER_STEP_MS + Math.max(0, waitedMs))
}

/** In a browser the service may keep that header to itself. Then the time of a live picture takes its place. */
export const readPictureTime = (time: number): void => {
  if (!hasServiceTime) correct(time, time + MAX_PICTURE_DELAY_MS)
}

/** From now on the clock may be set without effect. For the running application: tests move `Date` on purpose. */
export const guardServiceTime = (): void => {
  isGuarded = true
}

/** As in a new process. */
export const forgetServiceTime = (): void => {
  last = undefined
  hasServiceTime = false
  isGuarded = false
}
