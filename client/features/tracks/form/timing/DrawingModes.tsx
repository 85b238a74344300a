import { Button, Stack } from '@mui/material'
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
    <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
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
    </Stack>
  )
}
