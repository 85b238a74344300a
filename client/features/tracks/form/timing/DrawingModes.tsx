import { Box, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TrackMapEditMode } from '../../trackGeometry'
import { mostSectors } from '@/contract/tracks'

type Props = {
  hasStartFinish: boolean
  /** The number of sectors on the map, including those of the official track. */
  sectors: number
  isOwnView: boolean
  outlinePoints: number
  /** Undefined if corners can't be drawn. */
  corners?: number
  selected: TrackMapEditMode
  onSelect: (mode: TrackMapEditMode) => void
}

/** Selects what the next click on the map draws. */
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

/** Always two rows on phones: a longer label must not wrap and move the map under the finger. */
const modes = {
  display: { xs: 'grid', sm: 'flex' },
  gridTemplateColumns: 'auto auto',
  gap: 1,
  '& > .MuiButton-root': { px: { xs: 1, sm: 2 } },
  '& > :last-child:nth-of-type(odd)': { gridColumn: '1 / -1' },
}
