/*
 * Lists the invitations a team has sent and lets the user cancel them one by one. The query's
 * result passes through Loaded, which covers waiting and failure, and an empty list is answered
 * with a sentence. Rows don't hide themselves after cancelling; one goes when the list arrives
 * without it.
 */
import Close from '@mui/icons-material/Close'
import { Box, Chip, IconButton, Skeleton, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { teamService } from '@/client/state/teamService'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { TeamInvitation } from '@/contract/teams'
import { ago } from '../teamDates'
import { useSentInvitations } from '../teamQueries'
import { useAction } from '../useAction'

/** Pending invitations that the team has sent. */
export function SentTeamInvitationsList() {
  const { t } = useTranslation('team')
  return (
    <Loaded
      reads={useSentInvitations()}
      failure={t('errorFetchingInvitations', 'Error fetching invitations')}
      skeleton={<Skeleton variant="rounded" height={66} />}
    >
      {(invitations) =>
        invitations.length === 0 ? (
          <Typography>{t('noInvitations', 'No pending invitations')}</Typography>
        ) : (
          invitations.map((invitation) => <Sent key={invitation.id} invitation={invitation} />)
        )
      }
    </Loaded>
  )
}

/**
 * The heading falls back from name to address to a general text. The address appears in the second
 * line only beside a name, so it isn't printed twice. A role without a translation is shown as it
 * is.
 */
function Sent({ invitation: { id, recipient, createdAt } }: { invitation: TeamInvitation }) {
  const { t } = useTranslation('team')
  // Belongs to one row, so a pending cancellation leaves the other buttons usable. The service
  // method is passed without its object and so must not rely on this.
  const cancelling = useAction(
    teamService.cancelInvitation,
    t('errorCancellingInvitation', 'Error cancelling invitation'),
  )
  return (
    <Stack direction="row" sx={row}>
      <Box sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 500 }}>
          {recipient.name || recipient.email || t('unknownRecipient', 'Unknown recipient')}
        </Typography>
        <Typography variant="body2" color="textSecondary">
          {recipient.name ? `${recipient.email} · ` : ''}
          {t('sentTimeAgo', 'Sent {{time}}', { time: ago(createdAt) })}
        </Typography>
      </Box>
      <Chip size="small" label={t(`roles.${recipient.role}`, recipient.role)} />
      <IconButton
        aria-label="cancel"
        title={t('teams:invitations.cancelInvitation', 'Cancel Invitation')}
        disabled={cancelling.isPending}
        onClick={() => void cancelling.run(id)}
      >
        <Close />
      </IconButton>
    </Stack>
  )
}

/**
 * Lines separate the rows, with none above the first. This works as long as the rows are direct
 * siblings in one parent.
 */
const row = {
  alignItems: 'center',
  gap: 1.5,
  py: 1,
  borderTop: 1,
  borderColor: 'divider',
  '&:first-of-type': { borderTop: 0 },
}
