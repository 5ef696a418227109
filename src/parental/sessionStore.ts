import { action, actionBound, observable, observableRef } from 'mobx'
import { logger } from '@/logging/logger'
import { getParentalPinStore } from './parentalStores'
import { ACCESS_LEVEL_ADULT, ACCESS_LEVEL_NOT_RESTRICTED, PIN_ATTEMPTS, WRONG_PIN_TIMEOUT } from './pinConstants'

const log = (message: string): void => logger.log(message, { category: 'AGE_RESTRICTION' })

/** The household's. */
const getThreshold = (): number => getParentalPinStore().ageThreshold ?? ACCESS_LEVEL_NOT_RESTRICTED

interface OpenedScreen {
  /** Of its route. */
  key: string
  /** The age-restriction level there, for when the viewer comes back to it. */
  level: number
}

interface PlayedTitle {
  /** The level that it needs. */
  ageRestriction: number
  isAdult: boolean
}

/** What the viewer has unlocked with the PIN, and the lock-out that all PIN popups share. */
export class SessionStore {
  /** From the screen that the PIN has opened to the one in front. `openedScreens.ts` keeps it. */
  @observableRef accessor openedScreens: readonly OpenedScreen[] = []
  /** Observable, so that cards lock again when the level falls back. */
  @observable accessor _ageRestrictionLevel = ACCESS_LEVEL_NOT_RESTRICTED
  _prevAgeRestrictionLevel = ACCESS_LEVEL_NOT_RESTRICTED
  @observable accessor wrongPinAttempts = 0
  @observable accessor wrongPinBlock = false
  wrongPinTimeout: ReturnType<typeof setTimeout> | undefined
  /** A PIN popup is on screen. */
  pinCheckInProgress = false

  /** Content above this level needs the PIN: an age in years, or one of the two access levels. */
  get ageRestrictionLevel(): number {
    return this._ageRestrictionLevel
  }

  set ageRestrictionLevel(level: number) {
    this.setLevel(level)
    this._prevAgeRestrictionLevel = level
    log(`Initial restriction level set to: ${level}`)
  }

  /** What a PIN has unlocked above the earlier threshold stays unlocked, and falls back to the new one. */
  changeThreshold(earlier: number, threshold: number): void {
    if (this._ageRestrictionLevel === earlier) this.ageRestrictionLevel = threshold
    else if (this._prevAgeRestrictionLevel === earlier) this._prevAgeRestrictionLevel = threshold
  }

  raiseAgeRestrictionLevel(level: number): void {
    if (level <= this._ageRestrictionLevel) return
    this._prevAgeRestrictionLevel = this._ageRestrictionLevel
    this.setLevel(level)
    log(`Raised restriction level from: ${this._prevAgeRestrictionLevel} to ${level}`)
  }

  /** Closes whatever the PIN has opened, and goes back to the household's threshold. */
  @action resetAgeRestriction(): void {
    this.openedScreens = []
    this.setLevel(getThreshold())
    log(`resetAgeRestriction() - set restriction level to: ${this._ageRestrictionLevel}`)
  }

  /**
   * The player has gone on to this title. The PIN counts there, too, until one needs none; for adult titles, until one
   * isn't adult. The inline player may play behind details that the PIN has opened, and closes nothing.
   */
  @action followPlayer({ ageRestriction: level, isAdult }: PlayedTitle, isFullScreen: boolean): void {
    if (!isAdult) this.removeAdultPermission()
    // What the adult permission has let through would otherwise count as locked while it plays.
    this.raiseAgeRestrictionLevel(level)
    const threshold = getThreshold()
    if (isFullScreen && level <= threshold && this._ageRestrictionLevel > threshold) this.setLevel(threshold)
  }

  /** What the viewer may open from here without the PIN. One that was entered for a rated title opens no other. */
  get levelForOtherTitles(): number {
    if (this._ageRestrictionLevel === ACCESS_LEVEL_ADULT) return ACCESS_LEVEL_ADULT
    return Math.min(this._ageRestrictionLevel, getThreshold())
  }

  /** Back on one of the opened screens, which closes those above it. */
  @action returnTo(index: number): void {
    const screen = this.openedScreens[index]
    if (!screen) return
    this.openedScreens = this.openedScreens.slice(0, index + 1)
    this.setLevel(screen.level)
  }

  removeAdultPermission(): void {
    if (this._ageRestrictionLevel !== ACCESS_LEVEL_ADULT) return
    this.setLevel(this._prevAgeRestrictionLevel)
    log(`removeAdultPermission() - set restriction level to: ${this._ageRestrictionLevel}`)
  }

  decreaseToPrevAgeRestriction(): void {
    if (this._prevAgeRestrictionLevel >= this._ageRestrictionLevel) return
    log(`Decreased restriction level from ${this._ageRestrictionLevel} to ${this._prevAgeRestrictionLevel}`)
    this.setLevel(this._prevAgeRestrictionLevel)
  }

  /** A correct PIN clears the count; the third wrong one starts the lock-out. */
  @actionBound countPinEntry(isCorrect: boolean): void {
    if (isCorrect) this.resetStore()
    else if (++this.wrongPinAttempts >= PIN_ATTEMPTS) this.lockOut(WRONG_PIN_TIMEOUT)
  }

  @actionBound lockOut(durationMs: number): void {
    this.wrongPinAttempts = Math.max(this.wrongPinAttempts, PIN_ATTEMPTS)
    this.wrongPinBlock = true
    clearTimeout(this.wrongPinTimeout)
    this.wrongPinTimeout = setTimeout(this.resetStore, durationMs)
  }

  /** Ends the lock-out. The levels stay. */
  @actionBound resetStore(): void {
    this.wrongPinAttempts = 0
    this.wrongPinBlock = false
    clearTimeout(this.wrongPinTimeout)
    this.wrongPinTimeout = undefined
  }

  @action private setLevel(level: number): void {
    this._ageRestrictionLevel = level
  }
}

export const sessionStore = new SessionStore()
