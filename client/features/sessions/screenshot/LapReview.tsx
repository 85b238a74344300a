/*
 * Renders the laps as a table with an editable time in each row. The parent owns the data: typing
 * sends a new array through `onChange`, and `times` decides which fields show an error. `laps`,
 * `times` and `best` are linked by row index alone, so they have to be in the same order and
 * updated together.
 */
import {
  Table,
  TableBody,
  TableCell,
  TableContainer,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import type { ScreenshotLap } from '@/contract/screenshots'

type Props = {
  laps: ScreenshotLap[]
  /** Parsed lap times in milliseconds; null if invalid. */
  times: (number | null)[]
  /**
   * The row index of the lap to highlight, not its lap number. An index outside the list, such as
   * -1, highlights none.
   */
  best: number
  onChange: (laps: ScreenshotLap[]) => void
}

/**
 * The recognised laps, to correct. Lap numbers may occur twice, so rows are identified by index.
 */
export function LapReview({ laps, times, best, onChange }: Props) {
  const { t } = useTranslation('sessions')
  // The headings come from the first lap, while each row lists its own extra values. They line up
  // only if all laps have the same extra columns in the same order. With no laps there are no
  // extra headings.
  const columns = Object.keys(laps[0]?.extra_columns ?? {})
  // If the third and fourth row are both lap 5, an edit in the fourth changes that one only. The
  // text is stored as typed, so an unfinished time stays in the field. A corrected lap no longer
  // counts as uncertain, so its "Maybe misread" goes with the first keystroke.
  const put = (row: number, lap_time: string) =>
    onChange(
      laps.map((lap, index) => (index === row ? { ...lap, lap_time, is_uncertain: false } : lap)),
    )

  // From the `sm` breakpoint up, the table scrolls within 240 pixels under a fixed head; on
  // narrower screens it takes its full height.
  return (
    <>
      <TableContainer sx={{ maxHeight: { sm: 240 } }}>
        <Table size="small" stickyHeader>
          <TableHead>
            <TableRow>
              <TableCell>{t('screenshot.colLap', 'Lap')}</TableCell>
              <TableCell>{t('screenshot.colTime', 'Time')}</TableCell>
              {columns.map((name) => (
                <TableCell key={name} sx={{ textTransform: 'capitalize' }}>
                  {name}
                </TableCell>
              ))}
            </TableRow>
          </TableHead>
          <TableBody>
            {laps.map(({ lap, lap_time, is_uncertain: isUncertain, extra_columns = {} }, row) => (
              <TableRow key={row} sx={row === best ? bestRowStyle : undefined}>
                <TableCell>{lap}</TableCell>
                <TableCell>
                  <TextField
                    value={lap_time}
                    onChange={({ target }) => put(row, target.value)}
                    error={
                      times[row] === null
                        ? t('form.validation.lapTime', 'Type it like 1:44.871')
                        : undefined
                    }
                    helperText={isUncertain && t('screenshot.uncertain', 'Maybe misread')}
                    placeholder="0:00.000"
                    size="small"
                    slotProps={{
                      htmlInput: {
                        inputMode: 'decimal',
                        'aria-label': t('form.lapTimeOf', 'Time of lap {{number}}', {
                          number: lap,
                        }),
                      },
                    }}
                    sx={isUncertain ? uncertainField : timeField}
                  />
                </TableCell>
                {Object.entries(extra_columns).map(([name, text]) => (
                  <TableCell key={name}>{text}</TableCell>
                ))}
              </TableRow>
            ))}
          </TableBody>
        </Table>
      </TableContainer>
      <Typography variant="caption" color="textSecondary">
        {t(
          'screenshot.editHint',
          'Tap any lap time to correct OCR misreads before creating the session.',
        )}
      </Typography>
    </>
  )
}

/**
 * Addresses the input as well, so that the time turns bold and not just the plain cells.
 */
const bestRowStyle = { bgcolor: 'var(--green-50)', '& td, & input': { fontWeight: 700 } }
/**
 * Equal digit widths keep the times aligned from row to row.
 */
const timeField = { width: 132, '& input': { fontFamily: 'ui-monospace, monospace' } }
/**
 * Builds on `timeField`, which must be declared first. The shared width keeps the field from
 * jumping when the mark goes away.
 */
const uncertainField = {
  ...timeField,
  '& fieldset': { borderColor: 'warning.main' },
  '& .MuiFormHelperText-root': { mx: 0, color: 'warning.main' },
}
