import { useTranslation } from 'react-i18next'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Track } from '@/contract/tracks'
import { trackService } from './trackService'

export function useTrackDeletion(onDeleted?: () => void) {
  const { t } = useTranslation('tracks')
  return useDeletion<Track>({
    remove: trackService.delete,
    title: t('deleteConfirm.title', 'Delete Track'),
    nameOf: ({ name }) => name,
    message: () =>
      t(
        'deleteConfirm.message',
        'Are you sure you want to delete this track? This action cannot be undone.',
      ),
    deleted: t('deleteSuccess', 'Track deleted successfully'),
    failed: t('deleteError', 'Failed to delete track'),
    onDeleted,
  })
}
