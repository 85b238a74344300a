/*
 * Wraps three dialogs so that their code is fetched through dynamic imports. The type import is
 * erased when compiling and so does not pull the dialog in early.
 */
import type { ComponentProps } from 'react'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import type { ScreenshotImportDialog } from './ScreenshotImportDialog'

/** Lazy-loaded dialogs, for lists and events. */

type Import = Omit<ComponentProps<typeof ScreenshotImportDialog>, 'isOpen'> & { open: boolean }

/**
 * Callers pass `open`, as for other dialogs, and it is handed on as `isOpen`.
 */
export const ScreenshotImport = lazyDialog<Import>(async () => {
  const { ScreenshotImportDialog: Dialog } = await import('./ScreenshotImportDialog')
  return ({ open, ...props }) => <Dialog isOpen={open} {...props} />
})
export const SessionForm = lazyDialog(
  async () => (await import('./SessionFormGlass')).SessionFormGlass,
)
export const SessionComparison = lazyDialog(
  async () => (await import('./comparison/SessionComparisonDialog')).SessionComparisonDialog,
)
