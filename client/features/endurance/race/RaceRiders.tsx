/*
 * Lists the riders of a race as cards in a grid that adapts to the width. Each card has the
 * position, name and number on top and three figures below, drawn by one small shared component.
 * The riders are shown in the order of the array, without sorting by position here. RaceView
 * leaves the panel out if there are none.
 */
import LocalGasStation from '@mui/icons-material/LocalGasStationOutlined'
import Schedule from '@mui/icons-material/Schedule'
import Timer from '@mui/icons-material/TimerOutlined'
import { Box, Chip, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { numberText } from '@/client/ui/formats/unitFormatters'
import type { EnduranceRaceRider } from '@/contract/enduranceRaces'

/** The riders, with the lap times and stint lengths that the plan is based on. */
export function RaceRiders({ riders }: { riders: EnduranceRaceRider[] }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // One argument sets both limits: text(x, 1) passes least 1 and most 1, while text(x) passes
  // least 0 and most 2, since a zero falls through to the 2.
  const text = (value: number, least = 0) =>
    numberText(value, i18n.language, { least, most: least || 2 })
  // Lap times are stored in milliseconds, so 98500 is shown as "98.5s" in English. An empty name
  // is replaced as well as a missing one, and a rider without a number simply has no second chip.
  return (
    <Panel title={`${t('riderManagement.title', 'Rider Management')} (${riders.length})`}>
      <Box component="ul" sx={list}>
        {riders.map((row) => (
          <li key={row.id}>
            <Stack direction="row" sx={{ alignItems: 'center', gap: 1, mb: 1 }}>
              <Chip label={`#${row.orderPosition}`} />
              <Typography variant="h5" component="h3" sx={{ overflowWrap: 'anywhere' }}>
                {row.rider.name || t('common:unknown', 'Unknown')}
              </Typography>
              {row.riderNumber && <Chip label={row.riderNumber} />}
            </Stack>
            <Stack direction="row" sx={{ flexWrap: 'wrap', columnGap: 1.25, rowGap: 0.5 }}>
              <Baseline
                icon={<Timer />}
                name={t('riderManagement.avgLapTime', 'Dry Lap Time')}
                value={`${text(row.averageLapTimeMs / 1000, 1)}s`}
              />
              <Baseline
                icon={<Schedule />}
                name={t('riderManagement.stamina', 'Stamina (minutes)')}
                value={`${row.stintDurationMinutes}min`}
              />
              <Baseline
                icon={<LocalGasStation />}
                name={t('riderManagement.fuelConsumption', 'Fuel Consumption')}
                value={`${text(row.fuelConsumptionL100km)}L/100km`}
              />
            </Stack>
          </li>
        ))}
      </Box>
    </Panel>
  )
}

type BaselineProps = { icon: ReactNode; name: string; value: string }

/**
 * The name is not printed beside the value but set as the title, which browsers show on hover.
 */
const Baseline = ({ icon, name, value }: BaselineProps) => (
  <Typography component="span" className="num" title={name} sx={figure}>
    {icon}
    {value}
  </Typography>
)

/**
 * Columns are at least 230px wide and share what is left: 500px with a gap of 16px hold two
 * columns of 242px. The inner min() lets a column shrink with a container narrower than 230px,
 * where it would otherwise overflow.
 */
const list = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(230px, 100%), 1fr))',
  gap: 2,
  m: 0,
  p: 0,
  listStyle: 'none',
}
const figure = {
  display: 'inline-flex',
  alignItems: 'center',
  gap: 0.5,
  fontSize: 13,
  '& svg': { fontSize: 16, color: 'text.secondary' },
}
