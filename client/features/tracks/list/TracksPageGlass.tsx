/*
 * Renders the track list page: a Screen takes the result of useTracks and hands the loaded tracks
 * to TrackList, with two dialogs mounted beside it. The header button opens the form for a manual
 * track, while the secondary button and the action of the empty list both open the official
 * import. Saving or cancelling the form and closing the import all end in the same close function.
 */
import Add from '@mui/icons-material/Add'
import PlaylistAdd from '@mui/icons-material/PlaylistAdd'
import RouteIcon from '@mui/icons-material/Route'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { Screen } from '@/client/ui/screen/Screen'
import { TrackForm } from '../form/TrackForm'
import { ImportOfficialTrackModal } from '../ImportOfficialTrackModal'
import { useTracks } from '../trackService'
import { TrackList } from './TrackList'

/** The rider's tracks. */
export default function TracksPageGlass() {
  const { t } = useTranslation('tracks')
  // Undefined means that no dialog is open. Sharing one value keeps the form and the import from
  // being open together.
  const [dialog, setDialog] = useState<'add' | 'import'>()
  const close = () => setDialog(undefined)
  const openImport = () => setDialog('import')

  return (
    <>
      <Screen
        title={t('page.title', 'My Tracks')}
        intro={t('page.subtitle', 'Manage your racing tracks and circuit layouts')}
        actionButton={{
          text: t('page.button.addManual', 'Add Track Manually'),
          icon: <Add />,
          // The form opens from this button alone; the import has two ways in, hence its named
          // handler above.
          onClick: () => setDialog('add'),
        }}
        secondaryButton={{
          text: t('page.button.importOfficial', 'Import Official Tracks'),
          icon: <PlaylistAdd />,
          onClick: openImport,
        }}
        reads={useTracks()}
        failure={t('list.loadFailed', 'Failed to load tracks')}
        empty={{
          icon: <RouteIcon />,
          title: t('list.empty', 'No tracks found.'),
          actionLabel: t('page.button.importOfficial', 'Import Official Tracks'),
          onAction: openImport,
        }}
      >
        {(tracks) => <TrackList tracks={tracks} />}
      </Screen>
      <ResponsiveDialog
        open={dialog === 'add'}
        onClose={(_event, reason) => {
          if (reason !== 'backdropClick') close() // a click beside the map must not close the dialog
        }}
        maxWidth="md"
        title={t('page.dialog.addTitle', 'Add New Track Manually')}
      >
        <TrackForm onSaved={close} onCancel={close} />
      </ResponsiveDialog>
      <ImportOfficialTrackModal open={dialog === 'import'} onClose={close} />
    </>
  )
}
