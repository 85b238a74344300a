/*
 * Lists the lap times behind the score and, with contextual scoring, the limits that were used for
 * the rating. The values come from the computed result, and the only arithmetic here is the range
 * and the rounding.
 */
import { Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { SessionKind } from '@/contract/consistency'
import type { ConsistencyResult } from './computeConsistency'
import { ratingColours, useRatingName } from './useRatingName'
import { useSessionWords } from './useSessionWords'

type Props = { session: SessionKind; result: ConsistencyResult; isContextual: boolean }

export function StatisticsPanel({ session, result, isContextual }: Props) {
  const { t, i18n } = useTranslation('analytics')
  // The mean can have a fraction, so each time is rounded to whole milliseconds first.
  const time = (lapMs: number) => formatLapTime(Math.round(lapMs), i18n.language)
  // Best and worst lap come only from the laps that count. If those run from 94_000 to 96_000, the
  // range is 2_000, even when an excluded out lap took 120_000.
  const { mean, bestLap, worstLap, thresholds } = result
  return (
    <Panel title={t('consistency.detailedStats', 'Detailed Statistics')}>
      <CardRow label={t('consistency.meanLap', 'Mean Lap Time')} value={time(mean)} />
      <CardRow label={t('consistency.fastestLap', 'Fastest Lap')} value={time(bestLap)} />
      <CardRow label={t('consistency.slowestLap', 'Slowest Lap')} value={time(worstLap)} />
      <CardRow
        label={t('consistency.lapRange', 'Lap Time Range')}
        value={time(worstLap - bestLap)}
      />
      {isContextual && <Thresholds session={session} thresholds={thresholds} />}
    </Panel>
  )
}

/**
 * The limits are read from the result and not repeated here, so they follow the weather and type
 * that were rated.
 */
function Thresholds({
  session,
  thresholds,
}: { session: SessionKind } & Pick<ConsistencyResult, 'thresholds'>) {
  const { t, i18n } = useTranslation('analytics')
  const nameOf = useRatingName()
  const { type, condition } = useSessionWords(session)
  const number = new Intl.NumberFormat(i18n.language)
  const { excellent, good, average } = thresholds
  // Each limit is the upper end of its band, and the last band reuses the one before it. Limits of
  // 1, 2 and 4 give < 1%, < 2%, < 4% and > 4%. The literal ratings serve as keys for name and
  // colour.
  const bands = [
    { rating: 'excellent', limit: `< ${number.format(excellent)}%` },
    { rating: 'good', limit: `< ${number.format(good)}%` },
    { rating: 'average', limit: `< ${number.format(average)}%` },
    { rating: 'poor', limit: `> ${number.format(average)}%` },
  ] as const
  return (
    <>
      <Typography variant="subtitle2" component="h3" sx={{ mt: 2, mb: 1 }}>
        {t('consistency.thresholds', 'CV Thresholds for {{condition}} {{type}}', {
          condition,
          type,
        })}
      </Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {bands.map(({ rating, limit }) => (
          <Chip key={rating} label={`${nameOf(rating)}: ${limit}`} color={ratingColours[rating]} />
        ))}
      </Stack>
    </>
  )
}
