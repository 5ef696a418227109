import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import type { RouteParams } from '@/navigation/RouteParams'
import { Screens } from '@/navigation/Screens'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { channelsInRow, mosaicLayouts } from './constants'
import { MosaicColumn } from './MosaicColumn'
import { MosaicRow } from './MosaicRow'
import { MosaicTitle } from './MosaicTitle'
import { useMosaicScreen } from './useMosaicScreen'

const countTo = (length: number): number[] => Array.from({ length }, (_, index) => index)

const MosaicMatrix = observer(({ route }: { route: { params: RouteParams<'MosaicScreen'> } }) => {
  const { shouldShowMatrix, isWaiting, mosaicAsset, focusedChannel, handlePress, ...tileProps } = useMosaicScreen(
    Number(route.params.assetId),
  )
  const { numberOfChannels } = tileProps
  const layout = mosaicLayouts[numberOfChannels]
  if (isWaiting) return <FullScreenSpinner theme={getRootTheme()} />
  if (!shouldShowMatrix || !layout) return null

  const columns = channelsInRow(numberOfChannels)
  return (
    <View style={styleHelpers.flexOne}>
      <MosaicTitle title={mosaicAsset?.data.title} tilesTop={layout.y} />
      {countTo(layout.rows).map(row => (
        <MosaicRow
          key={row}
          numberOfChannels={numberOfChannels}
          hasFocus={Math.floor(focusedChannel / columns) === row}
        >
          {countTo(columns).map(column => (
            <MosaicColumn key={column} index={column} rowNumber={row} onPress={handlePress} {...tileProps} />
          ))}
        </MosaicRow>
      ))}
    </View>
  )
})

/** Plays a mosaic channel, with a focusable tile over each channel in its picture. */
export const MosaicScreen = withFocusHistory(MosaicMatrix, Screens.MosaicScreen)
