import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { DetailsButtonsTypes } from '@/details/buttons/DetailsButton'
import { detailsStore } from '@/details/detailsStore'
import { isTV } from '@/platform/device'
import type { WidgetProps } from '../widgets/widgetLayout'
import { ActionButton } from './ActionButton'
import { ButtonsRoom } from './ButtonsRoom'
import { ButtonsSpinner } from './ButtonsSpinner'
import { GroupedButton } from './GroupedButton'
import { getShownButtons } from './getShownButtons'

interface DetailsButtonsProps extends WidgetProps {
  handleButtonsFocus?: () => void
}

export const DetailsButtons = observer(({ theme, handleButtonsFocus }: DetailsButtonsProps) => {
  const buttons = getShownButtons()
  if (buttons.length === 0) {
    if (!detailsStore.areButtonsLoading) return null
    return isTV ? <ButtonsSpinner /> : <ButtonsRoom theme={theme} />
  }
  const harmless = buttons.findIndex(([, { disabled, isRemoval }]) => !disabled && !isRemoval)
  const defaultIndex = harmless >= 0 ? harmless : buttons.findIndex(([, { disabled }]) => !disabled)
  const shared = { theme, defaultIndex, totalNumberOfButtons: buttons.length - 1, onButtonsFocus: handleButtonsFocus }
  return (
    <View
      style={isTV && [styles.row, !detailsStore.posterFrame.isLandscape && styles.besidePoster]}
      testID="detailsButtons"
    >
      {buttons.map(([name, data], index) => {
        // The index is the focusable id, which a view registers when it mounts.
        const key = `${name}-${index}`
        return data.type === DetailsButtonsTypes.grouped ? (
          <GroupedButton key={key} {...shared} data={data} groupedButtonIndex={index} />
        ) : (
          <ActionButton key={key} {...shared} data={data} buttonIndex={index} />
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  // A landscape poster ends above the buttons; a portrait one would cover the last of a long row.
  besidePoster: { flexWrap: 'wrap' },
})
