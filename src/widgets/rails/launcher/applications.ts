/*
 * Holds what differs between the launcher's categories: the native request, the filter, the title
 * and the icon. getEventName starts a request, and the caller then passes the parsed reply through
 * processApplications and the result through itemsToCards, which yields the cards with their rail
 * state. For LINKS the STORES table decides both which entries are kept and which icon they get.
 */
import { i18n } from '@/localization/i18n'
import type { ErrorCallback, InstalledApplication, SuccessCallback } from '@/platform/nativeModules/androidLibraries'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { QelAndroidLibrary } from '@/platform/nativeModules/QelAndroidLibrary'
import type { TitleIconName } from '../../Card/CardData'
import { toLoadedCard } from '../model/RailCard'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { sortedByLastUseTime } from './lastUseTime'
import { toLauncherRail } from './nativeRecords'

const { ALL, APP, GAMES, LINKS } = LauncherCategoryApp

export const PACKAGES_TO_FILTER = ['com.android.tv.settings']

/**
 * Keyed by package name. The activity is part of the match because one package can be listed with
 * several activities.
 */
const STORES = new Map<string, { activityName: string; icon: TitleIconName }>([
  [
    'com.android.vending',
    { activityName: 'com.google.android.finsky.tvmainactivity.TvMainActivity', icon: 'googlePlayLogo' },
  ],
  [
    'com.google.android.play.games',
    {
      activityName: 'com.google.android.apps.play.games.app.atv.features.home.HomeActivity',
      icon: 'googlePlayGamesLogo',
    },
  ],
])

/** Requests a category's applications, and returns the name of the event that carries its updates. */
export const getEventName = (
  category: LauncherCategoryApp,
  onError: ErrorCallback,
  onSuccess: SuccessCallback<string>,
) => {
  if (category === APP) {
    QelAndroidLauncherLibrary?.getCategoryApps(onError, onSuccess)
    return 'EventAppsApps'
  }
  if (category === GAMES) {
    QelAndroidLauncherLibrary?.getCategoryGamesApps(onError, onSuccess)
    return 'EventAppsGames'
  }
  // Links are picked out of the full list of installed applications, so they share the request and
  // the event of ALL.
  if (category === ALL || category === LINKS) QelAndroidLibrary?.getInstalledApps(onError, onSuccess)
  return 'EventAppsAll'
}

/**
 * Links keep the order of the native list and ignore the use times; the other categories are
 * sorted by last use and lose the filtered packages.
 */
export const processApplications = (applications: readonly InstalledApplication[], category: LauncherCategoryApp) =>
  category === LINKS
    ? applications.filter(({ packageName, activityName }) => STORES.get(packageName)?.activityName === activityName)
    : sortedByLastUseTime(applications).filter(({ packageName }) => !PACKAGES_TO_FILTER.includes(packageName))

/** Without the service there may be no translations, but the box's applications are there. */
export const getRailLauncherName = (category: LauncherCategoryApp): string | undefined => {
  switch (category) {
    case ALL:
      return i18n.t('page.Apps.title')
    case APP:
      // With || an empty translation falls back as well, which ?? would let through.
      return i18n.t('page.Apps.downloadApps') || 'Your apps'
    case GAMES:
      return i18n.t('page.Apps.downloadGames') || 'Your games'
    case LINKS:
      return ''
  }
}

/**
 * A store that appears in another category gets no icon name, although STORES has one for it.
 */
export const getIconName = (packageName: string, category: LauncherCategoryApp): TitleIconName | undefined =>
  category === LINKS ? STORES.get(packageName)?.icon : undefined

/**
 * The id is the position after filtering and sorting, so an application's id can change with the
 * next list. An application without an icon gets no data URI.
 */
export const itemsToCards = (applications: readonly InstalledApplication[], category: LauncherCategoryApp) =>
  toLauncherRail(
    applications.map(({ packageName, label, icon }, id) =>
      toLoadedCard({
        id,
        title: { text: label, iconName: getIconName(packageName, category) },
        imageUrl: icon && `data:image/png;base64,${icon}`,
        isPurchased: true,
      }),
    ),
  )
