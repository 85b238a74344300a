/*
 * Renders two groups of inputs for a session: track, date and type in one, setup and tires in the
 * other. Neither group holds values itself; the inputs register by name with the surrounding
 * react-hook-form context and get their options from the choices passed in. When there are no
 * tracks or no setups, a link to the page for adding one takes the place of the validation
 * message.
 */
import { Link } from '@mui/material'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { FormDateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/FormField'
import { SelectField } from '@/client/ui/SelectField'
import type { Choice, Choices } from './choices'
import type { SessionFields } from './sessionFields'

/**
 * The id becomes the value of the field and the label is just for display, so two records with the
 * same label remain distinct.
 */
const optionsOf = (choices: Choice[]) => choices.map(({ id, label }) => ({ value: id, label }))

/** Where, when and what for. */
export function RideFields({ choices }: { choices: Choices }) {
  const { t } = useTranslation('sessions')
  // Needs a FormProvider above it: without one the context is null and this destructuring throws.
  const { register, formState } = useFormContext<SessionFields>()
  // Reading errors during render subscribes the component to them, because formState is a proxy
  // that tracks which members are read.
  const { errors } = formState
  // The track's error and its link exclude each other. With two tracks the length is truthy, so
  // the error is passed and helperText is false; with none, the error is undefined and the link is
  // shown.
  return (
    <>
      <FormField size="half">
        <SelectField
          label={t('form.label.track', 'Track')}
          required
          placeholder=""
          options={optionsOf(choices.tracks)}
          error={choices.tracks.length ? errors.trackId?.message : undefined}
          helperText={
            !choices.tracks.length && (
              <Link component={RouterLink} to="/tracks">
                {t('form.noTracks', 'You have no tracks yet: add one first')}
              </Link>
            )
          }
          {...register('trackId')}
        />
      </FormField>
      <FormField size="quarter">
        <FormDateField
          name="date"
          label={t('form.label.dateTime', 'Date and Time')}
          withTime
          required
        />
      </FormField>
      <FormField size="quarter">
        <SelectField
          label={t('form.label.sessionType', 'Session Type')}
          required
          options={[
            { value: 'practice', label: t('form.option.practice', 'Practice') },
            { value: 'qualifying', label: t('form.option.qualifying', 'Qualifying') },
            { value: 'race', label: t('form.option.race', 'Race') },
          ]}
          error={errors.type?.message}
          {...register('type')}
        />
      </FormField>
    </>
  )
}

/** On what: the setup says which motorcycle it was. */
export function EquipmentFields({ choices }: { choices: Choices }) {
  const { t } = useTranslation('sessions')
  const { register, formState } = useFormContext<SessionFields>()
  const none = t('form.placeholder.none', 'None')
  // The common: prefix reads this text from another namespace than the sessions texts. It is
  // appended to the labels of both tires, which are neither marked as required nor given an error.
  const optional = t('common:label.optional', 'Optional')
  return (
    <>
      <FormField>
        <SelectField
          label={t('form.label.setup', 'Setup')}
          required
          placeholder={none}
          options={optionsOf(choices.setups)}
          error={choices.setups.length ? formState.errors.setupId?.message : undefined}
          helperText={
            !choices.setups.length && (
              <Link component={RouterLink} to="/setups/new">
                {t('form.noSetups', 'You have no setups yet: add one first')}
              </Link>
            )
          }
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
