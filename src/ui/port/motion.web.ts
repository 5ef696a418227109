import { View, type ViewStyle } from 'react-native'
import { FastText } from '../FastText'
import { CachedImage } from './CachedImage'

// The browser plays transitions and keyframes on every element.

export const MovingView = View
export const MovingText = FastText
export const MovingImage = CachedImage

/** The part of an animation's style that says what changes. */
export const keyframes = (frames: { from?: ViewStyle; to: ViewStyle }) => ({ animationKeyframes: frames }) as ViewStyle
