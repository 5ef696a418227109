import { type ImageStyle, type StyleProp, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import { DisplayTypeEnum } from '../DisplayTypeEnum'
import type { ItemState } from './ItemState'
import { TopMenuBadge } from './TopMenuBadge'
import { TopMenuImage } from './TopMenuImage'
import { TopMenuTitle } from './TopMenuTitle'

export interface ItemProps extends ItemState {
  /** One of `DisplayTypeEnum`. */
  displayType: string | undefined
  theme: Theme
  title?: string | undefined
  image?: string | undefined
  icon?: IconName | undefined
  badgeText?: string | undefined
  iconStyle?: StyleProp<ImageStyle>
}

/** The content of a menu item. */
export const Item = ({ displayType, theme, title, image, icon, badgeText, iconStyle, active, focused }: ItemProps) => {
  const state = { active, focused }
  switch (displayType) {
    case DisplayTypeEnum.icon:
    case DisplayTypeEnum.iconWithBadge:
      return (
        <>
          {icon ? <Icon name={icon} style={iconStyle} /> : null}
          {displayType === DisplayTypeEnum.iconWithBadge && badgeText ? (
            <TopMenuBadge text={badgeText} theme={theme} />
          ) : null}
        </>
      )
    case DisplayTypeEnum.image:
    case DisplayTypeEnum.imageOnly:
      return image ? <TopMenuImage url={image} isImageOnly {...state} /> : null
    case DisplayTypeEnum.text:
    case DisplayTypeEnum.textOnly:
      return <TopMenuTitle text={title} theme={theme} {...state} />
    case DisplayTypeEnum.both:
      return (
        <View style={styleHelpers.inlineCentered}>
          <TopMenuTitle text={title} theme={theme} {...state} />
          {image ? <TopMenuImage url={image} {...state} /> : null}
        </View>
      )
    default:
      return null
  }
}
