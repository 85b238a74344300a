/*
 * Renders the inputs for the two target positions and the notes before the race. It holds no
 * values itself but registers its inputs with the react-hook-form context, so it must be rendered
 * inside a FormProvider whose form has the shape of RaceFields. The positions stay text here;
 * toRaceDraft later reads them as whole numbers.
 */
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { TextField } from '@/client/ui/forms/TextField'
import type { RaceFields } from './raceFields'

/** Target positions and times of the team. */
export function TargetsFields() {
  const { t } = useTranslation('sprintRaces')
  const { register, formState } = useFormContext<RaceFields>()
  // Reading errors from the formState proxy subscribes this component to them. The notes show no
  // error, since raceSchema accepts any text there.
  const { errors } = formState
  return (
    <>
      <FormField size="half">
        <TextField
          label={t('form.targetQualifyingPosition', 'Target Qualifying Position')}
          helperText={t(
            'form.targetQualifyingPositionHelper',
            'The position you aim for in qualifying',
          )}
          decimal
          error={errors.targetQualifyingPosition?.message}
          {...register('targetQualifyingPosition')}
        />
      </FormField>
      <FormField size="half">
        <TextField
          label={t('form.targetRacePosition', 'Target Race Position')}
          helperText={t('form.targetRacePositionHelper', 'The position you aim for in the race')}
          decimal
          error={errors.targetRacePosition?.message}
          {...register('targetRacePosition')}
        />
      </FormField>
      <FormField>
        <TextField
          label={t('form.preRaceNotes', 'Pre-Race Strategy Notes')}
          placeholder={t(
            'form.preRaceNotesPlaceholder',
            'Enter your race strategy, goals, and notes...',
          )}
          helperText={t('form.preRaceNotesHelper', 'Optional notes for the team before the race')}
          multiline
          rows={6}
          {...register('preRaceNotes')}
        />
      </FormField>
    </>
  )
}
