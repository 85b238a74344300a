/*
 * Shows a searchable dialog of official circuits, each with a button to import it. The circuits
 * come from a query and are filtered in the browser on each keystroke. `useImport` holds the
 * progress per circuit: a row reads its state through `stateOf` and starts the import through
 * `add`. The dialog stays open after an import, so several can follow one another.
 */
import { Box, Button, List, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { countryName } from '@/client/ui/formats/countryName'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { OfficialTrackRow } from './list/OfficialTrackRow'
import { circuitKey, useImport } from './list/useImport'
import { isFound } from './trackSearch'
import { useCircuitList } from './trackService'

type Props = {
  open: boolean
  onClose: () => void
  /** The team with which imported tracks are shared. */
  forTeam?: string
}

/** Imports official tracks. Imported ones stay marked until the dialog is closed. */
export function ImportOfficialTrackModal({ open, onClose, forTeam }: Props) {
  const { t, i18n } = useTranslation('tracks')
  // Held here and not inside the dialog, so the search text outlasts closing for as long as this
  // component stays mounted.
  const [search, setSearch] = useState('')
  const circuits = useCircuitList(open)
  const { stateOf, add } = useImport(forTeam)
  // Until the data arrives the list is simply empty. The search covers `Country` as stored and
  // also the country's name in the current language, so a rider can type the name as the app
  // displays it.
  const found = (circuits.data ?? []).filter(({ Circuit, Location, Country }) =>
    isFound(search, [Circuit, Location, Country, countryName(Country, i18n.language)]),
  )

  // The hint about no matches sits inside the `circuits.data` block, so it cannot appear during
  // loading. Error and list do not exclude each other: if a later reload fails, React Query keeps
  // the earlier data and both are shown. The row key adds the layout, which keeps rows apart where
  // `circuitKey` alone is the same.
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={t('importModal.title', 'Import Official Tracks')}
      contentSx={content}
      actions={
        <Button variant="outlined" onClick={onClose}>
          {t('common:button.close', 'Close')}
        </Button>
      }
    >
      <TextField
        type="search"
        placeholder={t('importModal.searchPlaceholder', 'Search by name, location, or country...')}
        slotProps={{ htmlInput: { 'aria-label': t('importModal.searchPlaceholder') } }}
        value={search}
        onChange={({ target }) => setSearch(target.value)}
      />
      {circuits.isPending && <LoadingState fullHeight={false} />}
      {circuits.isError && (
        <Typography color="error" sx={{ py: 3 }}>
          {t('importModal.errorLoad', 'Failed to load official tracks. Please try again later.')}
        </Typography>
      )}
      {circuits.data && (
        <Box sx={list}>
          {found.length === 0 && (
            <Typography color="textSecondary" sx={{ py: 3, textAlign: 'center' }}>
              {t('importModal.empty', 'No matching tracks found')}
            </Typography>
          )}
          <List disablePadding>
            {found.map((circuit) => (
              <OfficialTrackRow
                key={`${circuitKey(circuit)} ${circuit.Layout}`}
                circuit={circuit}
                state={stateOf(circuit)}
                onAdd={() => add(circuit)}
              />
            ))}
          </List>
        </Box>
      )}
    </ResponsiveDialog>
  )
}

const content = { display: 'flex', flexDirection: 'column' }
/**
 * Only the list scrolls, so the search field stays in view. From `sm` on its height is fixed;
 * otherwise the dialog would shrink and jump as typing reduces the matches.
 */
const list = { mt: 1, flexGrow: 1, overflow: 'auto', height: { sm: '60vh' } }
