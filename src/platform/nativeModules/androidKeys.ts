import { requireOptionalNativeModule } from 'expo'

export interface AndroidKeyEvent {
  /** An Android key code. */
  key: number
  /** 0 when the key goes down, again and again while it is held; 1 when it comes up. */
  action: 0 | 1
}

interface KeySender {
  addListener(event: 'EventKey', listener: (event: AndroidKeyEvent) => void): { remove(): void }
}

/** All keys of the remote control, before the platform acts on them. Returns the function that ends the subscription. */
export const addAndroidKeyListener = (listener: (event: AndroidKeyEvent) => void): (() => void) => {
  const subscription = requireOptionalNativeModule<KeySender>('QelAndroidLibrary')?.addListener('EventKey', listener)
  return () => subscription?.remove()
}
