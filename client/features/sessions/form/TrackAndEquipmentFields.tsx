/*
 * Renders the inputs for track, date, session type, setup and tires. They register by name with
 * the form context that surrounds them, so values and errors live there and not here. Track and
 * setup use their own select components, which add a link for creating a record when the list is
 * empty; the other selects are built in place.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { sessionTypes } from '@/contract/sessions'
import type { Choices } from '../choices'
import { useSessionTypeName } from '../useSessionTypeName'
import { optionsOf, SetupSelect, TrackSelect } from './TrackAndSetupSelects'
import type { SessionFields } from './sessionFields'

/** Track, date and session type. */
export function TrackAndTimeFields({ choices }: { choices: Choices }) {
  const { t } = useTranslation('sessions')
  // Gives the label for each entry of sessionTypes, so the options follow the list in the contract
  // instead of being repeated here.
  const typeName = useSessionTypeName()
  // Throws if there is no FormProvider above, since the context is then null.
  const { register, formState } = useFormContext<SessionFields>()
  const { errors } = formState
  // The track's error is passed even when there are no tracks: TrackSelect then shows it together
  // with the hint. The date and type fields both have flexGrow, so they share the width left over
  // in their row.
  return (
    <>
      <FormField size="half">
        <TrackSelect
          choices={choices.tracks}
          error={errors.trackId?.message}
          {...register('trackId')}
        />
      </FormField>
      <FormField size="quarter" sx={{ minWidth: 216, flexGrow: 1 }}>
        <FormDateField
          name="date"
          label={t('form.label.dateTime', 'Date and Time')}
          withTime
          required
        />
      </FormField>
      <FormField size="quarter" sx={{ flexGrow: 1 }}>
        <SelectField
          label={t('form.label.sessionType', 'Session Type')}
          required
          options={sessionTypes.map((type) => ({ value: type, label: typeName(type) }))}
          error={errors.type?.message}
          {...register('type')}
        />
      </FormField>
    </>
  )
}

/** Setup and tires. The motorcycle follows from the setup. */
export function EquipmentFields({ choices }: { choices: Choices }) {
  const { t } = useTranslation('sessions')
  const { register, formState } = useFormContext<SessionFields>()
  const none = t('form.placeholder.none', 'None')
  // Marks both tire labels. An unselected tire shows the placeholder, and no error is passed for
  // it.
  const optional = t('common:label.optional', 'Optional')
  return (
    <>
      <FormField>
        <SetupSelect
          choices={choices.setups}
          error={formState.errors.setupId?.message}
          {...register('setupId')}
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={`${t('form.label.frontTire', 'Front Tire')} ${optional}`}
          placeholder={none}
          options={optionsOf(choices.frontTires)}
          {...register('frontTireId')}
        />
      </FormField>
      <FormField size="half">
        <SelectField
          label={`${t('form.label.rearTire', 'Rear Tire')} ${optional}`}
          placeholder={none}
          options={optionsOf(choices.rearTires)}
          {...register('rearTireId')}
        />
      </FormField>
    </>
  )
}
