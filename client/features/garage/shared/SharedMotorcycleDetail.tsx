/*
 * Loads one shared motorcycle by the id in the route and shows its facts and maintenance records
 * in two tabs. The permissions that come with the motorcycle decide whether there is an edit
 * button, whether the parts appear and whether the records can be read or written. The skeleton,
 * the refusal message and the owner chip are exported because the edit screen uses them too.
 */
import Edit from '@mui/icons-material/Edit'
import { Chip, Tab, Tabs } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { MotorcycleRecords } from '@/client/features/maintenance/MotorcycleRecords'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { PageHeader } from '@/client/ui/PageHeader'
import { SkeletonLoader } from '@/client/ui/SkeletonLoader'
import type { SharedMotorcycle } from '@/contract/sharing'
import { FactColumns, MotorcycleDetails, MotorcycleParts } from '../motorcycles/MotorcycleFacts'
import { motorcycleName } from '../motorcycleName'
import { useSharedMotorcycle } from '../motorcyclesService'

/** A rider's motorcycle as his mechanic sees it, with what he was let do. */
export default function SharedMotorcycleDetail() {
  const { id } = useParams()
  const motorcycle = useSharedMotorcycle(id)
  // Pending and error have to be ruled out first; only then is the data certain to be defined for
  // Detail, which can use it without checks.
  if (motorcycle.isPending) return <SharedSkeleton />
  if (motorcycle.isError)
    return <ErrorAlert error={motorcycle.error} onRetry={motorcycle.refetch} />
  return <Detail motorcycle={motorcycle.data} />
}

export const SharedSkeleton = () => (
  <>
    <SkeletonLoader variant="rectangular" height={60} />
    <SkeletonLoader variant="rectangular" height={400} sx={{ mt: 2 }} />
  </>
)

function Detail({ motorcycle }: { motorcycle: SharedMotorcycle }) {
  const { t } = useTranslation('motorcycles')
  const [tab, setTab] = useState<'details' | 'maintenance'>('details')
  // Without a permissions object both flags are undefined, which counts as not allowed.
  const { canWriteGarage, canAddMaintenance } = motorcycle.mechanicPermissions ?? {}
  // Tests for undefined only, so a chain that is present but null still counts as seeing the
  // garage.
  const seesGarage = motorcycle.chain !== undefined // else there are only names and the reading
  const editButton = {
    text: t('detailTabs.buttonEdit', 'Edit'),
    icon: <Edit />,
    component: Link,
    to: `/shared/motorcycles/${motorcycle.id}/edit`,
  }

  // Seeing the garage without canAddMaintenance gives read-only records, and canAddMaintenance
  // alone is enough to open them. Each tab's content is mounted only while its tab is chosen, so
  // local state inside it is lost on switching.
  return (
    <>
      <PageHeader
        title={motorcycleName(motorcycle)}
        actionButton={canWriteGarage ? editButton : undefined}
      >
        <OwnerChip motorcycle={motorcycle} />
      </PageHeader>
      <Tabs
        value={tab}
        onChange={(_event, next: typeof tab) => setTab(next)}
        aria-label="Motorcycle detail tabs"
        sx={{ mb: 2 }}
      >
        <Tab value="details" label={t('detailTabs.tabDetails', 'Details')} />
        <Tab value="maintenance" label={t('detailTabs.tabMaintenance', 'Maintenance Records')} />
      </Tabs>
      {tab === 'details' && (
        <FactColumns>
          <MotorcycleDetails motorcycle={motorcycle} />
          {seesGarage && <MotorcycleParts motorcycle={motorcycle} />}
        </FactColumns>
      )}
      {tab === 'maintenance' &&
        (seesGarage || canAddMaintenance ? (
          <MotorcycleRecords motorcycleId={motorcycle.id} canWrite={!!canAddMaintenance} />
        ) : (
          <PermissionDenied />
        ))}
    </>
  )
}

/**
 * Passes a translated text instead of a caught error, and no onRetry, as nothing was requested
 * here that could be repeated.
 */
export function PermissionDenied() {
  const { t } = useTranslation('dataSharing')
  return (
    <ErrorAlert
      error={t('permissionDenied', "You don't have permission to access this resource")}
    />
  )
}

/**
 * Renders nothing when the motorcycle comes without its rider.
 */
export function OwnerChip({ motorcycle: { rider } }: { motorcycle: SharedMotorcycle }) {
  const { t } = useTranslation('dataSharing')
  if (!rider) return null
  return (
    <Chip variant="outlined" label={t('sharedBy', 'Shared by {{name}}', { name: rider.name })} />
  )
}
