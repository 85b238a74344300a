import { zodResolver } from '@hookform/resolvers/zod'
import { Button } from '@mui/material'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { FormActions } from '@/client/ui/FormActions'
import { LoadingState } from '@/client/ui/LoadingState'
import { useUserSettings } from '@/client/ui/userSettingsService'
import type { DistanceUnit } from '@/contract/settings'
import type { Track } from '@/contract/tracks'
import { TimingSection } from './timing/TimingSection'
import { TrackDetails } from './TrackDetails'
import { metresOf, toDraft, toFields, toTimingGeometry, trackSchema } from './trackFields'
import { useSaveTrack } from './useSaveTrack'

type Props = {
  /** The track to change; without one a new track is made. */
  initialTrack?: Track
  onSubmitSuccess?: () => void
  onCancel?: () => void
}

/** A track's facts and its lines on the map, saved together. */
export function TrackForm(props: Props) {
  const settings = useUserSettings()
  if (settings.isPending) return <LoadingState fullHeight={false} />
  return <Form {...props} currentUnit={settings.data?.distanceUnit ?? 'km'} />
}

type FormProps = Props & { currentUnit: DistanceUnit }

function Form({ initialTrack: track, onSubmitSuccess, onCancel, currentUnit }: FormProps) {
  const { t } = useTranslation('tracks')
  const [unit] = useState(currentUnit) // what was typed keeps its meaning
  const [geometry, setGeometry] = useState(() => toTimingGeometry(track))
  const schema = useTrackSchema((length) => metresOf(length, unit, track?.length))
  const form = useForm({
    resolver: zodResolver(schema),
    defaultValues: toFields(track, unit),
    reValidateMode: 'onSubmit',
  })
  const { setError, formState } = form
  const fail = (message: string | undefined) => message && setError('root', { message })
  const save = useSaveTrack(track?.id)
  const submit = form.handleSubmit(
    (fields) =>
      save.mutate(toDraft(fields, geometry, unit, track), {
        onSuccess: onSubmitSuccess,
        onError: ({ message }) => fail(message || 'An unexpected error occurred.'),
      }),
    ({ latitude, longitude }) => fail(latitude?.message ?? longitude?.message),
  )

  return (
    <form onSubmit={(event) => void submit(event)} noValidate>
      <ErrorAlert error={formState.errors.root?.message} sx={{ mb: 2 }} />
      <TrackDetails form={form} unit={unit} />
      <TimingSection
        trackId={track?.id}
        control={form.control}
        geometry={geometry}
        onChange={(changes) => setGeometry((old) => ({ ...old, ...changes }))}
      />
      <FormActions>
        {onCancel && (
          <Button variant="outlined" onClick={onCancel}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
        )}
        <Button type="submit" variant="contained" loading={save.isPending}>
          {t('common:button.save', 'Save')}
        </Button>
      </FormActions>
    </form>
  )
}

function useTrackSchema(metres: (length: string) => number) {
  const { t } = useTranslation('tracks')
  return trackSchema(
    {
      name: t('form.validation.nameRequired', 'Track name is required.'),
      location: t('form.validation.locationRequired', 'Location is required.'),
      length: t('form.validation.lengthRequired', 'Length is required.'),
      positive: t('form.validation.lengthPositive', 'Length must be a positive number.'),
      tooLong: t('form.error.lengthTooLarge', 'Length is too large.'),
      image: t('form.validation.imageUrlInvalid', 'Invalid URL format.'),
      latitude: t('form.error.invalidLatitude', 'Latitude must be between -90 and 90.'),
      longitude: t('form.error.invalidLongitude', 'Longitude must be between -180 and 180.'),
    },
    metres,
  )
}
