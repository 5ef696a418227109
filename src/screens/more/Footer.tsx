import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { type ImageStyle, Pressable, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { openSystemLink } from '@/platform/links/openLink'
import { getFooterStore } from '@/stores/getFooterStore'
import { COLORS } from '@/ui/colors'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { IMAGE_URL_PREFIX_NO_STRETCH, SAFE_AREA_ADJUSTED } from '@/ui/layout'
import { MORE_SCREEN_COMPANY_INFO_SCALE, MORE_SCREEN_FOOTER_TEXT_SCALE } from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'

const FooterImage = ({ image, style }: { image: string | undefined; style: ImageStyle }) => (
  <FadeInImage source={{ uri: image && image + IMAGE_URL_PREFIX_NO_STRETCH }} resizeMode="contain" style={style} />
)

export const Footer = observer(() => {
  const { items } = getFooterStore()
  const [mainImage, ...images] = items.filter(({ displayType }) => displayType === 'image')
  const texts = items.filter(({ displayType }) => displayType === 'text')
  const { fontSize } = getRootTheme()
  const linkStyle = font400(fontSize * MORE_SCREEN_FOOTER_TEXT_SCALE, COLORS.grayscale6)

  return (
    <View style={styles.footer} testID="footer">
      {mainImage && <FooterImage image={mainImage.image} style={styles.mainImage} />}
      <View style={styles.row}>
        {images.map(({ id, name, image, inAppLink }) => (
          <Pressable
            key={id}
            role="link"
            aria-label={name}
            style={styles.link}
            onPress={() => openSystemLink(inAppLink)}
          >
            <FooterImage image={image} style={styles.image} />
          </Pressable>
        ))}
      </View>
      <View style={styles.row}>
        {texts.map(({ id, name, inAppLink }, index) => (
          <Fragment key={id}>
            {index > 0 && <FastText style={linkStyle}>{' | '}</FastText>}
            <Pressable role="link" style={styles.link} onPress={() => openSystemLink(inAppLink)}>
              <FastText style={linkStyle}>{name}</FastText>
            </Pressable>
          </Fragment>
        ))}
      </View>
      <FastText style={[font400(fontSize * MORE_SCREEN_COMPANY_INFO_SCALE, COLORS.grayscale6), styles.company]}>
        {i18n.t('page.Footer.companyInfo')}
      </FastText>
    </View>
  )
})

const IMAGE_SIZE = isTablet ? 35 : 28

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: SAFE_AREA_ADJUSTED + 16 },
  mainImage: { width: isTablet ? 98 : 64, aspectRatio: 2.28, marginBottom: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, marginHorizontal: 10 },
  company: { textAlign: 'center', marginTop: 12 },
})
