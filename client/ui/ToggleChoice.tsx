/*
 * Shows a label beside a row of toggle buttons, one for each entry of `choices`. The caller holds
 * the chosen value; a press only reports the new one. MUI reports null when the selected button is
 * pressed again, and the handler drops that, so a choice can be changed but not cleared.
 */
import { Box, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useId } from 'react'

type Props<Value extends string> = {
  label: string
  value: Value
  onChange: (value: Value) => void
  /** The words for each value. */
  choices: Record<Value, string>
}

/** One of a few, all in sight. */
export function ToggleChoice<Value extends string>({ label, choices, ...choice }: Props<Value>) {
  // Ties the visible label to the group, which has no accessible name otherwise.
  const labelId = useId()
  return (
    <Box sx={line}>
      <Typography id={labelId} color="textSecondary">
        {label}
      </Typography>
      <ToggleButtonGroup
        exclusive
        aria-labelledby={labelId}
        value={choice.value}
        onChange={(_event, next: Value | null) => next && choice.onChange(next)}
      >
        {Object.entries<string>(choices).map(([value, text]) => (
          <ToggleButton key={value} value={value}>
            {text}
          </ToggleButton>
        ))}
      </ToggleButtonGroup>
    </Box>
  )
}

const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 2, rowGap: 1 }
