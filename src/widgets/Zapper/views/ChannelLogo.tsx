import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { Picture } from '@/ui/images/Picture'
import { FastView } from '@/ui/port/FastView'

/** Keeps its room when the channel has no logo. */
export const ChannelLogo = ({ url }: { url: string | undefined }) =>
  url ? <Picture source={{ uri: url }} resizeMode="contain" style={styles.logo} /> : <FastView style={styles.logo} />

const styles = StyleSheet.create({
  logo: { width: dip(90), height: dip(90) },
})
