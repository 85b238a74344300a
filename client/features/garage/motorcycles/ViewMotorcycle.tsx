import Edit from '@mui/icons-material/Edit'
import { Alert, Box, Button, Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate, useParams } from 'react-router'
import { useNextOilService } from '@/client/features/maintenance/maintenanceRecordService'
import { MotorcycleRecords } from '@/client/features/maintenance/MotorcycleRecords'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import type { NextOilService } from '@/contract/maintenance'
import { motorcycleName } from '../motorcycleName'
import { useMotorcycle } from '../motorcyclesService'
import { FactColumns, MotorcycleDetails, MotorcycleParts } from './MotorcycleFacts'
import { oilChip } from './oilChip'

export default function ViewMotorcycle() {
  const { t } = useTranslation('motorcycles')
  const { id } = useParams()
  const motorcycle = useMotorcycle(id)
  const oil = useNextOilService(id)

  if (motorcycle.isPending || oil.isPending) return <LoadingState />
  if (motorcycle.isError || oil.isError) return <Failure error={motorcycle.error ?? oil.error} />

  const { remaining }: Partial<NextOilService> = oil.data
  return (
    <Box className="view-motorcycle-glass-container">
      <PageHeader
        title={motorcycleName(motorcycle.data)}
        actionButton={{
          text: t('detailTabs.buttonEdit', 'Edit'),
          variant: 'outlined',
          icon: <Edit />,
          component: Link,
          to: `/motorcycles/${id}/edit`,
        }}
      />
      <FactColumns>
        <MotorcycleDetails
          motorcycle={motorcycle.data}
          oilService={
            remaining ? (
              <OilChip remaining={remaining} />
            ) : (
              t('common:value.notAvailable', 'Not available')
            )
          }
        />
        <MotorcycleParts motorcycle={motorcycle.data} />
      </FactColumns>
      <MotorcycleRecords motorcycleId={motorcycle.data.id} canView />
    </Box>
  )
}

function OilChip({ remaining }: { remaining: NextOilService['remaining'] }) {
  const { t } = useTranslation('motorcycles')
  const { text, values, color } = oilChip(remaining)
  const label =
    text === 'overdue'
      ? t('oilStatus.overdue', 'Overdue by {{distance}} {{unit}}', values)
      : t('oilStatus.dueIn', 'Due in {{distance}} {{unit}}', values)
  return <Chip label={label} color={color} />
}

function Failure({ error }: { error: Error | null }) {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const page = t('nav.motorcycles', 'Motorcycles')
  return (
    <Alert
      severity="error"
      action={
        <Button color="error" onClick={() => void navigate('/motorcycles')}>
          {t('button.backTo', 'Back to {{page}}', { page })}
        </Button>
      }
    >
      {error?.message || t('error.failedToLoad', 'Failed to load data')}
    </Alert>
  )
}
