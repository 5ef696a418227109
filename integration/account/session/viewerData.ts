import { stores } from '../../container'

/** What a start and a sign-in load for the viewer but can go on without: it is asked for until it is there. */
export const viewerData = {
  channels: () => {
    const { appStore, dmsStore, linearRepository, missingLoads } = stores
    return missingLoads.keep(
      'channels',
      () => linearRepository.init(dmsStore.dms?.mediaTypes.Linear),
      () => appStore.resetWidgets(),
    )
  },

  subscriptions: () => {
    const { appStore, missingLoads, transactionStore } = stores
    return missingLoads.keep(
      'subscriptions',
      () => transactionStore.loadMainSubscriptions(),
      // The channel lists were loaded without the adult channels.
      () => transactionStore.isAdultEntitled && appStore.resetWidgets(),
    )
  },

  favourites: () => stores.missingLoads.keep('favourites', () => stores.favoriteRepository.loadFavorites()),

  /** They mark programmes everywhere. */
  recordings: () => stores.missingLoads.keep('recordings', () => stores.recordRepository.loadRecords()),

  /** This device's record in the household. */
  device: () => stores.missingLoads.keep('device', () => stores.deviceStore.getUserHousehold()),

  channelStatistics: () => stores.missingLoads.keep('channel statistics', () => stores.appStore.loadUserChannelStats()),

  recordingSpace: () => stores.missingLoads.keep('recording space', () => stores.userStore.loadRecordingSpace()),
}
