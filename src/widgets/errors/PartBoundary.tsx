import { Component, type ErrorInfo, type ReactNode } from 'react'
import { reportViewError } from './reportViewError'

interface PartBoundaryProps {
  /** The record that the part shows. Another one is drawn again. */
  of: unknown
  /** Drawn in its place. */
  fallback?: ReactNode
  children: ReactNode
}

interface PartBoundaryState {
  of: unknown
  hasFailed: boolean
}

/** Leaves out a part of a page that throws, such as the card of a careless record, so that the rest stays. */
export class PartBoundary extends Component<PartBoundaryProps, PartBoundaryState> {
  override state: PartBoundaryState = { of: this.props.of, hasFailed: false }

  static getDerivedStateFromProps({ of }: PartBoundaryProps, state: PartBoundaryState): PartBoundaryState | null {
    return of === state.of ? null : { of, hasFailed: false }
  }

  static getDerivedStateFromError(): Partial<PartBoundaryState> {
    return { hasFailed: true }
  }

  override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo) {
    reportViewError(thrown, componentStack)
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children
  }
}
