import { Alert, Chip, TableBody, TableCell, TableHead, TableRow } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { TelemetryLap } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { sectorBests, sectorOf, theoreticalBest } from './lapFigures'

type Props = { laps: TelemetryLap[]; bestLapNumber: number | null }

/** Every lap in its sectors, the best of each marked. */
export function SectorSplitsTable({ laps, bestLapNumber }: Props) {
  const { i18n } = useTranslation()
  const text = (timeMs: number | null | undefined) =>
    timeMs ? formatLapTime(timeMs, i18n.language) : '—'
  const bests = sectorBests(laps)
  const ideal = theoreticalBest(laps)
  if (bests.length === 0)
    return (
      <Panel title="Sector Splits">
        <Alert severity="info">
          No sector data available — track has no sectors configured, or Dizuzo did not record
          sector times. Configure sectors on the Track edit page (Sectors button) to enable sector
          timing.
        </Alert>
      </Panel>
    )
  return (
    <Panel
      title="Sector Splits"
      action={<Chip label={`${laps.length} laps · ${bests.length} sectors`} />}
    >
      <FigureTable>
        <TableHead>
          <TableRow>
            <TableCell>Lap</TableCell>
            <TableCell>Total</TableCell>
            {bests.map(({ number }) => (
              <TableCell key={number}>S{number}</TableCell>
            ))}
          </TableRow>
        </TableHead>
        <TableBody>
          {laps.map((lap) => (
            <TableRow key={lap.id} className={lap.lapNumber === bestLapNumber ? 'best' : undefined}>
              <TableCell>{lap.lapNumber}</TableCell>
              <TableCell>{text(lap.lapTimeMs)}</TableCell>
              {bests.map(({ number, timeMs }) => {
                const own = sectorOf(lap, number)
                return (
                  <TableCell key={number} sx={own === timeMs ? bestSector : undefined}>
                    {text(own)}
                  </TableCell>
                )
              })}
            </TableRow>
          ))}
          <TableRow sx={{ '& td': { fontWeight: 600, color: 'text.secondary' } }}>
            <TableCell>Theor. best</TableCell>
            <TableCell>{text(ideal)}</TableCell>
            {bests.map(({ number, timeMs }) => (
              <TableCell key={number}>{text(timeMs)}</TableCell>
            ))}
          </TableRow>
        </TableBody>
      </FigureTable>
    </Panel>
  )
}

/** Also in the row of the best lap, which has a colour of its own. */
const bestSector = { '&&&': { color: '#7b1fa2', bgcolor: 'rgba(156,39,176,.1)', fontWeight: 700 } }
