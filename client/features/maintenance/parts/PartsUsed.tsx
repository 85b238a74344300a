/*
 * Edits the `parts` array of the surrounding form: the picker appends an entry, a row replaces or
 * removes its own, and the total is summed from the entries on each render. `useShelf` decides
 * whose inventory the picker offers, from the user's switch and the rider's permissions. The
 * entries live in the form but the switch is local state, so flipping it has to reset the entries
 * explicitly.
 */
import { Alert, FormControlLabel, FormHelperText, Switch, Typography } from '@mui/material'
import { useState } from 'react'
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useSpareParts } from '@/client/features/spareParts/sparePartsService'
import { useOptionalMechanicContext } from '@/client/state/useMechanicContext'
import { amountText, getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { canBeUsedOn, costOf, newEntry, type PartEntry } from './partEntries'
import { PartPicker } from './PartPicker'
import { PartRow } from './PartRow'

type Props = {
  motorcycle: { id: string; masterMotorcycleId: string | null }
  /** The rider whom a mechanic works for. */
  riderId?: string
  /**
   * Whether the record is still being created. It selects the title and decides if switching the
   * inventory empties the list.
   */
  isNew: boolean
}

/** Spare parts of a maintenance record, from the inventory of the rider or the mechanic. */
export function PartsUsed({ motorcycle, riderId, isNew }: Props) {
  const { t } = useTranslation('maintenance')
  const { displayCurrency } = useUnits()
  // No `control` is passed, so this must be rendered inside the form's provider.
  const { field } = useController<{ parts: PartEntry[] }, 'parts'>({ name: 'parts' })
  const entries = field.value
  const shelf = useShelf(riderId)
  // Parts that already have an entry are filtered out of the options below, so a part can't be
  // picked twice; more units of it are entered in its row.
  const parts = useSpareParts({ contextRiderId: shelf.owner })
  // Puts the entries of `next` in place of the one at `index`: one entry is an edit, an empty
  // array a removal. `toSpliced` copies, so the form's current value isn't mutated.
  const replace = (index: number, next: PartEntry[]) =>
    field.onChange(entries.toSpliced(index, 1, ...next))

  return (
    <FormSection
      title={
        isNew
          ? t('spareParts.title', 'Spare Parts Used')
          : t('spareParts.addMore', 'Add More Spare Parts')
      }
      spacing={2}
    >
      {riderId && (
        <ShelfSwitch
          {...shelf}
          onChange={(isOwn) => {
            // In an existing record the entries stay, as each keeps the `isOwn` it was picked
            // with. Such a list can mix parts of both inventories.
            shelf.setOwn(isOwn)
            if (isNew) field.onChange([]) // the selected parts belong to the other inventory
          }}
        />
      )}
      <FormField>
        <Loaded reads={parts} skeleton={<PartPicker parts={undefined} />}>
          {(all) => (
            <PartPicker
              parts={all
                .filter(canBeUsedOn(motorcycle))
                .filter(({ id }) => !entries.some(({ part }) => part.id === id))}
              onPick={(part) => field.onChange([...entries, newEntry(part, shelf.isOwn)])}
            />
          )}
        </Loaded>
      </FormField>
      <FormField>
        {entries.length === 0 && (
          <Alert severity="info">
            {t('spareParts.noParts', 'No spare parts selected for this maintenance')}
          </Alert>
        )}
        {entries.map((entry, index) => (
          <PartRow
            key={entry.id}
            entry={entry}
            index={index}
            mayPrice={!!riderId}
            onChange={(changes) => replace(index, [{ ...entry, ...changes }])}
            onRemove={() => replace(index, [])}
          />
        ))}
        {entries.length > 0 && (
          <Typography sx={total} className="num">
            {t('spareParts.totalCost', 'Total Parts Cost')}:{' '}
            <strong>
              {getCurrencySymbol(displayCurrency)}
              {amountText(entries.reduce((sum, entry) => sum + costOf(entry), 0))}
            </strong>
          </Typography>
        )}
      </FormField>
    </FormSection>
  )
}

const total = { pt: 1.5, textAlign: 'right' }

/** A mechanic who may add records but not see the garage can use only their own parts. */
function useShelf(riderId: string | undefined) {
  const { accessibleRiders } = useOptionalMechanicContext()
  const [wantsOwn, setOwn] = useState(false)
  // Undefined without a rider id or if the rider isn't in the list; the switch then stays free to
  // use.
  const rider = accessibleRiders.find(({ id }) => id === riderId)
  const isOnlyOwn = !!rider && !rider.permissions.allowGarage
  // The missing permission outweighs the switch: with `wantsOwn` false and `allowGarage` false,
  // this is true and `owner` is 'self'. Without a rider it is false whatever the switch says, so
  // new entries aren't marked as the mechanic's own.
  const isOwn = !!riderId && (wantsOwn || isOnlyOwn)
  return { isOwn, isOnlyOwn, setOwn, owner: isOwn ? 'self' : riderId }
}

type SwitchProps = { isOwn: boolean; isOnlyOwn: boolean; onChange: (isOwn: boolean) => void }

/**
 * Shows the effective choice and not the user's wish, so it appears switched on and disabled if
 * only the own inventory is allowed.
 */
function ShelfSwitch({ isOwn, isOnlyOwn, onChange }: SwitchProps) {
  const { t } = useTranslation('spare-parts')
  return (
    <FormField>
      <FormControlLabel
        control={<Switch checked={isOwn} onChange={(_event, checked) => onChange(checked)} />}
        label={t('useMyParts', 'Use parts from my inventory')}
        disabled={isOnlyOwn}
      />
      <FormHelperText>
        {isOwn
          ? t('selectPartFromMyInventory', 'Select part from my inventory')
          : t('usingRidersPart', "Using rider's part")}
      </FormHelperText>
    </FormField>
  )
}
