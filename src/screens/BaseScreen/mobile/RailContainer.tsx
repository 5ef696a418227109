import type { RailStoreV2 } from '@integration'
import { type ComponentType, memo, useMemo } from 'react'
import { View } from 'react-native'
import { normaliseTheme, type Theme } from '@/ui/theme/Theme'
import { freezeMap } from '@/utils/freezeMap'
import { PartBoundary } from '@/widgets/errors/PartBoundary'
import { RailCollectionContainer } from '@/widgets/rails/mobile/containers/RailCollectionContainer'
import { RailContinueWatchingContainer } from '@/widgets/rails/mobile/containers/RailContinueWatchingContainer'
import { RailHeroContainer } from '@/widgets/rails/mobile/containers/RailHeroContainer'
import { RailRecordingContainer } from '@/widgets/rails/mobile/containers/RailRecordingContainer'
import { RailRentalsContainer } from '@/widgets/rails/mobile/containers/RailRentalsContainer'
import { RailSeriesCatchupContainer } from '@/widgets/rails/mobile/containers/RailSeriesCatchupContainer'
import { useIsVideoBehindPage } from '../maxiPlayer/frame'
import { MaxiMobileGradient } from '../maxiPlayer/mobile/MaxiMobileGradient'

export const containerMap = freezeMap(
  new Map<string, ComponentType<{ link: string; railStore: RailStoreV2; theme: Theme }>>([
    ['hero', RailHeroContainer],
    ['collection', RailCollectionContainer],
    ['cw', RailContinueWatchingContainer],
    ['series_catch_up', RailSeriesCatchupContainer],
    ['tvod', RailRentalsContainer],
    ['npvr', RailRecordingContainer],
  ]),
)

interface RailContainerProps {
  link: string
  item: RailStoreV2
  index: number
  secondRowIndex: number | undefined
}

/** On a tablet on its side the first two rails let the video show through; all others cover it. */
export const RailContainer = memo(({ link, item, index, secondRowIndex }: RailContainerProps) => {
  const Container = containerMap.get(item.subtype)
  const theme = useMemo(() => normaliseTheme(item.uiDesignElements), [item])
  const { backgroundColor } = theme
  const isOverVideo = useIsVideoBehindPage() && secondRowIndex !== undefined && index <= secondRowIndex
  return (
    <View style={isOverVideo ? undefined : { backgroundColor }}>
      {isOverVideo ? (
        <MaxiMobileGradient
          backgroundColor={backgroundColor}
          firstRail={index < secondRowIndex}
          secondRail={index === secondRowIndex}
        />
      ) : null}
      {Container ? (
        <PartBoundary of={item}>
          <Container link={link} railStore={item} theme={theme} />
        </PartBoundary>
      ) : null}
    </View>
  )
})
