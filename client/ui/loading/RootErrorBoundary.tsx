import { Component, type ErrorInfo, type PropsWithChildren } from 'react'

type State = { hasError: boolean; errorMessage: string }

/** JavaScript can throw any value, not only an `Error`. */
function textOf(thrown: unknown) {
  if (thrown instanceof Error || typeof thrown === 'string') return String(thrown)
  return thrown ? JSON.stringify(thrown) : ''
}

/** The outermost error boundary. It replaces the whole page, until the user reloads it. */
export class RootErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = { hasError: false, errorMessage: '' }

  static getDerivedStateFromError = (thrown: unknown): State => ({
    hasError: true,
    errorMessage: textOf(thrown),
  })

  override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo) {
    console.error('ErrorBoundary caught an error', thrown, componentStack)
  }

  override render() {
    if (!this.state.hasError) return this.props.children
    return (
      <main style={{ padding: 20, color: 'var(--red-700)' }}>
        <h1>Oops, an error occurred</h1>
        <p>{this.state.errorMessage}</p>
      </main>
    )
  }
}
