import { StyleSheet, View } from 'react-native'
import { isPhone } from '@/platform/device'
import { QRCode } from '@/ui/QRCode'
import { DTLabel } from '../frame/DTLabel'

/** A phone's screen has room for three small ones. */
const SCALE = isPhone ? 0.4 : 1

const codes = [
  { code: 'https://lumo.example/activate', size: 400 },
  { code: 'https://lumo.example/help', size: 250 },
  { code: 'https://lumo.example', size: 150 },
]

const QRCodeDevtools = () => (
  <>
    <DTLabel>Scan it to open: https://lumo.example</DTLabel>
    <View style={styles.row}>
      {codes.map(({ code, size }) => (
        <QRCode key={code} code={code} size={size * SCALE} />
      ))}
    </View>
  </>
)

export { QRCodeDevtools as QRCodeDevtoolsMobile, QRCodeDevtools as QRCodeDevtoolsTV }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', width: '100%' },
})
