import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { FadeInImage } from '@/ui/FadeInImage'
import { HORIZONTAL_PADDING_FOR_TV, IMAGE_URL_PREFIX_NO_STRETCH } from '@/ui/layout'
import { TOP_MENU_HEIGHT, TOP_MENU_INSET } from '../constants'
import { getItemOpacity, type ItemState } from './ItemState'

interface TopMenuImageProps extends ItemState {
  url: string
  isImageOnly?: boolean
}

export const TopMenuImage = ({ url, isImageOnly, ...state }: TopMenuImageProps) => (
  <View style={{ opacity: getItemOpacity(state) }}>
    <FadeInImage
      source={{ uri: url + IMAGE_URL_PREFIX_NO_STRETCH }}
      resizeMode="contain"
      style={isImageOnly ? styles.alone : styles.besideTitle}
    />
  </View>
)

const styles = StyleSheet.create({
  alone: { width: TOP_MENU_HEIGHT, height: TOP_MENU_HEIGHT, marginTop: -TOP_MENU_INSET },
  besideTitle: { width: HORIZONTAL_PADDING_FOR_TV, height: HORIZONTAL_PADDING_FOR_TV, marginLeft: dip(10) },
})
