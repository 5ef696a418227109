/*
 * Displays samples of DTButton so that its looks, focus and presses can be checked by hand. The
 * first column holds a plain and a disabled button, the second holds variations made through
 * styles, icons and focusedChildren. The enabled samples share one alert and the disabled one has
 * another, so it is clear from the message which kind reacted.
 */
import { StyleSheet, View } from 'react-native'
import { showAlert } from '@/platform/alert'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import { DTButton } from '../frame/DTButton'
import { DTColumn, DTColumns } from '../frame/DTColumns'
import { DTLabel } from '../frame/DTLabel'

const onPress = () => showAlert('Button pressed')
/**
 * Seeing this alert means that the disabled button has reacted to a press.
 */
const onDisabledPress = () => showAlert('Disabled Button pressed')

/**
 * Only the first button requests focus, so the samples don't compete for it when the screen opens.
 * Margins go into style, while padding and corner radius go into containerStyle, as the two are
 * applied to different parts of the button.
 */
const ButtonDevtools = () => (
  <DTColumns>
    <DTColumn>
      <DTButton title="Button" focusId="buttonSimple" requestFocus style={styles.wide} onPress={onPress} />
      <DTLabel>This button should not be focusable</DTLabel>
      <DTButton
        title="Disabled Button"
        focusId="buttonDisabled"
        disabled
        style={styles.wide}
        onPress={onDisabledPress}
      />
    </DTColumn>
    <DTColumn>
      <DTLabel>Custom container/text styling</DTLabel>
      <DTButton
        title="Small button"
        focusId="buttonSmall"
        style={styles.small}
        containerStyle={styles.smallBody}
        textStyle={styles.smallText}
        onPress={onPress}
      />
      <DTButton
        title="Rounded corners"
        focusId="buttonRounded"
        style={styles.rounded}
        containerStyle={styles.roundedBody}
        onPress={onPress}
      />
      <View style={styleHelpers.inline}>
        <DTButton
          icon={<Icon name="settings" />}
          focusId="buttonPressed"
          style={styles.icon}
          containerStyle={styles.iconBody}
          onPress={onPress}
        />
        <DTButton
          icon={<Icon name="restart" />}
          focusId="buttonRestart"
          style={styles.secondIcon}
          containerStyle={styles.iconBody}
          focusedChildren={<FastText style={styles.caption}>focusedChildren</FastText>}
          onPress={onPress}
        />
      </View>
    </DTColumn>
  </DTColumns>
)

export { ButtonDevtools as ButtonDevtoolsMobile, ButtonDevtools as ButtonDevtoolsTV }

/**
 * The icon body is dip(80) wide with a radius of dip(40), half its width, so it becomes a circle
 * when it is equally high; without horizontal padding the whole width is left to the icon. The
 * caption is positioned absolutely with a bottom of dip(-30), so it hangs below its parent's edge
 * and takes no room in the layout.
 */
const styles = StyleSheet.create({
  wide: { width: dip(500), marginBottom: dip(50) },
  small: { alignSelf: 'flex-start', marginBottom: dip(25) },
  smallBody: { height: dip(36), paddingHorizontal: dip(20) },
  smallText: { fontSize: dip(22) },
  rounded: { width: dip(500), marginBottom: dip(25) },
  roundedBody: { borderRadius: dip(40) },
  icon: { marginBottom: dip(25) },
  secondIcon: { marginLeft: dip(25) },
  iconBody: { width: dip(80), paddingHorizontal: 0, borderRadius: dip(40) },
  caption: {
    ...font400(18, COLORS.grayscale6),
    position: 'absolute',
    alignSelf: 'center',
    bottom: dip(-30),
  },
})
