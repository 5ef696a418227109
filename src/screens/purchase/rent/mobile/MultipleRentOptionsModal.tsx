/*
 * Lets the viewer pick one of several rent options in a modal. The options and the onRent callback
 * both come in as route parameters, so the caller decides what a choice leads to. Options that
 * aren't for sale get no row.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { createMultiRentTitle } from '@/details/buttons/buttonTitles'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { useRouteParams } from '@/navigation/useRouteParams'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { PopupText } from './PopupText'
import { RentModal } from './RentModal'

export const MultipleRentOptionsModal = () => {
  const { rentOptions, onRent } = useRouteParams<'MultipleRentOptionsModal'>()
  const theme = getRootTheme()
  const isStillShown = useIsStillShown()

  // The index counts the hidden options too, as onRent needs the position in the full list. With
  // the first of two options not for sale, a tap on the single row passes 1.
  const choose = (index: number) => {
    // A second tap while the modal closes must not close another screen.
    if (!isStillShown()) return
    // The modal has to close first: after onRent, goBack could close a screen that onRent has just
    // opened.
    navigationServices.goBack()
    onRent(index)
  }

  return (
    <RentModal theme={theme}>
      <View style={styles.title}>
        <PopupText theme={theme} scale={2}>
          {i18n.t('page.ProgramDetails.rentOptions')}
        </PopupText>
      </View>
      {rentOptions.map((option, index) =>
        option.isForSale ? (
          <Pressable key={option.data.id} role="button" onPress={() => choose(index)} style={styles.option}>
            <FastText style={font400(theme.fontSize * 1.6, theme.textColor)}>{createMultiRentTitle(option)}</FastText>
            <Icon name="arrowRight" style={styles.arrow} />
          </Pressable>
        ) : null,
      )}
    </RentModal>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: 15, marginHorizontal: 28 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 16,
  },
  arrow: { width: 10, height: 20 },
})
