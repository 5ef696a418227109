import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Margins that keep clear of notches and system bars. They follow the device as it turns. */
export const useSafeFrame = () => {
  const { top, left, right } = useSafeAreaInsets()
  return { marginTop: top, marginLeft: left, marginRight: right }
}
