import { Backdrop, CircularProgress } from '@mui/material'
import { type ComponentType, lazy, Suspense, useState } from 'react'
import { persist } from '@/client/api/persist'
import { ErrorAlert } from '../loading/ErrorAlert'
import { ResponsiveDialog } from './ResponsiveDialog'

type Opened = { open: boolean; onClose: () => void }

/** A dialog whose code is fetched when it is first opened: what it needs would hold up the screen. */
export function onOpening<Props extends Opened>(load: () => Promise<ComponentType<Props>>) {
  const Dialog = lazy<ComponentType<Props>>(async () => ({
    default: await persist(load).catch((error: Error) => (props: Props) => (
      <ResponsiveDialog {...props} title="">
        <ErrorAlert error={error} />
      </ResponsiveDialog>
    )),
  }))
  return function OnOpening(props: Props) {
    const [wasOpened, setOpened] = useState(props.open)
    if (props.open && !wasOpened) setOpened(true)
    return (
      wasOpened && (
        <Suspense fallback={<Waiting />}>
          <Dialog {...props} />
        </Suspense>
      )
    )
  }
}

const Waiting = () => (
  <Backdrop open sx={{ zIndex: 'modal' }}>
    <CircularProgress color="inherit" />
  </Backdrop>
)
