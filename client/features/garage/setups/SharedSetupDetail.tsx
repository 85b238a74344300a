/*
 * Shows one shared setup, chosen by the id in the address. The outer component deals with loading
 * and failure, and the inner one draws the header, the details and the edit form once there is
 * data. The edit button opens the form through the dialog state, and a save may lead on to another
 * address.
 */
import Edit from '@mui/icons-material/Edit'
import Person from '@mui/icons-material/Person'
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import type { Setup } from '@/contract/setups'
import type { Shared } from '@/contract/sharing'
import { useSharedMotorcycles } from '../motorcyclesService'
import { personName } from '../owners'
import { SetupFormGlass } from '../SetupFormGlass'
import { canEditSharedSetup, useSharedSetup } from '../setupService'
import { SetupDetailView } from './SetupDetailView'
import { ArchivedWarning, SetupReadFailure } from './setupNotices'
import { makeAndModel } from './sheet'
import { useSetupDialog } from './useSetupDialog'

/** A rider's sheet as his mechanic reads it. */
export default function SharedSetupDetail() {
  const { id } = useParams()
  const setup = useSharedSetup(id)
  // Both checks must come before the last return, which relies on `data` being there.
  if (setup.isPending) return <LoadingState />
  if (setup.isError) return <SetupReadFailure error={setup.error} onRetry={setup.refetch} />
  return <Detail setup={setup.data} />
}

/**
 * Kept apart from the reading component because its hooks may not follow an early return.
 */
function Detail({ setup }: { setup: Shared<Setup> }) {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const userId = useAppSelector(selectUser)?.id
  const motorcycles = useSharedMotorcycles()
  const dialog = useSetupDialog()
  const { rider, isArchived } = setup
  // Archiving outweighs the permission: a setup the mechanic could otherwise edit loses its button
  // once it is archived.
  const canEdit = canEditSharedSetup(setup, userId) && !isArchived

  return (
    <>
      <PageHeader
        title={setup.name}
        subtitle={makeAndModel(setup)}
        actionButton={
          canEdit
            ? {
                text: t('detailPage.editButton', 'Edit Setup'),
                variant: 'outlined',
                icon: <Edit />,
                onClick: () => dialog.edit(setup),
              }
            : undefined
        }
      >
        {rider && (
          <Chip
            variant="outlined"
            icon={<Person />}
            label={t('dataSharing:sharedBy', 'Shared by {{name}}', { name: personName(rider) })}
          />
        )}
      </PageHeader>
      {isArchived && <ArchivedWarning />}
      <SetupDetailView setup={setup} />
      <SetupFormGlass
        {...dialog.props}
        sharedMotorcycles={motorcycles.data ?? []}
        onSubmitSuccess={(stored) => {
          // A save can return a record with another id. If `a` is open and `b` comes back, the
          // page moves to `b`, and `replace` keeps the Back button from returning to `a`.
          if (stored.id !== setup.id)
            void navigate(`/shared/setups/${stored.id}`, { replace: true })
        }}
      />
    </>
  )
}
