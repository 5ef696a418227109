import { noop } from '@/utils/noop'

/** The browser has no such events: its focus follows the next-focus targets on every system. */
export const onTVEvent = (_listener: (eventType: string) => void): (() => void) => noop
