/*
 * Supplies the general deletion hook with the delete call and the translated texts for maintenance
 * records.
 */
import { useTranslation } from 'react-i18next'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import { formatDate } from '@/client/ui/formats/unitFormatters'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { maintenanceRecordService } from './maintenanceRecordService'

/** Deletes a record after confirmation. The server puts its spare parts back into stock. */
export function useRecordDeletion() {
  const { t, i18n } = useTranslation('maintenance')
  return useDeletion<MaintenanceRecord>({
    remove: maintenanceRecordService.delete,
    isOptimistic: true,
    title: t('common:dialog.confirmDeletionTitle', 'Confirm Deletion'),
    // The raw type is also the default text, so a type without a translation is shown as it is
    // stored. The date follows the current interface language.
    nameOf: ({ type, date }) => `${t(`type.${type}`, type)}, ${formatDate(date, i18n.language)}`,
    message: () =>
      t(
        'deleteConfirmMessage',
        'Are you sure you want to delete this maintenance record? This action cannot be undone.',
      ),
    deleted: t('deleteSuccess', 'Maintenance record deleted'),
    failed: t('deleteFailed', 'Failed to delete maintenance record'),
  })
}
