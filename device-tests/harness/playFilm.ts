import { waitFor } from '@testing-library/react-native'
import { PlayoutStoreV2Type } from '../../integration'
import { film } from '../../integration/testing/demoTitles'
import { getApplication, settle, waitForScreen } from './renderApplication'
import { getVideoView, sendProgress, startVideo } from './videoView'

/** Opens the player screen with a film of an hour, and lets it run ten minutes in. */
export const playFilm = async (): Promise<void> => {
  const { appStore, navigateToPlayerScreen, store } = getApplication()
  const { id } = film('Harbour Lights')
  // The home page starts its own channel first, which would replace the film's lookup.
  await waitFor(getVideoView)
  await appStore.playoutStoreV2.init({ id, type: PlayoutStoreV2Type.VOD })
  navigateToPlayerScreen({ asset: appStore.playoutStoreV2.currentAsset })
  await settle()
  await waitForScreen('PlayerScreen')
  await waitFor(() => {
    if (!getVideoView().props.src.uri.includes(`/vod/${id}/`)) throw new Error('The film has not been loaded')
  })
  await startVideo()
  await waitFor(async () => {
    await sendProgress({ currentTime: 600 })
    if (store.player.progress !== 600_000) throw new Error('The position has not arrived')
  })
}
