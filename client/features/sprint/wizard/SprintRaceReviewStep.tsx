/*
 * Summarises what was entered in the first three wizard steps before the race is created. Race
 * data is read from the surrounding form, while the riders and the complaint about them come in as
 * props because they are kept outside it. Each section shows the first error of its step and a
 * button that leads back there. The closing hint appears only when neither the form nor the riders
 * have a known error.
 */
import { Alert, Box, Button, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { RaceTrack } from '@/client/features/teams/useRaceTracks'
import { useCalendarEvents } from '@/client/features/teams/calendarService'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Panel } from '@/client/ui/screen/Panel'
import { AssignmentTable } from './AssignmentTable'
import { trackText } from './BasicsFields'
import { type RaceFields, stepFields, wholeText } from './raceFields'
import type { SprintRiderAssignment } from './riderAssignment'

type Props = {
  teamId: string
  tracks: RaceTrack[]
  riders: SprintRiderAssignment[]
  /** Validation error about the riders. */
  complaint?: string
  /**
   * Takes the index of the step counted from zero: 0 for the basics, 1 for the targets, 2 for the
   * riders.
   */
  onEditStep: (step: number) => void
}

/** Step 4: summary. */
export function SprintRaceReviewStep({ teamId, tracks, riders, ...props }: Props) {
  const { t } = useTranslation('sprintRaces')
  const { complaint, onEditStep } = props
  const { getValues, formState } = useFormContext<RaceFields>()
  // Reading errors subscribes this step to them, so messages appear after a failed submit without
  // leaving the page.
  const { errors } = formState
  // A snapshot without a subscription is enough, since this step has no inputs that could change
  // the values while it is shown.
  const fields = getValues()
  // Goes through the fields in the order of stepFields and returns the first message found, or
  // undefined. If two fields of a step are wrong, the second shows up once the first is corrected.
  const complaintOf = (names: readonly (keyof RaceFields)[]) =>
    names.map((name) => errors[name]?.message).find(Boolean)
  // Stands in for a target position whose text comes out empty.
  const notSet = t('common:notSet', 'Not set')
  return (
    <Stack sx={{ gap: 2, width: '100%' }}>
      <Section
        title={t('wizard.step4.raceBasics', 'Race Basics')}
        complaint={complaintOf(stepFields[0])}
        onEdit={() => onEditStep(0)}
      >
        <Basics {...{ fields, teamId, tracks }} />
      </Section>
      <Section
        title={t('wizard.step4.raceTargets', 'Race Targets')}
        complaint={complaintOf(stepFields[1])}
        onEdit={() => onEditStep(1)}
      >
        <CardRow
          label={t('form.targetQualifyingPosition', 'Target Qualifying Position')}
          value={wholeText(fields.targetQualifyingPosition) || notSet}
        />
        <CardRow
          label={t('form.targetRacePosition', 'Target Race Position')}
          value={wholeText(fields.targetRacePosition) || notSet}
        />
        {fields.preRaceNotes && (
          <Typography sx={{ mt: 1, whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
            {fields.preRaceNotes}
          </Typography>
        )}
      </Section>
      <Section
        title={`${t('wizard.step4.riders', 'Riders')} (${riders.length})`}
        complaint={complaint}
        onEdit={() => onEditStep(2)}
      >
        {riders.length > 0 ? (
          <AssignmentTable riders={riders} />
        ) : (
          !complaint && (
            <Alert severity="info">{t('wizard.step4.noRiders', 'No riders assigned yet')}</Alert>
          )
        )}
      </Section>
      {!complaint && Object.keys(errors).length === 0 && <Ready />}
    </Stack>
  )
}

/**
 * Shown while no error is known, which is not the same as validated: the form's errors are filled
 * by a validation, and this component starts none.
 */
function Ready() {
  const { t } = useTranslation('sprintRaces')
  return (
    <Box sx={ready}>
      <Typography variant="h6" component="p">
        {t('wizard.step4.readyToCreate', 'Ready to Create Sprint Race Strategy')}
      </Typography>
      <Typography>
        {t(
          'wizard.step4.clickSubmit',
          "Click 'Create Sprint Race Strategy' to finalize and create your strategy",
        )}
      </Typography>
    </Box>
  )
}

/**
 * The text colour is set on the Typography elements inside, so that it contrasts with the filled
 * background whatever colour they would have by themselves.
 */
const ready = {
  px: 2.5,
  py: 2,
  borderRadius: '12px',
  bgcolor: 'primary.main',
  '& .MuiTypography-root': { color: 'primary.contrastText' },
}

/**
 * complaint is undefined for a step without errors; the children are shown in either case, so the
 * user can see which values the message is about.
 */
type SectionProps = {
  title: string
  complaint?: string
  onEdit: () => void
  children: ReactNode
}

/**
 * Common frame of the three sections, so that the Edit button and the place for the error are the
 * same in each.
 */
function Section({ title, complaint, onEdit, children }: SectionProps) {
  const { t } = useTranslation('common')
  return (
    <Panel title={title} action={<Button onClick={onEdit}>{t('edit', 'Edit')}</Button>}>
      <ErrorAlert error={complaint} sx={{ mb: 1 }} />
      {children}
    </Panel>
  )
}

type BasicsProps = Pick<Props, 'teamId' | 'tracks'> & { fields: RaceFields }

/**
 * Lists the first step's values as label and text. The form holds ids for track and calendar
 * event, so both are looked up again to show their names.
 */
function Basics({ fields, teamId, tracks }: BasicsProps) {
  const { t, i18n } = useTranslation('sprintRaces')
  // The calendar event counts only while linkToCalendar is on. An id left over from before the
  // switch was turned off therefore shows as None.
  const { linkToCalendar, calendarEventId, qualifyingDuration } = fields
  // Asks with the same arguments as the field in the first step. While the events are missing the
  // row reads None, even if one has been chosen.
  const { data: events = [] } = useCalendarEvents({ teamId }, linkToCalendar)
  // Undefined when no track was chosen or the id is not in the list; the row then shows a dash.
  const track = tracks.find(({ id }) => id === fields.trackId)
  // Unit for both the race and the qualifying duration. For the race, durationType picks the field
  // to show, so a number typed for the other type is ignored; an empty laps field reads "- laps".
  const minutes = t('common:minutes', 'minutes')
  return (
    <>
      <CardRow label={t('form.raceName', 'Race Name')} value={fields.raceName || '-'} />
      <CardRow label={t('common:track', 'Track')} value={track ? trackText(track) : '-'} />
      <CardRow
        label={t('form.raceDate', 'Race Date & Time')}
        value={formatDateTime(fields.raceDate, i18n.language)}
      />
      <CardRow
        label={t('form.calendarEvent', 'Link to Calendar Event')}
        value={
          (linkToCalendar && events.find(({ id }) => id === calendarEventId)?.title) ||
          t('common:none', 'None')
        }
      />
      <CardRow
        label={t('common:duration', 'Duration')}
        value={
          fields.durationType === 'laps'
            ? `${wholeText(fields.numberOfLaps) || '-'} ${t('common:laps', 'laps')}`
            : `${wholeText(fields.raceDuration) || '-'} ${minutes}`
        }
      />
      <CardRow
        label={t('form.qualifyingDuration', 'Qualifying Duration (minutes)')}
        value={
          qualifyingDuration
            ? `${wholeText(qualifyingDuration)} ${minutes}`
            : t('common:notSet', 'Not set')
        }
      />
    </>
  )
}
