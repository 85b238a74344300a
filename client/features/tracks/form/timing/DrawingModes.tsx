import { Box, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TrackMapEditMode } from '../../trackGeometry'
import { mostSectors } from '@/contract/tracks'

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
  const { t } = useTranslation('tracks')
  const { hasStartFinish, sectors, isOwnView, outlinePoints, corners } = drawn
  const chooser = (mode: TrackMapEditMode) => ({
    variant: mode === selected ? ('contained' as const) : ('outlined' as const),
    'aria-pressed': mode === selected,
    onClick: () => onSelect(mode),
  })
  return (
    <Box sx={modes}>
      <Button {...chooser('startFinish')} color={hasStartFinish ? 'success' : 'primary'}>
        {t('drawing.startFinish', 'Start/Finish')}
        {hasStartFinish && ' ✓'}
      </Button>
      <Button {...chooser('sector')} disabled={sectors >= mostSectors}>
        {t('drawing.sectors', 'Sectors')} ({sectors}/{mostSectors})
        {isOwnView && ` · ${t('drawing.mine', 'MY')}`}
      </Button>
      <Button {...chooser('outline')}>
        {t('drawing.outline', 'Track Outline')}
        {outlinePoints > 0 &&
          ` (${t('drawing.points', '{{count}} pts', { count: outlinePoints })})`}
      </Button>
      {corners !== undefined && (
        <Button {...chooser('corner')}>
          {t('drawing.corners', 'Corners')} ({corners})
        </Button>
      )}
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
