/*
 * Catches errors thrown while its children render and shows a panel in their place. React first
 * calls `getDerivedStateFromError`, which switches to the panel, then `componentDidCatch`, which
 * adds the component stack and logs the details. The button clears the state, so that the children
 * are rendered afresh.
 */
import { Button, Paper, Typography } from '@mui/material'
import { Component, type ErrorInfo, type ReactNode } from 'react'
import { logger } from '@/client/api/log'

type Props = { name: string; onReset?: () => void; children: ReactNode }
type State = { hasError: boolean; error: Error | null; errorInfo: string | null }

/**
 * Both the initial state and the one after a reset, so it has to list every field: `setState`
 * merges and would keep an old error otherwise.
 */
const noError: State = { hasError: false, error: null, errorInfo: null }

/** Limits a rendering error to one part of the page, with a button to render that part again. */
export class ErrorBoundary extends Component<Props, State> {
  override state = noError

  /**
   * Turns whatever was thrown into an `Error`. The string 'no lap' becomes its message; an object
   * that is not an `Error` gets an empty message, for which `render` shows the general text.
   */
  static getDerivedStateFromError(thrown: unknown): Partial<State> {
    const error =
      thrown instanceof Error ? thrown : new Error(typeof thrown === 'string' ? thrown : '')
    return { hasError: true, error }
  }

  override componentDidCatch(_thrown: unknown, { componentStack }: ErrorInfo) {
    this.setState({ errorInfo: componentStack ?? null })
    // The state already holds the converted error here, so `report` can rely on `name` and
    // `message` even if a string was thrown.
    if (this.state.error) report(this.props.name, this.state.error, componentStack ?? '')
  }

  handleReset = () => {
    // React batches this update inside the click handler, so `onReset` runs before the children
    // render again and can remove the cause first. If they still throw, the panel returns.
    this.setState(noError)
    this.props.onReset?.()
  }

  override render() {
    const { hasError, error, errorInfo } = this.state
    if (!hasError) return this.props.children
    return (
      <Paper
        variant="outlined"
        role="alert"
        sx={{ p: 4, textAlign: 'center', bgcolor: 'var(--red-50)', borderColor: 'error.main' }}
      >
        <Typography variant="h6" component="h2" color="error">
          Something went wrong
        </Typography>
        <Typography sx={{ my: 2, overflowWrap: 'anywhere' }}>
          {error?.message || 'An unexpected error occurred in this section.'}
        </Typography>
        <Button variant="contained" onClick={this.handleReset}>
          Try Again
        </Button>
        {isLocalHost() && errorInfo && (
          <details style={{ marginTop: 16, textAlign: 'left' }}>
            <summary>Component Stack</summary>
            <pre style={{ whiteSpace: 'pre-wrap' }}>{errorInfo}</pre>
          </details>
        )}
      </Paper>
    )
  }
}

/**
 * The component stack is shown on the page only during local development; elsewhere it is just
 * logged.
 */
const isLocalHost = () => ['localhost', '127.0.0.1'].includes(location.hostname)

/** Logs the details that are needed to find the cause. */
function report(boundary: string, error: Error, componentStack: string) {
  const log = logger(`ErrorBoundary-${boundary}`)
  const timestamp = new Date().toISOString()
  const url = location.href
  log.error(`Caught error at ${timestamp}`, error)
  log.error(`Error type: ${error.name}`)
  log.error(`Error message: ${error.message}`)
  if (error.stack) log.error(`Error stack: ${error.stack}`)
  log.error(`Component stack: ${componentStack}`)
  log.error(`Current URL: ${url}`)
  const canInspect = '__REDUX_DEVTOOLS_EXTENSION__' in window
  log.error(`State management: store inspection ${canInspect ? 'available' : 'not available'}`)
  console.info('Would report error to monitoring service:', {
    type: error.name,
    message: error.message,
    componentStack,
    boundary,
    url,
    timestamp,
  })
}
