/*
 * Builds the log text of a failed send from the event and whatever the failure holds.
 */
import { safeStringify } from '@/utils/safeStringify'

export interface SendFailure {
  request?: { url?: string; body?: unknown }
  response?: unknown
}

const PREFIX = 'Error: failed to send analytics event -'

/** The log text of a failed send. */
export const parseAnalyticsEventError = (failure: SendFailure | null | undefined, eventData: unknown): string => {
  if (!failure) return `${PREFIX} error data is not available`
  const { request, response } = failure
  // Stringifying a body that is already JSON text escapes its quotes. Removing the backslashes
  // keeps it readable, but also removes the body's own.
  const body = safeStringify(request?.body).replaceAll('\\', '')
  return `${PREFIX} eventData: ${safeStringify(eventData)} ${request?.url ?? ''} requestBody: ${body} response: ${safeStringify(response)}`
}
