import { isTV } from '../../platform/device'
import { COLORS } from '../../ui/colors'
import { featureFlagsStatic, useFeatureFlagStatic } from '../featureFlags/featureFlagsStatic'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'

const FeatureFlagButton = ({ name, isFirst }: { name: string; isFirst: boolean }) => {
  const [isOn, setIsOn] = useFeatureFlagStatic(name)
  return (
    <DTButton
      title={`${name}: ${isOn}`}
      focusId={`buttonFeatureFlag${name}`}
      requestFocus={isFirst}
      // On television the colour of a button tells where the focus is.
      containerStyle={!isTV && { backgroundColor: isOn ? COLORS.green : COLORS.grayscale3 }}
      onPress={() => setIsOn(!isOn)}
    />
  )
}

export const FeatureFlagsStaticDevtools = () => (
  <DTButtonList>
    {featureFlagsStatic.map(({ key }, index) => (
      <FeatureFlagButton key={key} name={key} isFirst={index === 0} />
    ))}
  </DTButtonList>
)
