import { DefaultTheme } from '@react-navigation/native'
import type { NativeStackNavigationOptions as Options } from '@react-navigation/native-stack'
import { isTVOS } from '@/platform/device'

const transparentCard = { contentStyle: { backgroundColor: 'transparent' } } satisfies Options

export const screenWithoutAnimationOptions = { animation: 'none' } satisfies Options

export const commonStackOptions = { headerShown: false, gestureEnabled: false, animation: 'none' } satisfies Options

/** On Apple TV a modal gets no keys, and the program can't move the focus there: its routes are cards. */
const presentAs = (modal: 'modal' | 'transparentModal') => (isTVOS ? 'card' : modal)

export const transparentModalScreenOptions = { presentation: presentAs('transparentModal') } satisfies Options

export const transparentModalWithAnimationScreenOptions = transparentModalScreenOptions

export const transparentModalWithoutAnimationScreenOptions = {
  ...transparentModalScreenOptions,
  ...screenWithoutAnimationOptions,
} satisfies Options

export const modalWithoutAnimationScreenOptions = {
  presentation: presentAs('modal'),
  animation: 'none',
} satisfies Options

export const commonScreenPopupOptions = { ...transparentModalScreenOptions, ...transparentCard } satisfies Options

export const playerSettingsOptions = { presentation: 'card', ...transparentCard } satisfies Options

/** The video lies below the navigation container and shows wherever a screen draws no background. */
export const navigationTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } }
