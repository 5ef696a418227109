import { usePersistedString } from '@/platform/usePersistedString'

/** Switches that live on the device only. */
export const featureFlagsStatic = [
  'railsShowFocusFrame',
  'railsShowDimensions',
  'railsShowEmptyRails',
  'railShowUnimplementedRails',
  'playerDebugInformation',
  'networkDebug',
].map(key => ({ key, defaultValue: { production: false, dev: false } }))

export const flagEncode = (value: boolean): string => String(value)
export const flagDecode = (text: string): boolean => text === 'true'

/** Read once at mount: other views see a change when they mount again. */
export const useFeatureFlagStatic = (key: string): [boolean, (value: boolean) => void] => {
  const flag = featureFlagsStatic.find(candidate => candidate.key === key)
  const [text, setText] = usePersistedString(key, flagEncode(flag?.defaultValue.production ?? false))
  return [flagDecode(text), value => setText(flagEncode(value))]
}
