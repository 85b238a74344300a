/*
 * Shows how far a race is from its plan as a headline, a bar and a signed figure. All three derive
 * from the one `deviation` prop, and `memo` skips rendering while that number stays the same.
 */
import { Box, Typography } from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { numberText } from '@/client/ui/formats/unitFormatters'
import { signed } from '../signed'

/** Minutes ahead of the plan; negative if the race is behind it. */
export const DeviationGauge = memo(function DeviationGauge({ deviation }: { deviation: number }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const text = (value: number) => numberText(value, i18n.language, { least: 1, most: 1 })
  // Unsigned, because the headline says the direction in words: −3.26 becomes "3.3 min behind
  // plan" in English.
  const minutes = text(Math.abs(deviation))
  // Less than half a minute either way counts as on pace; exactly 0.5 is already ahead. The signed
  // figure at the bottom still shows small deviations such as 0.3.
  const state = Math.abs(deviation) < 0.5 ? 'onPace' : deviation > 0 ? 'ahead' : 'behind'
  const color = colours[state]
  const headlines = {
    onPace: t('live.onPace', 'On Pace'),
    ahead: t('live.aheadOfPlan', '{{minutes}} min ahead of plan', { minutes }),
    behind: t('live.behindPlan', '{{minutes}} min behind plan', { minutes }),
  }
  // Maps −10 to +10 minutes onto 0 to 100 percent. On plan gives 50, right at the middle mark, and
  // 2.5 ahead gives (12.5 / 20) × 100 = 62.5. Values outside are clamped first, so −14 gives 0
  // rather than a negative width.
  const filled = ((Math.min(10, Math.max(-10, deviation)) + 10) / 20) * 100
  return (
    <>
      <Typography variant="h2" component="p" sx={{ color, fontSize: headlineSize, mb: 1.5 }}>
        {headlines[state]}
      </Typography>
      <Box sx={ends} aria-hidden>
        <span>−10min</span>
        <span>{headlines.onPace}</span>
        <span>+10min</span>
      </Box>
      <Box sx={bar} aria-hidden>
        <Box sx={{ width: `${filled}%`, height: '100%', bgcolor: color }} />
      </Box>
      <Box sx={{ ...ends, fontSize: '0.875rem', mt: 0.75 }}>
        <span>{t('live.totalDeviation', 'Total Deviation')}</span>
        <Box component="span" className="num" sx={{ color, fontWeight: 600 }}>
          {deviation === 0 ? text(0) : signed(deviation, 1, i18n.language)}{' '}
          {t('createRace.minutes', 'min')}
        </Box>
      </Box>
    </>
  )
})

/**
 * Theme palette paths, which work for both `color` and `bgcolor` in `sx`. The keys must match the
 * values of `state`.
 */
const colours = { onPace: 'info.main', ahead: 'success.main', behind: 'error.main' }
const headlineSize = { xs: '2.25rem', sm: '2.5rem', lg: '2.125rem' }
const ends = {
  display: 'flex',
  justifyContent: 'space-between',
  color: 'text.secondary',
  fontSize: '0.8125rem',
}
/** The mark in the middle stands for the plan. */
const bar = {
  position: 'relative',
  height: 12,
  mt: 0.5,
  overflow: 'hidden',
  border: '1px solid var(--edge)',
  borderRadius: 6,
  bgcolor: '#fff',
  '&::after': {
    content: '""',
    position: 'absolute',
    inset: '0 auto 0 calc(50% - 1px)',
    width: 3,
    bgcolor: 'var(--navy-900)',
  },
}
