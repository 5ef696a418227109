/*
 * Shows the record chooser card for the asset that detailsStore holds, and nothing when that asset
 * is not a Program. The store is read while rendering, so the observer follows a changed asset.
 */
import { Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { detailsStore } from '@/details/detailsStore'
import { Screens } from '@/navigation/Screens'
import { getDetailsTheme } from '@/ui/theme/screenThemes'
import { useLeaveOnBack } from '../useLeaveOnBack'
import { RecordChooserCard } from './RecordChooserCard'

/** The record chooser over the details of phones and tablets. */
export const DetailsRecordButtonsModal = observer(() => {
  const { asset } = detailsStore
  useLeaveOnBack()
  if (!(asset instanceof Program)) return null
  return <RecordChooserCard program={asset} theme={getDetailsTheme()} screen={Screens.DetailsRecordButtonsModal} />
})
