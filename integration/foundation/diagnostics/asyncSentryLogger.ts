import { featureEnabler } from '../flags/featureEnabler'
import { maskSecrets } from '../privacy/mask'
import type { ErrorReportingClient } from './ErrorReportingClient'
import { SentryDebugLog } from './sentryDebugLog'

/** A failure of the reporting client is logged and must not fail the traced method. */
const attempt = <T>(step: () => T): T | undefined => {
  try {
    return step()
  } catch (error) {
    console.error(maskSecrets(error))
    return undefined
  }
}

const startTransaction = (client: ErrorReportingClient, className: string, methodName: string) => {
  const transaction = client.startTransaction({ name: `${className}.${methodName}` })
  attempt(() =>
    client.configureScope(scope => {
      scope.setSpan(transaction)
      scope.setTag('logType', 'asyncMethodDecorator')
      scope.setTag('className', className)
      scope.setTag('methodName', methodName)
    }),
  )
  return transaction
}

// biome-ignore lint/suspicious/noExplicitAny: stands for the method of any store.
type AsyncMethod = (this: any, ...args: any[]) => Promise<any>

/** Times an asynchronous method for error reporting, when its flag is on and a client is installed. */
export const asyncSentryLogger =
  (className: string) =>
  <T extends AsyncMethod>(method: T, context: ClassMethodDecoratorContext): T =>
    async function (this: unknown, ...args: unknown[]) {
      const client = SentryDebugLog.sentryInstance
      if (!client || !featureEnabler.variation('sentryLogger')) return method.apply(this, args)
      const transaction = attempt(() => startTransaction(client, className, String(context.name)))
      try {
        return await method.apply(this, args)
      } finally {
        attempt(() => transaction?.finish())
      }
    } as T
