/*
 * Shows three training figures for the week: exercises done out of those planned, consistency and
 * streak. The last two become a placeholder when there is nothing to count yet, and the streak's
 * unit moves into its label on phones.
 */
import { useTranslation } from 'react-i18next'
import { Figures } from '@/client/ui/figures/Figures'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { TrainingStats } from '@/contract/raceReady'

export function WeeklyStats({ stats }: { stats: TrainingStats }) {
  const { t } = useTranslation('raceReady')
  const { completedThisWeek, totalThisWeek, consistencyPercent, streakWeeks } = stats
  // True only when all three are zero. With 0 of 5 exercises done and no history, the total of 5
  // is enough to show "0%" and "0" instead of dashes.
  const isEmpty = !totalThisWeek && !consistencyPercent && !streakWeeks
  const nothing = t('stats.empty', '—')
  const streak = t('stats.streak', 'Streak')
  const unit = isEmpty ? undefined : t('stats.streakUnit', 'weeks ≥50%')
  const isPhone = useIsPhone() // there the figures have no second line
  return (
    <Figures
      figures={[
        {
          label: t('stats.completedThisWeek', 'Exercises this week'),
          value: `${completedThisWeek}/${totalThisWeek}`,
        },
        {
          label: t('stats.consistency', 'Consistency (last 8 weeks)'),
          value: isEmpty ? nothing : `${consistencyPercent}%`,
        },
        {
          label: isPhone && unit ? `${streak} (${unit})` : streak,
          value: isEmpty ? nothing : String(streakWeeks),
          note: unit,
          noteColor: 'text.secondary',
        },
      ]}
    />
  )
}
