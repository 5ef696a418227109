import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip, isTV } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font700 } from '../../../ui/fonts'
import { Spinner } from '../../../ui/Spinner'

interface UserCodeProps {
  code: string
  isLoading: boolean
}

/** Keeps its height while there is no code yet. */
export const UserCode = ({ code, isLoading }: UserCodeProps) => (
  <View style={styles.box}>
    {isLoading ? (
      <Spinner size={SPINNER_SIZE} />
    ) : (
      <FastText style={styles.code} testID="userCode">
        {code}
      </FastText>
    )}
  </View>
)

const SPINNER_SIZE = isTV ? dip(80) : 32
const font = font700(deviceSelect({ tv: 110, tablet: 56, phone: 34 }), COLORS.grayscale6)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: font.lineHeight,
    marginVertical: isTV ? dip(30) : 24,
  },
  code: {
    ...font,
    textAlign: 'center',
    letterSpacing: isTV ? dip(25) : 11,
    textShadowColor: COLORS.dark50,
    textShadowOffset: { width: 0, height: dip(3) },
    textShadowRadius: dip(10),
  },
})
