import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import type { Program } from '../../../../integration'
import { getRecordIcon } from '../../../guide/programLabels'
import { dip } from '../../../platform/device'
import { isProgramMosaicEvent } from '../../../programmes/mosaic'
import { COLORS } from '../../../ui/colors'
import { MosaicBadge } from '../../../ui/icons/MosaicBadge'
import { RecordingIconEPG } from '../grid/RecordingIconEPG'

/** The record icon and the mosaic badge, as children of a row. */
export const ProgramMarks = observer(({ program }: { program: Program }) => {
  const icon = getRecordIcon(program)
  return (
    <>
      {icon && <RecordingIconEPG recordingIconName={icon} style={styles.backing} />}
      {isProgramMosaicEvent(program) && <MosaicBadge />}
    </>
  )
})

// Red alone is hard to see on the focus colour and on the grey card.
const styles = StyleSheet.create({ backing: { backgroundColor: COLORS.grayscale6, borderRadius: dip(11) } })
