/*
 * Asks the rider to confirm a change of tires during an event and spells out what will follow. It
 * saves nothing itself: the answer goes back through the two callbacks. The effects listed, the
 * cost and the reason depend on whether the change is logged, whereas the changed tires are listed
 * in either case.
 */
import Warning from '@mui/icons-material/WarningAmber'
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ConfirmationDialog } from '@/client/ui/dialogs/ConfirmationDialog'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { TireChange } from './tireChange'
import type { ChangeNote } from './TireChangeBox'
import { TireChangeLines } from './TireChangeLines'
import { readCost } from './useSaveEquipment'

type Props = {
  changes: TireChange[]
  note: ChangeNote
  /**
   * Whether the change also becomes a maintenance record. If not, cost and reason are hidden even
   * when they were filled in, as they would belong to that record.
   */
  isLogged: boolean
  onConfirm: () => void
  onClose: () => void
}

/**
 * `answers` holds the two callbacks, which go to the dialog unchanged. The dialog is open as long
 * as this component is mounted, so the caller closes it by no longer rendering it.
 */
export function ConfirmTireChange({ changes, note, isLogged, ...answers }: Props) {
  const { t } = useTranslation('events')
  const { displayCurrency } = useUnits()
  // Undefined hides the line; the check is made against `undefined`, so a cost of 0 is still
  // shown.
  const cost = isLogged ? readCost(note.cost) : undefined
  const title = t('eventHub.equipment.confirmTireChangeTitle', 'Confirm Tire Change')
  return (
    <ConfirmationDialog
      open
      title={
        <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
          <Warning color="warning" />
          {title}
        </Box>
      }
      message={
        <>
          {t(
            'eventHub.equipment.confirmTireChangeText',
            'You are changing tires on an active event. This will:',
          )}
          <Box component="ul" sx={{ my: 1, pl: 2.5 }}>
            <li>
              {t(
                'eventHub.equipment.confirmTireChangeItem1',
                'Update the current equipment for this event',
              )}
            </li>
            {isLogged && (
              <li>
                {t(
                  'eventHub.equipment.confirmTireChangeItem2',
                  'Create a TIRE_CHANGE maintenance record on your motorcycle',
                )}
              </li>
            )}
          </Box>
          <TireChangeLines changes={changes} />
          {cost !== undefined && (
            <div>{`${t('eventHub.equipment.tireChangeCost', 'Cost')}: ${formatCurrency(cost, displayCurrency)}`}</div>
          )}
          {isLogged && note.reason && (
            <div>{`${t('eventHub.equipment.tireChangeReason', 'Reason')}: ${note.reason}`}</div>
          )}
        </>
      }
      confirmText={t('eventHub.equipment.confirmTireChange', 'Confirm Tire Change')}
      {...answers}
    />
  )
}
