/*
 * Tests the reporting in two halves: `createSentry` with fake clients that note what they receive,
 * and the web client with a stubbed `fetch` whose requests are taken apart. The first half is
 * about when the client starts and what happens to errors before, after and without a start; the
 * second about the address, the envelopes and the parsing of stacks.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { createSentry, type ReportingOptions } from './sentry'
import { parseStack, startSentryClient } from './sentryClient.web'

const DSN = 'https://0123456789abcdef0123456789abcdef@reports.example/path/42'

describe('sentry', () => {
  // Calls `init` twice, as repeated start-up attempts do, so a test that expects one start also
  // proves that the second call is ignored.
  const start = (dsn?: string) => {
    const starts: ReportingOptions[] = []
    const reports: unknown[][] = []
    const sentry = createSentry(dsn, options => {
      starts.push(options)
      return { captureException: (...report) => void reports.push(report) }
    })
    sentry.init('Norrow')
    sentry.init('Norrow')
    return { sentry, starts, reports }
  }

  it('does nothing without an address', () => {
    const { sentry, starts, reports } = start()
    sentry.captureException(new Error('lost'))
    expect({ starts, reports }).toEqual({ starts: [], reports: [] })
  })

  it('starts once and reports the payload of an error without its secrets', () => {
    const { sentry, starts, reports } = start(DSN)
    sentry.captureException(Object.assign(new Error('refused'), { payload: { code: 5, pin: '1234' } }))
    expect(starts).toHaveLength(1)
    expect(reports[0]?.[1]).toEqual({ extra: { code: 5, pin: '***' } })
  })

  // Nothing is reported until `init` hands the queued errors to the new client. The queue is given
  // up at that point, so the second `init` has nothing to repeat.
  it('reports what was captured before the start, once', () => {
    const reports: unknown[] = []
    const sentry = createSentry(DSN, () => ({ captureException: error => void reports.push(error) }))
    sentry.captureException(new Error('early'))
    expect(reports).toEqual([])
    sentry.init('Norrow')
    sentry.init('Norrow')
    expect(reports).toMatchObject([{ message: 'early' }])
  })

  it('reports the absence of an error as an error', () => {
    const { sentry, reports } = start(DSN)
    sentry.captureException(undefined)
    expect(reports[0]?.[0]).toMatchObject({ message: 'Trying to capture undefined error' })
  })

  // "nonsense" does not have the form of a project address, so the real client throws on start.
  // `init` swallows that, and later errors find no client and are dropped.
  it('survives a client that does not start', () => {
    const sentry = createSentry('nonsense', startSentryClient)
    sentry.init('Norrow')
    expect(() => sentry.captureException(new Error('later'))).not.toThrow()
  })
})

describe('startSentryClient', () => {
  afterEach(() => {
    vi.unstubAllGlobals()
  })

  it('sends a session and then each error to the project', () => {
    const send = vi.fn(async (_address: string, _request: { body: string }) => {})
    // Stubbed before the client starts, because starting already sends the session.
    vi.stubGlobal('fetch', send)
    const client = startSentryClient({ dsn: DSN, environment: 'Norrow', release: '2.17.2' })
    const error = new TypeError('no channel')
    // A fixed stack keeps the expected frames independent of the place where the test creates the
    // error.
    error.stack = 'TypeError: no channel\n    at play (play.js:1:2)\n    at zap (zap.js:3:4)'
    client.captureException(error, { extra: { code: 5 } })

    // Session and event go to the same address, so the set holds one. The path before the project
    // number stays in front of "/api".
    const addresses = new Set(send.mock.calls.map(([address]) => address))
    expect([...addresses]).toEqual([
      'https://reports.example/path/api/42/envelope/?sentry_version=7&sentry_key=0123456789abcdef0123456789abcdef',
    ])
    // Each body is three lines of JSON: index 0 is the header, 1 the item type and 2 the payload.
    const [session, event] = send.mock.calls.map(([, { body }]) => body.split('\n').map(line => JSON.parse(line)))
    expect(session?.[1]).toEqual({ type: 'session' })
    expect(session?.[2]).toMatchObject({ status: 'ok', attrs: { release: '2.17.2', environment: 'Norrow' } })
    expect(event?.[1]).toEqual({ type: 'event' })
    expect(event?.[2]).toMatchObject({
      environment: 'Norrow',
      exception: { values: [{ type: 'TypeError', value: 'no channel' }] },
      extra: { code: 5 },
    })
    // `play` is the innermost call and stands first in the stack, but the frames are sent in
    // reverse, so it comes last.
    expect(event?.[2].exception.values[0].stacktrace.frames).toMatchObject([
      { filename: 'zap.js' },
      { filename: 'play.js' },
    ])
  })

  it.each([
    ['    at play (http://localhost/index.js:10:5)', { function: 'play', filename: 'http://localhost/index.js' }],
    ['play@http://localhost/index.js:10:5', { function: 'play', filename: 'http://localhost/index.js' }],
    ['    at play (address at index.android.bundle:10:5)', { function: 'play', filename: 'index.android.bundle' }],
    ['    at http://localhost/index.js:10:5', { function: undefined, filename: 'http://localhost/index.js' }],
  ])('reads the stack line %s', (line, frame) => {
    // The leading message line has no line and column numbers at its end, so it yields no frame.
    expect(parseStack(`Error: no channel\n${line}`)).toEqual([{ ...frame, lineno: 10, colno: 5 }])
  })
})
