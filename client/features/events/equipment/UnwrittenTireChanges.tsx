/*
 * Turns each failed write of a tire change into an error alert with a retry button. The list comes
 * from the mutation cache, which is refilled from local storage, so the alerts also return after a
 * reload.
 */
import { Alert, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { useFailureText } from '@/client/ui/loading/failureText'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { useUnwrittenTireChanges } from './tireChangeRecord'

/** Tire changes whose maintenance record could not be saved, with a button to try again. */
export function UnwrittenTireChanges({ eventId }: { eventId: string }) {
  const { t } = useTranslation('events')
  const textOf = useFailureText()
  const what = t(
    'eventHub.equipment.tireChangeUnlogged',
    'The tire change is not in the maintenance records yet',
  )
  return useUnwrittenTireChanges(eventId).map((writing) => {
    const { error, variables } = writing.state
    // The state type allows a mutation without variables; there would be nothing to display or to
    // send again.
    if (!variables) return null
    const { record } = variables
    // Runs the same mutation with the same key and record. While it is pending it no longer
    // matches the error filter, so its alert disappears, and it stays away on success.
    const retry = () => writing.execute(variables).catch(() => undefined) // after an error it is listed here again
    return (
      <Alert
        key={writing.mutationId}
        severity="error"
        action={
          <Button color="error" onClick={() => void retry()}>
            {t('common:button.retry', 'Retry')}
          </Button>
        }
      >
        {textOf(error, what)}
        <br />
        {record.description}
        {typeof record.cost === 'number' && <Cost amount={record.cost} />}
      </Alert>
    )
  })
}

/**
 * A component of its own, so that the currency setting is read just for records that have a cost.
 * A cost of 0 is displayed as well.
 */
function Cost({ amount }: { amount: number }) {
  const { displayCurrency } = useUnits()
  return ` (${formatCurrency(amount, displayCurrency)})`
}
