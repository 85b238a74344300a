/*
 * Gives each live action its translated button text and a subtitle saying what happens at the pit
 * at that moment. The `Record` over `LiveAction` makes the compiler demand an entry for every
 * action.
 */
import { useTranslation } from 'react-i18next'
import type { LiveAction } from '@/contract/raceAhead'

/** Labels of the buttons on the live screen. */
export function useActionWords(): Record<LiveAction, { text: string; subtitle: string }> {
  const { t } = useTranslation('enduranceRaces')
  // Shared, because ending a pit stop and starting a stint both mean that the rider leaves.
  const riderLeavesPit = t('live.riderLeavesPit', 'Rider leaves pit')
  return {
    startStint: { text: t('live.startStint', '🏍️ START STINT'), subtitle: riderLeavesPit },
    endStint: {
      text: t('live.endStint', '🏁 END STINT'),
      subtitle: t('live.riderEntersPit', 'Rider enters pit'),
    },
    startPitStop: {
      text: t('live.startPitStop', '⏱️ START PIT STOP'),
      subtitle: t('live.bikeStopsInPit', 'Bike stops in pit box'),
    },
    endPitStop: { text: t('live.endPitStop', '⏱️ END PIT STOP'), subtitle: riderLeavesPit },
  }
}
