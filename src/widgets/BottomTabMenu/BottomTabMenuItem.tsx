import { StyleSheet, View } from 'react-native'
import { isTablet } from '@/platform/device'
import { PressableView } from '@/ui/buttons/PressableView'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import type { Theme } from '@/ui/theme/Theme'

export interface BottomTabMenuItemProps {
  onPress: () => void
  active: boolean
  displayType: string | undefined
  title: string
  image?: string
  /** Drawn in place of the image when the display type is "icon". */
  icon?: IconName
  theme: Theme
}

const ICON_SIZE = isTablet ? 21 : 15
/** Five tabs share a phone's width: "Programm" has to fit into 72 points. */
const FONT_SCALE = isTablet ? 1.166 : 0.8

export const BottomTabMenuItem = ({
  onPress,
  active,
  displayType,
  title,
  image,
  icon,
  theme,
}: BottomTabMenuItemProps) => (
  <PressableView testID={`BottomMenu_${title}`} initialFocus={active} style={styles.tab} onPress={onPress}>
    {() => (
      <View style={[styles.content, !active && styles.inactive]}>
        {displayType === 'icon' && icon ? (
          <Icon name={icon} style={styles.icon} />
        ) : (
          <FadeInImage source={{ uri: image }} resizeMode="contain" style={styles.icon} />
        )}
        <FastText
          numberOfLines={1}
          // Like the systems' own bars, whatever text size the viewer has set: the tabs share the width.
          allowFontScaling={false}
          style={[styles.title, font400(theme.fontSize * FONT_SCALE, theme.textColor)]}
        >
          {title}
        </FastText>
      </View>
    )}
  </PressableView>
)

const styles = StyleSheet.create({
  tab: isTablet ? { width: 100 } : { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  inactive: { opacity: 0.5 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  title: { maxWidth: '100%', marginTop: isTablet ? 8 : 6, paddingHorizontal: 2, textAlign: 'center' },
})
