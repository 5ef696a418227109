import { actionBound, observable } from 'mobx'

export enum ToastStatus {
  fail = 0,
  success = 1,
}

/** A short notice that an operation went well or not. */
export interface Toast {
  id: number
  /** Names the operation; putting it into words is the presentation's job. */
  label: string
  status: ToastStatus
}

export class ToastStore {
  static moduleName = 'ToastStore'

  @observable accessor list: Toast[] = []

  @actionBound addToast(label: string, status: ToastStatus) {
    this.list.push({ id: Math.random(), label, status })
  }

  /** Removes the toast with the id, and every toast with the label. */
  @actionBound clearToast(id?: number, label?: string) {
    this.list = this.list.filter(toast => !(id && toast.id === id) && !(label && toast.label === label))
  }

  @actionBound clearAll() {
    this.list = []
  }
}
