import { TVEventHandler } from 'react-native'

/** Reports the type of every remote-control event. Returns the function that removes the listener. */
export const onTVEvent = (listener: (eventType: string) => void): (() => void) => {
  const subscription = TVEventHandler.addListener(({ eventType }) => listener(eventType))
  return () => subscription?.remove()
}
