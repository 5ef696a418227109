import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { Program } from '../../../../integration'
import { detailsStore } from '../../../details/detailsStore'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { isTablet } from '../../../platform/device'
import { getDetailsTheme } from '../../../ui/theme/screenThemes'
import { getModalContentViewStyles } from '../../../ui/theme/shades'
import { CloseButton } from '../../../widgets/popups/CloseButton'
import { PopupContainer } from '../../../widgets/popups/PopupContainer'
import { PAGE_INSET } from '../mobile/DetailsPage'
import { RecordChoices } from './RecordChoices'

/** The record chooser over the details of phones and tablets. */
export const DetailsRecordButtonsModal = observer(() => {
  const { asset } = detailsStore
  if (!(asset instanceof Program)) return null
  const theme = getDetailsTheme()
  return (
    <PopupContainer
      theme={theme}
      onRequestClose={navigationServices.goBack}
      style={styles.backdrop}
      contentContainerStyle={[styles.box, getModalContentViewStyles(theme)]}
    >
      <CloseButton onPress={navigationServices.goBack} color={theme.textColor} />
      <RecordChoices program={asset} theme={theme} screen={Screens.DetailsRecordButtonsModal} />
    </PopupContainer>
  )
})

const styles = StyleSheet.create({
  backdrop: { paddingHorizontal: PAGE_INSET },
  box: {
    ...(isTablet ? { width: 600, height: 198 } : { width: '100%', height: 172 }),
    paddingTop: 48,
    paddingHorizontal: 0,
    borderRadius: 8,
  },
})
