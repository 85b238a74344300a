/*
 * Edits a track, or creates one if none is given. The user's settings are loaded first, because
 * the unit of length decides how the record is turned into text for the inputs and back again. One
 * form object holds the typed details as well as the geometry drawn on the map, and its parts
 * receive either that object or its control. Saving thus covers both in one step.
 */
import { useState } from 'react'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { useCreateForTeam } from '@/client/ui/forms/useCreateForTeam'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { DistanceUnit } from '@/contract/settings'
import type { DrawnTrack } from '@/contract/tracks'
import { trackService } from '../trackService'
import { TimingSection } from './timing/TimingSection'
import { TrackDetails } from './TrackDetails'
import { metresOf, toDraft, toFields, trackSchema } from './trackFields'

type Props = {
  /** The track to edit, freshly loaded; undefined for a new one. */
  track?: DrawnTrack
  onSaved?: () => void
  onCancel?: () => void
}

/** Edits the data of a track and its lines on the map, which are saved together. */
export const TrackForm = (props: Props) => (
  <Loaded reads={useUserSettings()} skeleton={<LoadingState fullHeight={false} />}>
    {({ distanceUnit }) => <Form {...props} currentUnit={distanceUnit} />}
  </Loaded>
)

type FormProps = Props & { currentUnit: DistanceUnit }

/**
 * Separate from TrackForm because it must not mount before the settings have arrived: the first
 * unit it receives is the one it keeps.
 */
function Form({ track, onSaved, onCancel, currentUnit }: FormProps) {
  const { t } = useTranslation('tracks')
  const [unit] = useState(currentUnit) // a change of the unit must not reinterpret typed numbers
  // The same fixed unit goes into the check, the filling of the inputs and the draft to be saved;
  // the three must agree, or a length would be converted with the wrong factor. The existing track
  // is passed along to the conversions as well. In the service, create comes after the spread so
  // that it replaces the plain one.
  const form = useRecordForm({
    schema: useTrackSchema((length) => metresOf(length, unit, track?.length)),
    record: track,
    fields: toFields(track, unit),
    toDraft: (fields) => toDraft(fields, unit, track),
    service: { ...trackService, create: useCreateForTeam(trackService.create) },
    saved: track
      ? t('form.snackbar.updateSuccess', 'Track updated successfully')
      : t('form.snackbar.createSuccess', 'Track created successfully'),
    onSaved,
  })
  const { control, getValues, setValue, formState } = form
  // The watch renders the form again after setValue, so that TimingSection receives the changed
  // geometry.
  const geometry = useWatch({ control, name: 'geometry' })

  // TimingSection reports just the changed parts, which are merged into the geometry. getValues
  // reads the latest state at that moment; with the geometry from the last render, the second of
  // two quick changes would undo the first. setValue does not mark a field as dirty unless told
  // to, so shouldDirty is needed for a change on the map to count as an edit.
  return (
    <RecordForm form={form} onCancel={onCancel}>
      <ErrorAlert error={formState.errors.root?.message} sx={{ mb: 2 }} />
      <TrackDetails form={form} unit={unit} />
      <TimingSection
        trackId={track?.id}
        control={control}
        geometry={geometry}
        onChange={(changes) =>
          setValue('geometry', { ...getValues('geometry'), ...changes }, { shouldDirty: true })
        }
      />
    </RecordForm>
  )
}

/**
 * A hook because the messages need the current language. The conversion comes from the caller, so
 * the limits can be checked in metres whatever unit was typed: in metres, "4.5" is a likely slip
 * for 4500, while in miles it is an ordinary number.
 */
function useTrackSchema(metres: (length: string) => number) {
  const { t } = useTranslation('tracks')
  return trackSchema(
    {
      name: t('form.validation.nameRequired', 'Track name is required.'),
      location: t('form.validation.locationRequired', 'Location is required.'),
      length: t('form.validation.lengthRequired', 'Length is required.'),
      positive: t('form.validation.lengthPositive', 'Length must be a positive number.'),
      tooShort: t('form.validation.lengthInMetres', 'In metres, please: 4500, not 4.5.'),
      tooLong: t('form.error.lengthTooLarge', 'Length is too large.'),
      image: t('form.validation.imageUrlHttps', 'The address must begin with https://'),
      latitude: t('form.error.invalidLatitude', 'Latitude must be between -90 and 90.'),
      longitude: t('form.error.invalidLongitude', 'Longitude must be between -180 and 180.'),
    },
    metres,
  )
}
