import { Backdrop, CircularProgress } from '@mui/material'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { CodeLoadError, lazyComponent } from '../loading/lazyComponent'
import { ResponsiveDialog } from './ResponsiveDialog'

/** A dialog without `open` is open while it is mounted. */
type DialogProps = { open?: boolean; onClose: () => void }

/** A dialog whose code is loaded when it is first opened, so that the screen does not wait for it. */
export const lazyDialog = <Props extends DialogProps>(
  load: Parameters<typeof lazyComponent<Props>>[0],
) => lazyComponent(load, { Waiting, Failed })

/** A click closes it, since without a connection loading is retried for ten seconds. */
function Waiting({ onClose }: DialogProps) {
  const { t } = useTranslation('common')
  return (
    <Backdrop open sx={{ zIndex: 'modal' }} onClick={onClose}>
      <CircularProgress color="inherit" aria-label={t('loading', 'Loading...')} />
    </Backdrop>
  )
}

function Failed({ onClose, failure }: DialogProps & ComponentProps<typeof CodeLoadError>) {
  const { t } = useTranslation('common')
  return (
    <ResponsiveDialog open onClose={onClose} title={t('error.loadFailed', 'Failed to load')}>
      <CodeLoadError failure={failure} />
    </ResponsiveDialog>
  )
}
