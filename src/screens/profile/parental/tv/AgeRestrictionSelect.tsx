import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { dip } from '@/platform/device'
import type { ButtonV2Props } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { styleHelpers } from '@/ui/styleHelpers'
import { getAgeLineBackground } from '../ageLooks'
import { Header } from '../Header'
import { AgeLimitButton } from './AgeLimitButton'

interface TimelineProps extends Pick<ButtonV2Props, 'theme' | 'nextFocusLeft' | 'nextFocusDown' | 'onBlur'> {
  ages: readonly string[]
  /** The button of the current limit requests the focus. */
  requestFocusEnabled: boolean
}

interface AgesTimelineProps extends TimelineProps {
  restrictedAge: string
  onAgePress: (age: string) => void
}

export const AgesTimeline = (props: AgesTimelineProps) => {
  const { ages, restrictedAge, onAgePress, requestFocusEnabled, nextFocusLeft, ...button } = props
  const currentIndex = ages.indexOf(restrictedAge)
  return (
    <View style={styleHelpers.inlineCentered}>
      {ages.map((age, index) => (
        <Fragment key={age}>
          {index > 0 && <View style={[styles.line, getAgeLineBackground(index <= currentIndex)]} />}
          <AgeLimitButton
            {...button}
            age={age}
            group={FocusableGroups.ageLimitButton}
            isRestricted={index <= currentIndex}
            requestFocus={requestFocusEnabled && index === currentIndex}
            showFocusedView={index !== currentIndex}
            nextFocusLeft={index === 0 ? nextFocusLeft : undefined}
            onPress={() => onAgePress(age)}
          />
        </Fragment>
      ))}
    </View>
  )
}

interface AgeRestrictionSelectProps extends TimelineProps {
  value: string
  setValue: (age: string) => void
}

export const AgeRestrictionSelect = ({ value, setValue, ...timeline }: AgeRestrictionSelectProps) => (
  <View style={styles.band}>
    <Header restrictedAge={value} theme={timeline.theme} />
    <AgesTimeline {...timeline} restrictedAge={value} onAgePress={setValue} />
  </View>
)

const styles = StyleSheet.create({
  band: {
    height: dip(297),
    gap: dip(53),
    paddingTop: dip(30),
    paddingHorizontal: dip(45),
    backgroundColor: COLORS.light10,
  },
  line: { flex: 1, height: dip(15) },
})
