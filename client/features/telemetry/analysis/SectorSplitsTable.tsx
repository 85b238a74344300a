/*
 * Sets the sector times of the counted laps side by side, with the best of each sector in the
 * footer. Those bests also decide which columns exist and which cells are highlighted, so header,
 * body and footer all loop over the same list. Without a single sector time, a hint about the
 * setup replaces the table.
 */
import { Alert, Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { lapsThatCount, type TelemetryLap } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { sectorBests, sectorOf, theoreticalBest } from './lapFigures'

/**
 * With null as the best lap number, no row is marked as best.
 */
type Props = { laps: TelemetryLap[]; bestLapNumber: number | null }

/** Sector times of all valid laps; the best ones are highlighted. */
export function SectorSplitsTable({ laps, bestLapNumber }: Props) {
  const { i18n } = useTranslation()
  // Null, undefined and 0 all stand for no time and give a dash.
  const text = (timeMs: number | null | undefined) =>
    timeMs ? formatLapTime(timeMs, i18n.language) : '—'
  const counted = lapsThatCount(laps)
  // Sectors that no lap has timed are left out, so the columns can be S1 and S3 without S2.
  const bests = sectorBests(counted)
  const ideal = theoreticalBest(counted)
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
      action={<Chip label={`${counted.length} laps · ${bests.length} sectors`} />}
    >
      <FigureTable name="Sector Splits">
        <thead>
          <tr>
            <th scope="col">Lap</th>
            <th scope="col">Total</th>
            {bests.map(({ number }) => (
              <th scope="col" key={number}>
                S{number}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {counted.map((lap) => (
            <tr key={lap.id} className={lap.lapNumber === bestLapNumber ? 'best' : undefined}>
              <td>{lap.lapNumber}</td>
              <td>{text(lap.lapTimeMs)}</td>
              {bests.map(({ number, timeMs }) => {
                // Laps that tie are all highlighted: if laps 3 and 5 both took 30,100 ms, both
                // cells are marked. A missing time can't match, because a best is never null or 0.
                const own = sectorOf(lap, number)
                return (
                  <td key={number} style={own === timeMs ? bestSector : undefined}>
                    {text(own)}
                  </td>
                )
              })}
            </tr>
          ))}
        </tbody>
        <tfoot>
          <tr>
            <td>Theor. best</td>
            <td>{text(ideal)}</td>
            {bests.map(({ number, timeMs }) => (
              <td key={number}>{text(timeMs)}</td>
            ))}
          </tr>
        </tfoot>
      </FigureTable>
    </Panel>
  )
}

const bestSector = { color: '#7b1fa2', backgroundColor: 'rgba(156,39,176,.1)', fontWeight: 700 }
