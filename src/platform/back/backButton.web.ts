import type { BackHandlerFunction } from './BackHandlerFunction'

const handlers: BackHandlerFunction[] = []

/** The newest handler is asked first. Returns the function that removes it. */
export const addBackHandler = (handler: BackHandlerFunction): (() => void) => {
  // A new function per subscription, so that two with the same handler are removed independently.
  const ask = () => handler()
  handlers.push(ask)
  return () => {
    const index = handlers.indexOf(ask)
    if (index >= 0) handlers.splice(index, 1)
  }
}

/** Calls the handlers, newest first. Returns false if none consumed the press. */
export const pressBack = (): boolean => [...handlers].reverse().some(handler => handler())
