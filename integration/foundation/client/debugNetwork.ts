import { isObservable, Observable } from 'rxjs'
import { createExecutionContext, type ExecutionContext } from './executionContext'

let isEnabled = false
let context: ExecutionContext | undefined

/** While it is on, the address of each service call names the integration layer's calls that made it. */
export const setEnableDebugNetwork = (enable: boolean) => {
  isEnabled = enable
}

export const getEnableDebugNetwork = () => isEnabled

const runNamed = <R>(name: string, task: () => R): R => {
  context ??= createExecutionContext()
  const result = context.run(name, task)
  if (!isObservable(result)) return result
  // A stream does its work when it is subscribed to, which is later.
  return new Observable(subscriber => context?.run(name, () => result.subscribe(subscriber))) as R
}

/** Names of the wrapped calls around this moment, outermost first. */
export const currentCallNames = () => context?.names() ?? []

/** Wraps a function so that, while network debugging is on, its requests are tagged with the name. */
export const zoneDecoratorFn = <Run extends (...args: never[]) => unknown>(
  toName: (...args: Parameters<NoInfer<Run>>) => string,
  run: Run,
) => ((...args: Parameters<Run>) => (isEnabled ? runNamed(toName(...args), () => run(...args)) : run(...args))) as Run

/** The same for a method. The name may use the instance: `@zoneDecorator(function (this: Rail) { return this.id })`. */
export const zoneDecorator =
  <This, Args extends unknown[]>(toName: (this: This, ...args: Args) => string) =>
  <Self extends This, All extends unknown[], Result>(
    method: (this: Self, ...args: All) => Result,
    _context: ClassMethodDecoratorContext,
  ) =>
    function (this: Self, ...args: All): Result {
      const run = () => method.apply(this, args)
      return isEnabled ? runNamed(Reflect.apply(toName, this, args), run) : run()
    }
