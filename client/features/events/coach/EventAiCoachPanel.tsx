/*
 * Offers the questions of the event's phase as buttons and sends the pressed one to the AI coach.
 * Equipment and, in some phases, a session decide which buttons are enabled, and a line below them
 * gives the reason if something is missing. The reply to the request is not the answer: it starts
 * polling for the note in which the answer will appear. Chosen corners stay selected and go along
 * with every question until they are changed.
 */
import SmartToy from '@mui/icons-material/SmartToyOutlined'
import { Button, Stack, Typography } from '@mui/material'
import { useQueryClient } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useAiCoachQuery } from '@/client/features/aiCoach/aiCoachService'
import { CornerFocus } from '@/client/features/aiCoach/CornerFocus'
import { AICoachDisclaimer } from '@/client/features/aiCoach/dialogs'
import { hasAcceptedAiCoachDisclaimer } from '@/client/features/aiCoach/disclaimer'
import { useCoachFailure } from '@/client/features/aiCoach/useCoachFailure'
import { useSessions } from '@/client/features/sessions/sessionService'
import { Panel } from '@/client/ui/screen/Panel'
import type { Event, EventPhase } from '@/contract/events'
import { useEventEquipment } from '../eventEquipmentService'
import { pollForNote } from './pollForNote'
import { isEquipped, needsEquipment, prompts } from './prompts'

type Props = { event: Event; phase: EventPhase }

/** Three suggested questions for the current phase. The answers appear as notes of the event. */
export function EventAiCoachPanel({ event, phase }: Props) {
  const { id: eventId, trackId } = event
  const { t, i18n } = useTranslation('events')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useCoachFailure()
  const cache = useQueryClient()
  const [corners, setCorners] = useState<number[]>([])
  const [isAsking, setAsking] = useState(false)
  const { mutate, isPending, variables } = useAiCoachQuery()
  // Until the equipment has loaded there is no data, and the empty object keeps the destructuring
  // from throwing.
  const { actual, planned } = useEventEquipment(eventId).data ?? {}
  // The actual equipment replaces the planned one as a whole. The plan counts only while there is
  // no actual equipment, and the two are not merged field by field.
  const isReady = !needsEquipment(phase) || isEquipped(actual ?? planned)
  // A session is requested only if all questions of the phase are about one. A single question
  // without a session is enough to leave the query disabled.
  const needsSession = prompts[phase].every(({ usesSession }) => usesSession)
  const [session] = useSessions({ trackId, limit: 1 }, { enabled: needsSession }).data ?? []
  // Names one reason at a time, equipment first: if both equipment and session are missing, only
  // the equipment is mentioned. If nothing is missing the value is falsy, and the line is not
  // rendered.
  const whyNot = !isReady
    ? t(
        'eventHub.aiCoach.equipmentRequired',
        'Select your motorcycle and tires in the equipment planner to enable AI coaching',
      )
    : needsSession &&
      !session &&
      t('eventHub.summary.noSessions', 'No sessions recorded for this event yet.')
  const titles: Record<EventPhase, string> = {
    preparation: t('eventHub.aiCoach.preBriefing', 'Pre-Event AI Coach'),
    active: t('eventHub.aiCoach.quickCoach', 'Quick Coach'),
    completed: t('eventHub.aiCoach.debrief', 'Event Debrief'),
  }

  function ask({ template, usesSession }: (typeof prompts)[EventPhase][number]) {
    // The pressed question is not remembered. Accepting the disclaimer just closes the dialog, and
    // the rider presses the button again to ask.
    if (!hasAcceptedAiCoachDisclaimer()) return setAsking(true)
    // Decides what the question is about. With a session, the category is "session", entityId is
    // the session's id and sourceEventId still names the event. For a question about the event
    // itself, entityId is the event's id and sourceEventId is null.
    const about = usesSession ? session : undefined
    mutate(
      {
        category: about ? 'session' : 'event',
        entityId: about?.id ?? eventId,
        questionTemplate: template,
        customQuestion: null,
        parameters: corners.length ? { focusCorners: corners } : null,
        sourceEventId: usesSession ? eventId : null,
        locale: i18n.language,
        phase,
      },
      {
        onSuccess() {
          // Success only means that the question was taken. The answer is written later as a note,
          // so the notice announces it and the polling looks for it.
          pollForNote(cache, eventId)
          const soon = t(
            'eventHub.aiCoach.processing',
            'AI Coach is analyzing — the insight will appear in your notes shortly.',
          )
          enqueueSnackbar(soon, { variant: 'info' })
        },
        onError: (error) =>
          enqueueSnackbar(
            textOf(
              error,
              t('eventHub.aiCoach.error', 'Failed to reach AI Coach. Please try again.'),
            ),
            { variant: 'error' },
          ),
      },
    )
  }

  // All buttons share one request: while it runs, every button is disabled, and the one whose
  // template was sent shows the spinner. Templates must therefore differ within a phase, and they
  // serve as keys too.
  return (
    <Panel
      title={
        <Stack direction="row" component="span" sx={{ alignItems: 'center', gap: 1 }}>
          <SmartToy fontSize="small" />
          {titles[phase]}
        </Stack>
      }
    >
      <Stack sx={{ gap: 1.5 }}>
        <CornerFocus trackId={trackId} chosen={corners} onChange={setCorners} />
        <Stack direction="row" sx={questions}>
          {prompts[phase].map((prompt) => (
            <Button
              key={prompt.template}
              variant="outlined"
              loading={isPending && variables.questionTemplate === prompt.template}
              disabled={isPending || !isReady || (prompt.usesSession && !session)}
              onClick={() => ask(prompt)}
            >
              {t(`eventHub.aiCoach.${prompt.key}`)}
            </Button>
          ))}
        </Stack>
        <Typography variant="caption" color="textSecondary">
          {t('eventHub.aiCoach.insightNote', 'Insights will appear in Event Notes below.')}
        </Typography>
        {whyNot && (
          <Typography sx={{ fontStyle: 'italic', fontSize: '0.8125rem' }}>{whyNot}</Typography>
        )}
      </Stack>
      <AICoachDisclaimer
        open={isAsking}
        onAccept={() => setAsking(false)}
        onClose={() => setAsking(false)}
      />
    </Panel>
  )
}

/** On phones, the first question has a line of its own. */
const questions = {
  flexWrap: 'wrap',
  gap: 1,
  '& > *': { flexGrow: { xs: 1, sm: 0 } },
  '& > :first-of-type': { flexBasis: { xs: '100%', sm: 'auto' } },
}
