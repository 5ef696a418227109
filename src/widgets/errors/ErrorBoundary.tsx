import { Component, type ErrorInfo, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { maskText } from '../../../integration'
import { sentry } from '../../logging/sentry'
import { dip, safeAreaTop } from '../../platform/device'
import { COLORS } from '../../ui/colors'
import { FastText } from '../../ui/FastText'
import { font400 } from '../../ui/fonts'

interface ErrorBoundaryState {
  hasError: boolean
  error?: Error
}

const toError = (thrown: unknown): Error => (thrown instanceof Error ? thrown : new Error(String(thrown)))

/** Reports a view that throws, and shows the failure in place of the application until the next start. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false }

  static getDerivedStateFromError(thrown: unknown): ErrorBoundaryState {
    return { hasError: true, error: toError(thrown) }
  }

  override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo) {
    // An error's `payload` is reported as its extra data.
    sentry.captureException(Object.assign(toError(thrown), { payload: { components: componentStack } }))
  }

  override render() {
    const { hasError, error } = this.state
    if (!hasError) return this.props.children
    return (
      <ScrollView style={styles.screen} contentContainerStyle={styles.content} testID="errorBoundary">
        <FastText style={styles.name}>{error?.name}</FastText>
        <FastText style={styles.message}>{maskText(error?.message ?? '')}</FastText>
        <FastText style={styles.stack}>{maskText(error?.stack ?? '')}</FastText>
      </ScrollView>
    )
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.grayscale1 },
  content: { alignItems: 'center', marginTop: safeAreaTop, paddingVertical: dip(20), paddingHorizontal: '5%' },
  name: { ...font400(60, COLORS.grayscale6), maxWidth: '100%' },
  message: { ...font400(40, COLORS.grayscale6), maxWidth: '100%', marginTop: dip(20) },
  stack: { ...font400(20, COLORS.grayscale6), maxWidth: '100%', marginTop: dip(20) },
})
