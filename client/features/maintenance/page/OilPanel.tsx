/*
 * Shows how much of the oil change interval is used up, as a bar with the distance left or overdue
 * and the day of the last service. The data comes from one query per motorcycle, and the figures
 * are derived from it on each render. A placeholder stands in while it loads, and nothing is drawn
 * if there is no remaining distance to show.
 */
import Warning from '@mui/icons-material/WarningAmber'
import { Alert, LinearProgress, Skeleton, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { Panel } from '@/client/ui/screen/Panel'
import { isPending } from '@/client/ui/loading/queryState'
import { useNextOilService } from '../maintenanceRecordService'

/** Red in the last tenth of the interval and after it, amber in the tenth before. */
const colourOf = (percentageLeft: number) =>
  percentageLeft <= 10 ? 'error' : percentageLeft <= 20 ? 'warning' : 'primary'

/** Distance to the next oil change; hidden if unknown. */
export function OilPanel({ motorcycleId }: { motorcycleId: string }) {
  const { t, i18n } = useTranslation('maintenance')
  const reads = useNextOilService(motorcycleId)
  const { data } = reads
  // Must come before the check for data, or the panel would be missing during loading and push the
  // records down when it appears.
  if (isPending(reads)) return <Skeleton variant="rounded" height={108} sx={{ mb: 2 }} />
  // Also covers a read that ended without data, so the page goes on without this panel.
  if (!data?.remaining) return null

  // A negative distance means overdue. The percentage is the share of the interval still left, not
  // the share used.
  const { distance: left, unit, percentage } = data.remaining
  // The sign is dropped because the text says overdue or remaining: -120.46 becomes 120.5 in an
  // English interface.
  const distance = Math.abs(left).toLocaleString(i18n.language, { maximumFractionDigits: 1 })
  const title = t('oilService.title', 'Oil Service Status')
  // With 15 left this reads 85% used. It isn't capped, so -5 reads 105%, while the bar below is
  // clamped to 0 to 100.
  const used = t('oilService.percentage', '{{percent}}% used', {
    percent: Math.round(100 - percentage),
  })
  const day = data.last_service.date
  // The alert covers more than 0 and up to 20 percent left. At 0 or below it is gone, as "due
  // soon" would no longer fit.
  return (
    <Panel
      title={title}
      sx={{ mb: 2 }}
      action={
        <Typography className="num" sx={{ fontWeight: 700 }}>
          {left < 0
            ? t('oilService.overdue', '{{distance}} {{unit}} overdue', { distance, unit })
            : t('oilService.remaining', '{{distance}} {{unit}} remaining', { distance, unit })}
        </Typography>
      }
    >
      <LinearProgress
        variant="determinate"
        aria-label={title}
        color={colourOf(percentage)}
        value={Math.min(100, Math.max(0, 100 - percentage))}
        sx={{ height: 8, borderRadius: 4 }}
      />
      <Stack direction="row" sx={facts}>
        <span>{used}</span>
        <span>
          {t('oilService.lastService', 'Last Service')}:{' '}
          {day ? formatDay(day, i18n.language) : t('common:value.notAvailable', 'Not available')}
        </span>
      </Stack>
      {percentage > 0 && percentage <= 20 && (
        <Alert severity="warning" icon={<Warning fontSize="inherit" />} sx={{ mt: 1.5 }}>
          {t('oilService.warning', 'Oil service due soon!')}
        </Alert>
      )}
    </Panel>
  )
}

/**
 * Lets the two facts wrap onto separate lines on narrow screens.
 */
const facts = {
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  columnGap: 2,
  mt: 1,
  color: 'text.secondary',
}
