import { runInAction } from 'mobx'
import { stores } from '../../container'
import { PlayoutStoreV2 } from '../../viewing/playout/PlayoutStoreV2'
import type { TimeWatcher } from '../../viewing/playout/TimeWatcher'
import { facadeOf } from './facadeOf'

/** The playout store and its time watcher as one object. */
export class PlayoutStoreFacade extends facadeOf(PlayoutStoreV2, {
  fields: ['type', 'autoplayNextProgram', 'isStartOver', 'FFEnabled', 'isOpening'],
  queries: [
    'isMulticastPlayback',
    'getCurrentPermanentLinearAssetId',
    'getCurrentPermanentProgram',
    'isMosaicPlayback',
    'getCurrentProgram',
    'getCurrentProgramId',
  ],
  operations: ['stopPlayback', 'openByDigitWizard', 'reset'],
}) {
  get isMaxiPlayer() {
    return this.originalStore.isMaxiPlayer
  }

  set isMaxiPlayer(isMaxiPlayer: boolean) {
    runInAction(() => {
      this.originalStore.isMaxiPlayer = isMaxiPlayer
    })
  }

  /** What is on the screen: of a mosaic, the chosen stream. */
  get currentAsset() {
    return this.originalStore.subAsset ?? this.originalStore.currentAsset
  }

  /** The mosaic itself while one of its streams plays; otherwise the same as `currentAsset`. */
  get mosaicAsset() {
    return this.originalStore.currentAsset
  }

  get loadingNextProgram() {
    return stores.timeWatcher.loadingNextProgram
  }

  get showNextButtonTime() {
    return stores.timeWatcher.showNextButtonTime
  }

  get showNextButtonDuration() {
    return stores.timeWatcher.showNextButtonDuration
  }

  get smartNextEpisode() {
    return stores.timeWatcher.smartNextEpisode
  }

  get autoNextEpisode() {
    return stores.timeWatcher.autoNextEpisode
  }

  get showSeriesPage() {
    return stores.timeWatcher.showSeriesPage
  }

  readonly init = (parameters: Parameters<PlayoutStoreV2['init']>[0]): Promise<void> => {
    const started = this.originalStore.init(parameters).then(async () => {
      await stores.timeWatcher.init()
    })
    // As with any guarded call: the error store has reported the failure, and not every caller awaits the result.
    started.catch(() => {})
    return started
  }

  readonly setCurrentTime: TimeWatcher['setCurrentTime'] = (...args) => stores.timeWatcher.setCurrentTime(...args)

  readonly onStreamEnd = () => stores.timeWatcher.onStreamEnd()

  readonly getNextAssetToPlay = () => stores.timeWatcher.getNextAssetToPlay()
}
