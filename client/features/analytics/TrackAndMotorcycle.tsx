/*
 * Lets the user pick a motorcycle and a track, and shows the dependent content only when the
 * selection suffices. The selection is owned by the parent: each change is reported through a
 * callback and comes back as a prop. Both lists are loaded before the fields appear. Until the
 * selection is complete, a prompt takes the place of the content, with a link for adding a
 * motorcycle or track if there is none to choose.
 */
import { Alert, Box, Link } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useTracks } from '@/client/features/tracks/trackService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { combineQueries } from '@/client/ui/loading/queryState'
import { SelectField } from '@/client/ui/forms/SelectField'

/**
 * An empty string means that nothing is selected.
 */
export type Chosen = { trackId: string; motorcycleId: string }

/**
 * Setting `allMotorcycles` makes the motorcycle optional: its text becomes the placeholder, and an
 * empty motorcycleId then counts as a valid choice. Without it, a motorcycle is required before
 * the track is asked for.
 */
type Props = {
  value: Chosen
  /**
   * Receives the whole selection, with the field that was not touched carried over unchanged.
   */
  onChange: (chosen: Chosen) => void
  /** Label of the option for all motorcycles, if there is one. */
  allMotorcycles?: string
  /**
   * This label and the prompt below are not destructured by name in the component; they arrive in
   * `words`.
   */
  trackLabel: string
  /** Shown until a track has been selected. */
  trackPrompt: string
  /** Another select field in the same row. */
  more?: ReactNode
  /** Rendered once the selection is complete. */
  children: ReactNode
}

/** Select fields for track and motorcycle. */
export function TrackAndMotorcycle({
  value,
  onChange,
  allMotorcycles,
  more,
  children,
  ...words
}: Props) {
  const { t } = useTranslation('analytics')
  // The order of the queries here fixes the order in which the render function below receives the
  // lists.
  const reads = combineQueries(useMotorcycles(), useTracks())
  // The children are mounted only in the last step, so requests made by components inside them do
  // not start earlier. With `allMotorcycles` set and only a track chosen, they are shown at once;
  // without it, the same selection still shows the motorcycle prompt.
  return (
    <Loaded reads={reads} skeleton={<Box sx={{ height: 72 }} aria-busy="true" />}>
      {([motorcycles, tracks]) => (
        <>
          <Box sx={row}>
            <SelectField
              label={
                allMotorcycles
                  ? t('trackProgress.selectMotorcycle', 'Motorcycle')
                  : t('correlationAnalysis.selectMotorcycle', 'Filter by Motorcycle')
              }
              placeholder={allMotorcycles ?? '—'}
              options={motorcycles.map((each) => ({ value: each.id, label: motorcycleName(each) }))}
              value={value.motorcycleId}
              onChange={({ target }) => onChange({ ...value, motorcycleId: target.value })}
            />
            <SelectField
              label={words.trackLabel}
              placeholder="—"
              options={tracks.map(({ id, name }) => ({ value: id, label: name }))}
              value={value.trackId}
              onChange={({ target }) => onChange({ ...value, trackId: target.value })}
            />
            {more}
          </Box>
          {!allMotorcycles && !value.motorcycleId ? (
            <Alert severity="info">
              {t(
                'correlationAnalysis.selectMotorcyclePrompt',
                'Please select a motorcycle first. Correlation analysis compares how different factors affect lap times for a specific motorcycle.',
              )}
              {motorcycles.length === 0 && (
                <Link component={RouterLink} to="/motorcycles/new" sx={{ display: 'block', mt: 1 }}>
                  {t('common:button.addMotorcycle', 'Add Motorcycle')}
                </Link>
              )}
            </Alert>
          ) : value.trackId ? (
            children
          ) : (
            <Alert severity="info">
              {words.trackPrompt}
              {tracks.length === 0 && (
                <Link component={RouterLink} to="/tracks/new" sx={{ display: 'block', mt: 1 }}>
                  {t('tracks:addTrackButton', 'Add New Track')}
                </Link>
              )}
            </Alert>
          )}
        </>
      )}
    </Loaded>
  )
}

/**
 * One column on phones, two from `sm` and three from `lg`, where `more` fits beside the two
 * selects. The zero minimum lets columns shrink below the width of long option texts.
 */
const row = {
  display: 'grid',
  alignItems: 'start',
  gap: 2,
  mb: 2,
  gridTemplateColumns: {
    xs: 'minmax(0, 1fr)',
    sm: 'repeat(2, minmax(0, 1fr))',
    lg: 'repeat(3, minmax(0, 1fr))',
  },
}
