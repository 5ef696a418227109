import { useFeatureFlagStatic } from '@/stores/featureFlagsStatic'
import { debugBoxBackgroundStyle } from '@/ui/colors'
import { FastView } from '@/ui/port/FastView'
import type { FastViewProps } from '@/ui/port/FastViewProps'

interface RailDimensionsProps extends FastViewProps {
  imageHeight: number
  extraHeight: number
}

/** A rail's box. Its height doesn't depend on its content, so nothing below it moves. */
export const RailDimensions = ({ imageHeight, extraHeight, style, ...props }: RailDimensionsProps) => {
  const [showsBox] = useFeatureFlagStatic('railsShowDimensions')
  const height = imageHeight + extraHeight
  return <FastView {...props} style={[{ height }, showsBox && debugBoxBackgroundStyle, style]} />
}
