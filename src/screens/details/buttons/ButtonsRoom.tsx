import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { getExpectedContent } from '@/details/entry/expectedContent'
import { getButtonBoxStyle, getDisabledBackground } from '@/widgets/RecordButton/detailsButtonStyles'
import type { WidgetProps } from '../widgets/widgetLayout'
import { ButtonsSpinner } from './ButtonsSpinner'

/** On phones and tablets: empty boxes in the places of the buttons, so that the text below stays where it is. */
export const ButtonsRoom = ({ theme }: WidgetProps) => {
  const { buttonCount } = getExpectedContent(detailsStore.initialAsset)
  return (
    <View>
      {Array.from({ length: buttonCount }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the boxes are all the same.
        <View key={index} style={[getButtonBoxStyle(), getDisabledBackground(theme)]} />
      ))}
      <View style={styles.spinner}>
        <ButtonsSpinner />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', left: 0, right: 0, top: 3 },
})
