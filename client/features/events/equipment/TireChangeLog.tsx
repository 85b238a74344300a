/*
 * Lists the tires changed during an event, with date, cost and reason. It reads the whole
 * maintenance history of one motorcycle, narrows it to the event's days and splits each
 * description back into change and reason. Nothing is displayed while the records load.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useMotorcycleMaintenanceRecords } from '@/client/features/maintenance/maintenanceRecordService'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { Event } from '@/contract/events'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { readTireChange, tireChangesDuring } from './tireChange'

type Props = { event: Event; motorcycleId: string }

/** Tire changes during the event, from the maintenance records of the motorcycle. */
export function TireChangeLog({ event, motorcycleId }: Props) {
  const { t } = useTranslation('events')
  return (
    <Loaded reads={useMotorcycleMaintenanceRecords(motorcycleId)} skeleton={null}>
      {(records) => {
        // Comes back newest first, and empty for an event without a start date. Returning null
        // then leaves out the heading and the divider too.
        const changes = tireChangesDuring(event, records)
        if (changes.length === 0) return null
        return (
          <Box sx={{ mt: 2.5, pt: 2, borderTop: 1, borderColor: 'divider' }}>
            <Typography variant="subtitle2" component="h3" sx={{ mb: 0.5 }}>
              {t('eventHub.equipment.tireChangeLog', 'Tire Changes During Event')}
            </Typography>
            {changes.map((record) => (
              <Entry key={record.id} record={record} />
            ))}
          </Box>
        )
      }}
    </Loaded>
  )
}

function Entry({ record }: { record: MaintenanceRecord }) {
  const { t, i18n } = useTranslation('events')
  // "Front: A → B | Reason: Worn out" gives the change "Front: A → B" and the reason "Worn out". A
  // description without the reason mark has an undefined reason, and a missing one yields an empty
  // change, so neither shows a reason line.
  const { change, reason } = readTireChange(record.description ?? '')
  return (
    <Box sx={{ py: 1, overflowWrap: 'anywhere' }}>
      <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
        <Typography variant="caption" color="textSecondary">
          {formatDateTime(record.date, i18n.language)}
        </Typography>
        {!!record.cost && record.cost > 0 && <Chip size="small" label={record.cost} />}
      </Stack>
      <Typography>{change}</Typography>
      {reason && (
        <Typography variant="body2" color="textSecondary">
          {`${t('eventHub.equipment.tireChangeReason', 'Reason')}: ${reason}`}
        </Typography>
      )}
    </Box>
  )
}
