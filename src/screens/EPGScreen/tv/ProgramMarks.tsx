import { observer } from 'mobx-react-lite'
import type { Program } from '../../../../integration'
import { isProgramMosaicEvent } from '../../../details/predicates/mosaic'
import { MosaicBadge } from '../../../ui/icons/MosaicBadge'
import { getRecordIcon } from '../grid/programLabels'
import { RecordingIconEPG } from '../grid/RecordingIconEPG'

/** The record icon and the mosaic badge, as children of a row. */
export const ProgramMarks = observer(({ program }: { program: Program }) => {
  const icon = getRecordIcon(program)
  return (
    <>
      {icon && <RecordingIconEPG recordingIconName={icon} />}
      {isProgramMosaicEvent(program) && <MosaicBadge />}
    </>
  )
})
