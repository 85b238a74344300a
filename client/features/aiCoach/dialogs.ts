import { lateDialog } from '@/client/ui/dialogs/lateDialog'

/** What other features open before the first question. */
export const AICoachDisclaimer = lateDialog(
  async () => (await import('./AICoachDisclaimerDialog')).AICoachDisclaimerDialog,
)
