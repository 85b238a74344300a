/*
 * Counts the ticked items and shows them as a text, a rounded percentage and a bar. The text and
 * the bar both take their numbers from the same calculation.
 */
import { Box, LinearProgress, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** The share of ticked items; `percent` is not rounded. */
export function progressOf(items: { isChecked: boolean }[]) {
  const checked = items.filter(({ isChecked }) => isChecked).length
  const total = items.length
  // An empty list gives 0 here, where 0 / 0 would be NaN. One of four ticked items gives 25.
  return { checked, total, percent: total && (checked / total) * 100 }
}

export function Progress({ items }: { items: { isChecked: boolean }[] }) {
  const { t } = useTranslation('checklists')
  const { checked, total, percent } = progressOf(items)
  const text = t('progressLabel', '{{checked}} of {{total}} items completed', { checked, total })
  return (
    <Box sx={{ mb: 2 }}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', mb: 0.75 }}>
        <Typography>{text}</Typography>
        <Typography className="num" sx={{ fontWeight: 500 }}>
          {Math.round(percent)}%
        </Typography>
      </Stack>
      <ProgressBar items={items} label={text} />
    </Box>
  )
}

type BarProps = { items: { isChecked: boolean }[]; label: string }

export function ProgressBar({ items, label }: BarProps) {
  const { total, percent } = progressOf(items)
  if (total === 0) return null
  // The colour depends on the unrounded value: 299 of 300 items are shown as 100%, but the bar
  // turns green only at 300.
  return (
    <LinearProgress
      variant="determinate"
      value={percent}
      aria-label={label}
      color={percent === 100 ? 'success' : 'primary'}
    />
  )
}
