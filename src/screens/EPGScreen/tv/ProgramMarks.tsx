import type { Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { getRecordIcon } from '@/guide/programLabels'
import { dip } from '@/platform/device'
import { isRecordingChanging } from '@/programmes/getRecordingMethod'
import { RECORD_SIGN_BACKING } from '@/programmes/iconSizes'
import { isProgramMosaicEvent } from '@/programmes/mosaic'
import { MosaicBadge } from '@/ui/icons/MosaicBadge'
import { Spinner } from '@/ui/Spinner'
import { RecordingIconEPG } from '../grid/RecordingIconEPG'

/** The record icon and the mosaic badge, as children of a row. A spinner answers the record key before the service does. */
export const ProgramMarks = observer(({ program }: { program: Program }) => {
  const icon = getRecordIcon(program)
  return (
    <>
      {isRecordingChanging(program) ? (
        <Spinner size={dip(22)} />
      ) : (
        icon && <RecordingIconEPG recordingIconName={icon} style={RECORD_SIGN_BACKING} />
      )}
      {isProgramMosaicEvent(program) && <MosaicBadge />}
    </>
  )
})
