/*
 * Lists laps with their number, time and gap to the best one, which carries a label instead of a
 * gap. The flags and gaps are worked out by the caller; nothing is compared here. An infinite
 * scroll hook decides which laps are rendered so far and supplies the `end` element placed after
 * the table.
 */
import { Box, Chip, Table, TableBody, TableCell, TableHead, TableRow } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useInfiniteScroll } from '@/client/ui/tables/useInfiniteScroll'
import type { FlaggedLap } from './flagLaps'
import { useGapText } from './useGapText'

/** Four narrow columns, to fit on phones. */
export function LapTable({ laps }: { laps: FlaggedLap[] }) {
  const { t, i18n } = useTranslation('sessions')
  const gapText = useGapText()
  const { rendered, end } = useInfiniteScroll(laps)
  // Looks at all laps and not just the rendered ones, so the column does not turn up in the middle
  // of scrolling: a single flagged lap at position 200 brings it in from the start.
  const hasApart = laps.some(({ apart }) => apart)
  return (
    <Box sx={{ position: 'relative' }}>
      <Table sx={table}>
        <TableHead>
          <TableRow>
            <TableCell>{t('lap.number', 'Lap')}</TableCell>
            <TableCell>{t('lap.time', 'Time')}</TableCell>
            <TableCell>{t('analytics:lapProgression.deltaFromBest', 'Δ Best')}</TableCell>
            {hasApart && <TableCell>{t('list.header.type', 'Type')}</TableCell>}
          </TableRow>
        </TableHead>
        <TableBody>
          {rendered.map((lap) => (
            <TableRow key={lap.id} className={lap.isBest ? 'best' : undefined}>
              <TableCell>{lap.position}</TableCell>
              <TableCell>{formatLapTime(lap.time, i18n.language)}</TableCell>
              <TableCell>
                {lap.isBest ? t('detail.lapTimesBestLapChip', 'Best Lap') : gapText(lap.toBestMs)}
              </TableCell>
              {hasApart && (
                <TableCell>
                  <ApartChip apart={lap.apart} />
                </TableCell>
              )}
            </TableRow>
          ))}
        </TableBody>
      </Table>
      {end}
    </Box>
  )
}

/**
 * The negative chip margin keeps rows with a chip from growing taller by its full height.
 */
const table = {
  mt: 1.5,
  '& th, & td': { textAlign: 'right' },
  '& th:first-of-type, & td:first-of-type': { textAlign: 'left' },
  '& tbody tr:last-of-type td': { borderBottom: 0 },
  '& .MuiChip-root': { my: '-2px' },
}

/**
 * Every flag other than `out` and `in` is labelled as an outlier. For a lap without a flag the
 * cell stays empty, but it is still there to keep the columns aligned.
 */
function ApartChip({ apart }: Pick<FlaggedLap, 'apart'>) {
  const { t } = useTranslation('sessions')
  if (apart === 'out') return <Chip label="OUT" />
  if (apart === 'in') return <Chip label="IN" />
  return (
    apart && (
      <Chip
        color="warning"
        label={t('detail.outlier', 'Outlier')}
        title={t(
          'detail.outlierLapTooltip',
          'This lap time is significantly different from your average',
        )}
      />
    )
  )
}
