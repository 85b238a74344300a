/*
 * Shows who takes part in an event: totals per answer, the user's own answer and one row per
 * person. A single read of the participants feeds all of these and AddParticipant too, so they
 * work from the same list. The canManageCalendar right opens both adding and removing, and a
 * removal runs from the row itself through calendarService.
 */
import PersonRemove from '@mui/icons-material/PersonRemove'
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { EventParticipant, RsvpStatus } from '@/contract/calendar'
import { calendarService, useEventParticipants } from '../calendarService'
import { PersonAvatar } from '../PersonAvatar'
import { useMayInTeam } from '../teamQueries'
import { useAction } from '../useAction'
import { AddParticipant } from './AddParticipant'
import { AnswerChip } from './AnswerChip'
import { OwnAnswer } from './OwnAnswer'

/** All participants with their answers, and the user's own answer. */
export function EventParticipantsPanel({ eventId }: { eventId: string }) {
  const { t } = useTranslation('calendar')
  const reads = useEventParticipants(eventId)
  // AddParticipant also waits for the list, as it takes the present participants; the right alone
  // isn't enough to show it.
  const mayInvite = useMayInTeam('canManageCalendar')
  return (
    <Panel
      title={t('participants.title', 'Participants')}
      action={
        mayInvite && reads.data && <AddParticipant eventId={eventId} participants={reads.data} />
      }
    >
      <Loaded reads={reads} failure={t('errors.loadParticipants', 'Failed to load participants')}>
        {(participants) => (
          <>
            <Counts participants={participants} />
            <OwnAnswer eventId={eventId} participants={participants} />
            {participants.length === 0 && (
              <Typography color="textSecondary">
                {t(
                  'participants.emptyState',
                  'No participants yet. Add team members to this event.',
                )}
              </Typography>
            )}
            {participants.map((participant) => (
              <Participant key={participant.id} {...{ eventId, participant, mayInvite }} />
            ))}
          </>
        )}
      </Loaded>
    </Panel>
  )
}

function Counts({ participants }: { participants: EventParticipant[] }) {
  const { t } = useTranslation('calendar')
  // Counted from the loaded list, so with two ATTENDING and one MAYBE the total says 3 and the
  // chips, in their order, 2, 0, 1 and 0.
  const countOf = (status: RsvpStatus) =>
    participants.filter((participant) => participant.status === status).length
  return (
    <>
      <Typography color="textSecondary">
        {t('participants.totalCount', '{{count}} participants', { count: participants.length })}
      </Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, my: 1.5 }}>
        <Chip
          size="small"
          variant="outlined"
          color="success"
          label={t('participants.attending', '{{count}} attending', {
            count: countOf('ATTENDING'),
          })}
        />
        <Chip
          size="small"
          variant="outlined"
          label={t('participants.invited', '{{count}} invited', { count: countOf('INVITED') })}
        />
        <Chip
          size="small"
          variant="outlined"
          color="warning"
          label={t('participants.maybe', '{{count}} maybe', { count: countOf('MAYBE') })}
        />
        <Chip
          size="small"
          variant="outlined"
          color="error"
          label={t('participants.declined', '{{count}} declined', { count: countOf('DECLINED') })}
        />
      </Stack>
    </>
  )
}

/**
 * mayInvite is passed down, so the right is looked up once in the panel and not in each row.
 */
type RowProps = { eventId: string; participant: EventParticipant; mayInvite: boolean }

function Participant({ eventId, participant, mayInvite }: RowProps) {
  const { t, i18n } = useTranslation('calendar')
  const { userId, user, status, isRequired, role, respondedAt, note } = participant
  // Missing parts are dropped before joining, so a first name Ann without a last name gives "Ann"
  // with no space after it; with neither, the email stands in. The same text names the avatar and
  // the row's actions.
  const name = [user.firstName, user.lastName].filter(Boolean).join(' ') || user.email
  // Each row has its own action, so a running removal disables only its own button. The service is
  // given the userId, not participant.id, which serves as the list key.
  const removal = useAction(
    () => calendarService.removeEventParticipant(eventId, userId),
    t('participants.removeError', 'Failed to remove participant'),
  )
  return (
    <Stack direction="row" sx={row}>
      <PersonAvatar name={name} />
      <Box sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 500 }}>{name}</Typography>
        {respondedAt && (
          <Typography variant="body2" color="textSecondary">
            {`${t('participants.respondedAt', 'Responded')}: ${formatDay(respondedAt, i18n.language)}`}
          </Typography>
        )}
        {note && <Typography variant="body2">{<em>{`"${note}"`}</em>}</Typography>}
      </Box>
      {isRequired && <Chip size="small" label={t('participants.required', 'Required')} />}
      {role && <Chip size="small" label={role} />}
      <AnswerChip status={status} />
      {mayInvite && (
        <Box>
          <RowActions
            of={name}
            remove={{
              label: t('buttons.removeParticipant', 'Remove'),
              icon: <PersonRemove fontSize="small" />,
              disabled: removal.isPending,
              // The action uses no argument, so run gets undefined; void drops its result, as the
              // click handler has no use for it.
              onClick: () => void removal.run(undefined),
            }}
          />
        </Box>
      )}
    </Stack>
  )
}

/**
 * On narrow screens the chips may wrap below the name. From sm on the row stays on one line, and
 * the name's box, with minWidth 0, shrinks and breaks long words instead of pushing the chips out.
 */
const row = {
  flexWrap: { xs: 'wrap', sm: 'nowrap' },
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  borderTop: 1,
  borderColor: 'divider',
}
