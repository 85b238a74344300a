/*
 * Shows which tires are about to be replaced and, if a maintenance record will be written,
 * collects its cost and reason. It keeps no state: each keystroke goes up through `onNote` and
 * comes back as `note`. The alert role covers the heading and the tire lines but not the text
 * fields, so typing does not change the announced region.
 */
import { Box, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { TireChange } from './tireChange'
import { TireChangeLines } from './TireChangeLines'

/** Values of the text fields. */
export type ChangeNote = { cost: string; reason: string }

type Props = {
  changes: TireChange[]
  note: ChangeNote
  /**
   * Receives the whole note, not the edited field alone. Both handlers therefore copy the other
   * member; without that, typing a reason would erase the cost.
   */
  onNote: (note: ChangeNote) => void
  /**
   * Decided by the form, which also disables its save button with it. Here it merely selects the
   * error text.
   */
  isCostWrong: boolean
  /** Whether the change will be saved as a maintenance record, which needs a motorcycle. */
  isLogged: boolean
}

/** Appears when a tire is replaced during the event, and asks for cost and reason. */
export function TireChangeBox({ changes, note, onNote, isCostWrong, isLogged }: Props) {
  const { t } = useTranslation('events')
  // Supplies the symbol beside the cost field. The amount itself is passed on as typed, without
  // conversion.
  const { displayCurrency } = useUnits()
  return (
    <Stack sx={box}>
      <Box role="alert" sx={{ display: 'grid', gap: 1.5 }}>
        <Typography variant="subtitle2" component="h3" color="warning">
          {t('eventHub.equipment.tireChangeDetected', 'Tire change detected')}
        </Typography>
        <div>
          <TireChangeLines changes={changes} />
        </div>
      </Box>
      {isLogged && (
        <>
          <Box sx={fields}>
            <TextField
              label={t('eventHub.equipment.tireChangeCost', 'Cost')}
              decimal
              unit={getCurrencySymbol(displayCurrency)}
              value={note.cost}
              onChange={({ target }) => onNote({ ...note, cost: target.value })}
              error={
                isCostWrong ? t('maintenance:form.validation.amount', 'Enter 0 or more') : undefined
              }
            />
            <TextField
              label={t('eventHub.equipment.tireChangeReason', 'Reason')}
              placeholder={t(
                'eventHub.equipment.tireChangeReasonPlaceholder',
                'e.g. Worn out, puncture, compound change...',
              )}
              value={note.reason}
              onChange={({ target }) => onNote({ ...note, reason: target.value })}
            />
          </Box>
          <Typography variant="caption" color="textSecondary">
            {t(
              'eventHub.equipment.tireChangeNote',
              'A maintenance record will be logged automatically when you save.',
            )}
          </Typography>
        </>
      )}
    </Stack>
  )
}

const box = {
  gap: 1.5,
  mt: 2,
  pl: 1.5,
  borderLeft: 3,
  borderColor: 'warning.main',
}
/**
 * The zero minimum lets a column shrink below the width of its content instead of overflowing.
 * From `sm` up, the reason gets twice the width of the cost.
 */
const fields = {
  display: 'grid',
  gap: 1.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'minmax(0, 1fr) minmax(0, 2fr)' },
}
