import type { TextStyle } from 'react-native'
import { dip, isPhone } from '@/platform/device'
import { FastText } from '@/ui/FastText'

/** As many widely spaced characters as a phone has room for. */
const SHORT_CODE_LENGTH = 6

/** Wraps rather than being cut: the viewer has to type all of it. */
export const ActivationCode = ({ code = '', style }: { code: string | undefined; style: TextStyle }) => {
  const letterSpacing = isPhone && code.length > SHORT_CODE_LENGTH ? 6 : dip(20)
  // The padding balances the spacing after the last character.
  return <FastText style={[style, { letterSpacing, paddingStart: letterSpacing }]}>{code}</FastText>
}
