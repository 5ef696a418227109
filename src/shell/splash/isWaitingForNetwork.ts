import { observable } from 'mobx'

/** The start has found no network and keeps trying, which can take minutes. */
export const isWaitingForNetwork = observable.box(false)
