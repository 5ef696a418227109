import { LatestCall } from '../../integration'
import { network } from '../platform/network/network'
import { getCurrentEnvironmentParams } from './environment'

const PROBE_TIMEOUT_MS = 5000
const RECHECK_MS = 7000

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

/** Reports the reachability now and at each change, until the returned function is called. */
export const watchReachability = (listener: (isReachable: boolean) => void): (() => void) => {
  const checks = new LatestCall()
  let reported: boolean | undefined
  let recheck: ReturnType<typeof setTimeout> | undefined

  const check = async () => {
    clearTimeout(recheck)
    const isLatest = checks.begin()
    const isReachable = await isInternetReachable()
    if (!isLatest()) return
    // No event tells when the service answers again.
    if (!isReachable) recheck = setTimeout(check, RECHECK_MS)
    if (isReachable !== reported) listener(isReachable)
    reported = isReachable
  }

  const stopListening = network.onChange(check)
  void check()
  return () => {
    stopListening()
    checks.dropPending()
    clearTimeout(recheck)
  }
}
