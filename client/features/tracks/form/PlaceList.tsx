/*
 * Offers the places found for a location as a list of buttons and hands the chosen one to the
 * parent. It keeps no state; with no places it renders nothing, so the heading is mounted when
 * results appear, and that is what triggers the scrolling.
 */
import { List, ListItemButton, ListItemText, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { countryName } from '@/client/ui/formats/countryName'
import { FormField } from '@/client/ui/forms/FormField'
import type { GeocodingResult } from '@/contract/tracks'

type Props = { places: GeocodingResult[]; onChoose: (place: GeocodingResult) => void }

/** Results of the place search, to choose from. */
export function PlaceList({ places, onChoose }: Props) {
  const { t, i18n } = useTranslation('tracks')
  if (places.length === 0) return null
  // The ref callback is defined outside the component and so stays the same function. React
  // therefore calls it on mounting and unmounting; an inline function would scroll again on each
  // render. The buttons need type "button", or a click would submit the surrounding form.
  return (
    <FormField>
      <Typography ref={show} variant="subtitle2" component="h2">
        {t('form.label.geocodingResults', 'Select a location from geocoding results:')}
      </Typography>
      <List component="div" dense>
        {places.map((place) => (
          <ListItemButton
            key={`${place.name} ${place.latitude} ${place.longitude}`}
            component="button"
            type="button"
            onClick={() => onChoose(place)}
            sx={{ width: '100%', minHeight: 48, borderRadius: 2 }}
          >
            <ListItemText
              primary={place.name}
              secondary={positionText(place, i18n.language)}
              slotProps={{ secondary: { className: 'num' } }}
            />
          </ListItemButton>
        ))}
      </List>
    </FormField>
  )
}

/** Scrolls to the results, which are below the visible area on phones. */
const show = (heading: HTMLElement | null) => heading?.scrollIntoView({ block: 'center' })

/**
 * Six decimals and then the country, as in "50.400000, 6.950000 - Belgium". The filter drops an
 * empty country name together with its dash.
 */
const positionText = ({ latitude, longitude, country }: GeocodingResult, language: string) =>
  [`${latitude.toFixed(6)}, ${longitude.toFixed(6)}`, countryName(country, language)]
    .filter(Boolean)
    .join(' - ')
