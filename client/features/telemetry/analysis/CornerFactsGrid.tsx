/*
 * Shows one session's corner times as a table with a row for each corner and a column for each
 * lap. The query result chooses between a waiting notice, a message for an empty list and the
 * table. The flat list of facts is grouped twice: by corner for the rows, then by lap within a
 * row. Colours compare the laps within one corner, so a long corner isn't red merely for being
 * long.
 */
import { Alert, Chip, Tooltip, Typography } from '@mui/material'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { CornerFact } from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { useCornerFacts } from '../telemetryService'
import { Computing } from './Computing'
import { shadeOf } from './shadeOf'

/** Table of corner times by lap. */
export const CornerFactsGrid = ({ sessionId }: { sessionId: string }) => (
  <Loaded reads={useCornerFacts(sessionId)} failure="Failed to load corner facts">
    {(result) =>
      result.status === 'pending' ? (
        <Computing what="corner facts" seconds={result.retryAfterS} />
      ) : result.facts.length === 0 ? (
        <Alert severity="info">
          No corner facts available for this session: no lap passed the marked corners.
        </Alert>
      ) : (
        <Grid facts={result.facts} />
      )
    }
  </Loaded>
)

/**
 * Sorts by value, because the default sort compares text and would put lap 10 before lap 2.
 */
const distinct = (numbers: number[]) => [...new Set(numbers)].sort((one, other) => one - other)
const words = (name: string) => name.replaceAll('_', ' ')

/**
 * A lap or corner gets a header if at least one fact mentions it, so a row can lack some laps. The
 * geometry chip takes its source from the first fact and shows it for the whole table.
 */
function Grid({ facts }: { facts: CornerFact[] }) {
  const laps = distinct(facts.map(({ lapNumber }) => lapNumber))
  const corners = distinct(facts.map(({ cornerNum }) => cornerNum))
  const source = facts[0]?.geometrySource
  return (
    <>
      <Typography color="textSecondary" sx={{ mb: 1 }}>
        Best per corner in green, worst in red. Hover cell for details.{' '}
        {source && <Chip variant="outlined" label={`Geometry: ${words(source)}`} />}
      </Typography>
      <FigureTable name="Corners by lap">
        <thead>
          <tr>
            <th scope="col">Corner</th>
            {laps.map((lap) => (
              <th scope="col" key={lap}>
                Lap {lap}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {corners.map((corner) => (
            <CornerRow
              key={corner}
              corner={corner}
              laps={laps}
              facts={facts.filter(({ cornerNum }) => cornerNum === corner)}
            />
          ))}
        </tbody>
      </FigureTable>
    </>
  )
}

type RowProps = { corner: number; laps: number[]; facts: CornerFact[] }

function CornerRow({ corner, laps, facts }: RowProps) {
  const { number } = useFormatters()
  // Null times are dropped, so they can't become the best or worst of the row. With 4, 4.5 and 5
  // seconds, the middle time lies halfway and gets rgba(160, 121, 67, 0.25).
  const times = facts.flatMap(({ cornerTimeS }) => cornerTimeS ?? [])
  return (
    <tr>
      <th scope="row">T{corner}</th>
      {laps.map((lap) => {
        const fact = facts.find(({ lapNumber }) => lapNumber === lap)
        const time = fact?.cornerTimeS
        // The cell is still needed, or later laps would move under the wrong header.
        if (!fact || !time) return <td key={lap}>—</td>
        return (
          <Tooltip key={lap} title={<Details fact={fact} />} enterTouchDelay={0}>
            <td style={{ backgroundColor: shadeOf(time, times) }}>{number(time, 2)}s</td>
          </Tooltip>
        )
      })}
    </tr>
  )
}

function Details({ fact }: { fact: CornerFact }) {
  const { number, speed } = useFormatters()
  // Only null becomes a dash; a measured 0 is shown with its unit.
  const figure = (value: number | null, digits: number, unit: string) =>
    value === null ? '—' : `${number(value, digits)}${unit}`
  return (
    <>
      <div>
        T{fact.cornerNum} · Lap {fact.lapNumber}
      </div>
      <div>Corner time: {figure(fact.cornerTimeS, 2, 's')}</div>
      <div>
        vMin: {speed(fact.vMinKmh, 1)} · Entry: {speed(fact.entrySpeedKmh, 1)} · Exit:{' '}
        {speed(fact.exitSpeedKmh, 1)}
      </div>
      <div>
        Max lean: {figure(fact.maxLeanAngleDeg, 1, '°')} · Max gLat: {figure(fact.maxGLat, 2, 'g')}
      </div>
      <div>
        Peak brake: {figure(fact.peakGLonBrake, 2, 'g')} · Brake start:{' '}
        {figure(fact.brakeStartDistToApexM, 0, 'm')} to apex
      </div>
      {fact.cornerType && <div>Type: {words(fact.cornerType)}</div>}
      {fact.calculationNotes && <div>Flags: {fact.calculationNotes}</div>}
    </>
  )
}
