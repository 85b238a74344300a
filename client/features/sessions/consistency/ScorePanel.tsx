/*
 * Presents the result as a score with a bar, a rating, key figures and a verdict in words. All
 * numbers come ready from computeConsistency; this code only rounds, formats and colours them. The
 * hint and the verdict depend on weather and session type, so they appear only with contextual
 * scoring. The only state is whether the explanation dialog is open.
 */
import HelpOutlineIcon from '@mui/icons-material/HelpOutlineOutlined'
import InfoOutlinedIcon from '@mui/icons-material/InfoOutlined'
import { Alert, Box, Chip, IconButton, LinearProgress, Tooltip, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { SessionKind } from '@/contract/consistency'
import type { ConsistencyResult } from './computeConsistency'
import { ConsistencyExplanationDialog } from './ConsistencyExplanationDialog'
import { ratingColours, useRatingName } from './useRatingName'
import { useSessionWords } from './useSessionWords'

/**
 * isContextual must match the options the result was computed with, or the hint and the verdict
 * would not fit the score.
 */
type Props = { session: SessionKind; result: ConsistencyResult; isContextual: boolean }

/** Thresholds of the score, which differ from those of the rating. */
function scoreColour(score: number) {
  // Tested from the top down, so each step needs only its lower bound: 96 gives success, 80 info,
  // 55 warning and 20 error. The chip beside the number is coloured by rating instead, so the two
  // colours can differ.
  if (score >= 90) return 'success'
  if (score >= 75) return 'info'
  return score >= 50 ? 'warning' : 'error'
}

export function ScorePanel({ session, result, isContextual }: Props) {
  const { t } = useTranslation('analytics')
  const nameOf = useRatingName()
  // These forms of the words are meant to stand within a sentence, as in the hint below.
  const { typeInside, conditionInside } = useSessionWords(session)
  const [isExplaining, setIsExplaining] = useState(false)
  const { score, rating, outlierIndices } = result
  const colour = scoreColour(score)
  // Used twice, as the tooltip and as the accessible title of the icon. The icon has a tabIndex so
  // that the hint can be reached by keyboard.
  const hint = t(
    'consistency.contextualTooltip',
    'Score is adjusted based on {{condition}} conditions and {{type}} session type',
    { condition: conditionInside, type: typeInside },
  )
  // Serves as the visible caption and as the name of the progress bar, so the two cannot drift
  // apart.
  const scoreName = t('consistency.score', 'Consistency Score')
  // The number is rounded for display, while the bar gets the exact score on its default scale of
  // 0 to 100. The large number is a div, so that it looks like a heading without being one.
  return (
    <Panel
      title={t('consistency.title', 'Consistency Analysis')}
      action={
        isContextual && (
          <Tooltip title={hint}>
            <InfoOutlinedIcon color="action" tabIndex={0} titleAccess={hint} />
          </Tooltip>
        )
      }
    >
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.5 }}>
        <Typography color="textSecondary">{scoreName}</Typography>
        <IconButton
          aria-label={t('consistency.explanationTitle', 'Consistency Score Explained')}
          onClick={() => setIsExplaining(true)}
        >
          <HelpOutlineIcon />
        </IconButton>
      </Box>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 2 }}>
        <Typography variant="h1" component="div" className="num" sx={{ color: `${colour}.main` }}>
          {Math.round(score)}
        </Typography>
        <Chip label={nameOf(rating)} color={ratingColours[rating]} />
      </Box>
      <LinearProgress
        variant="determinate"
        value={score}
        color={colour}
        aria-label={scoreName}
        sx={{ height: 8, borderRadius: 1, mt: 1, mb: 2.5 }}
      />
      <KeyFigures {...result} />
      {isContextual && <Interpretation session={session} rating={rating} />}
      {outlierIndices.length > 0 && (
        <Alert severity="info" sx={{ mt: 1.5 }}>
          {t(
            'consistency.outliersDetected',
            '{{count}} outlier laps detected. These may be due to traffic, mistakes, or pit stops.',
            { count: outlierIndices.length },
          )}
        </Alert>
      )}
      <ConsistencyExplanationDialog open={isExplaining} onClose={() => setIsExplaining(false)} />
    </Panel>
  )
}

/**
 * The lap count covers the whole session, including laps that were left out of the score.
 */
function KeyFigures({ cv, stdDev, outlierIndices, lapCount }: ConsistencyResult) {
  const { t, i18n } = useTranslation('analytics')
  const isPhone = useIsPhone()
  // Fixes two decimals, so 0.7774 is written as 0.78 and 5 as 5.00 in English. The value is
  // already in percent, so the sign is appended; the percent style would multiply it by 100 again.
  const twoDigits = new Intl.NumberFormat(i18n.language, {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  })
  return (
    <StatGrid columns={isPhone ? 2 : 4}>
      <StatItem
        label={t('consistency.cv', 'Coefficient of Variation')}
        value={`${twoDigits.format(cv)}%`}
      />
      <StatItem
        label={t('consistency.stdDev', 'Standard Deviation')}
        value={formatLapTime(Math.round(stdDev), i18n.language)}
      />
      <StatItem label={t('consistency.outliers', 'Outliers')} value={outlierIndices.length} />
      <StatItem label={t('consistency.laps', 'Laps')} value={lapCount} />
    </StatGrid>
  )
}

/**
 * Puts the rating into a sentence about this kind of session. A dry practice rated poor reads as
 * below average consistency for practice in dry conditions.
 */
function Interpretation({
  session,
  rating,
}: { session: SessionKind } & Pick<ConsistencyResult, 'rating'>) {
  const { t } = useTranslation('analytics')
  // Fills the placeholders of all four texts. The hook inside the object still runs on each
  // render, as the rules of hooks demand.
  const words = {
    type: useSessionWords(session).typeInside,
    condition: session.isWet
      ? t('consistency.inWetConditions', 'in wet conditions')
      : t('consistency.inDryConditions', 'in dry conditions'),
  }
  // All four texts are translated, then one is picked by rating. A rating without an entry here
  // would fail the type check at the lookup.
  const texts = {
    excellent: t(
      'consistency.interpretation.excellent',
      'Exceptional consistency for {{type}} {{condition}}. Professional level performance!',
      words,
    ),
    good: t(
      'consistency.interpretation.good',
      'Good consistency for {{type}} {{condition}}. Above average performance.',
      words,
    ),
    average: t(
      'consistency.interpretation.average',
      'Average consistency for {{type}} {{condition}}. Room for improvement.',
      words,
    ),
    poor: t(
      'consistency.interpretation.poor',
      'Below average consistency for {{type}} {{condition}}. Focus on smooth, repeatable laps.',
      words,
    ),
  }
  // ratingColours sets the severity here and the chip colour above, so its values must be names
  // that both components accept.
  return (
    <Alert severity={ratingColours[rating]} sx={{ mt: 2 }}>
      {texts[rating]}
    </Alert>
  )
}
