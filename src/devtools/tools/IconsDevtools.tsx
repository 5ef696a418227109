import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '../../focus/FocusableGroups'
import { dip, isTV } from '../../platform/device'
import { noop } from '../../services/noop'
import { ButtonMobile } from '../../ui/buttons/ButtonMobile'
import { ButtonTV } from '../../ui/buttons/ButtonTV'
import { COLORS } from '../../ui/colors'
import { FastText } from '../../ui/FastText'
import { font400 } from '../../ui/fonts'
import { Icon } from '../../ui/icons/Icon'
import { type IconName, icons } from '../../ui/icons/icons'
import { devtoolsTheme } from '../frame/devtoolsTheme'

const IconItem = ({ name, isFirst }: { name: IconName; isFirst: boolean }) => {
  const button = {
    theme: devtoolsTheme,
    icon: <Icon name={name} style={styles.icon} />,
    containerStyle: styles.button,
    onPress: noop,
  }
  return (
    <View style={styles.item}>
      {isTV ? (
        <ButtonTV
          {...button}
          focusableId={{ group: FocusableGroups.devtoolsButtons, id: name }}
          requestFocus={isFirst}
        />
      ) : (
        <ButtonMobile {...button} />
      )}
      <FastText style={styles.name}>{name}</FastText>
    </View>
  )
}

export const IconsDevtools = () => (
  <View style={styles.list}>
    {(Object.keys(icons) as IconName[]).map((name, index) => (
      <IconItem key={name} name={name} isFirst={index === 0} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    margin: dip(20),
    padding: dip(25),
    backgroundColor: COLORS.light10,
  },
  item: { alignItems: 'center', padding: dip(20) },
  icon: { width: dip(60), height: dip(60) },
  button: { width: dip(200), height: dip(100), backgroundColor: COLORS.transparent },
  name: font400(25, COLORS.grayscale6),
})
