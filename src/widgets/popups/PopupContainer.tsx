import { Modal, type ModalProps, StyleSheet } from 'react-native'
import { FocusScope } from '../../focus/FocusScope'
import { useArrowBlock } from '../../focus/keys/useHandleRCU'
import { COLORS } from '../../ui/colors'
import { styleHelpers } from '../../ui/styleHelpers'
import { isDrovi } from '../../ui/theme/isDrovi'
import { noop } from '../../utils/noop'
import { PopupFrame, type PopupProps } from './PopupFrame'

const MODAL_ORIENTATIONS: ModalProps['supportedOrientations'] = ['portrait', 'landscape']

/** A popup above everything else, wherever it is rendered. It keeps the focus and Back to itself. */
export const PopupContainer = ({ onRequestClose = noop, contentContainerStyle, ...frame }: PopupProps) => {
  useArrowBlock()
  return (
    <Modal transparent statusBarTranslucent supportedOrientations={MODAL_ORIENTATIONS} onRequestClose={onRequestClose}>
      <FocusScope style={styleHelpers.flexOne} onRequestClose={onRequestClose}>
        <PopupFrame {...frame} contentContainerStyle={[isDrovi() && styles.droviBox, contentContainerStyle]} />
      </FocusScope>
    </Modal>
  )
}

const styles = StyleSheet.create({
  droviBox: { backgroundColor: COLORS.droviNavyBlue },
})
