/*
 * Shows received invitations as cards with buttons to accept and reject. Rejecting, and accepting
 * as a mechanic, call the server directly; accepting as a rider first stores the invitation's id
 * in the history state, which opens MotorcycleChoiceDialog. Both ways of accepting end in the same
 * message.
 */
import { Box, Button } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { acceptInvitation, rejectInvitation } from '@/client/state/sharingActions'
import { useServerAction } from '@/client/state/useServerAction'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import type { SharingInvitation } from '@/contract/sharing'
import { InvitationCard } from './InvitationCard'
import { MotorcycleChoiceDialog } from './MotorcycleChoiceDialog'

/**
 * The invitation that is being accepted, as part of the browser history: a rider who leaves to add
 * a motorcycle finds the dialog open again.
 */
function useAskedId() {
  const navigate = useNavigate()
  const { pathname, search, hash, state } = useLocation()
  // Passes path, search and hash again, since a target without them would drop the query and the
  // fragment. The old state is spread so that other keys survive. `replace` rewrites the current
  // entry, so opening and closing the dialog adds no steps to the Back button.
  const ask = (askedId?: string) =>
    void navigate({ pathname, search, hash }, { replace: true, state: { ...state, askedId } })
  // History state is untyped, hence `unknown`; the id is merely compared, so a value of another
  // kind matches nothing.
  return [state?.askedId as unknown, ask] as const
}

/**
 * Received invitations. A rider selects what to share before accepting; a mechanic accepts at once.
 */
export function ReceivedInvitationsList({ invitations }: { invitations: SharingInvitation[] }) {
  const { t } = useTranslation('dataSharing')
  const { enqueueSnackbar } = useSnackbar()
  const [askedId, ask] = useAskedId()
  // Looked up in the current list, so an id left in the history opens no dialog once its
  // invitation is gone.
  const asked = invitations.find(({ id }) => id === askedId)
  const tell = (text: string) => enqueueSnackbar(text, { variant: 'success' })
  const tellAccepted = () => tell(t('invitationAccepted', 'Invitation accepted'))
  const accepting = useServerAction(acceptInvitation, tellAccepted)
  const rejecting = useServerAction(rejectInvitation, () =>
    tell(t('invitationRejected', 'Invitation rejected')),
  )
  // Shared by all cards: while one answer is on its way, no second one can be started from this
  // list.
  const isBusy = accepting.isPending || rejecting.isPending

  function accept(invitation: SharingInvitation) {
    // The type tells who is answering: MECHANIC_TO_RIDER has a rider as recipient. Returning here
    // keeps the request from being sent before motorcycles are chosen; the dialog sends it later
    // with their ids.
    if (invitation.type === 'MECHANIC_TO_RIDER') return ask(invitation.id)
    accepting.mutate({ invitationId: invitation.id })
  }

  return (
    <Box sx={cardGrid}>
      {invitations.map((invitation) => {
        // An answered invitation stays listed, with both buttons disabled and a neutral chip.
        const isClosed = invitation.status !== 'PENDING'
        return (
          <InvitationCard
            key={invitation.id}
            invitation={invitation}
            person={invitation.sender}
            dateLabel={t('invitations.receivedOn', 'Received on')}
            statusColor={isClosed ? 'default' : 'warning'}
            actions={
              <>
                <Button
                  variant="contained"
                  disabled={isClosed || isBusy}
                  onClick={() => accept(invitation)}
                >
                  {t('invitations.accept', 'Accept')}
                </Button>
                <Button
                  color="error"
                  disabled={isClosed || isBusy}
                  onClick={() => rejecting.mutate(invitation.id)}
                >
                  {t('invitations.reject', 'Reject')}
                </Button>
              </>
            }
          />
        )
      })}
      {asked && (
        <MotorcycleChoiceDialog
          invitation={asked}
          onAccepted={tellAccepted}
          onClose={() => ask(undefined)}
        />
      )}
    </Box>
  )
}
