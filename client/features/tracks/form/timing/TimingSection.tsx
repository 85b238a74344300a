/*
 * Shows a button that folds the timing part of the track form in and out, with the map inside. The
 * map needs a place to start from, so a hint takes its place until there are coordinates or a
 * start/finish line. Drawn geometry isn't kept here: it comes in as a prop, and changes are handed
 * on to the parent.
 */
import { Alert, Button, Typography } from '@mui/material'
import { useState } from 'react'
import { type Control, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { positionOf } from '../../trackGeometry'
import type { TimingGeometry, TrackFields } from '../trackFields'
import { TimingMap } from './TimingMap'

type Props = {
  /** Undefined for a new track, which can't have corners or the rider's own sectors yet. */
  trackId?: string
  /**
   * Used to watch the coordinate fields, not to register any.
   */
  control: Control<TrackFields>
  geometry: TimingGeometry
  onChange: (changes: Partial<TimingGeometry>) => void
}

/** Start/finish line and sectors, which the phone app uses to time laps. */
export function TimingSection({ trackId, control, geometry, onChange }: Props) {
  const { t } = useTranslation('tracks')
  const { startFinish } = geometry
  // Watching makes the map appear as soon as both fields are filled, without saving first.
  const [latitude, longitude] = useWatch({ control, name: ['latitude', 'longitude'] })
  // Open from the start if the track already has a line. This is read on the first render only, so
  // drawing or clearing the line later doesn't fold the section.
  const [isOpen, setOpen] = useState(Boolean(startFinish?.point1.lat && startFinish.point1.lng))
  // The fields hold text, so a typed "0" counts as a coordinate and an empty field doesn't. A line
  // is enough by itself, because the map is then centred on its midpoint.
  const isPlaced = Boolean((latitude && longitude) || startFinish)

  return (
    <FormSection spacing={2}>
      <FormField>
        <Button variant="outlined" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
          {isOpen
            ? t('drawing.hide', 'Hide Start/Finish Line')
            : t('drawing.show', 'Set Start/Finish Line')}
        </Button>
      </FormField>
      {isOpen && (
        <FormField>
          <Typography variant="h6" component="h2">
            {t('drawing.title', 'Track Geometry for Lap Timing')}
          </Typography>
          <Typography color="textSecondary" sx={{ mb: 2 }}>
            {t(
              'drawing.intro',
              'Draw the start/finish line, sector lines, and track outline. This data syncs to the mobile app for automatic timing.',
            )}
          </Typography>
          {isPlaced ? (
            <TimingMap
              trackId={trackId}
              position={positionOf(latitude, longitude)}
              {...{ geometry, onChange }}
            />
          ) : (
            <Alert severity="info">
              {t(
                'drawing.needsCoordinates',
                'Please set coordinates first (using geocoding or manual input) to enable the map.',
              )}
            </Alert>
          )}
        </FormField>
      )}
    </FormSection>
  )
}
