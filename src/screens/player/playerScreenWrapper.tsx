/*
 * Wraps a player view so that it gets togglePlayPause from the shared player logic, which runs on
 * the store's pending asset and the route params; as an observer, the wrapper renders again when
 * pendingAsset changes.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { useRouteParams } from '@/navigation/useRouteParams'
import { playerStore } from '@/player/PlayerStore'
import { usePlayerSharedLogic } from './hooks/usePlayerSharedLogic'

export interface PlayerScreenProps {
  fromMosaic?: boolean | undefined
  togglePlayPause(): void
}

export const playerScreenWrapper = (Screen: ComponentType<PlayerScreenProps>) =>
  observer(() => {
    const params = useRouteParams<'PlayerScreen'>()
    const { togglePlayPause } = usePlayerSharedLogic({
      ...params,
      asset: playerStore.pendingAsset,
      navigationId: params,
    })
    return <Screen fromMosaic={params?.fromMosaic} togglePlayPause={togglePlayPause} />
  })
