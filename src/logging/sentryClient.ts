import { maskSecrets } from '@integration'
import type { Breadcrumb, ErrorEvent } from '@sentry/react-native'
import type { StartReporting } from './sentry'

const mask = <Value>(value: Value) => maskSecrets(value) as Value

/** Only the parts that quote the application's data: ids and debug images would be mistaken for MAC addresses. */
const maskEvent = (event: ErrorEvent): ErrorEvent => {
  for (const exception of event.exception?.values ?? []) exception.value = mask(exception.value)
  const { message, extra, breadcrumbs, request } = event
  return { ...event, ...mask({ message, extra, breadcrumbs, request }) }
}

/** Also reports unhandled rejections and native crashes. */
export const startSentryClient: StartReporting = options => {
  // Required only here: a build without error reporting never evaluates the library.
  const Sentry: typeof import('@sentry/react-native') = require('@sentry/react-native')
  Sentry.init({
    ...options,
    enableAutoSessionTracking: true,
    sendDefaultPii: false,
    // Its own handler of uncaught errors would report them twice, and pass on the first one only.
    integrations: defaults => [
      ...defaults.filter(({ name }) => name !== 'ReactNativeErrorHandlers'),
      Sentry.reactNativeErrorHandlersIntegration({ onerror: false }),
    ],
    beforeSend: maskEvent,
    // A native crash report carries the breadcrumbs without passing `beforeSend`.
    beforeBreadcrumb: mask<Breadcrumb>,
  })
  return { captureException: (error, { extra } = {}) => void Sentry.captureException(error, { extra }) }
}
