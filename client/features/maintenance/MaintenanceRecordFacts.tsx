import { Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/calendarDay'
import { CardRow } from '@/client/ui/CardRow'
import { formatCurrency } from '@/client/ui/currencyFormat'
import { Panel } from '@/client/ui/Panel'
import { formatDistance } from '@/client/ui/unitFormatters'
import { useUnits } from '@/client/ui/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { TypeChip } from './MaintenanceRecordList'

type Props = { record: MaintenanceRecord; onClose: () => void }

/** One job to look at, with the parts it took. */
export function MaintenanceRecordFacts({ record, onClose }: Props) {
  const { t, i18n } = useTranslation('maintenance')
  const { distanceUnit, displayCurrency } = useUnits()
  const { date, odometer, serviceProvider, cost, description, sparePartUsages } = record
  return (
    <Panel
      title={<TypeChip type={record.type} />}
      action={
        <Button variant="outlined" onClick={onClose}>
          {t('common:button.close', 'Close')}
        </Button>
      }
    >
      <CardRow label={t('form.labelDate', 'Date')} value={formatDay(date, i18n.language)} />
      {!!odometer && (
        <CardRow
          label={t('form.labelOdometer', 'Odometer')}
          value={formatDistance(odometer, distanceUnit, i18n.language)}
        />
      )}
      {serviceProvider && (
        <CardRow
          label={t('form.labelServiceProvider', 'Service Provider')}
          value={serviceProvider}
        />
      )}
      {typeof cost === 'number' && (
        <CardRow
          label={t('form.labelCost', 'Cost')}
          value={formatCurrency(cost, displayCurrency)}
        />
      )}
      {sparePartUsages.map(({ id, quantity, sparePart }) => (
        <CardRow key={id} label={sparePart.name} value={`× ${quantity}`} />
      ))}
      {description && (
        <Typography sx={{ mt: 1.5, whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
          {description}
        </Typography>
      )}
    </Panel>
  )
}
