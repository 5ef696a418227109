import { actionBound, computed, type IComputedValue, observableRef } from 'mobx'
import { i18n } from '@/localization/i18n'
import type { TextKey } from '@/localization/TextKey'
import { navigationServices } from '@/navigation/navigationServices'
import { picture } from '@/picture/picture'
import type { IconName } from '@/ui/icons/icons'
import { ErrorType } from './ErrorType'
import { getPlayerMessage } from './playerMessage'

export interface ErrorPopupOptions {
  /** Milliseconds until the flash fades; null keeps it until it is closed or cleared. */
  timeout?: number | null | undefined
  icon?: IconName | undefined
  removeWhenUserSwitchesScreen?: boolean | undefined
}

export interface ErrorRecord {
  type: ErrorType
  errorCode?: string | number | undefined
  /** Already translated. The flash shows it as its message. */
  errorTitle?: string | undefined
  /** The record is stored, but never shown as a flash. */
  disablePopup?: boolean | undefined
  /** The pending call in `appStore.apiError` that the error's "try again" repeats. */
  failureId?: number | undefined
  popup?: ErrorPopupOptions | undefined
}

const MESSAGE_KEYS: Partial<Record<ErrorType, TextKey>> = {
  [ErrorType.ActionCanNotBeCompleted]: 'page.Error.actionCanNotBeCompleted',
  [ErrorType.PageNotFoundError]: 'page.Error.pageNotAvailable',
  [ErrorType.RecordingError]: 'page.ProgramDetails.recordErrorMessage',
  [ErrorType.PlayerConcurrencyError]: 'page.Error.Player.concurrency.message',
}

/**
 * The errors that the viewer is to see. Failed service calls wait in `appStore.apiError` instead. The player's message
 * is nobody's to add or to clear: it is there as long as the picture is not.
 */
export class ErrorStore {
  @observableRef private accessor added: readonly ErrorRecord[] = []
  @observableRef private accessor lastAddedVisible: ErrorRecord | undefined

  readonly #presence = new Map<ErrorType, IComputedValue<boolean>>()

  constructor() {
    navigationServices.whenNavigatorSet(() => navigationServices.onScreenChange(this.removeScreenErrors))
  }

  /** That no picture comes without the service is what "We can't reach Lumo" says already. */
  @computed private get playerMessage(): ErrorRecord | undefined {
    const message = getPlayerMessage()
    const isToldOfOutage = this.added.some(({ type }) => type === ErrorType.Offline)
    return message?.type === ErrorType.PlayerError && isToldOfOutage ? undefined : message
  }

  /** Oldest first. */
  @computed get errors(): readonly ErrorRecord[] {
    const message = this.playerMessage
    return message ? [...this.added, message] : this.added
  }

  /** The record that the flash shows. */
  @computed get lastVisibleError(): ErrorRecord | undefined {
    const message = this.playerMessage
    return this.lastAddedVisible ?? (message?.disablePopup ? undefined : message)
  }

  @computed get errorTitle(): string {
    const isConcurrency = this.lastVisibleError?.type === ErrorType.PlayerConcurrencyError
    return (isConcurrency && i18n.t('page.Error.Player.concurrency.title')) || ''
  }

  @computed get errorMessage(): string {
    const error = this.lastVisibleError
    const key = error && MESSAGE_KEYS[error.type]
    return error?.errorTitle || (key && i18n.t(key)) || ''
  }

  getError = (type: ErrorType): ErrorRecord | undefined => this.errors.find(error => error.type === type)

  /** Memoised per kind: errors of other kinds don't re-render the reader. */
  hasError = (type: ErrorType): boolean => {
    const isPresent = this.#presence.get(type) ?? computed(() => this.getError(type) !== undefined)
    this.#presence.set(type, isPresent)
    return isPresent.get()
  }

  @actionBound addError(error: ErrorRecord) {
    this.added = [...this.added, error]
    if (!error.disablePopup) this.lastAddedVisible = error
  }

  @actionBound clearErrors(type: ErrorType) {
    this.remove(error => error.type === type)
  }

  @actionBound clearAllErrors() {
    this.remove(() => true)
  }

  /** Removes what the flash has shown. A view may show another error of the same kind, which is not the flash's. */
  @actionBound removeLastError() {
    const shown = this.lastAddedVisible
    if (shown) this.remove(({ type, disablePopup }) => type === shown.type && !disablePopup)
    else picture.send({ type: 'told' })
  }

  @actionBound removeErrors(errors: readonly ErrorRecord[]) {
    this.remove(error => errors.includes(error))
  }

  @actionBound private removeScreenErrors() {
    this.remove(error => error.popup?.removeWhenUserSwitchesScreen === true)
  }

  private remove(isRemoved: (error: ErrorRecord) => boolean) {
    if (this.added.some(isRemoved)) this.added = this.added.filter(error => !isRemoved(error))
    if (this.lastAddedVisible && isRemoved(this.lastAddedVisible)) this.lastAddedVisible = undefined
  }
}

export const errorStore = new ErrorStore()
