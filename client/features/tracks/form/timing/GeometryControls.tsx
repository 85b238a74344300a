import { Box, Button, Stack } from '@mui/material'
import { DirectionField } from '../../DirectionField'
import type { TimingGeometry } from '../trackFields'

type Props = {
  geometry: TimingGeometry
  onChange: (changes: Partial<TimingGeometry>) => void
  /** The track's sectors are changed in the view that shows them. */
  isOwnView: boolean
}

/** The way round, and taking back what was drawn. */
export function GeometryControls({ geometry, onChange, isOwnView }: Props) {
  const { startFinish, direction, outline, sectors } = geometry
  const hasSectors = !isOwnView && sectors.length > 0
  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'flex-end', gap: 1.5 }}>
      <Box sx={{ width: { xs: '100%', sm: 200 } }}>
        <DirectionField
          none="Not Set"
          value={direction}
          onChange={(next) => onChange({ direction: next })}
        />
      </Box>
      {startFinish && (
        <Button variant="outlined" onClick={() => onChange({ startFinish: undefined })}>
          Clear S/F
        </Button>
      )}
      {hasSectors && (
        <>
          <Button variant="outlined" onClick={() => onChange({ sectors: sectors.slice(0, -1) })}>
            Undo Sector
          </Button>
          <Button variant="outlined" onClick={() => onChange({ sectors: [] })}>
            Clear Sectors
          </Button>
        </>
      )}
      {outline.length > 0 && (
        <Button variant="outlined" onClick={() => onChange({ outline: [] })}>
          Clear Outline
        </Button>
      )}
    </Stack>
  )
}
