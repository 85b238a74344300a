/*
 * Links the free-text track name of an offer to a real track. The name field drives two lists of
 * suggestions, one from the rider's tracks and one from the official list, and a select offers all
 * of the rider's tracks. Each of these controls ends in choose, which writes the three track
 * fields of the surrounding form together. The fields are watched, so suggestions and hint follow
 * each change.
 */
import Add from '@mui/icons-material/Add'
import { Box, List, ListItemButton, ListItemText, ListSubheader } from '@mui/material'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useCircuitList, useTracks } from '@/client/features/tracks/trackService'
import { countryName } from '@/client/ui/formats/countryName'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import type { OfficialTrack } from '@/contract/tracks'
import { officialMatches, ownMatches } from './trackMatches'

/** One of the rider's tracks or one of the official list; selecting one clears the other. */
export type TrackChoice = { trackName: string; trackId: string; circuit: OfficialTrack | null }

/** Available events name their track only as text, so the rider selects the matching track. */
export function TrackChooser() {
  const { t, i18n } = useTranslation('events')
  // Has to be rendered inside a form provider whose values include the TrackChoice fields.
  const { watch, setValue, formState } = useFormContext<TrackChoice>()
  // Both lists default to empty while loading, so the matching below works from the first render
  // and simply finds nothing yet.
  const { data: tracks = [], isPending } = useTracks()
  const { data: circuits = [] } = useCircuitList()
  const { trackName, trackId, circuit } = watch()

  // Writes all three fields each time, which keeps trackId and circuit from being set together.
  // The name comes last because its validation runs the rule that needs a trackId or circuit;
  // validating earlier would judge the old selection. Before the first submit no validation is
  // requested, so the rider sees no error while still choosing.
  function choose(choice: TrackChoice) {
    const shouldValidate = formState.isSubmitted
    setValue('trackId', choice.trackId)
    setValue('circuit', choice.circuit)
    setValue('trackName', choice.trackName, { shouldValidate })
  }
  // If the id belongs to none of the tracks, the current name is kept, so the text is not lost.
  function chooseOwn(id: string) {
    const name = tracks.find((track) => track.id === id)?.name ?? trackName
    choose({ trackId: id, circuit: null, trackName: name })
  }
  // The circuit is tested first, then the rider's own track; with neither, the hint asks for a
  // selection.
  const hint = circuit
    ? t('remoteDetailPage.helperTextSelectedOfficial', 'Selected official track: {{trackName}}', {
        trackName: circuit.Circuit,
      })
    : trackId
      ? t('remoteDetailPage.helperTextSelectedUser', 'Using your existing track: {{trackName}}', {
          trackName,
        })
      : t(
          'remoteDetailPage.helperTextSelectTrack',
          'Select your existing track, or click a match above.',
        )

  // Typing in the name field passes an empty id and no circuit, so changing a single letter drops
  // the selection. The selected track is left out of the suggestions: with tracks "Automotodrom
  // Brno" and "Brno", choosing "Brno" leaves only the first in the list.
  return (
    <FormSection title={t('addPage.sectionTrack', 'Track Information')} spacing={2}>
      <TextField
        label={t('remoteDetailPage.labelTrackName', 'Track Name')}
        value={trackName}
        onChange={({ target }) => choose({ trackId: '', circuit: null, trackName: target.value })}
        error={formState.errors.trackName?.message}
        helperText={t(
          'remoteDetailPage.helperTextEditTrack',
          'Edit name or select a match/track below',
        )}
      />
      <Matches
        title={t('remoteDetailPage.matchesUserHeader', 'Possible Matches (Your Tracks)')}
        matches={ownMatches(trackName, tracks)
          .filter(({ id }) => id !== trackId)
          .map(({ id, name }) => ({ key: id, name, choose: () => chooseOwn(id) }))}
      />
      <Matches
        title={t('remoteDetailPage.matchesOfficialHeader', 'Possible Matches (Official List)')}
        matches={officialMatches(trackName, circuits)
          .filter(({ Circuit }) => Circuit !== circuit?.Circuit)
          .map((row) => ({
            key: `${row.Circuit} ${row.Location}`,
            name: row.Circuit,
            place: `${row.Location}, ${countryName(row.Country, i18n.language)}`,
            // Keeps the whole official row, not just its name, because the form later sends it as
            // the track data.
            choose: () => choose({ trackId: '', circuit: row, trackName: row.Circuit }),
          }))}
      />
      <SelectField
        label={t('remoteDetailPage.labelSelectUserTrack', 'Or Select Existing User Track')}
        placeholder={t('addPage.selectTrackPlaceholder', 'Select a track...')}
        disabled={isPending}
        options={tracks.map(({ id, name }) => ({
          value: id,
          label: name || t('unknownTrack', 'Unknown Track'),
        }))}
        value={trackId}
        onChange={({ target }) => chooseOwn(target.value)}
        helperText={hint}
      />
    </FormSection>
  )
}

/**
 * Common shape for both kinds of suggestion. The choose callback already knows its track, so the
 * list needs no knowledge of where a match came from; place is filled for official tracks only.
 */
type Match = { key: string; name: string; place?: string; choose: () => void }

/**
 * Renders nothing without matches, so no heading stands above an empty frame.
 */
function Matches({ title, matches }: { title: string; matches: Match[] }) {
  if (matches.length === 0) return null
  return (
    <FormField size="half">
      <Box sx={frame}>
        <List
          dense
          subheader={
            <ListSubheader disableSticky sx={heading}>
              {title}
            </ListSubheader>
          }
        >
          {matches.map(({ key, name, place, choose }) => (
            <ListItemButton key={key} onClick={choose}>
              <ListItemText primary={name} secondary={place} />
              <Add color="primary" />
            </ListItemButton>
          ))}
        </List>
      </Box>
    </FormField>
  )
}

/**
 * A long list scrolls inside its frame and does not push the select below it out of reach.
 */
const frame = {
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  maxHeight: 260,
  overflow: 'auto',
}
const heading = { bgcolor: 'transparent', lineHeight: 2.5 }
