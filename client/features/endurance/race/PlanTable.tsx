/*
 * Renders the rows of a plan as a table, or on phones as an ordered list of cards. Both layouts
 * get their texts from the same hook, which turns a stint or a pit stop into one common set of
 * fields, so they can't disagree on the content. The kind of a row selects its fields, icon and
 * colours throughout.
 */
import Album from '@mui/icons-material/Album'
import Build from '@mui/icons-material/Build'
import DonutLarge from '@mui/icons-material/DonutLarge'
import LocalGasStation from '@mui/icons-material/LocalGasStation'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import {
  Box,
  Table,
  TableBody,
  TableCell,
  TableContainer,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatClock } from '@/client/ui/formats/calendarDay'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { numberText } from '@/client/ui/formats/unitFormatters'
import type { PlannedPitStop } from '@/contract/enduranceRaces'
import { formatPitTimeShort } from '../pitTimeFormat'
import type { PlanRow } from './planRows'

/** Planned stints and pit stops as a table, on phones as cards. */
export function PlanTable({ rows }: { rows: PlanRow[] }) {
  const { t } = useTranslation('enduranceRaces')
  // The hook in this condition runs on every render. No hook may be added below, since the early
  // return would skip it on phones.
  if (useIsPhone())
    return (
      <Box component="ol" sx={list}>
        {rows.map((row) => (
          <PlanEntry key={`${row.kind} ${row.start}`} row={row} />
        ))}
      </Box>
    )
  // Both layouts use kind and start as the key, so a stint and a pit stop that begin at the same
  // moment don't clash. Two rows of the same kind must have different starts.
  return (
    <TableContainer>
      <Table size="small" sx={table}>
        <TableHead>
          <TableRow>
            <TableCell>{t('stintPlanning.type', 'Type')}</TableCell>
            <TableCell>{t('riderManagement.rider', 'Rider (Optional)')}</TableCell>
            <TableCell align="right">{t('stintPlanning.startTime', 'Start')}</TableCell>
            <TableCell align="right">{t('stintPlanning.endTime', 'End')}</TableCell>
            <TableCell align="right">{t('stintPlanning.duration', 'Duration')}</TableCell>
            <TableCell>{t('stintPlanning.details', 'Details')}</TableCell>
          </TableRow>
        </TableHead>
        <TableBody>
          {rows.map((row) => (
            <PlanLine key={`${row.kind} ${row.start}`} row={row} />
          ))}
        </TableBody>
      </Table>
    </TableContainer>
  )
}

/** The texts of a row, for the table and the card. */
function useWords(row: PlanRow) {
  // As a hook, this has to be called once per row component and not inside the loop over the rows,
  // which is why PlanLine and PlanEntry are components of their own.
  const { t, i18n } = useTranslation('enduranceRaces')
  const [start, end] = [row.start, row.end].map((time) => formatClock(time, i18n.language))
  // The check also narrows the type: pitStop can be read only inside this branch, and stint only
  // after it.
  if (row.kind === 'pitStop') {
    // The details of a pit stop are an element, those of a stint a plain string. The dash fills
    // the rider column of the table; the card leaves it out.
    const { pitStopNumber, plannedDurationSeconds } = row.pitStop
    return {
      name: `${t('stintPlanning.pitStop', 'Pit Stop')} #${pitStopNumber}`,
      rider: '-',
      duration: formatPitTimeShort(plannedDurationSeconds),
      details: <Work stop={row.pitStop} />,
      start,
      end,
    }
  }
  const { stintNumber, rider, plannedDurationMinutes, plannedLaps } = row.stint
  // Minutes use the default for least, while liters pass 1; both share the same upper limit.
  const text = (value: number, least = 0) => numberText(value, i18n.language, { least, most: 1 })
  const laps = `${plannedLaps} ${t('stintPlanning.laps', 'laps')}`
  const liters = text(row.stint.plannedFuelUsedLiters, 1)
  // With 25 laps and 18.5 liters, the details read "25 laps • 18.5L fuel" in English.
  return {
    name: `${t('stintPlanning.stint', 'Stint')} #${stintNumber}`,
    rider: rider.name,
    duration: `${text(plannedDurationMinutes)}min`,
    details: `${laps} • ${liters}L ${t('stintPlanning.fuel', 'fuel')}`,
    start,
    end,
  }
}

/**
 * Takes the finished name from its caller, which has already called useWords for the other fields.
 */
const RowName = ({ row, name }: { row: PlanRow; name: string }) => (
  <Box component="span" sx={{ ...sign, color: tints[row.kind].text, fontWeight: 600 }}>
    {row.kind === 'stint' ? <TwoWheeler /> : <Build />}
    {name}
  </Box>
)

/**
 * The cells must keep the order of the header cells in PlanTable, so a new column has to be added
 * in both places.
 */
function PlanLine({ row }: { row: PlanRow }) {
  const { name, rider, start, end, duration, details } = useWords(row)
  return (
    <TableRow sx={{ bgcolor: tints[row.kind].ground }}>
      <TableCell>
        <RowName row={row} name={name} />
      </TableCell>
      <TableCell>{rider}</TableCell>
      <TableCell align="right">{start}</TableCell>
      <TableCell align="right">{end}</TableCell>
      <TableCell align="right">{duration}</TableCell>
      <TableCell>{details}</TableCell>
    </TableRow>
  )
}

function PlanEntry({ row }: { row: PlanRow }) {
  // A pit stop has no rider to show, so its work takes the rider's place on the second line. A
  // stint has the rider there and its details on a third line, which a pit stop does without.
  const { name, rider, start, end, duration, details } = useWords(row)
  return (
    <Box component="li" sx={{ bgcolor: tints[row.kind].ground }}>
      <Box sx={pair}>
        <RowName row={row} name={name} />
        <span>{`${start} – ${end}`}</span>
      </Box>
      <Box sx={pair}>
        {row.kind === 'stint' ? <strong>{rider}</strong> : details}
        <span>{duration}</span>
      </Box>
      {row.kind === 'stint' && <Typography color="textSecondary">{details}</Typography>}
    </Box>
  )
}

/** Icons for the work in a pit stop; none for a mere change of riders. */
function Work({ stop }: { stop: PlannedPitStop }) {
  const { t } = useTranslation('enduranceRaces')
  // The order here is the order on screen. Both tire changes have the same icon, so the name has
  // to tell them apart; it is also the React key.
  const tasks = [
    {
      isPlanned: stop.isRefueling,
      Icon: LocalGasStation,
      name: t('stintPlanning.refuel', 'Refuel'),
    },
    {
      isPlanned: stop.isFrontTireChange,
      Icon: DonutLarge,
      name: t('stintPlanning.frontTire', 'Front Tire'),
    },
    {
      isPlanned: stop.isRearTireChange,
      Icon: DonutLarge,
      name: t('stintPlanning.rearTire', 'Rear Tire'),
    },
    {
      isPlanned: stop.isBrakePadsChange,
      Icon: Album,
      name: t('live.brakeService', 'Brake Service'),
    },
  ]
  // A stop with refueling and a rear tire change, for example, shows "Refuel" and then "Rear
  // Tire"; the other two tasks are filtered out.
  return (
    <Box component="span" sx={work}>
      {tasks
        .filter(({ isPlanned }) => isPlanned)
        .map(({ Icon, name }) => (
          <Box key={name} component="span" sx={{ ...sign, fontWeight: 500 }}>
            <Icon />
            {name}
          </Box>
        ))}
    </Box>
  )
}

/**
 * Looked up by the kind of a row, so a new kind of PlanRow needs an entry here.
 */
const tints = {
  stint: { ground: 'info.light', text: 'info.dark' },
  pitStop: { ground: 'warning.light', text: 'warning.dark' },
}
/**
 * Shared by the row names and the pit stop tasks, which each add their own font weight. The svg
 * rule sizes the icons from outside, so they need no props.
 */
const sign = {
  display: 'inline-flex',
  alignItems: 'center',
  gap: 0.75,
  whiteSpace: 'nowrap',
  verticalAlign: 'middle',
  '& svg': { fontSize: 18 },
}
const work = { display: 'inline-flex', flexWrap: 'wrap', columnGap: 2, verticalAlign: 'middle' }
/**
 * Digits of equal width make the right-aligned times line up from row to row.
 */
const table = { fontVariantNumeric: 'tabular-nums', '& td, & th': { whiteSpace: 'nowrap' } }
/**
 * The negative side margins and the padding of the items are equal and cancel out for the text.
 * Only the coloured grounds and dividers reach further out on both sides.
 */
const list = {
  m: 0,
  mx: -2,
  mb: '-18px',
  p: 0,
  listStyle: 'none',
  fontVariantNumeric: 'tabular-nums',
  '& > li': { px: 2, py: 1, borderTop: 1, borderColor: 'divider' },
}
const pair = { display: 'flex', justifyContent: 'space-between', gap: 2 }
