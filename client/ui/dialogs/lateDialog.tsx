import { Backdrop, CircularProgress } from '@mui/material'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { CodeMissing, latePart } from '../loading/latePart'
import { ResponsiveDialog } from './ResponsiveDialog'

/** Without `open` it is open for as long as it is there. */
type Opened = { open?: boolean; onClose: () => void }

/** A dialog whose code comes when it is first opened: what it needs would hold up the screen. */
export const lateDialog = <Props extends Opened>(load: Parameters<typeof latePart<Props>>[0]) =>
  latePart(load, { Waiting, Failed })

/** A press takes it away: on a dead line it stands for ten seconds. */
function Waiting({ onClose }: Opened) {
  const { t } = useTranslation('common')
  return (
    <Backdrop open sx={{ zIndex: 'modal' }} onClick={onClose}>
      <CircularProgress color="inherit" aria-label={t('loading', 'Loading...')} />
    </Backdrop>
  )
}

function Failed({ onClose, failure }: Opened & ComponentProps<typeof CodeMissing>) {
  const { t } = useTranslation('common')
  return (
    <ResponsiveDialog open onClose={onClose} title={t('error.loadFailed', 'Failed to load')}>
      <CodeMissing failure={failure} />
    </ResponsiveDialog>
  )
}
