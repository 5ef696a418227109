import { featureFlagsStatic, useFeatureFlagStatic } from '@/stores/featureFlagsStatic'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { toSwitchStyle } from '../frame/toSwitchStyle'

export const FeatureFlagButton = ({ name, isFirst }: { name: string; isFirst: boolean }) => {
  const [isOn, setIsOn] = useFeatureFlagStatic(name)
  return (
    <DTButton
      title={`${name}: ${isOn}`}
      focusId={`buttonFeatureFlag${name}`}
      requestFocus={isFirst}
      containerStyle={toSwitchStyle(isOn)}
      onPress={() => setIsOn(!isOn)}
    />
  )
}

const FeatureFlagsStaticDevtools = () => (
  <DTButtonList>
    {featureFlagsStatic.map(({ key }, index) => (
      <FeatureFlagButton key={key} name={key} isFirst={index === 0} />
    ))}
  </DTButtonList>
)

export {
  FeatureFlagsStaticDevtools as FeatureFlagsStaticDevtoolsMobile,
  FeatureFlagsStaticDevtools as FeatureFlagsStaticDevtoolsTV,
}
