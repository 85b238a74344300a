/*
 * Joins two confirmation flows built on useDeletion, one that archives a rider and one that
 * reverses it. A caller gets one function to start each flow and a single question to render. The
 * two differ in their texts and in the action that `run` dispatches with the rider's id.
 */
import { useTranslation } from 'react-i18next'
import { personName } from '@/client/features/garage/owners'
import { archiveRider, unarchiveRider } from '@/client/state/sharingActions'
import { useAppDispatch } from '@/client/state/store'
import { run } from '@/client/state/useServerAction'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { UserSummary } from '@/contract/users'

/** Archives and restores a rider, after confirmation. */
export function useArchiving() {
  const { t } = useTranslation('dataSharing')
  const dispatch = useAppDispatch()
  // Spread into both flows, so restoring also runs with isArchive set and reports a failure with
  // the same text.
  const shared = { isArchive: true, failed: t('mechanic.actionFailed', 'Action failed') }
  const archiving = useDeletion<UserSummary>({
    ...shared,
    remove: (riderId) => run(dispatch, archiveRider(riderId)),
    title: t('mechanic.confirmArchive', 'Archive Rider?'),
    message: (rider) =>
      t(
        'mechanic.confirmArchiveMessage',
        'This will move {{name}} to the archived section. You can unarchive them later.',
        { name: personName(rider) },
      ),
    confirm: t('mechanic.archive', 'Archive'),
    deleted: t('mechanic.riderArchived', 'Rider archived successfully'),
  })
  const restoring = useDeletion<UserSummary>({
    ...shared,
    remove: (riderId) => run(dispatch, unarchiveRider(riderId)),
    title: t('mechanic.confirmUnarchive', 'Unarchive Rider?'),
    message: (rider) =>
      t(
        'mechanic.confirmUnarchiveMessage',
        'This will move {{name}} back to the active riders section.',
        { name: personName(rider) },
      ),
    confirm: t('mechanic.unarchive', 'Unarchive'),
    deleted: t('mechanic.riderUnarchived', 'Rider unarchived successfully'),
  })
  // The hook renders nothing itself, so the caller has to place `question` in its output. If both
  // flows had one, the archiving question would win.
  return {
    archive: archiving.ask,
    unarchive: restoring.ask,
    question: archiving.question || restoring.question,
  }
}
