import { service } from './device'

const RealDate = Date

/** Sets the clocks of application and service, which then run on. Call it before the application starts. */
export const setClock = (time: Date): void => {
  const shiftSeconds = Math.round((time.getTime() - RealDate.now()) / 1000)
  const now = () => RealDate.now() + shiftSeconds * 1000
  service.shiftClock(shiftSeconds)
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, args, target) => Reflect.construct(RealDate, args.length ? args : [now()], target),
    get: (_, name) => (name === 'now' ? now : Reflect.get(RealDate, name)),
  })
}

/** A Wednesday afternoon: no channel shows a restricted film, and channel 32 has a mosaic. */
export const AFTERNOON = new RealDate(2026, 5, 10, 15, 40)
