/*
 * Shows tips that suit the current training phase, each as a tinted card with a link that puts the
 * tip's own text to the coach. The phase arrives as a plain string and is first matched against
 * the keys of `phases`. That match then selects the tips, the chip label and the colour together,
 * or the general set if it fails.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { TrainingPhaseName } from '@/contract/raceReady'
import { inkOf, phases, tintOf } from '../phases'
import { CoachLink } from './CoachLink'

/** Tips for each phase with an icon; `general` is the fallback. */
const tips: Record<TrainingPhaseName | 'general', Record<string, string>> = {
  base: { aerobicEngine: '🫀', structural: '🏗️', mobilityRamp: '🧘' },
  build: { progressiveOverload: '📈', hiitStart: '⚡', neckGripRamp: '💪' },
  taper: { reduceVolume: '📉', mobilityFocus: '🧘', noNewStress: '⚠️' },
  race_week: { carbLoading: '🍝', preHydrate: '💧', sleepPriority: '😴', visualization: '🧠' },
  recovery: { activeOnly: '🚶', refuel: '💧', review: '📋' },
  general: { heartRate: '❤️', gripStrength: '💪', hydration: '💧', neckTraining: '🏋️' },
}

export function PhaseInsights({ phase }: { phase: string | undefined }) {
  const { t } = useTranslation('raceReady')
  // Comparing with the table's own keys narrows the string to a phase name without a cast. An
  // undefined or unknown phase finds nothing.
  const known = Object.keys(phases).find((name): name is TrainingPhaseName => name === phase)
  const label = known ? t(`phases.${known}`) : t('insights.generalLabel', 'General')
  // `phases` has no general entry, so the general tips borrow the colour of `base`.
  const { colour } = phases[known ?? 'base']
  return (
    <Panel title={t('insights.title', 'Insights')}>
      <Box sx={grid}>
        {Object.entries(tips[known ?? 'general']).map(([key, icon]) => {
          // The same text is the visible tip and the question passed to the coach.
          const text = t(`insights.${known ?? 'general'}.${key}`)
          return (
            <Stack
              key={key}
              sx={{ gap: 0.75, p: 1.5, borderRadius: 2, bgcolor: tintOf(colour, 6) }}
            >
              <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
                <span aria-hidden>{icon}</span>
                <Chip
                  size="small"
                  label={label}
                  sx={{ color: inkOf(colour), bgcolor: tintOf(colour, 12) }}
                />
              </Stack>
              <Typography>{text}</Typography>
              <CoachLink question={text} label={t('plan.askCoach', 'Ask Coach')} />
            </Stack>
          )
        })}
      </Box>
    </Panel>
  )
}

const grid = {
  display: 'grid',
  gap: 1.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
}
