import { maskText } from '@integration'
import { Component, type ErrorInfo, Fragment, type ReactNode } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { config } from '@/config/config'
import { i18n } from '@/localization/i18n'
import { ownTexts } from '@/localization/ownTexts'
import { restartProgram } from '@/platform/restart/restart'
import { restartApp } from '@/platform/restart/restartApp'
import { COLORS } from '@/ui/colors'
import { beginNewRun, countCrash } from './crashes'
import { RestartScreen } from './RestartScreen'
import { reportViewError, toError } from './reportViewError'

/** Nobody may be there to press OK. */
const RESTART_MS = 30_000
const LONGEST_WAIT_MS = 60 * 60_000

interface ErrorBoundaryState {
  hasError: boolean
  error?: Error | undefined
  /** How often the views have been started again. */
  restarts: number
}

/** Whatever has crashed may also fail here. */
const attempt = <Result,>(read: () => Result): Result | undefined => {
  try {
    return read()
  } catch {
    return undefined
  }
}

const readText = (key: keyof typeof ownTexts): string => attempt(() => i18n.t(key)) || ownTexts[key][0]

/**
 * Reports a view that throws, and starts the application again: at the first crash only its views, which go on with what
 * was playing, and after another one the whole program, at the home page.
 */
export class ErrorBoundary extends Component<{ children?: ReactNode }, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false, restarts: 0 }

  #crashes = 0
  #timer: ReturnType<typeof setTimeout> | undefined

  static getDerivedStateFromError(thrown: unknown): Partial<ErrorBoundaryState> {
    return { hasError: true, error: toError(thrown) }
  }

  override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo) {
    attempt(() => reportViewError(thrown, componentStack))
    this.#crashes = attempt(countCrash) ?? this.#crashes + 1
    // A million boxes may have the same fault: from the third crash on, each waits longer.
    const waitMs = RESTART_MS * 2 ** Math.max(0, this.#crashes - 2)
    clearTimeout(this.#timer)
    this.#timer = setTimeout(this.#restart, Math.min(waitMs, LONGEST_WAIT_MS))
  }

  override componentWillUnmount() {
    clearTimeout(this.#timer)
  }

  #restart = (): void => {
    clearTimeout(this.#timer)
    if (this.#crashes > 1) {
      const isUnderWay = attempt(() => {
        restartApp()
        return true
      })
      if (!isUnderWay) void restartProgram()
      return
    }
    beginNewRun()
    this.setState(({ restarts }) => ({ hasError: false, error: undefined, restarts: restarts + 1 }))
  }

  override render() {
    const { hasError, error, restarts } = this.state
    if (!hasError) return <Fragment key={restarts}>{this.props.children}</Fragment>
    return (
      <RestartScreen
        text={readText('page.Error.Crash.description')}
        button={readText('page.Error.Crash.startAgain')}
        onRestart={this.#restart}
        testID="errorBoundary"
      >
        {!config.IS_PRODUCTION && (
          <ScrollView style={styles.details} testID="errorDetails">
            <Text style={styles.stack}>{maskText(error?.stack ?? String(error))}</Text>
          </ScrollView>
        )}
      </RestartScreen>
    )
  }
}

const styles = StyleSheet.create({
  details: { flexGrow: 0, maxHeight: '40%', maxWidth: '100%' },
  stack: { color: COLORS.grayscale4, fontSize: 12 },
})
