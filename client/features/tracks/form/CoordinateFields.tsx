/*
 * Lets the user see and type the coordinates of a track inside the larger track form. The two
 * inputs stay folded away until they are wanted, and the parent holds that open state because the
 * place search can open them too. Errors in either input override the state and keep the inputs
 * visible.
 */
import { Alert, Button } from '@mui/material'
import { type UseFormReturn, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { TextField } from '@/client/ui/forms/TextField'
import type { TrackFields } from './trackFields'

type Props = {
  form: UseFormReturn<TrackFields>
  isOpen: boolean
  onToggle: (isOpen: boolean) => void
}

/** Latitude and longitude; usually filled in by the place search. */
export function CoordinateFields({ form: { register, control, formState }, ...props }: Props) {
  const { t } = useTranslation('tracks')
  const { errors } = formState
  // Watched rather than read once, so that the hint about the weather disappears as soon as one of
  // them is filled in, be it by typing or by the place search.
  const [latitude, longitude] = useWatch({ control, name: ['latitude', 'longitude'] })
  const isWrong = Boolean(errors.latitude ?? errors.longitude)
  // A wrong value must not hide behind the button, or the form could refuse to save without
  // showing why. While there is an error, the button is left out, since pressing it could not
  // close the inputs.
  const isOpen = props.isOpen || isWrong
  // Used twice: as the permanent help below an input and as its error text. The message from the
  // schema is therefore not what appears here.
  const range = {
    latitude: t('form.helper.latitude', 'Range: -90 to 90'),
    longitude: t('form.helper.longitude', 'Range: -180 to 180'),
  }

  return (
    <>
      {!latitude && !longitude && (
        <FormField>
          <Alert severity="info">
            {t(
              'form.helper.weatherHint',
              'Adding exact coordinates enables weather forecasts for this track',
            )}
          </Alert>
        </FormField>
      )}
      {!isWrong && (
        <FormField>
          <Button size="small" aria-expanded={isOpen} onClick={() => props.onToggle(!isOpen)}>
            {isOpen
              ? t('form.button.hideCoordinates', 'Hide coordinate inputs')
              : t('form.button.showCoordinates', 'Enter coordinates manually')}
          </Button>
        </FormField>
      )}
      {isOpen && (
        <>
          <FormField size="half">
            <TextField
              label={t('form.label.latitude', 'Latitude')}
              decimal
              helperText={range.latitude}
              error={errors.latitude && range.latitude}
              {...register('latitude')}
            />
          </FormField>
          <FormField size="half">
            <TextField
              label={t('form.label.longitude', 'Longitude')}
              decimal
              helperText={range.longitude}
              error={errors.longitude && range.longitude}
              {...register('longitude')}
            />
          </FormField>
        </>
      )}
    </>
  )
}
