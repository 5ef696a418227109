/*
 * Dresses ButtonV2 for the television player: the name yields both the focus id and the test id,
 * and the label is passed as children for the focused state. Caller styles come after the
 * defaults, so they win where both set a property.
 */
import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { type PlayerButtonName, playerButtonId } from '@/player/keys/playerButtonId'
import { ButtonV2, type ButtonV2Props } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'

/**
 * The focus id is left out because it is derived from the name.
 */
interface PlayerButtonTVProps extends Omit<ButtonV2Props, 'focusableId'> {
  name: PlayerButtonName
  /** Shown under the button while it has the focus. */
  label?: string | undefined
}

/** A square button of the television player's bottom row. */
export const PlayerButtonTV = ({ name, label, style, containerStyle, ...button }: PlayerButtonTVProps) => (
  <ButtonV2
    {...button}
    focusableId={playerButtonId(name)}
    testID={`player-${name}`}
    style={[styles.button, style]}
    containerStyle={[styles.body, containerStyle]}
    iconStyle={[{ tintColor: button.theme.btnTextColor }, button.iconStyle]}
    focusedChildren={
      label ? (
        <View style={styles.labelFrame}>
          <FastText style={styles.label}>{label}</FastText>
        </View>
      ) : null
    }
  />
)

/**
 * The label frame reaches 200 past the button on either side, so a text wider than the button has
 * room and stays centred. Being absolute, it doesn't move the neighbours.
 */
const styles = StyleSheet.create({
  button: { marginHorizontal: dip(10) },
  body: { minWidth: dip(80), height: dip(80), paddingHorizontal: 0 },
  labelFrame: { position: 'absolute', left: -dip(200), right: -dip(200), bottom: -dip(40), alignItems: 'center' },
  label: font400(29, COLORS.grayscale6),
})
