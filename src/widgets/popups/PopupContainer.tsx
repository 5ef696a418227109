import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Modal, type ModalProps, StyleSheet } from 'react-native'
import { FocusScope } from '@/focus/FocusScope'
import { useArrowBlock } from '@/focus/keys/useHandleRCU'
import { isTVOS } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { styleHelpers } from '@/ui/styleHelpers'
import { isDrovi } from '@/ui/theme/isDrovi'
import { noop } from '@/utils/noop'
import { getBlockingError } from '../errors/getBlockingError'
import { PopupFrame, type PopupProps } from './PopupFrame'

const MODAL_ORIENTATIONS: ModalProps['supportedOrientations'] = ['portrait', 'landscape']

const Popup = ({ contentContainerStyle, ...frame }: PopupProps) => {
  const { onRequestClose = noop } = frame
  useArrowBlock()
  const [closings, setClosings] = useState(0)

  // Apple TV has closed the dialog by then. Where that isn't the answer, a new key brings it back.
  const handleRequestClose = () => {
    onRequestClose()
    if (isTVOS) setClosings(closings + 1)
  }

  return (
    <Modal
      key={closings}
      transparent
      statusBarTranslucent
      supportedOrientations={MODAL_ORIENTATIONS}
      onRequestClose={handleRequestClose}
    >
      <FocusScope style={styleHelpers.flexOne} onRequestClose={onRequestClose}>
        <PopupFrame {...frame} contentContainerStyle={[isDrovi() && styles.droviBox, contentContainerStyle]} />
      </FocusScope>
    </Modal>
  )
}

interface PopupContainerProps extends PopupProps {
  /** It reports the error that blocks the application. */
  isBlockingError?: boolean
}

/**
 * A popup above everything else, wherever it is rendered. It keeps the focus and Back to itself. It makes room for an
 * error that blocks the application, whichever of the two came first.
 */
export const PopupContainer = observer(({ isBlockingError = false, ...props }: PopupContainerProps) =>
  isBlockingError || !getBlockingError() ? <Popup {...props} /> : null,
)

const styles = StyleSheet.create({
  droviBox: { backgroundColor: COLORS.droviNavyBlue },
})
