import { StyleSheet } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupCard } from '@/widgets/popups/PopupCard'
import { RecordChoices, type RecordChoicesProps } from './RecordChoices'

/** The record chooser of phones and tablets. A plain view of its route, so that a question can open above it. */
export const RecordChooserCard = (props: RecordChoicesProps) => (
  <PopupCard theme={props.theme} onClose={navigationServices.goBack} style={styles.card}>
    <CloseButton onPress={navigationServices.goBack} color={props.theme.textColor} />
    <RecordChoices {...props} />
  </PopupCard>
)

const styles = StyleSheet.create({
  card: { maxWidth: 400, paddingTop: 20, paddingBottom: 20 },
})
