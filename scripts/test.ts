/*
 * Runs the named checks of the project, or all of them, and ends the process with code 0 if
 * nothing failed and 1 otherwise. The arguments are split into step names and filters, each step
 * becomes a set of child commands, and what the children leave behind is reduced to one `Result`
 * per step, which `run` adds up. The steps start together and share one temporary folder, where
 * the test runners write the reports that are read back here. Only the browser step is held back,
 * until its preparation and the heaviest other steps are over.
 */
import { rmSync } from 'node:fs'
import { mkdtemp, readFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { buildWeb } from '../browser-tests/buildWeb'
import { type Command, endTogether, ROOT, runChild } from './children'
import { requireChromium } from './chromium'
import { exportBundles } from './exportBundles'
import { Problem } from './Problem'

/**
 * The commands of a step run at the same time, so none may need what another produces. Without a
 * `report`, the exit codes alone decide the result.
 */
interface Step {
  commands: Command[]
  /** The path of the test runner's JSON report. */
  report?: string
}

/**
 * `failed` above 0 marks the step as broken. `reasons` can be empty even then, as after a lint
 * error.
 */
interface Result {
  name: string
  passed: number
  failed: number
  /** One for each failed test: its name, and below it what went wrong. */
  reasons: string[]
}

/**
 * `StepName` is derived from this list, so a name added here doesn't compile until `describeSteps`
 * has a step for it.
 */
const STEP_NAMES = ['lint', 'types', 'unit', 'devices', 'bundles', 'browser'] as const
type StepName = (typeof STEP_NAMES)[number]

const isStepName = (text: string | undefined): text is StepName => STEP_NAMES.includes(text as StepName)

/**
 * Describes every step, even those that won't run. The filters reach only the three test runners,
 * which is why `readArguments` refuses them for other steps.
 */
const describeSteps = (folder: string, filters: string[]): Record<StepName, Step> => {
  // The default reporter writes for people and the JSON one for `readReport`. Each use needs its
  // own path, since the folder is shared.
  const vitest = (report: string, ...options: string[]): Step => ({
    commands: [
      {
        program: 'vitest',
        args: ['run', ...options, '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...filters],
      },
    ],
    report,
  })
  const devicesReport = join(folder, 'devices.json')
  const jestArgs = ['--config', 'device-tests/jest.config.cjs', '--json', `--outputFile=${devicesReport}`, ...filters]
  return {
    lint: { commands: [{ program: 'biome', args: ['check', '--error-on-warnings', '.'] }] },
    types: {
      commands: [
        { program: 'tsc', args: ['--project', 'tsconfig.json'] },
        { program: 'tsc', args: ['--project', 'tsconfig.web.json'] },
      ],
    },
    unit: vitest(join(folder, 'unit.json')),
    devices: { commands: [{ program: 'jest', args: jestArgs }], report: devicesReport },
    bundles: { commands: [exportBundles(['android', 'ios'], join(folder, 'bundles'))] },
    browser: vitest(join(folder, 'browser.json'), '--config', 'browser-tests/vitest.config.ts'),
  }
}

/**
 * The part of a report that both runners have in common. The outer fields are optional because a
 * report that can't be read is taken as `{}`.
 */
interface Report {
  numPassedTests?: number
  numFailedTests?: number
  testResults?: {
    /** The file's path. */
    name: string
    status: string
    message: string
    assertionResults: { status: string; fullName: string; failureMessages: string[] | null }[]
  }[]
}

/**
 * Its `reasons` array goes into results without being copied, so nothing may add to it.
 */
const NO_TESTS = { passed: 0, failed: 0, reasons: [] }
/**
 * Matches from the first indented line that begins with "at" to the end of the text, line breaks
 * included.
 */
const STACK = /\n\s+at [\s\S]*/

/**
 * For the test "adds" in a.test.ts at the root, the message "expected 1" with a stack below it
 * gives "a.test.ts: adds" and, indented on the next line, "expected 1".
 */
const describeFailure = (path: string, test: string, message = '') =>
  [`${relative(ROOT, path)}: ${test}`, ...message.replace(STACK, '').trim().split('\n')].join('\n    ')

/** Reads a report of Vitest or Jest. A file that failed before its first test counts as one failed test. */
const readReport = async (path: string) => {
  // A runner that dies early leaves no report. The counts are then 0, and `runStep` falls back on
  // the exit code.
  const report: Report = JSON.parse(await readFile(path, 'utf8').catch(() => '{}'))
  const { numPassedTests = 0, numFailedTests = 0, testResults = [] } = report
  const broken = testResults.filter(file => file.status === 'failed' && file.assertionResults.length === 0)
  const failures = testResults.flatMap(file =>
    file.assertionResults
      .filter(({ status }) => status === 'failed')
      .map(test => describeFailure(file.name, test.fullName, test.failureMessages?.[0])),
  )
  const reasons = [...failures, ...broken.map(file => describeFailure(file.name, 'no test could run', file.message))]
  // With 2 failed tests and 1 file that couldn't start, `failed` is 3 and there are 3 reasons.
  return { passed: numPassedTests, failed: numFailedTests + broken.length, reasons }
}

/** A failure that no test stands for, such as a type error, counts as one too: "0 failed" means that all is well. */
const runStep = async (name: StepName, { commands, report }: Step, isAlone: boolean): Promise<Result> => {
  const start = performance.now()
  const ends = await Promise.all(commands.map(command => runChild(command, isAlone)))
  const isFailed = ends.some(({ code }) => code !== 0)
  const { passed, failed: failedTests, reasons } = report ? await readReport(report) : NO_TESTS
  // The exit code counts only if no test failed: 3 failed tests with exit code 1 stay 3, while a
  // type error gives 1.
  const failed = failedTests || Number(isFailed)

  // Printed in one piece after the step has ended, so that the output of parallel steps doesn't
  // mix.
  if (isFailed && !isAlone) console.log(`\n${ends.map(({ output }) => output.trim()).join('\n\n')}\n`)
  const seconds = ((performance.now() - start) / 1000).toFixed(1)
  const share = report ? `   ${passed} of ${passed + failed} tests passed` : ''
  console.log(`${isFailed ? '✗' : '✓'} ${name.padEnd(8)} ${seconds.padStart(5)} s${share}`)
  return { name, passed, failed, reasons }
}

/** Installs a missing browser and builds the web application, or says why it can't. */
const prepareBrowserTests = (): Promise<boolean> =>
  Promise.all([requireChromium(), buildWeb()]).then(
    () => true,
    (error: Error) => {
      console.log(error.message)
      return false
    },
  )

/**
 * Step names come first, and the first other word starts the filters: "unit devices player" gives
 * two names and the filter "player".
 */
const readArguments = (args: string[]) => {
  const end = args.findIndex(arg => !isStepName(arg))
  // The filter drops nothing here. It only narrows the type to `StepName`.
  const named = (end < 0 ? args : args.slice(0, end)).filter(isStepName)
  const filters = end < 0 ? [] : args.slice(end)
  const canFilter = named.length > 0 && named.every(name => ['unit', 'devices', 'browser'].includes(name))
  if (filters.length > 0 && !canFilter) {
    throw new Problem(
      `Usage: npm test -- [${STEP_NAMES.join('|')}] …, and a part of a test file's name after unit, devices or browser.`,
    )
  }
  return { names: named.length > 0 ? named : STEP_NAMES, filters }
}

export const run = async (args: string[]) => {
  const { names, filters } = readArguments(args)
  const isAlone = names.length === 1
  endTogether(1)
  const folder = await mkdtemp(join(tmpdir(), 'test-run-'))
  // An exit handler can't wait for a promise, so the removal has to be synchronous.
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  const steps = describeSteps(folder, filters)

  // Starts now, beside the other steps, and is awaited later. It resolves to false on an error, so
  // nothing is rejected in the meantime.
  const isPrepared = names.includes('browser') ? prepareBrowserTests() : undefined
  const running = new Map(
    names.filter(name => name !== 'browser').map(name => [name, runStep(name, steps[name], isAlone)]),
  )
  // A step that wasn't asked for is undefined in the map, and `Promise.all` doesn't wait for it.
  if (isPrepared) {
    // These two take every core. The browser tests play real video, and the application's time limits are real too.
    await Promise.all([running.get('unit'), running.get('bundles')])
    // The reason has already been printed, so only the count is needed to make the run fail.
    const unprepared = Promise.resolve({ name: 'browser', passed: 0, failed: 1, reasons: [] })
    running.set('browser', (await isPrepared) ? runStep('browser', steps.browser, isAlone) : unprepared)
  }
  const results = await Promise.all(running.values())

  const sum = (key: 'passed' | 'failed') => results.reduce((total, result) => total + result[key], 0)
  const broken = results.filter(({ failed }) => failed > 0).map(({ name }) => name)
  const reasons = results.flatMap(result => result.reasons)
  if (reasons.length > 0) console.log(`\n${reasons.join('\n\n')}`)
  if (broken.length > 0) console.log(`\nFailed: ${broken.join(', ')}`)
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`)
  process.exit(broken.length > 0 ? 1 : 0)
}
