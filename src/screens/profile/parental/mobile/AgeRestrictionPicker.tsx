import { Fragment } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { isTablet } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { getAgeBackground, getAgeFontSize, getAgeLabel, getAgeLineBackground, isNoLimit } from '../ageLooks'
import { Header } from '../Header'

interface AgeRestrictionPickerProps {
  theme: Theme
  ages: readonly string[]
  value: string
  setValue: (age: string) => void
}

export const AgeRestrictionPicker = ({ theme, ages, value, setValue }: AgeRestrictionPickerProps) => {
  const currentIndex = ages.indexOf(value)
  return (
    <View style={styles.picker}>
      <View style={styles.sentence}>
        <Header restrictedAge={value} theme={theme} />
      </View>
      <View style={styles.row}>
        {ages.map((age, index) => {
          const isLit = index <= currentIndex
          const font = isLit && !isNoLimit(age) ? font600 : font400
          return (
            <Fragment key={age}>
              {index > 0 && <View style={[styles.line, getAgeLineBackground(isLit)]} />}
              <Pressable
                role="button"
                style={[styles.circle, getAgeBackground(isLit, theme)]}
                onPress={() => setValue(age)}
                testID={`age-${age}`}
              >
                <FastText style={font(getAgeFontSize(age, theme), theme.textColor)}>{getAgeLabel(age)}</FastText>
              </Pressable>
            </Fragment>
          )
        })}
      </View>
    </View>
  )
}

const SIZE = isTablet ? 70 : 50

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch' },
  sentence: { minHeight: 40 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: isTablet ? '70%' : '100%',
    marginVertical: 34,
  },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, height: 3 },
})
