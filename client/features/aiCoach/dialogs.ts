import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'

/** Lazy-loaded dialog for other features that offer questions to the coach. */
export const AICoachDisclaimer = lazyDialog(
  async () => (await import('./AICoachDisclaimerDialog')).AICoachDisclaimerDialog,
)
