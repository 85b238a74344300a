/*
 * Lists the elements drawn on the map with their colours, in a box at the lower left. Each fixed
 * entry is either an item or false, depending on whether its element is there, and the traces
 * follow at the end. The false entries are then filtered out.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { mapColours } from './mapColours'

/**
 * The label is also the React key, so the labels of traces must differ from each other and from
 * the fixed ones.
 */
type Item = { label: string; color: string }

type Props = {
  hasStartFinish: boolean
  sectors: number
  outlinePoints: number
  corners: number
  traces: Item[]
}

/**
 * For example, three sectors give "Sectors (3)".
 */
const count = (label: string, number: number) => `${label} (${number})`

/** Legend for the elements that are on the map. */
export function MapLegend({ hasStartFinish, sectors, outlinePoints, corners, traces }: Props) {
  const { t } = useTranslation('tracks')
  // The outline needs two points before it counts, since a single point makes no line. TrackMap
  // draws it under the same condition.
  const items: (Item | false)[] = [
    hasStartFinish && {
      label: t('drawing.startFinish', 'Start/Finish'),
      color: mapColours.startFinish,
    },
    sectors > 0 && {
      label: count(t('drawing.sectors', 'Sectors'), sectors),
      color: mapColours.sector,
    },
    outlinePoints > 1 && {
      label: t('drawing.outlineLine', 'Track outline'),
      color: mapColours.outline,
    },
    corners > 0 && {
      label: count(t('drawing.corners', 'Corners'), corners),
      color: mapColours.corner,
    },
    ...traces,
  ]
  const shown = items.filter((item) => item !== false)
  // Without this, an empty dark box would lie on the map.
  if (shown.length === 0) return null
  return (
    <Box component="ul" sx={legend}>
      {shown.map(({ label, color }) => (
        <Box component="li" key={label} sx={{ '&::before': { bgcolor: color } }}>
          {label}
        </Box>
      ))}
    </Box>
  )
}

/**
 * The box ignores the pointer, so clicks on it reach the map below.
 */
const legend = {
  position: 'absolute',
  left: 8,
  bottom: 24,
  m: 0,
  px: 1.25,
  py: 0.75,
  borderRadius: 2,
  color: '#fff',
  bgcolor: 'rgba(8,16,38,.78)',
  fontSize: 12,
  listStyle: 'none',
  pointerEvents: 'none',
  '& li': { display: 'flex', alignItems: 'center', gap: 1 },
  '& li::before': { content: '""', width: 14, height: 4, borderRadius: 1 },
} as const
