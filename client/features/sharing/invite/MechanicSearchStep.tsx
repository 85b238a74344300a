/*
 * Searches mechanics by name or email while the rider types, and reports the one that is clicked.
 * The text passes through two states: `typed` follows each key, and `asked` follows after a pause
 * and drives the query. The choice itself belongs to the parent, so it survives a new search and
 * is shown below the results when they don't contain it.
 */
import Check from '@mui/icons-material/Check'
import {
  CircularProgress,
  InputAdornment,
  List,
  ListItemButton,
  ListItemText,
  Typography,
} from '@mui/material'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { TextField } from '@/client/ui/forms/TextField'
import type { UserSummary } from '@/contract/users'
import { useMechanicSearch } from '../sharingService'

/**
 * How long typing must rest before a search is made.
 */
const pauseMs = 300

type Props = { selectedMechanic: UserSummary | null; onSelect: (mechanic: UserSummary) => void }

export function MechanicSearchStep({ selectedMechanic, onSelect }: Props) {
  const { t } = useTranslation('dataSharing')
  const [typed, setTyped] = useState('')
  const [asked, setAsked] = useState('')
  // Each key clears the timer of the one before, so three letters typed quickly lead to one search
  // for the whole text instead of three.
  useEffect(() => {
    const pause = setTimeout(() => setAsked(typed), pauseMs)
    return () => clearTimeout(pause)
  }, [typed])
  const { data, isFetching, error } = useMechanicSearch(asked)
  const isLongEnough = typed.length >= 2
  // The pause counts as searching too. Otherwise "No mechanics found" would flash up between the
  // last key and the start of the request.
  const isSearching = isLongEnough && (typed !== asked || isFetching)
  // With fewer than two letters, results still held from an earlier search are not shown.
  const found = (isLongEnough && data) || []
  const label = t('wizard.step1.searchPlaceholder', 'Search by name or email')

  return (
    <>
      <TextField
        label={label}
        type="search"
        value={typed}
        onChange={({ target }) => setTyped(target.value)}
        slotProps={{
          htmlInput: { autoComplete: 'off' },
          input: {
            endAdornment: isSearching && (
              <InputAdornment position="end">
                <CircularProgress size={20} aria-label={label} />
              </InputAdornment>
            ),
          },
        }}
      />
      {error && !isSearching && (
        <ErrorAlert error={t('wizard.step1.searchError', 'Error searching for mechanics')} />
      )}
      {found.length > 0 && (
        <List component="div" disablePadding sx={list}>
          {found.map((mechanic) => (
            <Mechanic
              key={mechanic.id}
              mechanic={mechanic}
              isSelected={mechanic.id === selectedMechanic?.id}
              onSelect={() => onSelect(mechanic)}
            />
          ))}
        </List>
      )}
      {found.length === 0 && !isSearching && !error && (
        <Typography color="textSecondary">
          {typed
            ? t('wizard.step1.noMechanics', 'No mechanics found')
            : t('wizard.step1.startTyping', 'Start typing to search for mechanics')}
        </Typography>
      )}
      {selectedMechanic && !found.some(({ id }) => id === selectedMechanic.id) && (
        <List component="div" disablePadding sx={list}>
          <Mechanic mechanic={selectedMechanic} isSelected />
        </List>
      )}
    </>
  )
}

/**
 * `onSelect` is left out for the chosen mechanic below the results, as there is nothing more to
 * choose there.
 */
type MechanicProps = { mechanic: UserSummary; isSelected: boolean; onSelect?: () => void }

/**
 * The email moves up to the first line if there is no name, and the second line then stays empty.
 * `aria-pressed` tells screen readers what the color and the check show.
 */
const Mechanic = ({ mechanic: { name, email }, isSelected, onSelect }: MechanicProps) => (
  <ListItemButton selected={isSelected} aria-pressed={isSelected} onClick={onSelect} sx={row}>
    <ListItemText primary={name || email} secondary={name && email} />
    {isSelected && <Check color="primary" />}
  </ListItemButton>
)

const list = { display: 'grid', gap: 1, width: '100%' }
/**
 * The hover state is styled together with the selected one, so that a chosen row keeps its look
 * under the pointer.
 */
const row = {
  border: 1,
  borderColor: 'divider',
  borderRadius: 2,
  '&.Mui-selected, &.Mui-selected:hover': { borderColor: 'primary.main', bgcolor: 'primary.light' },
}
