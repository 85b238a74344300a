/*
 * Defines the columns for basic facts that track tables share. TrackTable spreads them between its
 * own columns, so a change here reaches each table that uses them.
 */
import { Box } from '@mui/material'
import { hasStartFinishLine } from '@/client/features/tracks/trackCompleteness'
import type { TableColumn } from '@/client/ui/tables/tableColumn'
import type { Track } from '@/contract/tracks'
import { FactMark } from './FactMark'
import { lengthText } from './lengthText'

/** Table columns that all track lists start with, after the name. */
export const factColumns: TableColumn<Track>[] = [
  { id: 'country', label: 'Country', format: (_, { country }) => country || '—' },
  {
    id: 'length',
    label: 'Length',
    align: 'right',
    // Keeps the number and its unit on one line. A length of null or 0 has no text and shows a
    // dash.
    format: (_, track) => (
      <Box className="num" sx={{ whiteSpace: 'nowrap' }}>
        {lengthText(track) ?? '—'}
      </Box>
    ),
  },
  {
    id: 'startFinish',
    label: 'S/F Line',
    align: 'center',
    format: (_, track) => <FactMark isKnown={hasStartFinishLine(track)} />,
  },
]
