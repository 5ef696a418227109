import { stores } from '../../container'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { Age, FEW_MINUTES_MS, SOME_HOURS_MS } from '../../foundation/loads/Age'

interface Source {
  /** Only for what others can change. */
  age?: Age
  load: () => Promise<unknown>
  /** Runs when the data comes after its caller has gone on without it. */
  whenLate?: () => unknown
}

/** What the application knows of its viewer and can go on without: it is asked for until it is there. */
const sources = {
  /** With the age limit. A start loads it by itself. */
  viewer: {
    age: new Age(FEW_MINUTES_MS),
    load: () => stores.userStore.loadUserData(undefined, { withRecordingSpace: false }),
  },

  /** They mark programmes everywhere. */
  recordings: {
    age: new Age(FEW_MINUTES_MS),
    load: async () => featureEnabler.variation('PERFORMANCE_RECORDS') && stores.recordRepository.loadRecords(),
  },

  favourites: {
    age: new Age(FEW_MINUTES_MS),
    load: () => stores.favoriteRepository.refresh(),
  },

  /** With the household's rights to them: who buys a plan on the operator's page comes back to watch it. */
  channels: {
    age: new Age(FEW_MINUTES_MS),
    load: async () => {
      const { appStore, dmsStore, linearRepository, loginStore } = stores
      const { linears, entitledIds } = linearRepository
      await linearRepository.init(dmsStore.dms?.mediaTypes.Linear)
      // The lists are not built yet. Whatever comes later has to reach them.
      if (appStore.isBooting || loginStore.isPostLoginProcessing) return
      const hasNewChannels = linears !== linearRepository.linears
      const hasNewRights = entitledIds !== linearRepository.entitledIds
      if (hasNewRights) await loadViewerData('subscriptions')
      if (hasNewRights || hasNewChannels) await appStore.resetWidgets()
      if (hasNewChannels) await appStore.reloadChannelLists()
    },
  },

  subscriptions: {
    age: new Age(SOME_HOURS_MS),
    load: () => stores.transactionStore.loadMainSubscriptions(),
    // The channel lists were loaded without the adult channels.
    whenLate: () => stores.transactionStore.isAdultEntitled && stores.appStore.resetWidgets(),
  },

  /** The one that pays: each order reads it, and the screen that names it. */
  card: { load: () => stores.transactionStore.loadCard() },

  /** This device's record in the household. */
  device: { load: () => stores.deviceStore.getUserHousehold() },

  /** The same after a sign-in, which brings a device back that the household had removed. */
  'new device': { load: () => stores.deviceStore.getUserHousehold(true) },

  'channel statistics': { load: () => stores.appStore.loadUserChannelStats() },

  'recording space': { load: () => stores.userStore.loadRecordingSpace() },
} satisfies Record<string, Source>

export type ViewerDataName = keyof typeof sources

/** For a start, a sign-in, and whoever needs the latest now. Resolves after the first try, well or not. */
export const loadViewerData = (name: ViewerDataName): Promise<void> => {
  const { age, load, whenLate }: Source = sources[name]
  age?.begin()
  return stores.missingLoads.keep(name, load, whenLate)
}

/**
 * Somebody looks at the screen: what others may have changed is read again, unless that was done a few minutes ago.
 * Channels that are missing by mistake come back at any look, as a viewer may open no page for hours.
 */
export const lookAtViewerData = (names = Object.keys(sources) as ViewerDataName[]) => {
  if (stores.loginStore.isAnonymous || stores.loginStore.isPostLoginProcessing) return
  for (const name of stores.linearRepository.areRightsDue ? [...names, 'channels' as const] : names) {
    const { age }: Source = sources[name]
    // What has failed is repeated already.
    if (age?.isOver && !stores.missingLoads.isRepeated(name)) void loadViewerData(name)
  }
}
