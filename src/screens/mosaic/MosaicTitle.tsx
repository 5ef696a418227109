import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { LIVE, TITLE_ICON_NAME } from './constants'

const HEIGHT = dip(50)

/** Centred in the space above the tiles, which start at `tilesTop`. */
export const MosaicTitle = ({ title, tilesTop }: { title: string | undefined; tilesTop: number }) => (
  <View style={[styles.band, { top: (tilesTop - HEIGHT) / 2 }]}>
    <FastText style={styles.title}>{title}</FastText>
    <Icon name={TITLE_ICON_NAME} style={styles.icon} />
    <FastText style={styles.live}>{LIVE}</FastText>
  </View>
)

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: font700(40, COLORS.grayscale6),
  icon: { width: dip(100), marginHorizontal: dip(25), marginTop: dip(3), transform: [{ scale: 1.5 }] },
  live: {
    ...font400(26, COLORS.grayscale6),
    marginLeft: dip(5),
    paddingHorizontal: dip(5),
    backgroundColor: COLORS.red,
  },
})
