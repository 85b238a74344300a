import { Box, Button } from '@mui/material'
import type { TrackMapEditMode } from '../../trackGeometry'
import { mostSectors } from './sectorNumbers'

type Props = {
  hasStartFinish: boolean
  /** How many there are on the map, whose ever they are. */
  sectors: number
  isOwnView: boolean
  outlinePoints: number
  /** Left out, they are not to be drawn. */
  corners?: number
  selected: TrackMapEditMode
  onSelect: (mode: TrackMapEditMode) => void
}

/** What the next press on the map draws. */
export function DrawingModes({ selected, onSelect, ...drawn }: Props) {
  const { hasStartFinish, sectors, isOwnView, outlinePoints, corners } = drawn
  const chooser = (mode: TrackMapEditMode) => ({
    variant: mode === selected ? ('contained' as const) : ('outlined' as const),
    'aria-pressed': mode === selected,
    onClick: () => onSelect(mode),
  })
  return (
    <Box sx={modes}>
      <Button {...chooser('startFinish')} color={hasStartFinish ? 'success' : 'primary'}>
        Start/Finish{hasStartFinish && ' ✓'}
      </Button>
      <Button {...chooser('sector')} disabled={sectors >= mostSectors}>
        Sectors ({sectors}/{mostSectors}){isOwnView && ' · MY'}
      </Button>
      <Button {...chooser('outline')}>
        Track Outline{outlinePoints > 0 && ` (${outlinePoints} pts)`}
      </Button>
      {corners !== undefined && <Button {...chooser('corner')}>Corners ({corners})</Button>}
    </Box>
  )
}

/** On phones always two rows: a count that makes a button wider must not push the map from under the finger. */
const modes = {
  display: { xs: 'grid', sm: 'flex' },
  gridTemplateColumns: 'auto auto',
  gap: 1,
  '& > .MuiButton-root': { px: { xs: 1, sm: 2 } },
  '& > :last-child:nth-of-type(odd)': { gridColumn: '1 / -1' },
}
