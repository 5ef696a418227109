import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { dip, isPhone, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { type IconName, icons } from '@/ui/icons/icons'
import { noop } from '@/utils/noop'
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

const IconsDevtools = () => (
  <View style={styles.list}>
    {(Object.keys(icons) as IconName[]).map((name, index) => (
      <IconItem key={name} name={name} isFirst={index === 0} />
    ))}
  </View>
)

export { IconsDevtools as IconsDevtoolsMobile, IconsDevtools as IconsDevtoolsTV }

/** On a phone three icons stand side by side. */
const sizes = isPhone
  ? { margin: 0, padding: 8, itemPadding: 8, icon: 40, width: 92, height: 56, name: 12 }
  : { margin: 20, padding: 25, itemPadding: 20, icon: 60, width: 200, height: 100, name: 25 }

const styles = StyleSheet.create({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    margin: dip(sizes.margin),
    padding: dip(sizes.padding),
    backgroundColor: COLORS.light10,
  },
  item: { alignItems: 'center', padding: dip(sizes.itemPadding) },
  icon: { width: dip(sizes.icon), height: dip(sizes.icon) },
  button: {
    width: dip(sizes.width),
    height: dip(sizes.height),
    paddingHorizontal: 0,
    backgroundColor: COLORS.transparent,
  },
  name: font400(sizes.name, COLORS.grayscale6),
})
