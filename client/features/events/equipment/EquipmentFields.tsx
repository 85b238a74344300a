/*
 * Offers motorcycle, setup and both tires as four lists over a draft that the caller owns. The
 * options come from the garage by way of `choicesFrom`, the selected values from `chosen`; each
 * selection is reported through `onChange` and shows up once the caller passes a new draft.
 * Nothing is kept in state here.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { EquipmentDraft } from '@/contract/events'
import { choicesFrom, type Garage } from './garageChoices'

type Props = {
  garage: Garage
  /** The setups for the selected motorcycle. */
  setups: Garage['setups']
  /**
   * Goes only into building the options, while `chosen` decides what is selected.
   */
  stored: EquipmentDraft
  chosen: EquipmentDraft
  /** Whether the names of tires include their laps. */
  hasLaps: boolean
  isDisabled: boolean
  /**
   * Gets just the field that was edited, to be merged into the draft: choosing "None" as front
   * tire sends `{ frontTireId: null }`.
   */
  onChange: (edit: Partial<EquipmentDraft>) => void
}

export function EquipmentFields({ garage, setups, stored, chosen, ...props }: Props) {
  const { t } = useTranslation('events')
  const words = {
    laps: props.hasLaps ? t('eventHub.equipment.laps', 'laps') : '',
    unnamedSetup: t('eventHub.equipment.unnamedSetup', 'Unnamed Setup'),
  }
  const choices = choicesFrom(garage, { stored, setups, words })
  // Builds the props the four lists have in common. The setup list sets `disabled` again after
  // spreading them, and that order matters: the later prop wins, so the list also stays disabled
  // while no motorcycle is chosen.
  const field = (name: keyof EquipmentDraft) => ({
    placeholder: t('common:none', 'None'),
    value: chosen[name] ?? '',
    disabled: props.isDisabled,
    // A select works with strings, so the empty option stands for `null` here, just as `null`
    // becomes an empty string in `value`.
    onChange: ({ target }: { target: { value: string } }) =>
      props.onChange({ [name]: target.value || null }),
  })
  return (
    <Box sx={pairs}>
      <SelectField
        label={t('eventHub.equipment.motorcycle', 'Motorcycle')}
        options={choices.motorcycles}
        {...field('motorcycleId')}
      />
      {/*
       * blocked until all setups have loaded: opened earlier, the list would seem to have only one
       */}
      <div inert={!garage.hasAllSetups && !props.isDisabled}>
        <SelectField
          label={t('eventHub.equipment.setup', 'Setup')}
          options={choices.setups}
          helperText={
            garage.hasAllSetups &&
            chosen.motorcycleId &&
            setups.length === 0 &&
            t('eventHub.equipment.noSetups', 'No setups for this motorcycle')
          }
          {...field('setupId')}
          disabled={props.isDisabled || !chosen.motorcycleId}
        />
      </div>
      <SelectField
        label={t('eventHub.equipment.frontTire', 'Front Tire')}
        options={choices.frontTires}
        {...field('frontTireId')}
      />
      <SelectField
        label={t('eventHub.equipment.rearTire', 'Rear Tire')}
        options={choices.rearTires}
        {...field('rearTireId')}
      />
    </Box>
  )
}

/**
 * Two equal columns on phones too; aligning at the start keeps a field in place when its neighbour
 * shows a helper text.
 */
const pairs = {
  display: 'grid',
  alignItems: 'start',
  columnGap: { xs: 1.25, sm: 2 },
  rowGap: 1.5,
  gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
}
