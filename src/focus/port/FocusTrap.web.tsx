import { View } from 'react-native'

/** In the browser the focus port knows the layer in front. */
export const FocusTrap = View
