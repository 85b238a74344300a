/*
 * Shows what the wizard has collected, in four panels for basics, riders, pit stops and tires,
 * followed by the buttons that save it. Nothing is edited or stored here: the panels read
 * formData, and the tire panel derives its counts from it with raceEstimate. Saving, its progress
 * and its error belong to the parent, which passes them in as onSubmit, loading and children.
 */
import { Alert, Box, Chip, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useTeamMembers } from '@/client/features/teams/teamQueries'
import { numberText } from '@/client/ui/formats/unitFormatters'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { formatPitTimeShort } from '../pitTimeFormat'
import { raceEstimate } from './raceEstimate'
import { RiderLine } from './RiderLine'
import { type StepProps, totalSteps } from './stepProps'
import { useRaceClassTexts } from './useRaceClassTexts'

type Props = Pick<StepProps, 'formData' | 'onBack'> & {
  onSubmit: () => void
  /**
   * True while the parent is saving; it reaches the navigation as isSubmitting.
   */
  loading: boolean
  /** Whether an existing race is being edited. */
  isEdit: boolean
  /** The error if saving has failed. */
  children?: ReactNode
}

/** Step 4: summary and estimate. */
export function EnduranceReviewStep({ formData, onSubmit, onBack, loading, ...props }: Props) {
  const { t } = useTranslation('enduranceRaces')
  // As the last step it has the index totalSteps - 1, because activeStep counts from 0. Next and
  // submit both call onSubmit, as no further step exists. The error passed as children stands
  // between the panels and the buttons, close to where the user has just clicked.
  return (
    <WizardStep
      title={t('createRace.reviewApprove', 'Review & Approve')}
      description={
        props.isEdit
          ? t('editRace.title', 'Edit Endurance Race Strategy')
          : t('createRace.reviewDescription', 'Review your race strategy before creating')
      }
    >
      <Box sx={{ width: '100%' }}>
        <Box sx={panels}>
          <BasicsPanel formData={formData} />
          <RidersPanel formData={formData} />
          <PitPanel formData={formData} />
          <TiresPanel formData={formData} />
        </Box>
        {props.children}
        <WizardNavigation
          activeStep={totalSteps - 1}
          totalSteps={totalSteps}
          onBack={onBack}
          onNext={onSubmit}
          onSubmit={onSubmit}
          isSubmitting={loading}
          submitLabel={
            props.isEdit
              ? t('editRace.saveButton', 'Save Changes')
              : t('createRace.createButton', 'Create Race')
          }
        />
      </Box>
    </WizardStep>
  )
}

/**
 * One column on small screens and two from md upwards. minmax(0, 1fr) lets a column become
 * narrower than its content, so a long race name can't push the grid beyond the screen. With
 * alignItems at start, a short panel isn't stretched to the height of its neighbour.
 */
const panels = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

type PanelProps = Pick<Props, 'formData'>

/**
 * Numbers and the date are written in the reader's language. Hours are rounded to at most two
 * decimals, so 90 minutes read as 1.5 and 100 minutes as 1.67, while the track length keeps up to
 * three. Notes appear only if there are some, and pre-wrap keeps the line breaks typed into them.
 */
function BasicsPanel({ formData }: PanelProps) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { raceClass, notes } = formData.strategy
  const classes = useRaceClassTexts()
  return (
    <Panel title={t('createRace.basicInfo', 'Basic Information')}>
      <CardRow label={t('createRace.raceName', 'Race Name')} value={formData.raceName} />
      <CardRow
        label={t('createRace.eventDate', 'Event Date')}
        value={formatDateTime(formData.raceDate, i18n.language)}
      />
      <CardRow
        label={t('createRace.totalDuration', 'Total Duration (hours)')}
        value={`${numberText(formData.raceDurationMinutes / 60, i18n.language, { least: 0, most: 2 })} ${t('common:hours', 'hours')}`}
      />
      <CardRow
        label={t('createRace.trackLength', 'Track Length (km)')}
        value={`${numberText(formData.trackLengthKm, i18n.language, { least: 0, most: 3 })} km`}
      />
      <CardRow
        label={t('createRace.raceClass', 'Race Class')}
        value={
          <Chip
            label={classes[raceClass]}
            color={raceClass === 'PRODUCTION' ? 'warning' : 'default'}
          />
        }
      />
      {notes && (
        <CardRow
          label={t('createRace.notes', 'Notes')}
          value={<span style={{ whiteSpace: 'pre-wrap' }}>{notes}</span>}
        />
      )}
    </Panel>
  )
}

function RidersPanel({ formData: { riders } }: PanelProps) {
  const { t } = useTranslation('enduranceRaces')
  // While the members are loading, or if that fails, the list is empty, so the riders' lines are
  // rendered without waiting for them.
  const { data: members = [] } = useTeamMembers()
  // The index can serve as key because the rows are neither sorted nor removed on this page. The
  // place shown to the reader counts from 1.
  return (
    <Panel title={`${t('riderManagement.title', 'Rider Management')} (${riders.length})`}>
      {riders.map((row, index) => (
        <RiderLine key={index} row={row} place={index + 1} members={members} />
      ))}
      {riders.length === 0 && t('riderManagement.noRiders', 'No riders added yet')}
    </Panel>
  )
}

/**
 * The configured times are in seconds, and formatPitTimeShort turns each into its display text.
 * They are the single durations as entered, not the total length of a stop.
 */
function PitPanel({ formData }: PanelProps) {
  const { t } = useTranslation('enduranceRaces')
  const { pitStopConfig: pit } = formData.strategy
  return (
    <Panel title={t('pitStopStrategy.title', 'Pit Stop Strategy')}>
      <CardRow
        label={t('pitStopStrategy.refuelTime', 'Refueling Time')}
        value={formatPitTimeShort(pit.refuelTimeSeconds)}
      />
      <CardRow
        label={t('pitStopStrategy.frontTireTime', 'Front Tire Time')}
        value={formatPitTimeShort(pit.frontTireTimeSeconds)}
      />
      <CardRow
        label={t('pitStopStrategy.rearTireTime', 'Rear Tire Time')}
        value={formatPitTimeShort(pit.rearTireTimeSeconds)}
      />
      <CardRow
        label={t('pitStopStrategy.riderSwapTime', 'Rider Swap Time')}
        value={formatPitTimeShort(pit.riderSwapTimeSeconds)}
      />
    </Panel>
  )
}

/**
 * Puts the chosen service intervals next to what they lead to: the estimated number of tire and
 * brake pad sets for the whole race. The estimate is calculated anew at each render, so it matches
 * the formData shown in the other panels.
 */
function TiresPanel({ formData }: PanelProps) {
  const { t } = useTranslation('enduranceRaces')
  const { tireStrategy: every } = formData.strategy
  // Takes the number of stints out of the estimate; what remains are the counts of sets. The same
  // stints value appears in the tile and in the note, so the two can't differ.
  const { stints, ...sets } = raceEstimate(formData)
  // The intervals are counted in stints: a value of 2 reads as "2 stints".
  const interval = (count: number) => `${count} ${t('tireAllocation.stints', 'stints')}`
  // The compound's translation key is built from its value in lower case, so a value SOFT would
  // look up tireAllocation.soft; a compound without a translation shows its raw value. useIsPhone
  // is a hook even though it is called within the markup, so this part must not be put behind a
  // condition.
  return (
    <Panel title={t('tireAllocation.title', 'Tire Allocation Strategy')}>
      <Typography color="textSecondary">
        {t('pitStopStrategy.intervalsTitle', 'Service Intervals')}
      </Typography>
      <CardRow
        label={t('review.frontInterval', 'Front')}
        value={interval(every.frontChangeInterval)}
      />
      <CardRow
        label={t('review.rearInterval', 'Rear')}
        value={interval(every.rearChangeInterval)}
      />
      <CardRow
        label={t('review.brakesInterval', 'Brakes')}
        value={interval(every.brakePadsInterval)}
      />
      <CardRow
        label={t('tireAllocation.compound', 'Tire Compound')}
        value={<Chip label={t(`tireAllocation.${every.compound.toLowerCase()}`, every.compound)} />}
      />
      <Stack sx={{ gap: 2, mt: 2 }}>
        <StatGrid columns={useIsPhone() ? 2 : 4}>
          <StatItem label={t('review.frontTires', 'Front Tires')} value={sets.frontTires} />
          <StatItem label={t('review.rearTires', 'Rear Tires')} value={sets.rearTires} />
          <StatItem label={t('review.brakePadSets', 'Brake Pad Sets')} value={sets.brakePads} />
          <StatItem label={t('review.estimatedStints', 'Est. Stints')} value={`~${stints}`} />
        </StatGrid>
        <Alert severity="info">
          {t(
            'review.estimatedNote',
            'Estimates based on ~{{stints}} stints. Final counts after strategy calculation.',
            { stints },
          )}
        </Alert>
      </Stack>
    </Panel>
  )
}
