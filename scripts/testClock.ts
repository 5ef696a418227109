import { runInThisContext } from 'node:vm'

/**
 * What is on the air in the demo, and what its households have recorded, differs by hour and weekday. So every test
 * file starts on this Wednesday afternoon, when no channel shows a restricted film and channel 32 has a mosaic.
 */
const START = new Date(2026, 5, 10, 15, 40)

/** A script that moves the clock of the context it runs in. Timers and animation frames stay as they are. */
export const shiftDate = (seconds: number) => `{
  const RealDate = Date
  const now = () => RealDate.now() + ${seconds * 1000}
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, args, target) => Reflect.construct(RealDate, args.length ? args : [now()], target),
    get: (_, name) => (name === 'now' ? now : RealDate[name]),
  })
}`

/** Sets the clock of this process, and so that of a local service in it. It runs on from there. */
export const startTestClock = (): void => {
  runInThisContext(shiftDate(Math.round((START.getTime() - Date.now()) / 1000)))
}

/** The seconds by which this process's clock differs from the machine's. A page or a sandbox needs the same shift. */
export const readClockShift = (): number => Math.round((Date.now() - performance.timeOrigin - performance.now()) / 1000)
