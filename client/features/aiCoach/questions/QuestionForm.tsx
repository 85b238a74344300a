/*
 * Collects a record, a question and, where it makes sense, corners, sends them to the coach and
 * opens the page with the answer. The parts appear in that order: without a required record,
 * neither questions nor corners are shown. All choices are state of `QuestionForm`, while
 * `RecordPicker` and `Questions` only display them and report changes. The parent gives each
 * category its own `key`, so switching category starts with an empty form. After a failed request
 * everything stays filled in for another attempt.
 */
import { Alert, Button, Chip, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { type AiCoachCategory, type AiCoachQueryReply, coachQuestions } from '@/contract/aiCoach'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { useAiCoachQuery } from '../aiCoachService'
import { aiCoachCategories } from '../categories'
import { CornerFocus } from '../CornerFocus'
import { useCoachFailure } from '../useCoachFailure'
import { type CoachRecord, needsRecord, useCoachRecords, useRecordLabel } from './coachRecords'

type Props = {
  category: AiCoachCategory
  /** A question preselected by another screen. */
  prefilled?: string
}

/** The server names the address to open next. Only paths within the application are followed. */
const pathTo = ({ redirectTo = '', conversationId = '' }: AiCoachQueryReply) =>
  /^\/(?![/\\])/.test(redirectTo) ? redirectTo : `/messages?conversationId=${conversationId}`

/** Asks for a record and for a question about it. */
export function QuestionForm({ category, prefilled }: Props) {
  const { t, i18n } = useTranslation('aiCoach')
  const navigate = useNavigate()
  const textOf = useCoachFailure()
  const [record, setRecord] = useState<CoachRecord>()
  // Holds the id of a prepared question or 'custom' for the rider's own text, and undefined as
  // long as nothing is chosen. A prefilled question opens the text field at once.
  const [question, setQuestion] = useState(prefilled === undefined ? undefined : 'custom')
  const [text, setText] = useState(prefilled ?? '')
  const [corners, setCorners] = useState<number[]>([])
  const { mutateAsync, isPending, isSuccess, error } = useAiCoachQuery()
  // The prefilled text doesn't count as a change, only what the rider makes of it. The second
  // argument is true during and after sending, when the form itself leaves the page.
  useUnsavedChanges(text !== (prefilled ?? ''), isPending || isSuccess)
  // `isPending` disables the button only with the next render, so a fast double click could get
  // through. This guard lets the second press send nothing.
  const once = useSingleFlight()
  const { colour, icon: Icon } = aiCoachCategories.find(({ id }) => id === category)!
  // Categories that need no record pass at once and show their questions immediately.
  const hasRecord = !needsRecord(category) || !!record
  // The condition covers both cases before the `?`: without a prepared question, there must be
  // text other than blanks. A prepared question needs no text.
  const isAsked = question === undefined || question === 'custom' ? text.trim() !== '' : true
  const hasCorners = category === 'track' || category === 'session'

  const ask = () =>
    once(async () => {
      // Fields that don't apply are sent as null. For a prepared question about a track with
      // corner 7 selected, `entityId` is the track's id, `customQuestion` is null and `parameters`
      // is { focusCorners: [7] }. If the request fails, the line after it is skipped and the rider
      // stays on the form.
      const reply = await mutateAsync({
        category,
        entityId: record?.id ?? null,
        questionTemplate: question ?? 'custom',
        customQuestion: (question ?? 'custom') === 'custom' ? text : null,
        parameters: corners.length ? { focusCorners: corners } : null,
        locale: i18n.language,
      })
      // A `redirectTo` such as "/messages" is followed. One that starts with "//" or "/\" is not,
      // since browsers read it as the address of another host. Without a usable path, the
      // conversation is opened by its id.
      void navigate(pathTo(reply))
    }).catch(() => {}) // the error is shown in the alert

  return (
    <Panel
      title={
        <Stack
          direction="row"
          component="span"
          sx={{ alignItems: 'center', gap: 1, color: colour }}
        >
          <Icon />
          {t(`categories.${category}`)}
        </Stack>
      }
    >
      <Stack sx={{ gap: 2.5 }}>
        {needsRecord(category) && (
          <RecordPicker
            category={category}
            chosen={record}
            onChoose={(next) => {
              // Corner numbers belong to the track of the previous record, so they must not be
              // carried over to the next one. The question is chosen anew, too.
              setRecord(next)
              setQuestion(undefined)
              setCorners([])
            }}
          />
        )}
        {hasCorners && record && (
          <CornerFocus trackId={record.trackId} chosen={corners} onChange={setCorners} />
        )}
        {hasRecord && (
          <>
            <Questions category={category} chosen={question} onChoose={setQuestion} />
            {question === 'custom' && (
              <TextField
                multiline
                rows={3}
                fullWidth
                value={text}
                placeholder={t('customQuestionPlaceholder', 'Type your question here...')}
                onChange={(event) => setText(event.target.value)}
                slotProps={{
                  htmlInput: {
                    'aria-label': t('customQuestion', 'Ask something else...'),
                    maxLength: 2000,
                  },
                }}
              />
            )}
          </>
        )}
        <ErrorAlert error={error && textOf(error, t('error', 'An error occurred'))} />
        <Button
          variant="contained"
          size="large"
          onClick={() => void ask()}
          loading={isPending || isSuccess} // also after success, until the conversation has opened
          disabled={!hasRecord || !isAsked}
          sx={{ alignSelf: { sm: 'flex-start' } }}
        >
          {isPending ? t('common:submitting', 'Submitting...') : t('askCoach', 'Ask AI Coach')}
        </Button>
      </Stack>
    </Panel>
  )
}

/**
 * `onChoose` gets undefined if the selected value matches no record, which puts the form back to
 * the state without a record.
 */
type PickerProps = {
  category: AiCoachCategory
  chosen: CoachRecord | undefined
  onChoose: (record: CoachRecord | undefined) => void
}

/**
 * Loads the records of the category and offers them by name. The select field only knows ids, so
 * the whole record is looked up in the list again, because the form also needs its `trackId`. With
 * nothing chosen the value is an empty string and not undefined, which keeps the field controlled.
 */
function RecordPicker({ category, chosen, onChoose }: PickerProps) {
  const { t } = useTranslation('aiCoach')
  const labelOf = useRecordLabel()
  return (
    <Loaded reads={useCoachRecords(category)}>
      {(records) =>
        records.length ? (
          <SelectField
            label={t('selectEntity', 'Select')}
            placeholder=""
            value={chosen?.id ?? ''}
            options={records.map((record) => ({
              value: record.id,
              label: labelOf(record),
            }))}
            onChange={(event) => onChoose(records.find(({ id }) => id === event.target.value))}
          />
        ) : (
          <Alert severity="info">
            {t(
              'noEntities',
              "You don't have any items in this category yet. Add some to get personalized advice.",
            )}
          </Alert>
        )
      }
    </Loaded>
  )
}

/**
 * `chosen` and `onChoose` deal in question ids and not in the translated labels, so the selection
 * doesn't depend on the language.
 */
type QuestionsProps = {
  category: AiCoachCategory
  chosen: string | undefined
  onChoose: (question: string) => void
}

function Questions({ category, chosen, onChoose }: QuestionsProps) {
  const { t } = useTranslation('aiCoach')
  // In `coachQuestions`, the property name is the id that is sent to the server and the value is
  // the key of the translated label. 'custom' is added at the end for all categories, so no
  // prepared question may use that id.
  const questions = [
    ...Object.entries(coachQuestions[category]).map(([id, key]) => ({
      id,
      label: t(`questions.${category}.${key}`),
    })),
    { id: 'custom', label: t('customQuestion', 'Ask something else...') },
  ]
  return (
    <div>
      <Typography variant="subtitle2" component="h3" sx={{ mb: 1 }}>
        {t('chooseQuestion', 'What would you like to know?')}
      </Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {questions.map(({ id, label }) => (
          <Chip
            key={id}
            label={label}
            color={id === chosen ? 'primary' : 'default'}
            variant={id === chosen ? 'filled' : 'outlined'}
            aria-pressed={id === chosen}
            onClick={() => onChoose(id)}
            sx={{
              height: 'auto',
              minHeight: 32,
              '& .MuiChip-label': { whiteSpace: 'normal', py: 0.5 },
            }}
          />
        ))}
      </Stack>
    </div>
  )
}
