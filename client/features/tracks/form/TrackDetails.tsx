/*
 * Contains the inputs for the name, location, length and picture of a track, all registered with
 * the form of the parent. The place search connects three parts: the button beside the location
 * starts it, PlaceList shows its results, and CoordinateFields shows the position. The one state
 * kept here is whether the coordinate inputs are open.
 */
import { Button } from '@mui/material'
import { useState } from 'react'
import { type UseFormReturn, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import type { DistanceUnit } from '@/contract/settings'
import { CoordinateFields } from './CoordinateFields'
import { PlaceList } from './PlaceList'
import type { TrackFields } from './trackFields'
import { useGeocoding } from './useGeocoding'

type Props = { form: UseFormReturn<TrackFields>; unit: DistanceUnit }

/** Name, location and length of a track. */
export function TrackDetails({ form, unit }: Props) {
  const { t } = useTranslation('tracks')
  const { register, control, formState, getValues } = form
  const { errors } = formState
  // Watching the location renders this component again on typing, so that the search button is
  // enabled once there is more than white space.
  const location = useWatch({ control, name: 'location' })
  // Decides on the first render alone whether the inputs start open. Number turns an empty text
  // into 0, which is falsy, so a new track starts with them closed, while a latitude of "50.3"
  // opens them.
  const [isPositionOpen, setPositionOpen] = useState(() =>
    getValues(['latitude', 'longitude']).some(Number),
  )
  // The callback lets the search unfold the coordinate inputs, so that the user can see the
  // position.
  const geocoding = useGeocoding(form, () => setPositionOpen(true))

  // The unit of the length is miles or metres, not kilometres: anything other than 'mi' is
  // labelled "m". This has to agree with the conversion in the parent form, which receives the
  // same unit.
  return (
    <FormSection spacing={2}>
      <FormField>
        <TextField
          label={t('form.label.name', 'Track Name')}
          required
          autoFocus // eslint-disable-line jsx-a11y/no-autofocus -- the form was opened to be filled in
          error={errors.name?.message}
          {...register('name')}
        />
      </FormField>
      <FormField sx={placeRow}>
        <TextField
          label={t('form.label.location', 'Location (city, town, village)')}
          required
          error={errors.location?.message}
          {...register('location')}
        />
        <Button
          variant="outlined"
          loading={geocoding.isSearching}
          loadingPosition="start"
          disabled={!location.trim()}
          onClick={geocoding.start}
        >
          {geocoding.isSearching
            ? t('common:loading', 'Loading...')
            : t('form.button.geocode', 'Find Coordinates')}
        </Button>
      </FormField>
      <FormField size="half">
        <TextField label={t('form.label.country', 'Country')} {...register('country')} />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.label.length', 'Length ({{unit}})', { unit: unit === 'mi' ? 'mi' : 'm' })}
          required
          decimal
          error={errors.length?.message}
          {...register('length')}
        />
      </FormField>
      <FormField>
        <TextField
          type="url"
          label={`${t('form.label.imageUrl', 'Image URL')} ${t('common:label.optional', 'Optional')}`}
          error={errors.imageUrl?.message}
          {...register('imageUrl')}
        />
      </FormField>
      <PlaceList places={geocoding.results} onChoose={geocoding.choose} />
      <CoordinateFields form={form} isOpen={isPositionOpen} onToggle={setPositionOpen} />
    </FormSection>
  )
}

/**
 * On phones the button is below the input and as wide; from sm upwards they share a row, where the
 * button keeps its width and the input gives way.
 */
const placeRow = {
  display: 'flex',
  flexDirection: { xs: 'column', sm: 'row' },
  alignItems: { xs: 'stretch', sm: 'flex-start' },
  gap: 1.5,
  '& > .MuiButton-root': { flexShrink: 0, mt: { sm: 3 } }, // aligned with the field, not with its label
}
