import { getOrAdd } from '../getOrAdd'
import { PictureCache } from './PictureCache'
import { type PictureAddress, readPictureAddress } from './pictureAddress'
import { type Picture, renderPicture } from './renderPicture'
import { findSubject } from './subjects'

const CACHED_BYTES = 32 * 1024 * 1024

/** One SVG is built while another is rasterised. The others queue, so that data requests are answered in between. */
const MAX_PARALLEL_RENDERS = 2

/** A picture that is queued or being rendered. */
interface Job {
  /** One per request for it; undefined for a request that can't be aborted. */
  signals: (AbortSignal | undefined)[]
  picture: Promise<Picture | undefined>
}

const cache = new PictureCache(CACHED_BYTES)
const jobs = new Map<string, Job>()

/**
 * Renders the picture at an address below `/pictures/`. Undefined if the address is invalid, or if every request for
 * the picture was aborted while it was queued.
 */
export const handlePicture = async (path: string, signal?: AbortSignal): Promise<Picture | undefined> => {
  const address = readPictureAddress(path)
  if (!address) return undefined
  const key = Object.values(address).join(' ')
  const cached = cache.get(key)
  if (cached) return cached
  const job = getOrAdd(jobs, key, () => {
    const signals: Job['signals'] = []
    return { signals, picture: runJob(key, address, signals) }
  })
  job.signals.push(signal)
  return job.picture
}

const runJob = async (key: string, { subject, ...order }: PictureAddress, signals: Job['signals']) => {
  await acquireSlot()
  try {
    if (signals.every(signal => signal?.aborted)) return undefined
    const picture = await renderPicture({ ...order, subject: findSubject(subject) })
    cache.add(key, picture)
    return picture
  } finally {
    jobs.delete(key)
    releaseSlot()
  }
}

let running = 0
const queue: (() => void)[] = []

const acquireSlot = async () => {
  if (running === MAX_PARALLEL_RENDERS) await new Promise<void>(resolve => queue.push(resolve))
  else running++
}

const releaseSlot = () => {
  const next = queue.shift()
  if (next) next()
  else running--
}
