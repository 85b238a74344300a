/*
 * Lets the user switch between left and right. Pressing the button that is already selected makes
 * the exclusive group report null, which is ignored, so the value can't be cleared.
 */
import { ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { type CornerDirection, cornerDirections } from '@/contract/tracks'

/**
 * The Record type forces a label for each direction: a new one in the contract won't compile until
 * it is named here.
 */
const names: Record<CornerDirection, string> = { L: 'Left', R: 'Right' }

type Props = { value: CornerDirection; onChange: (direction: CornerDirection) => void }

/** One of the two is always selected. */
export const DirectionToggle = ({ value, onChange }: Props) => (
  <div>
    <Typography variant="caption" color="textSecondary" sx={{ fontWeight: 500 }}>
      Direction
    </Typography>
    <ToggleButtonGroup
      exclusive
      fullWidth
      aria-label="Direction"
      value={value}
      onChange={(_event, chosen: CornerDirection | null) => chosen && onChange(chosen)}
    >
      {cornerDirections.map((direction) => (
        <ToggleButton key={direction} value={direction}>
          {names[direction]}
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  </div>
)
