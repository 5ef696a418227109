import { observer } from 'mobx-react-lite'
import { i18n } from '@/localization/i18n'
import { isTV } from '@/platform/device'
import { ErrorModal } from '../ErrorModal'
import { ConcurrencyErrorModalMobile } from './ConcurrencyErrorModalMobile'
import { ConcurrencyErrorModalTV } from './ConcurrencyErrorModalTV'
import { useConcurrencyErrorModal } from './useConcurrencyErrorModal'

const Variant = isTV ? ConcurrencyErrorModalTV : ConcurrencyErrorModalMobile

/** Shown in place of the player while the household streams on as many devices as it may. */
export const ConcurrencyErrorModal = observer(() => {
  const { isLoading, ...modal } = useConcurrencyErrorModal()
  if (modal.deviceCount > 0 && modal.concurrencyLimit > 0) return <Variant {...modal} />
  if (isLoading) return null
  // Without the details the viewer still learns why nothing plays, and has a way out.
  return (
    <ErrorModal
      title={i18n.t('page.Error.Player.concurrency.title')}
      message={i18n.t('page.Error.Player.concurrency.message')}
      onBack={modal.onClose}
      onRequestClose={modal.onClose}
    />
  )
})
