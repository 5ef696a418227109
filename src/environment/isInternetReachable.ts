import { network } from '@/platform/network/network'
import { getCurrentEnvironmentParams } from './environment'

const PROBE_TIMEOUT_MS = 5000

/** Any reply counts, also an error page. */
export const doesServiceAnswer = async (): Promise<boolean> => {
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), PROBE_TIMEOUT_MS)
  try {
    await fetch(getCurrentEnvironmentParams().endpoint, { method: 'HEAD', mode: 'no-cors', signal: abort.signal })
    return true
  } catch {
    return false
  } finally {
    clearTimeout(timer)
  }
}

/**
 * Where the system reports no internet, the operator's service is asked: it may run on the local network or on this
 * machine. Never rejects.
 */
export const isInternetReachable = async (): Promise<boolean> => {
  const state = await network.read().catch(() => undefined)
  return state?.hasInternet || doesServiceAnswer()
}
