import { observable } from 'mobx'

/** For what waits below the splash. */
export const isSplashVisible = observable.box(true)
