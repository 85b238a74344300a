/*
 * Maps each sprint race phase to an MUI chip colour; the `Record` type makes a forgotten phase a
 * compile error.
 */
import type { ChipProps } from '@mui/material'
import type { SprintRacePhase } from '@/contract/sprintRaces'

export const phaseColours: Record<SprintRacePhase, ChipProps['color']> = {
  PREPARATION: 'default',
  QUALIFYING: 'info',
  GRID_FORMATION: 'warning',
  RACE: 'primary',
  COMPLETED: 'success',
}
