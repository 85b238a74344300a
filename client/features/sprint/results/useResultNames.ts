/*
 * Supplies the translated label for every result field, shared by the edit fields and the
 * read-only rows so that both use the same wording. The `Record` return type makes a field without
 * a label a compile error.
 */
import { useTranslation } from 'react-i18next'
import type { ResultName } from './resultFields'

/** Labels of the result fields. */
export function useResultNames(): Record<ResultName, string> {
  // This is a hook, so callers must run it unconditionally while rendering.
  const { t } = useTranslation('sprintRaces')
  return {
    actualQualifyingPosition: t('form.actualQualifyingPosition', 'Actual Qualifying Position'),
    actualGridPosition: t('form.actualGridPosition', 'Actual Grid Position'),
    actualFinishPosition: t('form.actualFinishPosition', 'Actual Finish Position'),
    postRaceDebrief: t('form.postRaceDebrief', 'Post-Race Debrief'),
    qualifyingPosition: t('form.qualifyingPosition', 'Qualifying Position'),
    actualBestQualifyingTime: t('form.actualBestQualifyingTime', 'Best Qualifying Time (seconds)'),
    qualifyingNotes: t('form.qualifyingNotes', 'Qualifying Notes'),
    finishPosition: t('form.finishPosition', 'Finish Position'),
    actualBestRaceTime: t('form.actualBestRaceTime', 'Best Race Time (seconds)'),
    raceNotes: t('form.raceNotes', 'Race Notes'),
  }
}
