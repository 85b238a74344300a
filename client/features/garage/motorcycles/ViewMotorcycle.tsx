/*
 * Shows one motorcycle, found by the id in the route. A single read from `useAnyMotorcycle` feeds
 * the title, the rider chip, the edit button and `Screen`, which hands the stored record to the
 * function given as its child. The permissions on that record then decide which sections appear.
 * `OilChip` runs a query of its own, and it is mounted only where the records may be seen, so the
 * query does not start for a mechanic without that right.
 */
import Edit from '@mui/icons-material/Edit'
import { Chip, Skeleton } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { useNextOilService } from '@/client/features/maintenance/maintenanceRecordService'
import { MotorcycleRecords } from '@/client/features/maintenance/MotorcycleRecords'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import { motorcycleName } from '../motorcycleName'
import { useAnyMotorcycle } from '../motorcyclesService'
import { mayEditMotorcycle } from './mayEditMotorcycle'
import { FactColumns, MotorcycleDetails, MotorcycleParts } from './MotorcycleFacts'
import { oilChip } from './oilChip'

/** Details and maintenance records of a motorcycle, for its rider and mechanics. */
export default function ViewMotorcycle() {
  const { t } = useTranslation('motorcycles')
  const { id } = useParams()
  const reads = useAnyMotorcycle(id)
  // Undefined as long as there is no data, so the title falls back to a general word and no edit
  // button is offered.
  const motorcycle = reads.data

  return (
    <Screen
      title={motorcycle ? motorcycleName(motorcycle) : t('common:nav.motorcycle', 'Motorcycle')}
      aside={<RiderChip rider={motorcycle?.rider} />}
      actionButton={
        motorcycle && mayEditMotorcycle(motorcycle)
          ? {
              text: t('detailTabs.buttonEdit', 'Edit'),
              variant: 'outlined',
              icon: <Edit />,
              component: Link,
              to: 'edit',
            }
          : undefined
      }
      reads={reads}
    >
      {(stored) => {
        const { mechanicPermissions: may } = stored
        const seesGarage = stored.chain !== undefined // without access to the garage, the server sends only names and the odometer
        // A record without `mechanicPermissions` counts as the user's own and hides nothing. On a
        // shared one, either of the two permissions is enough to see the records, but writing them
        // takes `canAddMaintenance`.
        const seesRecords = !may || !!may.allowGarage || !!may.canAddMaintenance
        return (
          <>
            <FactColumns>
              <MotorcycleDetails
                motorcycle={stored}
                oilService={seesRecords && <OilChip motorcycleId={stored.id} />}
              />
              {seesGarage && <MotorcycleParts motorcycle={stored} />}
            </FactColumns>
            {seesRecords && (
              <MotorcycleRecords
                motorcycleId={stored.id}
                canWrite={!stored.isArchived && (!may || !!may.canAddMaintenance)}
                canView
              />
            )}
          </>
        )
      }}
    </Screen>
  )
}

/** Distance to the next oil change; hidden if unknown. */
function OilChip({ motorcycleId }: { motorcycleId: string }) {
  const { t } = useTranslation('motorcycles')
  const { data, isPending } = useNextOilService(motorcycleId)
  if (isPending) return <Skeleton width={96} />
  // `remaining` is an object, so a distance of 0 passes this check and reads "Overdue by 0 km".
  if (!data?.remaining) return t('common:value.notAvailable', 'Not available')
  const { text, values, color } = oilChip(data.remaining)
  // `text` only selects one of the two translations; it is not shown itself.
  const label =
    text === 'overdue'
      ? t('oilStatus.overdue', 'Overdue by {{distance}} {{unit}}', values)
      : t('oilStatus.dueIn', 'Due in {{distance}} {{unit}}', values)
  return <Chip label={label} color={color} />
}
