import { Box, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useId } from 'react'

type Props<Value extends string> = {
  label: string
  value: Value
  onChange: (value: Value) => void
  /** The label of each value. */
  choices: Record<Value, string>
  /** `wide`: full width, below the label. `bare`: the label is for screen readers only. */
  layout?: 'line' | 'wide' | 'bare'
}

/** A group of toggle buttons, of which exactly one is selected. */
export function ToggleChoice<Value extends string>(props: Props<Value>) {
  const { label, choices, layout = 'line', ...choice } = props
  const labelId = useId()
  const isWide = layout === 'wide'
  const buttons = (
    <ToggleButtonGroup
      exclusive
      fullWidth={isWide}
      {...(layout === 'bare' ? { 'aria-label': label } : { 'aria-labelledby': labelId })}
      value={choice.value}
      onChange={(_event, next: Value | null) => next && choice.onChange(next)}
    >
      {Object.entries<string>(choices).map(([value, text]) => (
        <ToggleButton key={value} value={value} sx={isWide ? narrow : undefined}>
          {text}
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  )
  if (layout === 'bare') return buttons
  return (
    <Box sx={isWide ? undefined : line}>
      <Typography id={labelId} color="textSecondary" sx={isWide ? above : undefined}>
        {label}
      </Typography>
      {buttons}
    </Box>
  )
}

const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 2, rowGap: 1 }
const above = { mb: '6px', fontSize: '0.75rem', fontWeight: 500, lineHeight: 1.5 } // like the label of a text field
const narrow = { px: 0.75, lineHeight: 1.3 }
