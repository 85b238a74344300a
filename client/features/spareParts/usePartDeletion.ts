/*
 * Binds the general deletion dialog to spare parts by supplying the request and the translated
 * texts. The caller can pass a callback, for example to leave the screen of the deleted part.
 */
import { useTranslation } from 'react-i18next'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { SparePart } from '@/contract/spareParts'
import { sparePartsService } from './sparePartsService'

export function usePartDeletion(onDeleted?: () => void) {
  const { t } = useTranslation('spare-parts')
  return useDeletion<SparePart>({
    remove: sparePartsService.delete,
    title: t('deleteConfirm.title', 'Delete Spare Part?'),
    // Hands the part's name to the dialog, as the message below doesn't mention it.
    nameOf: ({ name }) => name,
    message: () =>
      t(
        'deleteConfirm.message',
        'Are you sure you want to delete this spare part? This action cannot be undone.',
      ),
    deleted: t('deleteSuccess', 'Spare part deleted successfully'),
    failed: t('deleteError', 'Failed to delete spare part'),
    onDeleted,
  })
}
