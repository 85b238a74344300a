/*
 * Shows a row of labelled values that cannot be edited, with as many columns as there are facts,
 * so they share one line.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'

/**
 * `label` also serves as the React key, so two facts in one box must not have the same label.
 */
type Props = { facts: { label: string; value: string }[] }

/** Times that were taken when the button was clicked. */
export function ResultBox({ facts }: Props) {
  const { t } = useTranslation('enduranceRaces')
  return (
    <Box sx={{ mb: 2.5, px: 1, py: 1.5, borderRadius: 2, bgcolor: 'var(--navy-50)' }}>
      <Typography variant="caption" component="p" color="textSecondary" sx={{ mb: 1, px: 1 }}>
        {t('live.basicInfo', 'Basic Info (from Pit Lane Mode)')}
      </Typography>
      <StatGrid columns={facts.length}>
        {facts.map((fact) => (
          <StatItem key={fact.label} {...fact} />
        ))}
      </StatGrid>
    </Box>
  )
}
