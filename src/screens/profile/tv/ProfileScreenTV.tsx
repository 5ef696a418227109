/*
 * Lays out the television settings: a top menu, a left menu with the sections, and the chosen
 * section beside it. `useProfileTV` owns the current index; the left menu reports a choice through
 * `chooseCurrentSectionIndex`, and the new index comes back to it as `initialFocus`. Title and
 * content are rendered only while the section is unlocked.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { profilePageLink } from '@/pages/getPageStores'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { styleHelpers } from '@/ui/styleHelpers'
import { TOP_MENU_HEIGHT } from '@/widgets/TopMenu/constants'
import { withSettingsPage } from '../settingsPage'
import { ProfileScreenLeftMenu } from './ProfileScreenLeftMenu'
import { ProfileScreenTopMenu } from './ProfileScreenTopMenu'
import { SECTIONS } from './sections'
import { useProfileTV } from './useProfileTV'

const Profile = observer(() => {
  // The route may have no parameters at all. The link then falls back to the profile page, and an
  // undefined `section` ends up as index 0.
  const { link = profilePageLink, section } = useRouteParams<'ProfileScreen'>() ?? {}
  const profile = useProfileTV({ link, section })
  const { currentSection } = profile
  // Capitalised because JSX takes a lower-case name for a built-in element. The `key` by entry id
  // below remounts title and content on each change of section, so no state is carried over.
  const Section = currentSection && SECTIONS[currentSection.subtype]

  // The menus come first: they must be listening when the section announces its default element.
  return (
    <View style={[styleHelpers.flexOne, profile.containerStyle]}>
      <ProfileScreenTopMenu currentRouteLink={link} />
      <View style={styles.body}>
        <ProfileScreenLeftMenu
          items={profile.menuItems}
          initialFocus={profile.currentSectionIndex}
          setCurrentSectionIndex={profile.chooseCurrentSectionIndex}
        />
        {profile.unlocked && (
          <View key={currentSection?.id} style={styleHelpers.flexOne}>
            <FastText style={[profile.sectionTitleStyle, styles.title]} numberOfLines={1} testID="sectionTitle">
              {currentSection?.name}
            </FastText>
            {Section && <Section />}
          </View>
        )}
      </View>
    </View>
  )
})

/**
 * The default back handling is off because `useLeftMenu` registers its own.
 */
export const ProfileScreenTV = withFocusHistory(withSettingsPage(Profile), Screens.ProfileScreen, {
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  body: {
    position: 'absolute',
    top: TOP_MENU_HEIGHT + dip(12),
    bottom: 0,
    left: dip(72),
    // Leaves the content as wide as the grid of favourite channels.
    right: dip(55),
    flexDirection: 'row',
    gap: dip(32),
  },
  title: { marginTop: -dip(8), marginBottom: dip(8) },
})
