import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { appStore } from '../../../../integration'
import { deviceSelect, dip, isTV } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font700 } from '../../../ui/fonts'

/** Keeps its height while there is no code yet. */
export const UserCode = observer(() => (
  <View style={styles.box}>
    <FastText style={styles.code} testID="userCode">
      {appStore.loginStore.userCode}
    </FastText>
  </View>
))

const font = font700(deviceSelect({ tv: 110, tablet: 56, phone: 34 }), COLORS.grayscale6)

const styles = StyleSheet.create({
  box: { minHeight: font.lineHeight, marginVertical: isTV ? dip(30) : 24 },
  code: {
    ...font,
    textAlign: 'center',
    letterSpacing: isTV ? dip(25) : 11,
    textShadowColor: COLORS.dark50,
    textShadowOffset: { width: 0, height: dip(3) },
    textShadowRadius: dip(10),
  },
})
