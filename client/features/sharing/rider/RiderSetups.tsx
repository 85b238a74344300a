/*
 * Lists the setups a rider has shared and lets a mechanic add, edit, duplicate, compare or open
 * them. RiderSetups owns the common state: which setup the form holds, whether the form is open,
 * and a single duplication mutation that it passes to each card. The cards report back through
 * onEdit and the mutation, and otherwise navigate by themselves. The rider's motorcycles are
 * loaded only to work out which of them can take new setups; that result feeds both the add button
 * and the form.
 */
import Add from '@mui/icons-material/Add'
import CompareArrows from '@mui/icons-material/CompareArrows'
import ContentCopy from '@mui/icons-material/ContentCopy'
import Tune from '@mui/icons-material/Tune'
import { Box, Button, CircularProgress } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useSharedMotorcycles } from '@/client/features/garage/motorcyclesService'
import { SetupFormGlass } from '@/client/features/garage/SetupFormGlass'
import {
  creatableFor,
  mayEditSetup,
  setupService,
  useSharedSetups,
} from '@/client/features/garage/setupService'
import { useAppSelector } from '@/client/state/store'
import { CardRow } from '@/client/ui/tables/CardRow'
import { useFailureText } from '@/client/ui/loading/failureText'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Loaded } from '@/client/ui/loading/Loaded'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { Setup } from '@/contract/setups'
import type { Shared } from '@/contract/sharedRecords'
import { ofRider } from './ofRider'

type AnySetup = Shared<Setup>

/** The setups of one rider. New ones belong to the rider. */
export function RiderSetups({ riderId }: { riderId: string }) {
  const { t } = useTranslation('setups')
  const [isOpen, setOpen] = useState(false)
  // null means the form is for a new setup. Closing the form leaves this value as it is, so show
  // must set it on each opening.
  const [edited, setEdited] = useState<AnySetup | null>(null)
  // Held here instead of in the cards, so that all cards see the same pending state.
  const duplication = useDuplication()
  const motorcycles = ofRider(useSharedMotorcycles(), riderId)
  // Until the motorcycles have loaded, creatableFor gets an empty list instead of undefined.
  const creatable = creatableFor(motorcycles.data ?? [])
  // React batches both updates in a click handler, so the form never opens with the previously
  // edited setup.
  const show = (setup: AnySetup | null) => {
    setEdited(setup)
    setOpen(true)
  }

  // The hooks called inside the JSX props run on each render, as no condition surrounds them. They
  // must stay out of the render callbacks, or their order could change.
  return (
    <>
      {creatable.length > 0 && (
        <Box sx={{ display: 'flex', justifyContent: 'flex-end', mb: 2 }}>
          <Button variant="contained" startIcon={<Add />} onClick={() => show(null)}>
            {t('addSetupButton', 'Add Setup')}
          </Button>
        </Box>
      )}
      <Loaded reads={ofRider(useSharedSetups(), riderId)} empty={useEmpty()}>
        {(setups) => (
          <InfiniteScrollCards items={setups}>
            {(setup) => (
              <SetupCard
                key={setup.id}
                setup={setup}
                duplication={duplication}
                onEdit={() => show(setup)}
              />
            )}
          </InfiniteScrollCards>
        )}
      </Loaded>
      <SetupFormGlass
        open={isOpen}
        onClose={() => setOpen(false)}
        existingSetup={edited}
        sharedMotorcycles={creatable}
      />
    </>
  )
}

function useEmpty() {
  const { t } = useTranslation('dataSharing')
  return {
    icon: <Tune />,
    title: t('mechanic.noSharedSetups', 'No setups shared by this rider'),
  }
}

/**
 * Wraps the duplicate call in a mutation whose variables are the setup's id, which SetupCard
 * compares with its own.
 */
function useDuplication() {
  const { t } = useTranslation('setups')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const navigate = useNavigate()
  return useMutation({
    mutationFn: setupService.duplicate,
    onSuccess: () => {
      enqueueSnackbar(t('duplicateSuccess', 'Setup duplicated successfully'), {
        variant: 'success',
      })
      // Leaves the rider's page for the list of shared setups. A failure only shows a snackbar and
      // stays here.
      void navigate('/shared/setups')
    },
    onError: (error) =>
      enqueueSnackbar(textOf(error, t('duplicateError', 'Failed to duplicate setup')), {
        variant: 'error',
      }),
  })
}

type CardProps = {
  setup: AnySetup
  duplication: ReturnType<typeof useDuplication>
  onEdit: () => void
}

function SetupCard({ setup, duplication, onEdit }: CardProps) {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const { pathname: returnTo } = useLocation()
  const userId = useAppSelector(selectUser)?.id
  // Here may governs only the Duplicate action. Editing is decided by mayEditSetup from the setup
  // and the user's id, which is undefined when no user is selected.
  const { id, isArchived, motorcycle, mechanicPermissions: may } = setup
  // variables holds the id last passed to mutate. While setup A is being copied, card A shows the
  // spinner and card B just has its Duplicate action disabled.
  const isDuplicating = duplication.isPending && duplication.variables === id
  const duplicate = {
    label: isDuplicating ? t('duplicating', 'Duplicating...') : t('duplicate', 'Duplicate'),
    icon: isDuplicating ? (
      <CircularProgress size={20} aria-hidden />
    ) : (
      <ContentCopy fontSize="small" />
    ),
    disabled: isArchived || duplication.isPending,
    onClick: () => duplication.mutate(id),
  }
  return (
    <MobileCard
      title={setup.name}
      subtitle={motorcycle && motorcycleName(motorcycle)}
      status={
        isArchived ? { label: t('common:label.archived', 'Archived'), color: 'warning' } : undefined
      }
      actions={
        <RowActions
          view={{
            label: t('common:label.viewDetails', 'View Details'),
            onClick: () => void navigate(`/shared/setups/${id}`, { state: { returnTo } }),
          }}
          edit={
            mayEditSetup(setup, userId)
              ? { label: t('common:label.edit', 'Edit'), onClick: onEdit }
              : undefined
          }
          others={[
            ...(may.canCreateSetups ? [duplicate] : []),
            {
              label: t('compare', 'Compare'),
              icon: <CompareArrows fontSize="small" />,
              disabled: isArchived,
              onClick: () => void navigate(`/shared/setups/compare?setupId=${id}`),
            },
          ]}
        />
      }
    >
      <CardRow
        label={t('tableHeader.sprockets', 'Sprockets (F/R)')}
        value={`${setup.sprocketFront} / ${setup.sprocketRear}`}
      />
      <CardRow
        label={t('detail.label.compression', 'Compression')}
        value={`${setup.frontCompression} / ${setup.rearCompression}`}
      />
    </MobileCard>
  )
}
