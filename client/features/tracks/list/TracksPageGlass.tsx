import Add from '@mui/icons-material/Add'
import PlaylistAdd from '@mui/icons-material/PlaylistAdd'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/PageHeader'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { TrackForm } from '../form/TrackForm'
import { ImportOfficialTrackModal } from '../ImportOfficialTrackModal'
import { TrackList } from './TrackList'

/** Where a rider keeps the tracks he rides on. */
export default function TracksPageGlass() {
  const { t } = useTranslation('tracks')
  const [dialog, setDialog] = useState<'add' | 'import'>()
  const close = () => setDialog(undefined)
  const openImport = () => setDialog('import')

  return (
    <>
      <PageHeader
        label={t('heroLabel', 'TRACKS')}
        title={t('page.title', 'My Tracks')}
        subtitle={t('page.subtitle', 'Manage your racing tracks and circuit layouts')}
        actionButton={{
          text: t('page.button.addManual', 'Add Track Manually'),
          icon: <Add />,
          onClick: () => setDialog('add'),
        }}
        secondaryButton={{
          text: t('page.button.importOfficial', 'Import Official Tracks'),
          icon: <PlaylistAdd />,
          onClick: openImport,
        }}
      />
      <TrackList onImport={openImport} />
      <ResponsiveDialog
        open={dialog === 'add'}
        onClose={(_event, reason) => {
          if (reason !== 'backdropClick') close() // a press that misses the map must not lose what is drawn
        }}
        maxWidth="md"
        title={t('page.dialog.addTitle', 'Add New Track Manually')}
      >
        <TrackForm onSubmitSuccess={close} onCancel={close} />
      </ResponsiveDialog>
      <ImportOfficialTrackModal open={dialog === 'import'} onClose={close} />
    </>
  )
}
