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
  return context.run(name, task)
}

/** Names of the wrapped calls around this moment, outermost first. */
export const currentCallNames = () => context?.names() ?? []

/** The function itself; while the network is debugged, its service calls carry the name. */
export const zoneDecoratorFn =
  <Args extends unknown[], R>(toName: (...args: Args) => string, run: (...args: Args) => R) =>
  (...args: Args): R =>
    isEnabled ? runNamed(toName(...args), () => run(...args)) : run(...args)

/** The same for a method. The name may use the instance: `@zoneDecorator(function (this: Rail) { return this.id })`. */
export const zoneDecorator =
  <This, Args extends unknown[]>(toName: (this: This, ...args: Args) => string) =>
  <Method extends (this: This, ...args: Args) => unknown>(method: Method, _context: ClassMethodDecoratorContext) =>
    function (this: This, ...args: Args) {
      return isEnabled ? runNamed(toName.apply(this, args), () => method.apply(this, args)) : method.apply(this, args)
    } as Method
