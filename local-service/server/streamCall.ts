/*
 * Recognises the licence path and stream files, and gives them exchanges under the names by which
 * faults select them. The shared `exchange` helper lets a fault's code come first, then the real
 * answer, then a 404.
 */
import { answerStreamFile } from '../streams/answerStreamFile'
import { findStream } from '../streams/findStream'
import { answerLicence, LICENCE_PATH } from '../streams/licence'
import { readStreamFile } from '../streams/streamAddress'
import type { HttpReply } from './Endpoints'
import type { Exchange } from './Exchange'
import type { Fault } from './Faults'
import type { ServiceRun } from './ServiceRun'

/** A player's request below `/media/`. Faults know it as `media/manifest`, `media/segment` or `media/licence`. */
export const readStreamCall = (run: ServiceRun, url: URL, body: string): Exchange | undefined => {
  const path = url.pathname
  const exchange = (name: string, answer: (fault?: Fault) => HttpReply | undefined): Exchange => ({
    names: [name],
    params: { path },
    answer: async ([fault]) =>
      fault?.code
        ? { status: 403, body: { code: fault.code, message: fault.message }, outcome: fault.code }
        : (answer(fault) ?? { status: 404, body: { message: `There is nothing to play at ${path}` } }),
  })

  if (path === LICENCE_PATH)
    return exchange('media/licence', () => answerLicence(url.searchParams.get('token'), body, run.state))

  // Undefined lets the caller try its next reader, whereas a file whose stream isn't found is
  // claimed and ends in a 404.
  const file = readStreamFile(path)
  if (!file) return
  return exchange(/\.(mpd|m3u8)$/.test(path) ? 'media/manifest' : 'media/segment', fault => {
    // Looked up when the answer is made, after any delay. The time is in seconds with a fraction,
    // not rounded down as in a call context.
    const stream = findStream(file, run)
    return stream && answerStreamFile(stream, file, run.now.getTime() / 1000, fault?.fullSize)
  })
}
