import { Box } from '@mui/material'
import { visuallyHidden } from '@mui/utils'
import { cloneElement, type ReactElement } from 'react'
import { ResponsiveContainer } from 'recharts'

type Props = {
  height: number
  /** The data as text, one line for each point. Not needed next to a table with the same data. */
  figures?: string[]
  children: ReactElement<{ accessibilityLayer?: boolean }>
}

/** A responsive chart. Screen readers skip it and read `figures` instead. */
export const Chart = ({ height, figures = [], children }: Props) => (
  <Box sx={{ position: 'relative' }}>
    <div aria-hidden>
      <ResponsiveContainer width="100%" height={height}>
        {/* Recharts' accessibility layer would be a tab stop without a name */}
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
