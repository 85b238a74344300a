import { lateDialog } from '@/client/ui/dialogs/lateDialog'

/** Lazy-loaded dialog for other features that offer questions to the coach. */
export const AICoachDisclaimer = lateDialog(
  async () => (await import('./AICoachDisclaimerDialog')).AICoachDisclaimerDialog,
)
