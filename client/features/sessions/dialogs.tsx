import type { ComponentProps } from 'react'
import { lateDialog } from '@/client/ui/dialogs/lateDialog'
import type { ScreenshotImportDialog } from './ScreenshotImportDialog'

/** Lazy-loaded dialogs, for lists and events. */

type Import = Omit<ComponentProps<typeof ScreenshotImportDialog>, 'isOpen'> & { open: boolean }

export const ScreenshotImport = lateDialog<Import>(async () => {
  const { ScreenshotImportDialog: Dialog } = await import('./ScreenshotImportDialog')
  return ({ open, ...props }) => <Dialog isOpen={open} {...props} />
})
export const SessionForm = lateDialog(
  async () => (await import('./SessionFormGlass')).SessionFormGlass,
)
export const SessionComparison = lateDialog(
  async () => (await import('./comparison/SessionComparisonDialog')).SessionComparisonDialog,
)
