/*
 * Draws planned stints and pit stops as blocks on a common time scale, with clock times below. The
 * start of the first row and the end of the last one span the scale, so the rows must be in order
 * of time. Blocks and labels are placed in percentages of that span, which lets the bar follow the
 * width of its container without measuring.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatClock } from '@/client/ui/formats/calendarDay'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { hourMarks, type PlanRow } from './planRows'

/**
 * Part of the whole between two times, as a CSS length. In a race of 6 hours, a stint from 1.5 h
 * to 2.25 h gets left 25% and width 12.5%.
 */
const share = (from: number, to: number, whole: number) => `${(100 * (to - from)) / whole}%`

/**
 * The plan as a bar, drawn to scale. Hidden from screen readers, since the table has the same data.
 */
export function PlanStrip({ rows }: { rows: PlanRow[] }) {
  const { i18n } = useTranslation()
  const isPhone = useIsPhone()
  // The optional access lets an empty plan pass without an exception; no block is drawn then.
  const start = Date.parse(rows[0]?.start ?? '')
  const end = Date.parse(rows.at(-1)?.end ?? '')
  const whole = end - start
  // Each time label is moved back by the same share of its own width. At 0% it begins at the left
  // edge, at 50% it is centred on its time, and at 100% it ends at the right edge, so labels don't
  // stick out of the bar.
  return (
    <Box aria-hidden sx={{ mb: 1 }}>
      <Box sx={strip}>
        {rows.map((row) => {
          const [from, to] = [Date.parse(row.start), Date.parse(row.end)]
          return (
            <Box
              key={row.start}
              sx={row.kind === 'stint' ? stint : stop}
              style={{ left: share(start, from, whole), width: share(from, to, whole) }}
            >
              {row.kind === 'stint' && <Name text={row.stint.rider.name} />}
            </Box>
          )
        })}
      </Box>
      <Box sx={{ position: 'relative', height: 20 }}>
        {hourMarks(start, end, isPhone ? 3 : 6).map((time) => (
          <Typography
            key={time}
            variant="caption"
            className="num"
            color="textSecondary"
            sx={mark}
            style={{
              left: share(start, time, whole),
              transform: `translateX(-${share(start, time, whole)})`,
            }}
          >
            {formatClock(new Date(time), i18n.language)}
          </Typography>
        ))}
      </Box>
    </Box>
  )
}

/** Cuts the name off if the stint is short. */
function Name({ text }: { text: string }) {
  // The first word stays apart from the rest, so that the styles can hide the rest alone.
  const [first, ...others] = text.split(' ')
  return (
    <span>
      {first}
      <span className="others">{` ${others.join(' ')}`}</span>
    </span>
  )
}

const strip = { position: 'relative', height: 52, mb: 0.5, overflow: 'hidden' }
/**
 * As a size container, each stint reacts to its own width, not the window's: up to 100px it shows
 * the first word only, up to 30px no name at all. In between, the ellipsis needs the text to stay
 * on one line.
 */
const stint = {
  position: 'absolute',
  top: 4,
  bottom: 4,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  containerType: 'inline-size',
  border: 1,
  borderColor: 'info.main',
  borderRadius: { xs: '3px', sm: '6px' },
  bgcolor: 'info.light',
  color: 'info.dark',
  fontSize: { xs: 12, sm: 13 },
  fontWeight: 600,
  '& > span': { whiteSpace: 'pre', overflow: 'hidden', textOverflow: 'ellipsis' },
  '@container (max-width: 100px)': { '& .others': { display: 'none' } },
  '@container (max-width: 30px)': { '& span': { display: 'none' } },
}
/**
 * The minimum width keeps short stops visible: 60 seconds in a race of 24 hours are about 0.07%,
 * less than a pixel on a bar of 1000px. Stops use the full height and so stand out 4px above and
 * below the stints.
 */
const stop = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  minWidth: '3px',
  borderRadius: '2px',
  bgcolor: 'warning.main',
}
const mark = { position: 'absolute', top: 0, whiteSpace: 'nowrap' }
