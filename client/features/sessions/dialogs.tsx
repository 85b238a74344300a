import type { ComponentProps } from 'react'
import { onOpening } from '@/client/ui/dialogs/onOpening'
import type { ScreenshotImportDialog } from './ScreenshotImportDialog'

/** What lists and events open above themselves. */

type Import = Omit<ComponentProps<typeof ScreenshotImportDialog>, 'isOpen'> & { open: boolean }

export const ScreenshotImport = onOpening<Import>(async () => {
  const { ScreenshotImportDialog: Dialog } = await import('./ScreenshotImportDialog')
  return ({ open, ...props }) => <Dialog isOpen={open} {...props} />
})
export const SessionForm = onOpening(
  async () => (await import('./SessionFormGlass')).SessionFormGlass,
)
export const SessionComparison = onOpening(
  async () => (await import('./comparison/SessionComparisonDialog')).SessionComparisonDialog,
)
