import { onOpening } from '@/client/ui/dialogs/onOpening'

/** What other features open before the first question. */
export const AICoachDisclaimer = onOpening(
  async () => (await import('./AICoachDisclaimerDialog')).AICoachDisclaimerDialog,
)
