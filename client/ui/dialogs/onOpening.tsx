import { Backdrop, CircularProgress } from '@mui/material'
import { type ComponentType, Suspense, useState } from 'react'
import { ErrorAlert } from '../loading/ErrorAlert'
import { onDemand } from '../loading/onDemand'
import { ResponsiveDialog } from './ResponsiveDialog'

/** Without `open` it is open for as long as it is there. */
type Opened = { open?: boolean; onClose: () => void }

/**
 * A dialog whose code is fetched when it is first opened, or ahead of that by `preload`: what it needs
 * would hold up the screen.
 */
export function onOpening<Props extends Opened>(load: () => Promise<ComponentType<Props>>) {
  const Dialog = onDemand(
    async () => ({ default: await load() }),
    (error) => (props: Props) => (
      <ResponsiveDialog open {...props} title="">
        <ErrorAlert error={error} />
      </ResponsiveDialog>
    ),
  )
  function OnOpening(props: Props) {
    const { open = true } = props
    const [wasOpened, setOpened] = useState(open)
    if (open && !wasOpened) setOpened(true)
    return (
      wasOpened && (
        <Suspense fallback={<Waiting />}>
          <Dialog {...props} />
        </Suspense>
      )
    )
  }
  return Object.assign(OnOpening, { preload: Dialog.preload })
}

const Waiting = () => (
  <Backdrop open sx={{ zIndex: 'modal' }}>
    <CircularProgress color="inherit" />
  </Backdrop>
)
