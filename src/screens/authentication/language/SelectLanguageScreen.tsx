/*
 * Lists the display languages on phones and tablets and switches to the one pressed. The list and
 * the change itself come from useSelectLanguage, shared with the TV popup. The list is ordered
 * with the current language first, which is why the tick depends on the index alone.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import type { Theme } from '@/ui/theme/Theme'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { useSelectLanguage } from './useSelectLanguage'

/**
 * Both scales multiply the theme's font size. With a theme size of 12, an entry is about 16 on a
 * phone and 20 on a tablet, and the title is 18 and 22.
 */
const ENTRY_SCALE = isTablet ? 1.666 : 1.333
const TITLE_SCALE = isTablet ? 1.833 : 1.5

/** Ticks the first entry, and keeps the same room free in the others. */
export const TickIcon = ({ itemIndex, theme }: { itemIndex: number; theme: Theme }) =>
  itemIndex === 0 ? (
    <Icon name="tick" style={[styles.tick, { tintColor: theme.textColor }]} />
  ) : (
    <View style={styles.tick} />
  )

export const SelectLanguageScreen = observer(() => {
  // Every entry calls selectLanguage, the ticked one included. The hook ignores presses while a
  // change is running, and goes back once it succeeds if the screen is still focused.
  const { languages, selectLanguage } = useSelectLanguage()
  const theme = getRootTheme()
  return (
    <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor }]}>
      <MobileHeader
        theme={theme}
        withBackBtn
        title={i18n.t('page.Language.chooseLanguage')}
        titleStyle={[font700(theme.fontSize * TITLE_SCALE, theme.textColor), styles.title]}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {languages.map(({ code, nativeName }, index) => (
          <ButtonMobile
            key={code}
            theme={theme}
            title={nativeName}
            titleFontSize={theme.fontSize * ENTRY_SCALE}
            titleFontModificator={font400}
            icon={<TickIcon itemIndex={index} theme={theme} />}
            onPress={() => selectLanguage(code)}
            style={styles.entry}
            containerStyle={styles.entryBody}
          />
        ))}
      </ScrollView>
    </View>
  )
})

/**
 * Grows with the entry's text: about 20 on a phone and 25 on a tablet.
 */
const TICK_SIZE = 15 * ENTRY_SCALE

const styles = StyleSheet.create({
  // Takes the room between the header's sides, which would otherwise centre it.
  title: { flexGrow: 1000, textAlign: 'left', marginLeft: -6 },
  list: { paddingVertical: 40, gap: 10 },
  entry: { width: 500, maxWidth: '100%' },
  entryBody: { height: 44, justifyContent: 'flex-start', backgroundColor: COLORS.transparent },
  tick: { width: TICK_SIZE, height: TICK_SIZE, marginRight: TICK_SIZE, marginLeft: -5 },
})
