import { Box } from '@mui/material'
import { visuallyHidden } from '@mui/utils'
import { cloneElement, type ReactElement } from 'react'
import { ResponsiveContainer } from 'recharts'

type Props = {
  height: number
  /** The same figures as text, a line for each point. Left out where a table beside the chart has them. */
  figures?: string[]
  children: ReactElement<{ accessibilityLayer?: boolean }>
}

/** A chart for whoever sees it, and its figures for whoever has them read aloud. */
export const Chart = ({ height, figures = [], children }: Props) => (
  <Box sx={{ position: 'relative' }}>
    <div aria-hidden>
      <ResponsiveContainer width="100%" height={height}>
        {/* its own layer would be a stop without a name for the keyboard */}
        {cloneElement(children, { accessibilityLayer: false })}
      </ResponsiveContainer>
    </div>
    {figures.length > 0 && (
      <ul style={visuallyHidden}>
        {figures.map((figure, index) => (
          <li key={index}>{figure}</li>
        ))}
      </ul>
    )}
  </Box>
)
