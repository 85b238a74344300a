/*
 * Looks up coordinates for the location typed in the form and offers the places found for
 * selection. A search runs when start is called, its results stay in the mutation, and choosing
 * one writes it into the form and empties the list. Failures are shown as an error of the whole
 * form, since they belong to no single field.
 */
import { useMutation } from '@tanstack/react-query'
import type { UseFormReturn } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { accepted, call, Refused } from '@/client/api/call'
import { complain } from '@/client/api/log'
import type { GeocodingResult } from '@/contract/tracks'
import type { TrackFields } from './trackFields'

/**
 * Serves both as the request's failure text and as the default of the translation.
 */
const noResults = 'No results found for this location.'

async function findPlaces({ location, country }: Pick<TrackFields, 'location' | 'country'>) {
  // A blank country is left out of the body instead of being sent as an empty string.
  const body = { location: location.trim(), ...(country.trim() && { country: country.trim() }) }
  return accepted(await call('POST /tracks/geocode', { body }), noResults).results ?? []
}

/** Searches the coordinates of the location in the form. */
export function useGeocoding(form: UseFormReturn<TrackFields>, onFound: () => void) {
  const { t } = useTranslation('tracks')
  const { getValues, setValue, setError, clearErrors } = form

  const textOf = (error: Error) => {
    if (!(error instanceof Refused))
      return t('form.error.geocodingFailed', 'Failed to find coordinates. Please try again.')
    return error.status === 404 ? t('form.error.noGeocodingResults', noResults) : error.message
  }
  const search = useMutation({
    mutationFn: findPlaces,
    // Removes the message of an earlier search before the new one runs.
    onMutate: () => clearErrors('root'),
    onSuccess: onFound,
    onError: (error) => {
      complain('Geocoding error:', error)
      setError('root', { message: textOf(error) })
    },
  })

  function choose({ latitude, longitude, country }: GeocodingResult) {
    // Values set by code don't mark a form as changed unless told to.
    const typed = { shouldDirty: true }
    setValue('latitude', String(latitude), typed)
    setValue('longitude', String(longitude), typed)
    // A country the user has entered is kept.
    if (country && !getValues('country')) setValue('country', country, typed)
    // Drops the search data, so results becomes empty again.
    search.reset()
  }

  return {
    isSearching: search.isPending,
    results: search.data ?? [],
    start: () => search.mutate(getValues()),
    choose,
  }
}
