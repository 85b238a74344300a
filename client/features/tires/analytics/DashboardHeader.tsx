/*
 * Shows the identity of a tire, its status and the motorcycles it was used on, together with the
 * filters of its dashboard. The component keeps no state: view and track come in as props, and a
 * choice goes out through `onView` or `onTrack`. The parent has to pass the new value back before
 * the controls show it.
 */
import { Box, Chip, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { distinct } from '@/client/features/garage/distinct'
import { Panel } from '@/client/ui/screen/Panel'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Tire } from '@/contract/tires'
import { tireName } from '../tireText'
import { useTireWords } from '../useTireWords'
import { type TireSessionRow, tracksOf, type UsageView } from './tireSessions'

type Props = {
  tire: Tire
  /** All sessions with the tire. */
  rows: TireSessionRow[]
  view: UsageView
  onView: (view: UsageView) => void
  /** Empty for all tracks. */
  trackId: string
  onTrack: (id: string) => void
}

/** Name of the tire, with the filters of the dashboard. */
export function DashboardHeader({ tire, rows, ...choice }: Props) {
  const { t } = useTranslation('tire-analytics')
  const word = useTireWords()
  // Needs the unfiltered sessions, or choosing one track would remove the others from the list.
  // The filter appears from two tracks on, since one leaves nothing to choose.
  const tracks = tracksOf(rows)
  // A session without a motorcycle contributes an empty array, which `flatMap` drops. Repeated
  // ones have to go because the ids serve as React keys below.
  const motorcycles = distinct(rows.flatMap(({ motorcycle }) => motorcycle ?? []))
  // A click on the button already pressed reports null in an exclusive group; `onChange` ignores
  // it, so a view stays selected.
  return (
    <Panel
      title={tireName(tire)}
      action={
        <ToggleButtonGroup
          exclusive
          value={choice.view}
          onChange={(_event, view: UsageView | null) => view && choice.onView(view)}
        >
          <ToggleButton value="laps">{t('dashboard.viewByLaps', 'View by Laps')}</ToggleButton>
          <ToggleButton value="distance">
            {t('dashboard.viewByDistance', 'View by Distance')}
          </ToggleButton>
        </ToggleButtonGroup>
      }
      sx={{ mb: 2 }}
    >
      <Box sx={line}>
        <Typography color="textSecondary">
          {t('dashboard.uniqueId', 'Unique ID')}: {tire.uniqueID} |{' '}
          {t('dashboard.status', 'Status')}:
        </Typography>
        <Chip label={word(tire.status)} />
        {motorcycles.length > 0 && (
          <Typography color="textSecondary">{t('dashboard.usedOn', 'Used on')}:</Typography>
        )}
        {motorcycles.map(({ id, name }) => (
          <Chip key={id} variant="outlined" label={name} />
        ))}
      </Box>
      {tracks.length > 1 && (
        <SelectField
          label={t('dashboard.filterByTrack', 'Filter by Track')}
          placeholder={t('dashboard.allTracks', 'All Tracks')}
          options={tracks.map(({ id, name }) => ({ value: id, label: name }))}
          value={choice.trackId}
          onChange={({ target }) => choice.onTrack(target.value)}
          sx={{ mt: 2, maxWidth: 360 }}
        />
      )}
    </Panel>
  )
}

const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 }
