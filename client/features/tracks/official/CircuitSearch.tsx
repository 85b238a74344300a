/*
 * Offers circuits whose country and length can be copied into a form, in two lists. One matches
 * circuits against the track's name, the other answers the search field; both draw on the same
 * query result and render through CircuitList. A button in either list ends in apply, which hands
 * the usable values to onApply as a partial change. Nothing is stored on the server here: the
 * owner of the fields merges the change.
 */
import { Button, List, ListItem, ListItemText, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useMemo, useState } from 'react'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import type { OfficialTrack } from '@/contract/tracks'
import { useFimTracks } from '../adminTrackService'
import { findCircuits, matchTracks, parseTrackLength } from '../circuitMatching'
import type { OfficialFields } from './officialFields'

type Props = {
  /** Name of the track, for suggestions. */
  name: string
  onApply: (changes: Partial<OfficialFields>) => void
}

/** Copies country and length from the list of circuits. */
export function CircuitSearch({ name, onApply }: Props) {
  const { enqueueSnackbar } = useSnackbar()
  const { data: circuits } = useFimTracks()
  const [search, setSearch] = useState('')
  // Matching reruns when the name or the list changes, not on each key typed into the search
  // field. A blank name or a list that has not arrived gives no matches, which hides the whole
  // block of suggestions.
  const matches = useMemo(
    () => (name.trim() && circuits ? matchTracks(name, circuits) : []),
    [name, circuits],
  )

  // Leaves out an empty country and a length that yields no metres. An empty value in the change
  // would overwrite what the form already holds, so a circuit without a length changes the country
  // alone.
  function apply({ Circuit, Country, Length }: OfficialTrack) {
    const metres = parseTrackLength(Length)
    onApply({
      ...(Country && { country: Country }),
      ...(metres && { length: String(metres) }),
    })
    enqueueSnackbar(`Applied metadata from ${Circuit}`, { variant: 'success' })
  }

  return (
    <FormSection title="FIM Database Match" spacing={2}>
      <FormField>
        <Typography color="textSecondary">
          Apply country and length from FIM circuit database
        </Typography>
        {matches.length > 0 && (
          <>
            <Typography variant="caption">Suggested matches:</Typography>
            <CircuitList
              circuits={matches}
              textOf={({ Country, Length, matchScore }) =>
                [Country, Length, `${matchScore}% match`].join(' • ')
              }
              onApply={apply}
            />
          </>
        )}
      </FormField>
      <FormField>
        <TextField
          label="Search FIM database"
          placeholder="Search by circuit, location, or country..."
          value={search}
          onChange={({ target }) => setSearch(target.value)}
        />
        <CircuitList
          circuits={findCircuits(search, circuits ?? [])}
          textOf={({ Location, Country, Length }) => `${Location}, ${Country} • ${Length}`}
          onApply={apply}
        />
      </FormField>
    </FormSection>
  )
}

/**
 * The type parameter lets textOf read matchScore on the suggested circuits, while the search
 * results use the same list without it.
 */
type ListProps<Circuit> = {
  circuits: Circuit[]
  textOf: (circuit: Circuit) => string
  onApply: (circuit: Circuit) => void
}

/**
 * Name, location and layout together make the key, so two layouts of one circuit remain separate
 * rows.
 */
const CircuitList = <Circuit extends OfficialTrack>({
  circuits,
  textOf,
  onApply,
}: ListProps<Circuit>) => (
  <List dense disablePadding sx={{ maxHeight: 260, overflowY: 'auto' }}>
    {circuits.map((circuit) => (
      <ListItem
        key={`${circuit.Circuit}-${circuit.Location}-${circuit.Layout}`}
        disableGutters
        secondaryAction={
          <Button size="small" onClick={() => onApply(circuit)}>
            Apply
          </Button>
        }
      >
        <ListItemText primary={circuit.Circuit} secondary={textOf(circuit)} />
      </ListItem>
    ))}
  </List>
)
