import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { isAndroid } from '../device'
import { VideoHost } from './device/VideoHost'
import { surface } from './surface'

/** The picture on Android, where `setFrame` places it. The root view mounts it once, behind everything else. */
export const AndroidPlayerSurface = observer(() => {
  if (!isAndroid) return null
  const { frame } = surface
  return <VideoHost style={frame ? { position: 'absolute', ...frame } : StyleSheet.absoluteFill} />
})
