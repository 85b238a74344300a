/*
 * Lists the jobs of a planned pit stop as icons with short labels, one for each flag that is set.
 * It also supplies the label element and text styles that the next step and the rider selection
 * use, so a change of size here affects those as well.
 */
import Build from '@mui/icons-material/Build'
import DonutLarge from '@mui/icons-material/DonutLarge'
import LocalGasStation from '@mui/icons-material/LocalGasStation'
import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { PlannedPitStop } from '@/contract/enduranceRaces'

/** Planned work of a pit stop, such as fuel and tires. */
export function PlannedWork({ stop }: { stop: PlannedPitStop }) {
  const { t } = useTranslation('enduranceRaces')
  // A stop with none of these flags leaves an empty row, without a text in its place.
  return (
    <Box sx={factLine}>
      {stop.isRefueling && (
        <Fact icon={<LocalGasStation />}>{t('live.refueling', 'Refueling')}</Fact>
      )}
      {stop.isFrontTireChange && (
        <Fact icon={<DonutLarge />}>{t('live.frontTire', 'Front Tire')}</Fact>
      )}
      {stop.isRearTireChange && (
        <Fact icon={<DonutLarge />}>{t('live.rearTire', 'Rear Tire')}</Fact>
      )}
      {stop.isBrakePadsChange && (
        <Fact icon={<Build />}>{t('live.brakeService', 'Brake Service')}</Fact>
      )}
    </Box>
  )
}

export const Fact = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <Typography component="span" sx={{ ...strong, display: 'flex', alignItems: 'center', gap: 0.75 }}>
    {icon}
    {children}
  </Typography>
)

/**
 * Wraps on narrow screens, with a smaller gap between lines than between facts.
 */
export const factLine = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: { xs: 1.25, lg: 2 },
  rowGap: 0.5,
}
export const strong = { fontSize: { xs: '1rem', lg: '1.25rem' }, fontWeight: 600 }
