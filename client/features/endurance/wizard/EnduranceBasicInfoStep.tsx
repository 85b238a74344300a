/*
 * Collects the basic data of a race: name, track, date, duration, notes and fuel. The outer
 * component loads the tracks and mounts the form once they are there. The form keeps its own copy
 * of the fields, converted from the wizard's data by toBasicFields, and writes it back through
 * fromBasicFields when validation passes. The field groups share that form through FormProvider,
 * and some fields adjust others: choosing a track fills in its length, and the race class limits
 * the tank.
 */
import { zodResolver } from '@hookform/resolvers/zod'
import MapIcon from '@mui/icons-material/MapOutlined'
import { Alert, Stack } from '@mui/material'
import { FormProvider, useForm, useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { HistoricalWeatherCard } from '@/client/features/events/HistoricalWeatherCard'
import { countryName } from '@/client/ui/formats/countryName'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { FormDateField } from '@/client/ui/dates/DateField'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { useDirtyCheck, useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { raceClasses, raceClassNames } from '@/contract/strategyConfig'
import {
  type BasicFields,
  basicSchema,
  fittingTank,
  fromBasicFields,
  lengthOf,
  toBasicFields,
} from './basicFields'
import { type StepProps, totalSteps } from './stepProps'
import { useRaceClassTexts } from './useRaceClassTexts'
import { type RaceTrack, useRaceTracks } from '@/client/features/teams/useRaceTracks'
import { plannedDates } from '@/contract/dates'

type Props = StepProps & { onCancel: () => void }

/** Step 1: race, track and fuel tank. */
export function EnduranceBasicInfoStep(props: Props) {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  const { trackId, trackName } = props.formData
  // Hands over the track the race already has, by id and name, or undefined while no track name is
  // set.
  const tracks = useRaceTracks(trackName ? { id: trackId, name: trackName } : undefined)
  return (
    <WizardStep
      title={t('createRace.basicInfo', 'Basic Information')}
      description={t(
        'createRace.basicInfoDescription',
        'Enter the basic details for your endurance race strategy',
      )}
    >
      <Stack sx={{ gap: 2, width: '100%' }}>
        <Loaded
          reads={tracks}
          empty={{
            icon: <MapIcon />,
            title: t('tracks:list.empty', 'No tracks found.'),
            actionLabel: t('tracks:page.title', 'My Tracks'),
            onAction: () => void navigate('/tracks'),
          }}
        >
          {(all) => <BasicForm {...props} tracks={all} />}
        </Loaded>
      </Stack>
    </WizardStep>
  )
}

/**
 * Needs the loaded tracks at its first render, because useForm takes defaultValues once; a later
 * change of formData or tracks does not refill the fields. That is why it is a component of its
 * own inside Loaded.
 */
function BasicForm({ formData, tracks, ...props }: Props & { tracks: RaceTrack[] }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // The defaults depend on the language, since decimal numbers are edited as text. The schema gets
  // its messages already translated, so it needs no access to the translations itself.
  const form = useForm<BasicFields>({
    defaultValues: toBasicFields(formData, tracks, i18n.language),
    resolver: zodResolver(
      basicSchema({
        name: t('validation.nameRequired', 'Race name is required'),
        track: t('validation.trackRequired', 'Track is required'),
        date: t('validation.raceDateRequired', 'Race date is required'),
        length: t('validation.trackLengthRequired', 'Track length is required'),
        number: t('validation.number', 'Enter a number'),
      }),
    ),
  })
  useUnsavedChanges(useDirtyCheck(form).isChanged)
  // handleSubmit calls this function only if the schema accepts the fields; otherwise it fills
  // formState.errors, which brings up the alert above the buttons. The wizard's data is updated
  // before onNext, so the following step is opened with the new values.
  const next = form.handleSubmit((fields) => {
    // The previous formData goes in as well, since these fields make up just a part of what the
    // wizard collects.
    props.updateFormData(fromBasicFields(fields, formData))
    props.onNext()
  })
  // Subscribes to the three values the weather card needs, so that the card follows the input
  // without waiting for a submit.
  const [trackId, raceDate, minutes] = useWatch({
    control: form.control,
    name: ['trackId', 'raceDate', 'raceDurationMinutes'],
  })
  // Date.parse gives NaN for a missing or unfinished date. The card then receives no date text
  // instead of one it can't read.
  const isDated = !Number.isNaN(Date.parse(raceDate))
  // RaceFields and FuelFields read the form with useFormContext and therefore must stay inside
  // this provider. Both onNext and onSubmit lead to the same validated step forward, whichever of
  // them the navigation calls.
  return (
    <FormProvider {...form}>
      <Panel>
        <FormRow>
          <RaceFields tracks={tracks} />
          <FuelFields />
          <FormField>
            <TextField
              label={t('createRace.notes', 'Notes')}
              placeholder={t('createRace.notesPlaceholder', 'Add any notes about this race...')}
              multiline
              rows={4}
              {...form.register('notes')}
            />
          </FormField>
        </FormRow>
      </Panel>
      <HistoricalWeatherCard
        trackId={trackId}
        eventDate={isDated ? raceDate : ''}
        raceDurationMinutes={Number(minutes)}
      />
      {Object.keys(form.formState.errors).length > 0 && (
        <Alert severity="error">
          {t('common:pleaseFixErrors', 'Please fix the errors above before continuing')}
        </Alert>
      )}
      <WizardNavigation
        activeStep={0}
        totalSteps={totalSteps}
        onBack={props.onBack}
        onNext={() => void next()}
        onSubmit={() => void next()}
        onCancel={props.onCancel}
      />
    </FormProvider>
  )
}

/**
 * In minutes, as the form stores them; the labels divide by 60, so 180 reads as 3 hours and 1440
 * as 24.
 */
const offeredMinutes = [180, 240, 360, 480, 720, 1440]

function RaceFields({ tracks }: { tracks: RaceTrack[] }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { register, setValue, getValues, formState } = useFormContext<BasicFields>()
  const { errors } = formState
  // Number is needed because a select reports its value as text, and includes compares strictly:
  // '360' would not be found among the numbers.
  const stored = Number(getValues('raceDurationMinutes'))
  // A duration outside the offered ones gets an option of its own at the top. With 600 minutes in
  // the form the list begins with 10 hours; without that option the select could not show the
  // value.
  const durations = offeredMinutes.includes(stored) ? offeredMinutes : [stored, ...offeredMinutes]
  // Runs when the user picks a track, not when the form opens, so a length that was stored with
  // the race stays until another track is chosen. The length can still be edited afterwards.
  function takeLength(trackId: string) {
    const length = lengthOf(trackId, tracks, i18n.language)
    // A track without a known length leaves the field as it is. setValue doesn't validate by
    // itself: after a first submit the check is requested so that an old error disappears, and
    // before it no error is shown early.
    if (length) setValue('trackLengthKm', length, { shouldValidate: formState.isSubmitted })
  }
  return (
    <>
      <FormField>
        <TextField
          label={t('createRace.raceName', 'Race Name')}
          placeholder={t('createRace.raceNamePlaceholder', 'e.g., 12 Hours of Dovezido')}
          required
          error={errors.raceName?.message}
          {...register('raceName')}
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={t('createRace.track', 'Track')}
          placeholder={t('createRace.selectTrack', 'Select a track')}
          required
          options={tracks.map(({ id, name, country }) => ({
            value: id,
            label: country ? `${name} (${countryName(country, i18n.language)})` : name,
          }))}
          error={errors.trackId?.message}
          {...register('trackId', { onChange: ({ target }) => takeLength(target.value) })}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('createRace.trackLength', 'Track Length (km)')}
          helperText={t('createRace.trackLengthHelp', 'Circuit length in kilometers')}
          unit="km"
          decimal
          required
          error={errors.trackLengthKm?.message}
          {...register('trackLengthKm')}
        />
      </FormField>
      <FormField size="half">
        <FormDateField
          range={plannedDates}
          name="raceDate"
          label={t('createRace.eventDate', 'Event Date')}
          withTime
          required
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={t('createRace.totalDuration', 'Total Duration (hours)')}
          required
          options={durations.map((minutes) => ({
            value: minutes,
            label: `${minutes / 60} ${t('common:hours', 'hours')}`,
          }))}
          {...register('raceDurationMinutes')}
        />
      </FormField>
    </>
  )
}

/**
 * The tank may hold no more than the limit of the chosen race class. Two events enforce this: a
 * change of class refits the tank, and typing a larger number reduces it.
 */
function FuelFields() {
  const { t } = useTranslation('enduranceRaces')
  const classes = useRaceClassTexts()
  const { register, setValue, getValues, control, formState } = useFormContext<BasicFields>()
  // Watched so that the pit stop warning appears and disappears with the selection; getValues
  // alone would not cause a new render.
  const raceClass = useWatch({ control, name: 'raceClass' })
  const { errors } = formState
  // Reads both values at the moment of the call. React Hook Form stores a changed value before it
  // calls the onChange given to register, so getValues already returns the newly selected class
  // here.
  const fitTank = () =>
    setValue('tankLiters', fittingTank(getValues('tankLiters'), getValues('raceClass')))
  /** Reduces a value above the limit at once; an empty field is left alone. */
  function limitTank(text: string) {
    // With a limit of 16, typing 18 triggers the reduction and 15 does not. The exclamation mark
    // only satisfies the type checker: if the text holds no number, comparing undefined, null or
    // NaN with the limit is false and the field stays as typed.
    if (readDecimal(text)! > raceClasses[getValues('raceClass')].tankLiters) fitTank()
  }
  return (
    <>
      <FormField size="third">
        <SelectField
          label={t('createRace.raceClass', 'Race Class')}
          required
          options={raceClassNames.map((value) => ({ value, label: classes[value] }))}
          helperText={
            raceClass === 'PRODUCTION' && (
              <span style={{ color: 'var(--amber-700)' }}>
                {t(
                  'raceClasses.productionWarning',
                  'Production class requires minimum 120-second pit stops',
                )}
              </span>
            )
          }
          {...register('raceClass', { onChange: fitTank })}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('createRace.fuelTankCapacity', 'Fuel Tank Capacity')}
          helperText={t('createRace.fuelTankCapacityHelp', 'FIM EWC max: 24L / Production: 16L')}
          unit="L"
          decimal
          error={errors.tankLiters?.message}
          {...register('tankLiters', { onChange: ({ target }) => limitTank(target.value) })}
        />
      </FormField>
      <FormField size="third">
        <TextField
          label={t('createRace.fuelSafetyMargin', 'Safety Margin')}
          helperText={t(
            'createRace.fuelSafetyMarginHelp',
            'Extra laps of fuel reserve for pit timing delays',
          )}
          unit={t('createRace.laps', 'laps')}
          decimal
          error={errors.marginLaps?.message}
          {...register('marginLaps')}
        />
      </FormField>
    </>
  )
}
