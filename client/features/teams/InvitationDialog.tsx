/*
 * Asks the user to confirm an answer to a team invitation before it is sent. The action in the
 * question picks the title, the text, and the colour and label of the confirm button. The dialog
 * is open for as long as it is rendered, so the parent opens it by rendering it and closes it by
 * removing it. Sending is left to the parent through onConfirm.
 */
import { Button, Dialog, DialogActions, DialogContent, DialogTitle } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TeamInvitation } from '@/contract/teams'

export type Question = { invitation: TeamInvitation; action: 'accept' | 'reject' }

type Props = {
  question: Question
  /**
   * While true, the confirm button shows a spinner and can't be clicked, so the same answer isn't
   * sent twice.
   */
  isSending: boolean
  onClose: () => void
  onConfirm: () => void
}

/** Asks for confirmation before an invitation is accepted or rejected. */
export function InvitationDialog({ question, isSending, onClose, onConfirm }: Props) {
  const { t } = useTranslation('team')
  // Not every invitation names a team. The fallback label then stands in for the name in both
  // texts.
  const team = question.invitation.team?.name ?? t('personalInvitation', 'Personal Invitation')
  const isAccept = question.action === 'accept'
  return (
    <Dialog open onClose={onClose} aria-labelledby="invitation-question">
      <DialogTitle id="invitation-question">
        {isAccept
          ? t('confirmAcceptInvitation', 'Accept Team Invitation')
          : t('confirmRejectInvitation', 'Reject Team Invitation')}
      </DialogTitle>
      <DialogContent>
        {isAccept
          ? t(
              'confirmAcceptInvitationText',
              'Are you sure you want to accept the invitation to join {{team}}?',
              { team },
            )
          : t(
              'confirmRejectInvitationText',
              'Are you sure you want to reject the invitation to join {{team}}?',
              { team },
            )}
      </DialogContent>
      <DialogActions>
        <Button onClick={onClose}>{t('common:button.cancel', 'Cancel')}</Button>
        <Button
          variant="contained"
          color={isAccept ? 'success' : 'error'}
          loading={isSending}
          onClick={onConfirm}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the question has just been asked
          autoFocus
        >
          {isAccept ? t('common:accept', 'Accept') : t('common:reject', 'Reject')}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
