/*
 * Two variants of a button that is marked active while withMockData is set. The television variant
 * also uses the title as its focus id, so two buttons with one title would share an id, and passes
 * initialFocus on as requestFocus.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { useMockData } from '@/stores/mockData/useMockData'
import { DTButtonMobile } from './DTButtonMobile'
import { DTButtonTV } from './DTButtonTV'

interface MockDataButtonProps {
  title: string
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  initialFocus?: boolean | undefined
  onPress: () => void
}

export const MockDataButtonMobile = (props: MockDataButtonProps) => (
  <DTButtonMobile {...props} isActive={useMockData().withMockData} />
)

export const MockDataButtonTV = ({ initialFocus = false, ...props }: MockDataButtonProps) => (
  <DTButtonTV {...props} focusId={props.title} requestFocus={initialFocus} isActive={useMockData().withMockData} />
)
