/*
 * Builds the column definitions of the track table, including how each cell is drawn. The length
 * cell goes through useTrackLength, which is exported for use outside the table too, and the image
 * cell through TrackPicture, which keeps its own state per picture. The content of the action cell
 * comes from the caller.
 */
import RouteIcon from '@mui/icons-material/Route'
import { Box, Link } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import type { TableColumn } from '@/client/ui/tables/tableColumn'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Track } from '@/contract/tracks'

/**
 * Calls hooks itself, so it must run unconditionally while a component renders. The array is built
 * anew on each call.
 */
export function useTrackColumns(actionsOf: (track: Track) => ReactNode): TableColumn<Track>[] {
  const { t } = useTranslation('tracks')
  const lengthOf = useTrackLength()
  return [
    {
      id: 'imageUrl',
      label: t('list.header.image', 'Image'),
      width: 100,
      mobileHidden: true,
      format: (_value, track) => <TrackPicture track={track} />,
    },
    {
      id: 'name',
      label: t('list.header.name', 'Name'),
      format: (_value, { id, name }) => (
        <Link component={RouterLink} to={`/tracks/${id}`}>
          {name}
        </Link>
      ),
    },
    {
      id: 'location',
      label: t('list.header.location', 'Location'),
      tabletHidden: true,
      // An empty location counts as missing here, because || also replaces the empty string.
      format: (_value, { location }) => location || t('list.notAvailable', 'N/A'),
    },
    {
      id: 'length',
      label: t('list.header.length', 'Length'),
      align: 'right',
      format: (_value, track) => <span className="num">{lengthOf(track)}</span>,
    },
    {
      id: 'actions',
      label: t('list.header.actions', 'Actions'),
      align: 'right',
      format: (_value, track) => actionsOf(track),
    },
  ]
}

/** Formats the length of a lap in the user's unit. */
export function useTrackLength() {
  const { i18n } = useTranslation()
  const { distanceUnit } = useUnits()
  // A length of 0 or a missing one is passed on undivided, so formatDistance decides how to show
  // it. A length of 4500 reaches it as 4.5.
  return ({ length }: Pick<Track, 'length'>) =>
    formatDistance(length && length / 1000, distanceUnit, i18n.language)
}

function TrackPicture({ track: { imageUrl, name } }: { track: Track }) {
  const { t } = useTranslation('tracks')
  // Remembers the address that failed instead of a flag, so a track that gets a new imageUrl is
  // tried again.
  const [brokenUrl, setBrokenUrl] = useState<string>()
  if (!imageUrl)
    return (
      <Box sx={noPicture}>
        <RouteIcon />
      </Box>
    )
  // A picture that failed to load leaves the cell empty, unlike a track without an address, which
  // gets the icon.
  if (imageUrl === brokenUrl) return null
  const alt = t('list.imageAlt', '{{trackName}} map/logo', { trackName: name })
  return (
    <Box
      component="img"
      src={imageUrl}
      alt={alt}
      onError={() => setBrokenUrl(imageUrl)}
      sx={picture}
    />
  )
}

const picture = {
  display: 'block',
  width: 60,
  height: 60,
  borderRadius: 2,
  objectFit: 'contain',
}
/**
 * Keeps the size of a real picture so that rows line up; the grid display replaces block to centre
 * the icon.
 */
const noPicture = {
  ...picture,
  display: 'grid',
  placeItems: 'center',
  bgcolor: 'action.hover',
  color: 'text.disabled',
}
