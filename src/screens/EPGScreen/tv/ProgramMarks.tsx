import { observer } from 'mobx-react-lite'
import type { Program } from '../../../../integration'
import { getRecordIcon } from '../../../guide/programLabels'
import { RECORD_SIGN_BACKING } from '../../../programmes/iconSizes'
import { isProgramMosaicEvent } from '../../../programmes/mosaic'
import { MosaicBadge } from '../../../ui/icons/MosaicBadge'
import { RecordingIconEPG } from '../grid/RecordingIconEPG'

/** The record icon and the mosaic badge, as children of a row. */
export const ProgramMarks = observer(({ program }: { program: Program }) => {
  const icon = getRecordIcon(program)
  return (
    <>
      {icon && <RecordingIconEPG recordingIconName={icon} style={RECORD_SIGN_BACKING} />}
      {isProgramMosaicEvent(program) && <MosaicBadge />}
    </>
  )
})
