/*
 * Lets a rider tick motorcycles and accepts the invitation with their ids. The ticks live in this
 * component, and the accept button sends them through useServerAction. A failure is shown under
 * the list and leaves the dialog and its ticks in place for another attempt. A rider without
 * motorcycles is sent to the page that adds one.
 */
import { Button, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { acceptInvitation } from '@/client/state/sharingActions'
import { useServerAction } from '@/client/state/useServerAction'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { SharingInvitation } from '@/contract/sharing'
import { MotorcycleTicks } from '../permissions/MotorcycleTicks'

type Props = { invitation: SharingInvitation; onAccepted: () => void; onClose: () => void }

/** Selects the motorcycles to share, when a rider accepts a mechanic's invitation. */
export function MotorcycleChoiceDialog({ invitation, onAccepted, onClose }: Props) {
  const { t } = useTranslation('dataSharing')
  const textOf = useFailureText()
  const navigate = useNavigate()
  // Handed to the page for a new motorcycle, so that it knows where the rider came from.
  const { pathname: returnTo } = useLocation()
  // Starts empty, and the accept button stays disabled until something is ticked, so no acceptance
  // without a motorcycle leaves this dialog.
  const [motorcycleIds, setMotorcycleIds] = useState<string[]>([])
  // Reports first and closes second: closing clears the id in the parent that keeps this dialog
  // mounted.
  const { mutate, isPending, error } = useServerAction(acceptInvitation, () => {
    onAccepted()
    onClose()
  })
  // `open` is constant because the parent mounts the dialog to show it and unmounts it to close
  // it. Each opening therefore starts with fresh ticks and no old error.
  return (
    <ResponsiveDialog
      open
      onClose={onClose}
      title={t('invitations.selectMotorcycles', 'Select Motorcycles to Share')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={isPending}>
            {t('common:cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            onClick={() => mutate({ invitationId: invitation.id, motorcycleIds })}
            loading={isPending}
            disabled={motorcycleIds.length === 0}
          >
            {t('invitations.acceptWithMotorcycles', 'Accept & Share Selected Motorcycles')}
          </Button>
        </>
      }
    >
      <Typography sx={{ mb: 2 }}>
        {t(
          'invitations.selectMotorcyclesDescription',
          'Please select which motorcycles you want to share with this mechanic.',
        )}
      </Typography>
      <Loaded
        reads={useMotorcycles()}
        empty={{
          title: t('wizard.step2.noMotorcycles', 'No motorcycles found'),
          actionLabel: t('motorcycles:addMotorcycleButton', 'Add Motorcycle'),
          // Adds a history entry instead of replacing this one, so the entry that remembers the
          // open dialog stays behind it.
          onAction: () => void navigate('/motorcycles/new', { state: { returnTo } }),
        }}
      >
        {(motorcycles) => (
          <MotorcycleTicks
            motorcycles={motorcycles}
            selectedIds={motorcycleIds}
            onChange={setMotorcycleIds}
          />
        )}
      </Loaded>
      <ErrorAlert
        error={error && textOf(error, t('mechanic.acceptFailed', 'Failed to accept permission'))}
        sx={{ mt: 2 }}
      />
    </ResponsiveDialog>
  )
}
