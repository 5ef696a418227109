import type { BackHandlerFunction } from './BackHandlerFunction'

const handlers: BackHandlerFunction[] = []

/** The newest handler is asked first. Returns the function that removes it. */
export const addBackHandler = (handler: BackHandlerFunction): (() => void) => {
  // A function of its own, so that each subscription ends by itself even when two share a handler.
  const ask = () => handler()
  handlers.push(ask)
  return () => {
    const index = handlers.indexOf(ask)
    if (index >= 0) handlers.splice(index, 1)
  }
}

/** What a device's back button does. Returns false when nobody has taken the press: the navigator then goes back. */
export const pressBack = (): boolean => [...handlers].reverse().some(handler => handler())
