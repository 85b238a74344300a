/*
 * Lists team invitations and sends the user's answers. A click on Accept or Reject only stores a
 * question, which opens the InvitationDialog; confirming there calls answer, which dispatches the
 * matching thunk. The invitations come in as a prop, so an answered one disappears when the parent
 * passes a new list. A failure replaces the list with an alert, and closing that alert fetches the
 * invitations again.
 */
import {
  Alert,
  Box,
  Button,
  Chip,
  CircularProgress,
  Divider,
  Stack,
  Typography,
} from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useAppDispatch } from '@/client/state/store'
import { acceptInvitation, fetchUserInvitations, rejectInvitation } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'
import type { TeamInvitation } from '@/contract/teams'
import { InvitationDialog, type Question } from './InvitationDialog'
import { ago } from './teamDates'

type Props = { invitations?: TeamInvitation[]; loading?: boolean }

/** Received team invitations, with buttons to accept or reject. */
export function UserInvitationsList({ invitations = [], loading = false }: Props) {
  const { t } = useTranslation('team')
  const dispatch = useAppDispatch()
  // The dialog is open exactly while this is set and the list is shown.
  const [question, setQuestion] = useState<Question>()
  // The invitation whose answer is on its way. It marks that row as busy and puts the dialog into
  // its sending state.
  const [answeringId, setAnsweringId] = useState<string>()
  const [error, setError] = useState<string>()

  async function answer({ invitation: { id }, action }: Question) {
    setAnsweringId(id)
    setError(undefined)
    const send = action === 'accept' ? acceptInvitation : rejectInvitation
    try {
      // A dispatched thunk resolves even if it failed. Only unwrap turns the failure into an
      // exception, without which the catch below would never see it.
      await dispatch(send(id)).unwrap()
      setQuestion(undefined)
    } catch (failure) {
      const fallback = t('errorProcessingInvitation', 'Error processing invitation')
      // A thunk can reject with a text of its own, which is shown as it is. Anything else, such as
      // an error object or an empty text, gives way to the general message.
      setError((typeof failure === 'string' && failure) || fallback)
    }
    // Runs after success and failure alike, so no button is left loading.
    setAnsweringId(undefined)
  }

  function startAnew() {
    setError(undefined)
    // The question outlives a failed answer and is merely hidden by the alert. Without this line,
    // the dialog would reopen as soon as the alert is closed.
    setQuestion(undefined)
    void dispatch(fetchUserInvitations()) // the failed invitation may have been withdrawn
  }

  if (loading) return <CircularProgress size={24} />
  // Returns before the list and the dialog, so the error is seen without the dialog on top of it.
  if (error)
    return (
      <Alert severity="error" onClose={startAnew}>
        {error}
      </Alert>
    )
  // Filtering comes before the check for emptiness, so a list of nothing but unreadable entries
  // reads as "No pending invitations".
  const shown = invitations.filter(isReadable)
  if (shown.length === 0)
    return <Typography>{t('noInvitations', 'No pending invitations')}</Typography>

  return (
    <>
      <OneTeamEach />
      <Stack divider={<Divider />}>
        {shown.map((invitation) => (
          <Invitation
            key={invitation.id}
            invitation={invitation}
            isAnswering={invitation.id === answeringId}
            onAnswer={(action) => setQuestion({ invitation, action })}
          />
        ))}
      </Stack>
      {question && (
        <InvitationDialog
          question={question}
          isSending={!!answeringId}
          onClose={() => setQuestion(undefined)}
          onConfirm={() => void answer(question)}
        />
      )}
    </>
  )
}

/** Explains that users with a team can't accept another invitation. */
function OneTeamEach() {
  const { t } = useTranslation('team')
  // Managers get a different text because they first have to hand over their team, while other
  // members are released by their manager.
  const { hasTeam, canManageTeam } = useTeam()
  if (!hasTeam) return null
  return (
    <Typography variant="body2">
      {canManageTeam
        ? t(
            'otherTeamInvitationToManager',
            'You can belong to one team at a time: you can accept once somebody else manages yours and you have left it.',
          )
        : t(
            'otherTeamInvitationMessage',
            'You can belong to one team at a time: you can accept once your manager has released you.',
          )}
    </Typography>
  )
}

/**
 * The id serves as key and is sent with the answer, and the creation time is needed for the
 * "Received" line. Entries lacking either, and null entries, are skipped instead of breaking the
 * list.
 */
const isReadable = (invitation: TeamInvitation | null) =>
  typeof invitation?.id === 'string' && typeof invitation.createdAt === 'string'

type InvitationProps = {
  invitation: TeamInvitation
  isAnswering: boolean
  /**
   * Only reports the choice. Nothing is sent until the dialog has been confirmed.
   */
  onAnswer: (action: Question['action']) => void
}

function Invitation({ invitation, isAnswering, onAnswer }: InvitationProps) {
  const { t } = useTranslation('team')
  const { hasTeam } = useTeam()
  const { team, sender, type, createdAt } = invitation
  // Forms the translation key: "MECHANIC" becomes "mechanic" and is looked up as
  // invitationTypes.mechanic. A missing type counts as "rider", and a kind without a translation
  // is shown in lower case.
  const kind = (type || 'rider').toLowerCase()
  // An empty sender name falls through to the email address and then to "Unknown sender". While an
  // answer is being sent, both buttons of this row are blocked. Having a team blocks only Accept,
  // so rejecting stays possible.
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 2, py: 1.5 }}>
      <Box sx={{ flex: '1 1 240px' }}>
        <Typography sx={{ fontWeight: 600 }}>
          {team?.name ?? t('personalInvitation', 'Personal Invitation')}
        </Typography>
        <Typography variant="body2">
          {`${t('from', 'From')}: ${sender?.name || sender?.email || t('unknownSender', 'Unknown sender')}`}
        </Typography>
        {team?.description && <Typography variant="body2">{team.description}</Typography>}
        <Typography variant="body2">
          {t('receivedTimeAgo', 'Received {{time}}', { time: ago(createdAt) })}{' '}
          <Chip size="small" label={t(`invitationTypes.${kind}`, kind)} />
        </Typography>
      </Box>
      <Stack direction="row" spacing={1} sx={buttons}>
        <Button
          variant="contained"
          loading={isAnswering}
          disabled={hasTeam} // a user can belong to one team only
          onClick={() => onAnswer('accept')}
        >
          {t('common:accept', 'Accept')}
        </Button>
        <Button variant="outlined" disabled={isAnswering} onClick={() => onAnswer('reject')}>
          {t('common:reject', 'Reject')}
        </Button>
      </Stack>
    </Box>
  )
}

/** On phones, the buttons share the width. */
const buttons = { flex: { xs: '1 1 100%', sm: 'none' }, '& > *': { flex: 1 } }
