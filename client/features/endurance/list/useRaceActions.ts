/*
 * Provides the race list with its delete, archive and unarchive handlers and the dialog they need.
 * Deleting and archiving first ask, through two separate `useDeletion` instances, while
 * unarchiving runs at once. The caller has to render `question`, or the first two have no way to
 * be confirmed.
 */
import { useTranslation } from 'react-i18next'
import { useAction } from '@/client/features/teams/useAction'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'

const nameOf = ({ raceName }: EnduranceRaceSummary) => raceName

/** Actions of the race list: delete and archive, with their confirmation. */
export function useRaceActions() {
  const { t } = useTranslation('enduranceRaces')
  // Archiving borrows the deletion dialog: `remove` is the archive request here, and the title,
  // button and messages are replaced to match.
  const archiving = useDeletion({
    remove: enduranceRaceService.archiveEnduranceRace,
    title: t('raceDetails.archiveRace', 'Archive Race'),
    message: () => t('raceDetails.confirmArchive', 'Archive this race?'),
    nameOf,
    confirm: t('raceDetails.archiveRace', 'Archive Race'),
    isArchive: true,
    deleted: t('raceDetails.raceArchived', 'Race strategy archived successfully'),
    failed: t('errors.archiveRaceFailed', 'Failed to archive race strategy'),
  })
  const deletion = useDeletion({
    remove: enduranceRaceService.deleteEnduranceRace,
    title: t('raceDetails.deleteRace', 'Delete Race'),
    message: () =>
      t(
        'raceDetails.confirmDelete',
        'Are you sure you want to delete this race? This action cannot be undone.',
      ),
    nameOf,
    deleted: t('raceDetails.raceDeleted', 'Race strategy deleted successfully'),
    failed: t('errors.deleteRaceFailed', 'Failed to delete race strategy'),
  })
  const unarchiving = useAction(
    enduranceRaceService.unarchiveEnduranceRace,
    t('errors.unarchiveRaceFailed', 'Failed to unarchive race strategy'),
  )
  return {
    archive: archiving.ask,
    remove: deletion.ask,
    // Cards pass the whole race, but the request needs only its id. `void` drops the promise, so
    // the handler returns nothing to the click.
    unarchive: ({ id }: EnduranceRaceSummary) => void unarchiving.run(id),
    question: archiving.question ?? deletion.question,
  }
}
