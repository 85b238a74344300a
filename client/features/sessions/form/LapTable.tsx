/*
 * Shows laps as a scrolling table, for reading or for editing. The table keeps no laps itself: a
 * new time or a removal produces a changed list, which goes to onChange, and the parent passes it
 * back in as `laps`. Whether onChange is given decides about the hint, the input cells and the
 * column of actions.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import {
  IconButton,
  Table,
  TableBody,
  TableCell,
  TableContainer,
  TableHead,
  TableRow,
  Tooltip,
  Typography,
} from '@mui/material'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { phone } from '@/client/ui/theme/breakpoints'
import type { LapDraft } from '@/contract/sessions'
import { LapTimeEditCell } from './LapTimeEditCell'
import { without, withTime } from './lapList'

type Props = {
  laps: LapDraft[]
  /** Whether the laps come from the database, not from a file. */
  isStored?: boolean
  /** Without it, the table is read-only. */
  onChange?: (laps: LapDraft[]) => void
  /** Shows only the first laps. */
  most?: number
}

/** The laps of a session in chronological order. */
export function LapTable({ laps, isStored = false, onChange, most }: Props) {
  const { t, i18n } = useTranslation('sessions')
  const { number, speedUnit, inSpeedUnit } = useFormatters()
  // Counts all laps, even if `most` shows fewer: 25 laps with a `most` of 5 are still titled as
  // 25.
  const count = laps.length
  // A generated id keeps the title and its region linked even with several tables on a page.
  const titleId = useId()
  // A read-only table has nothing to focus, so its container becomes a named region with a tab
  // stop, which lets the keyboard scroll it. The rows are cut from the start of the list, so a
  // row's index is also its index in `laps`; edits and removals rely on that. Sorting or filtering
  // here would hit the wrong lap. Laps without an id use the index as key.
  return (
    <>
      <Typography id={titleId} variant="subtitle1" component="h3">
        {isStored
          ? t('form.recordedLapsTitle', 'Recorded Lap Times ({{count}} Laps)', { count })
          : t('form.csv.previewTitle', 'Parsed Lap Times Preview ({{count}} Laps)', { count })}
      </Typography>
      {onChange && (
        <Typography color="textSecondary">
          {t(
            'form.lapTimesEditable',
            'Edit lap times below. Changes will be saved when you update the session.',
          )}
        </Typography>
      )}
      <TableContainer
        sx={list}
        {...(!onChange && { tabIndex: 0, role: 'region', 'aria-labelledby': titleId })}
      >
        <Table size="small" stickyHeader>
          <TableHead>
            <TableRow>
              <TableCell>{t('form.csv.previewHeaderLap', 'Lap')}</TableCell>
              <TableCell>{t('form.csv.previewHeaderTime', 'Time')}</TableCell>
              <TableCell align="right">
                {t('form.csv.previewHeaderSpeed', 'Avg Speed ({{unit}})', { unit: speedUnit })}
              </TableCell>
              {onChange && (
                <TableCell align="right">{t('form.lapTimeActions', 'Actions')}</TableCell>
              )}
            </TableRow>
          </TableHead>
          <TableBody>
            {laps.slice(0, most).map((lap, index) => (
              <TableRow key={lap.id ?? index}>
                <TableCell>{lap.lapNumber}</TableCell>
                <TableCell>
                  {onChange ? (
                    <LapTimeEditCell
                      lapNumber={lap.lapNumber}
                      time={lap.time}
                      onChange={(time) => onChange(withTime(laps, index, time))}
                    />
                  ) : (
                    formatLapTime(lap.time, i18n.language)
                  )}
                </TableCell>
                <TableCell align="right">
                  {typeof lap.averageSpeed === 'number'
                    ? number(inSpeedUnit(lap.averageSpeed), 1)
                    : t('common:value.notAvailable', 'Not available')}
                </TableCell>
                {onChange && (
                  <TableCell align="right">
                    <RemoveLap
                      number={lap.lapNumber}
                      onClick={() => onChange(without(laps, index))}
                    />
                  </TableCell>
                )}
              </TableRow>
            ))}
          </TableBody>
        </Table>
      </TableContainer>
    </>
  )
}

/**
 * The height limit makes the container scroll, which the sticky header needs to have an effect.
 * Header texts may wrap so that long ones do not widen the columns.
 */
const list = {
  maxHeight: 300,
  mt: 1,
  '& th': { whiteSpace: 'normal', lineHeight: 1.3 },
  [phone]: { '& th, & td': { px: 0.5 } }, // the narrowest have room for whole lap times
}

/**
 * A click passes on the removal at once, despite the question in the text, which serves as tooltip
 * and as the button's accessible name. The lap number in it tells the buttons of the rows apart.
 * MUI buttons have the type "button" by default, so a click does not submit the form around the
 * table.
 */
function RemoveLap({ number, onClick }: { number: number; onClick: () => void }) {
  const { t } = useTranslation('sessions')
  const text = t('form.deleteLapConfirm', 'Remove lap {{number}}?', { number })
  return (
    <Tooltip title={text}>
      <IconButton size="small" aria-label={text} onClick={onClick}>
        <Delete fontSize="small" />
      </IconButton>
    </Tooltip>
  )
}
