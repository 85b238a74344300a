/*
 * Draws one row per tire with a bar on a shared temperature axis, using plain positioned boxes
 * instead of a chart library. Tires become rows in the user's unit, the rows determine the axis
 * marks, and the marks define one function that turns a temperature into a percentage. Bars, grid
 * lines and axis numbers all use that function, which keeps them aligned at any width.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Panel } from '@/client/ui/screen/Panel'
import { formatTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { OfficialTire } from '@/contract/tires'
import { temperatureMarks, type TemperatureRangeRow, temperatureRows } from './temperatureRows'

/** Horizontal bars with the recommended track temperature of each tire. */
export function TireTemperatureRangeChart({ tires }: { tires: OfficialTire[] }) {
  const { t } = useTranslation('tires')
  const { temperatureUnit: unit } = useUnits()
  const rows = temperatureRows(tires, unit)
  // Has to come before the marks are computed, since the minimum of no rows would be Infinity. The
  // hooks stand above it so that they run on each render.
  if (rows.length === 0)
    return <EmptyState title={t('tempChart.noRangeData', 'No temperature range data available')} />

  const marks = temperatureMarks(rows, unit)
  // With at least one row there are two or more marks, so last exceeds first and the division
  // below cannot be by zero. The defaults cover the undefined that indexing may give by type.
  const [first = 0, last = 1] = [marks[0], marks.at(-1)]
  // With marks from 20 to 50, a temperature of 35 gives 100 * 15 / 30, which is 50%.
  const place = (temperature: number) => `${(100 * (temperature - first)) / (last - first)}%`
  return (
    <Panel title={t('tempChart.title', 'Tire Temperature Operating Ranges')}>
      <Typography color="textSecondary" sx={{ mt: -1, mb: 2 }}>
        {t('tempChart.subtitle', 'Compare temperature ranges for different tire compounds')}
      </Typography>
      <Box component="ul" sx={{ m: 0, p: 0 }}>
        {rows.map((row) => (
          <RangeRow key={row.id} row={row} marks={marks} place={place} />
        ))}
      </Box>
      <Box sx={rowStyle} aria-hidden>
        <span />
        <Box sx={{ ...scale, height: 20 }}>
          {marks.map((mark) => (
            <Typography key={mark} variant="caption" sx={markText} style={{ left: place(mark) }}>
              {mark}
            </Typography>
          ))}
        </Box>
      </Box>
      <Typography variant="caption" component="p" color="textSecondary" sx={axisName}>
        {t('tempChart.xAxisLabel', 'Temperature ({{unit}})', { unit: `°${unit}` })}
      </Typography>
    </Panel>
  )
}

/**
 * The marks and place come from the parent because they depend on all rows; a row computing its
 * own would have a different scale.
 */
type RowProps = { row: TemperatureRangeRow; marks: number[]; place: (degrees: number) => string }

function RangeRow({ row: { tire, from, to }, marks, place }: RowProps) {
  const { t, i18n } = useTranslation('tires')
  const { temperatureUnit: unit } = useUnits()
  // Formats the stored Celsius limits, because from and to are already in the user's unit and
  // would be converted twice. The visible text uses 0 digits and the hover text 1.
  const textWith = (digits: number) =>
    [tire.trackTemperatureMin, tire.trackTemperatureMax].map((celsius) =>
      formatTemperature(celsius, unit, i18n.language, digits),
    )
  // The grid lines come first in the markup so that the grey strip and the bar are painted over
  // them.
  return (
    <Box component="li" sx={rowStyle}>
      <Typography component="div" sx={{ overflowWrap: 'anywhere' }}>
        {tire.manufacturer} {tire.model}{' '}
        <Box component="span" sx={{ color: 'text.secondary' }}>
          ({tire.compound || t('common:value.notAvailable', 'Not available')})
        </Box>
      </Typography>
      <Box sx={track}>
        {marks.map((mark) => (
          <Box key={mark} sx={gridLine} style={{ left: place(mark) }} />
        ))}
        <Box sx={offset} style={{ width: place(from) }} />
        <Box sx={bar} style={{ left: place(from), width: `calc(${place(to)} - ${place(from)})` }} />
      </Box>
      <Typography
        component="div"
        className="num"
        title={`${t('tempChart.tooltipLabel', 'Operating range: ')}${textWith(1).join(' - ')}`}
        sx={{ fontWeight: 500, textAlign: 'right', whiteSpace: 'nowrap' }}
      >
        {textWith(0).join(' – ')}
      </Typography>
    </Box>
  )
}

/** Name, bar and values; on phones the bar has its own line. */
const rowStyle = {
  display: 'grid',
  alignItems: 'center',
  columnGap: 2,
  rowGap: 0.5,
  gridTemplateColumns: { xs: '1fr auto', sm: '220px 1fr 110px' },
  listStyle: 'none',
  py: { xs: 0.75, sm: 0 },
}
/**
 * On phones this fills both columns of the second line, below name and values; otherwise it takes
 * the next free column. The empty span in the axis row occupies the name column, so the numbers
 * stand under the bars. The relative position makes the percentages refer to this box.
 */
const scale = { position: 'relative', gridArea: { xs: '2 / 1 / 3 / 3', sm: 'auto' } }
const track = { ...scale, height: { xs: 20, sm: 44 } }
const gridLine = { position: 'absolute', top: 0, bottom: 0, width: '1px', bgcolor: 'divider' }
/**
 * Centres a strip vertically whatever its height, since the thin line and the thicker bar share
 * it.
 */
const strip = { position: 'absolute', top: '50%', transform: 'translateY(-50%)' }
/**
 * Leads from the left edge to the start of the bar, and has no width if the range starts at the
 * first mark.
 */
const offset = { ...strip, left: 0, height: 6, bgcolor: 'action.disabledBackground' }
/**
 * The minimum width keeps a range such as 30 to 30 visible, whose computed width is zero.
 */
const bar = {
  ...strip,
  minWidth: 4,
  height: { xs: 14, sm: 20 },
  borderRadius: 1,
  bgcolor: 'primary.main',
}
/**
 * Shifts each number back by half its own width, so its middle sits on the mark.
 */
const markText = { position: 'absolute', transform: 'translateX(-50%)', color: 'text.secondary' }
const axisName = { textAlign: 'center', mt: 0.5 }
