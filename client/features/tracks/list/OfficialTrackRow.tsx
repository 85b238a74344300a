/*
 * Shows one official circuit with its place, layout and length, and a button to add it to the
 * user's tracks. The import itself is run by the parent, which passes its state down; the row
 * turns that state into an icon and decides whether the button can be clicked.
 */
import AddCircleOutlined from '@mui/icons-material/AddCircleOutlined'
import CheckCircle from '@mui/icons-material/CheckCircle'
import ErrorIcon from '@mui/icons-material/Error'
import { CircularProgress, IconButton, ListItem, ListItemText } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { countryName } from '@/client/ui/formats/countryName'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { OfficialTrack } from '@/contract/tracks'
import type { ImportState } from './useImport'

/**
 * An import that was skipped looks the same as one that succeeded.
 */
const marks = {
  idle: <AddCircleOutlined color="primary" />,
  loading: <CircularProgress size={24} />,
  added: <CheckCircle color="success" />,
  skipped: <CheckCircle color="success" />,
  error: <ErrorIcon color="error" />,
}

type Props = { circuit: OfficialTrack; state: ImportState; onAdd: () => void }

/**
 * The button works in the states idle and error, so a failed import can be tried again by clicking
 * the error icon.
 */
export function OfficialTrackRow({ circuit, state, onAdd }: Props) {
  const { t, i18n } = useTranslation('tracks')
  const { distanceUnit } = useUnits()
  const { Circuit, Location, Country, Layout, Length } = circuit
  const place = `${Location}, ${countryName(Country, i18n.language)}`
  const layout = Layout ? ` - ${Layout}` : ''
  const km = Number.parseFloat(Length) // "4.212 km" would be read as four thousand in German
  // "4.212 km" gives 4.212, formatted with three decimals in the user's unit. Text without a
  // leading number is shown as it is, and an empty one drops the brackets.
  const length = km ? formatDistance(km, distanceUnit, i18n.language, 3) : Length
  return (
    <ListItem divider disableGutters sx={{ py: 0.5 }}>
      <ListItemText primary={Circuit} secondary={place + layout + (length ? ` (${length})` : '')} />
      <IconButton
        aria-label={t('importModal.ariaAdd', 'Add track to my tracks')}
        disabled={state !== 'idle' && state !== 'error'}
        onClick={onAdd}
      >
        {marks[state]}
      </IconButton>
    </ListItem>
  )
}
