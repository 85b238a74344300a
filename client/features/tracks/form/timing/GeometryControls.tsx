/*
 * Offers the direction field and, for geometry that exists, buttons to remove it. The component
 * keeps no state: each action sends onChange just the fields that change, and the parent returns
 * the result through geometry.
 */
import { Box, Button, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { DirectionField } from '../../DirectionField'
import type { TimingGeometry } from '../trackFields'

type Props = {
  geometry: TimingGeometry
  /**
   * Receives a partial geometry to be merged into the current one. Clearing the start/finish line
   * sends the key with the value undefined, so a merge must not skip undefined values.
   */
  onChange: (changes: Partial<TimingGeometry>) => void
  /** Whether the map shows the rider's own sectors; those of the track are then read-only. */
  isOwnView: boolean
}

/** Direction of the track, and buttons to delete drawn geometry. */
export function GeometryControls({ geometry, onChange, isOwnView }: Props) {
  const { t } = useTranslation('tracks')
  const { startFinish, direction, outline, sectors } = geometry
  // The sector buttons change the track's sectors, not the rider's, so they are hidden in the
  // rider's view. Undo drops the last entry through a new array: from sectors 1, 2, 3 it leaves 1,
  // 2, and the array in the props stays untouched.
  const hasSectors = !isOwnView && sectors.length > 0
  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'flex-end', gap: 1.5 }}>
      <Box sx={{ width: { xs: '100%', sm: 200 } }}>
        <DirectionField
          none={t('drawing.notSet', 'Not Set')}
          value={direction}
          onChange={(next) => onChange({ direction: next })}
        />
      </Box>
      {startFinish && (
        <Button variant="outlined" onClick={() => onChange({ startFinish: undefined })}>
          {t('drawing.clearStartFinish', 'Clear S/F')}
        </Button>
      )}
      {hasSectors && (
        <>
          <Button variant="outlined" onClick={() => onChange({ sectors: sectors.slice(0, -1) })}>
            {t('drawing.undoSector', 'Undo Sector')}
          </Button>
          <Button variant="outlined" onClick={() => onChange({ sectors: [] })}>
            {t('drawing.clearSectors', 'Clear Sectors')}
          </Button>
        </>
      )}
      {outline.length > 0 && (
        <Button variant="outlined" onClick={() => onChange({ outline: [] })}>
          {t('drawing.clearOutline', 'Clear Outline')}
        </Button>
      )}
    </Stack>
  )
}
