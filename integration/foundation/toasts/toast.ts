import { stores } from '../../container'
import { ToastStatus } from './ToastStore'

// biome-ignore lint/suspicious/noExplicitAny: stands for the method of any store.
type Method = (this: any, ...args: any[]) => any

/** Decorates an operation with a notice of how it ended. It belongs inside the error handler, which swallows failures. */
export const toast =
  (label: string) =>
  <T extends Method>(method: T, _context: ClassMethodDecoratorContext): T => {
    const succeed = <V>(value: V) => {
      stores.toastStore.addToast(label, ToastStatus.success)
      return value
    }
    const fail = (error: unknown): never => {
      stores.toastStore.addToast(label, ToastStatus.fail)
      throw error
    }
    return function (this: unknown, ...args: unknown[]) {
      let result: unknown
      try {
        result = method.apply(this, args)
      } catch (error) {
        return fail(error)
      }
      return result instanceof Promise ? result.then(succeed, fail) : succeed(result)
    } as T
  }
