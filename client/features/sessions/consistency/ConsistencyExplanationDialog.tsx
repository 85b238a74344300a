/*
 * Shows a dialog with fixed, translated text on how the consistency score is to be read. The
 * caller owns the open state, and nothing here depends on the session or its result. The
 * percentages and scores are literal text, not taken from the scoring code, so a change there does
 * not reach this dialog.
 */
import { Box, Button, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'

/**
 * The dialog never closes itself; it calls onClose and waits for open to become false.
 */
type Props = { open: boolean; onClose: () => void }

/**
 * onClose serves both the dialog itself and the button, so each way of closing ends in the same
 * handler.
 */
export function ConsistencyExplanationDialog({ open, onClose }: Props) {
  // The first namespace is the default for keys without a prefix. The second is named so that the
  // common: key of the button can be found.
  const { t } = useTranslation(['analytics', 'common'])
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('consistency.explanationTitle', 'Consistency Score Explained')}
      actions={<Button onClick={onClose}>{t('common:button.close', 'Close')}</Button>}
    >
      <Typography>
        {t(
          'consistency.explanationIntro',
          'This score (0-100) measures your lap time consistency based on Coefficient of Variation (CV).',
        )}
      </Typography>
      <Heading>{t('consistency.whatIsCV', 'What is CV?')}</Heading>
      <Typography>
        {t('consistency.cvFormula', 'CV = (Standard Deviation / Mean Lap Time) × 100%')}
      </Typography>
      <Typography color="textSecondary">
        {t('consistency.cvMeaning', 'Lower CV = More consistent lap times')}
      </Typography>
      <ScoreBands />
      <Heading>{t('consistency.contextAdjustments', 'Context Adjustments')}</Heading>
      <Points
        texts={[
          t('consistency.wetAdjustment', 'Wet conditions: Thresholds increased by 2-3%'),
          t('consistency.raceAdjustment', 'Race sessions: More lenient than qualifying'),
          t('consistency.practiceAdjustment', 'Practice: Standard thresholds apply'),
        ]}
      />
      <Heading>{t('consistency.proTips', 'Pro Tips')}</Heading>
      <Points
        texts={[
          t('consistency.tip1', 'Exclude first/last laps (out/in laps) for better accuracy'),
          t('consistency.tip2', 'Auto-exclude outliers to focus on representative laps'),
          t('consistency.tip3', 'Wet conditions naturally have higher variation'),
          t('consistency.tip4', 'Professional riders typically achieve CV < 1% in dry qualifying'),
        ]}
      />
      <Typography sx={{ mt: 2, fontStyle: 'italic' }}>
        {t(
          'consistency.explanationNote',
          'Note: Minimum 3 laps required for analysis. More laps provide better statistical reliability.',
        )}
      </Typography>
    </ResponsiveDialog>
  )
}

/**
 * Reads its own translations, so the dialog passes nothing in.
 */
function ScoreBands() {
  const { t } = useTranslation('analytics')
  // Each entry holds a palette name, a range and a score text. The palette name becomes a theme
  // path, such as success.main, and as const keeps it a literal. The range also serves as the
  // React key, so no two bands may share one.
  const bands = [
    ['success', 'CV < 2%', t('consistency.scoreExcellent', 'Score 90-100 (Excellent)')],
    ['info', 'CV 2-5%', t('consistency.scoreGood', 'Score 70-90 (Good)')],
    ['warning', 'CV 5-10%', t('consistency.scoreAverage', 'Score 40-70 (Average)')],
    ['error', 'CV > 10%', t('consistency.scoreNeedsWork', 'Score 10-40 (Needs Work)')],
  ] as const
  return (
    <>
      <Heading>{t('consistency.scoreCalculation', 'Score Calculation')}</Heading>
      <Box component="ul" sx={list}>
        {bands.map(([colour, range, score]) => (
          <Box key={range} component="li" sx={{ color: `${colour}.main` }}>
            {range}: {score}
          </Box>
        ))}
      </Box>
    </>
  )
}

/**
 * Looks like a subtitle but is an h3 in the document, so the sections stay a real outline for
 * screen readers.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <Typography variant="subtitle1" component="h3" sx={{ mt: 2, fontWeight: 500 }}>
    {children}
  </Typography>
)

/**
 * The text itself is the key, so the texts of one list must differ from each other.
 */
const Points = ({ texts }: { texts: string[] }) => (
  <Box component="ul" sx={list}>
    {texts.map((text) => (
      <li key={text}>{text}</li>
    ))}
  </Box>
)

/**
 * Declared below its users, which works because they read it only while rendering, after the
 * module has run.
 */
const list = { m: 0, pl: 2.5 }
