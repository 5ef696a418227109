/*
 * Shows the logo held in `appStore` as a button and redraws when it changes. Without a logo it
 * renders nothing, not even an empty button.
 */
import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { openPage } from '@/pages/openPage'
import { runState } from '@/stores/runState'
import { Picture } from '@/ui/images/Picture'

/**
 * Reads the link at the moment of the press, so a link that changed after the render is still
 * followed.
 */
const openHomePage = () => openPage({ link: runState.homePageLink })

/** The operator's logo, which leads to the home page. */
export const CustomerLogo = observer(() => {
  const uri = appStore.customerLogo
  if (!uri) return null
  return (
    <Pressable onPress={openHomePage} role="button" aria-label={i18n.t('page.Home.title')} testID="headerLogo">
      <Picture source={{ uri }} resizeMode="contain" style={styles.logo} />
    </Pressable>
  )
})

const styles = StyleSheet.create({
  logo: { width: 50, height: 50 },
})
