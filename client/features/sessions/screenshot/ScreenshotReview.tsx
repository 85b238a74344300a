/*
 * Shows the recognised laps for correction and creates a session from them. The laps are copied
 * into state once, edited through `ReadLaps`, and reduced to the valid ones when saving. Track,
 * setup and date come from `given` or from `MissingDetails`, and the save button waits for all
 * three. A failed save shows an alert and leaves the corrections in place, so the button can be
 * pressed again.
 */
import { Alert, AlertTitle, Button, Chip, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import { useFailureText } from '@/client/ui/loading/failureText'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { ScreenshotParseResult, ScreenshotSessionData } from '@/contract/screenshots'
import type { SessionType } from '@/contract/sessions'
import { readTypedLap } from '../parseLapTime'
import { LeftOutRows } from '../import/LeftOutRows'
import { useCreateSession } from '../sessionService'
import { FilledFrom } from './FilledFrom'
import { LapReview } from './LapReview'
import type { PrefillContext } from '../prefillContext'
import { MissingDetails } from './MissingDetails'
import { bestRow, importedLaps, notesOn } from './screenshotLaps'

type Props = {
  /** The photo, to compare doubtful laps with. */
  picture: string
  text: ScreenshotParseResult['ocr_text']
  data: ScreenshotSessionData
  given?: PrefillContext
  onTryAgain: () => void
  onCreated: () => void
}

/** The recognised laps, to correct and save as a session. */
export function ScreenshotReview({ picture, text, data, given, ...props }: Props) {
  const { onTryAgain, onCreated } = props
  const { t } = useTranslation('sessions')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // `data.laps` is the starting value only. Corrections go into this state, while `data` keeps
  // what was recognised; another `data` prop would not replace the laps while the component stays
  // mounted.
  const [laps, setLaps] = useState(data.laps)
  const [type, setType] = useState<SessionType>('practice')
  // The function runs on the first render only, so a date that was not given stays at the moment
  // of opening instead of moving on with each render.
  const [session, setSession] = useState(() => ({
    trackId: given?.trackId ?? '',
    setupId: given?.setupId ?? '',
    date: given?.date ?? dateTimeText(new Date()),
  }))
  const { mutate, isPending, error } = useCreateSession()
  useUnsavedChanges(true, isPending) // recognition takes half a minute, so warn before leaving
  // An emptied date parses to NaN and keeps the button disabled, so `create` passes on only a date
  // that `Date.parse` can read.
  const isReady = session.trackId && session.setupId && !Number.isNaN(Date.parse(session.date))

  // Drops unreadable laps first, so that the stored laps, their number, the best time and the
  // success message agree: five rows, one of them with "PIT" as its time, give four laps.
  function create() {
    const importedLapTimes = importedLaps(laps)
    // Without a valid lap this is `Infinity`, the minimum of nothing; the condition in the draft
    // then leaves `bestLapTime` out.
    const bestLapTime = Math.min(...importedLapTimes.map(({ time }) => time))
    // `?? undefined` turns a tyre id of null into one that is not set.
    const draft = {
      ...session,
      date: isoDateTime(session.date),
      type,
      numberOfLaps: importedLapTimes.length,
      ...(importedLapTimes.length > 0 && { bestLapTime }),
      importedLapTimes,
      frontTireId: given?.frontTireId ?? undefined,
      rearTireId: given?.rearTireId ?? undefined,
      eventId: given?.eventId,
      notes: notesOn(text, data.notes),
    }
    const created = t('screenshot.successCreated', 'Session imported — {{count}} laps', {
      count: importedLapTimes.length,
    })
    // On failure `error` fills the alert and the button is enabled again. React Query skips
    // callbacks given to `mutate` if the component has unmounted before the answer, so there is no
    // message then and `onCreated` is not called.
    mutate(draft, {
      onSuccess() {
        enqueueSnackbar(created, { variant: 'success' })
        onCreated()
      },
    })
  }

  return (
    <Stack sx={{ gap: 2 }}>
      <ReadLaps {...{ picture, data, laps }} onChange={setLaps} />
      <ToggleChoice
        label={t('form.type', 'Session type')}
        value={type}
        onChange={setType}
        choices={{
          practice: t('type.practice', 'Practice'),
          qualifying: t('type.qualifying', 'Qualifying'),
          race: t('type.race', 'Race'),
        }}
      />
      {data.notes && <Typography sx={{ fontStyle: 'italic' }}>{data.notes}</Typography>}
      {!(given?.trackId && given.setupId) && (
        <MissingDetails given={given} session={session} onChange={setSession} />
      )}
      <FilledFrom given={given} severity="info" />
      {error && (
        <Alert severity="error">
          <AlertTitle>{t('screenshot.errorTitle', 'Something went wrong')}</AlertTitle>
          {textOf(error, t('screenshot.errorCreateFailed', 'Failed to create session'))}
        </Alert>
      )}
      <Stack direction={{ xs: 'column-reverse', sm: 'row' }} sx={{ gap: 2, justifyContent: 'end' }}>
        <Button variant="outlined" onClick={onTryAgain} disabled={isPending}>
          {t('screenshot.tryAgain', 'Try Again')}
        </Button>
        <Button variant="contained" onClick={create} disabled={!isReady || isPending}>
          {isPending
            ? t('screenshot.creating', 'Creating session...')
            : t('form.button.create', 'Create Session')}
        </Button>
      </Stack>
    </Stack>
  )
}

/**
 * `data` is the recognition as it arrived, `laps` the rows as corrected so far.
 */
type ReadProps = Pick<Props, 'picture' | 'data'> & {
  laps: ScreenshotSessionData['laps']
  onChange: (laps: ScreenshotSessionData['laps']) => void
}

/**
 * Mixes both states of the laps on purpose: the warning, the best lap and the rows follow the
 * corrections in `laps`, while the count, the missing numbers and the picture follow `data`. So
 * the picture stays in view when the last doubtful lap is no longer marked.
 */
function ReadLaps({ picture, data, laps, onChange }: ReadProps) {
  const { t } = useTranslation('sessions')
  // A time that cannot be read becomes null and keeps its place, so an index into `times` is also
  // the index of the row in `laps`.
  const times = laps.map(({ lap_time }) => readTypedLap(lap_time))
  // Falls back to row 0 if no time can be read, so the chip for the best lap relies on there being
  // at least one row.
  const best = bestRow(times)
  // Filters and maps in one go, as `flatMap` drops empty arrays: if of laps 2 and 3 only 3 is
  // uncertain, the result is `[3]`.
  const doubtful = laps.flatMap(({ lap, is_uncertain: isUncertain }) => (isUncertain ? lap : []))
  return (
    <Stack sx={{ gap: 1.5 }}>
      {data.rider && (
        <Alert severity="info">
          {t('screenshot.rider', 'The picture shows several riders. Taken over: {{rider}}', {
            rider: data.rider,
          })}
        </Alert>
      )}
      {doubtful.length > 0 && (
        <Alert severity="warning">
          {t(
            'screenshot.compare',
            'Hard to read: lap {{laps}}. Compare with the picture before you save.',
            { laps: doubtful.join(', ') },
          )}
        </Alert>
      )}
      {data.laps.some((lap) => lap.is_uncertain) && (
        <img
          src={picture}
          alt={t('screenshot.picture', 'The picture')}
          style={{ maxWidth: '100%', maxHeight: 420, objectFit: 'contain' }}
        />
      )}
      <LeftOutRows rows={data.left_out} />
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        <Chip
          label={t('screenshot.lapsExtracted', '{{count}} laps extracted', {
            count: data.total_laps,
          })}
        />
        {data.missing_laps.length > 0 && (
          <Chip
            color="warning"
            label={t('screenshot.missingLaps', 'Missing: {{laps}}', {
              laps: data.missing_laps.join(', '),
            })}
          />
        )}
        <Chip
          color="success"
          label={t('screenshot.bestLap', 'Best: Lap {{lap}} - {{time}}', {
            lap: laps[best]!.lap,
            time: laps[best]!.lap_time,
          })}
        />
      </Stack>
      <LapReview {...{ laps, times, best, onChange }} />
    </Stack>
  )
}
