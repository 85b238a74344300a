/*
 * Shows a panel in place of a chart that throws while rendering, and logs the error with its
 * component stack. A failure sets the state, which makes `render` swap the children for the panel
 * until a reset clears it. The button for that reset is there only if the parent passes `onRetry`;
 * without it the panel stays for as long as the boundary is mounted.
 */
import Analytics from '@mui/icons-material/Analytics'
import BarChart from '@mui/icons-material/BarChart'
import ShowChart from '@mui/icons-material/ShowChart'
import { Button, Stack, Typography } from '@mui/material'
import { Component, type ErrorInfo, type ReactNode } from 'react'

type Props = {
  children: ReactNode
  /** Selects the icon: 'bar', 'line', or a general one for any other text. */
  chartType?: string
  height?: number | string
  onRetry?: () => void
}
type State = { error: unknown; hasFailed: boolean }

/** Error boundary of a chart: if it fails to render, the rest of the screen still works. */
export class ChartErrorBoundary extends Component<Props, State> {
  /**
   * `hasFailed` is separate from `error` because anything can be thrown, even `undefined`, so the
   * error's value can't tell whether there was one.
   */
  override state: State = { error: undefined, hasFailed: false }

  static getDerivedStateFromError = (error: unknown): State => ({ error, hasFailed: true })

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    console.error('ChartErrorBoundary caught an error:', error, componentStack)
  }

  /**
   * React batches the state change in a click handler, so `onRetry` has run before the children
   * render again. If its cause remains, the chart throws once more and the panel returns.
   */
  handleReset = () => {
    this.setState({ error: undefined, hasFailed: false })
    this.props.onRetry?.()
  }

  override render() {
    const { children, chartType = 'generic', height = 300, onRetry } = this.props
    if (!this.state.hasFailed) return children

    // The default 'generic' has no entry here, so it gets the general icon like any other unlisted
    // text.
    const Icon = { bar: BarChart, line: ShowChart }[chartType] ?? Analytics
    return (
      <Stack role="alert" sx={{ ...box, height }}>
        <Icon sx={{ fontSize: 48, color: 'text.disabled' }} />
        <Typography variant="h6" component="h2">
          Chart Failed to Load
        </Typography>
        <Typography color="textSecondary" sx={{ maxWidth: 300 }}>
          The chart data could not be displayed. This might be due to invalid or missing data.
        </Typography>
        {onRetry && (
          <Button variant="outlined" size="small" onClick={this.handleReset}>
            Try Again
          </Button>
        )}
      </Stack>
    )
  }
}

const box = {
  alignItems: 'center',
  justifyContent: 'center',
  gap: 1,
  p: 2,
  textAlign: 'center',
  border: '1px dashed',
  borderColor: 'divider',
  borderRadius: 2,
  bgcolor: 'background.default',
}
