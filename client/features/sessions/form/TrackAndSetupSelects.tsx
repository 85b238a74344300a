import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { DetourLink } from '@/client/ui/forms/DetourLink'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Choice } from '../choices'

type Props = Omit<ComponentProps<typeof SelectField>, 'options'> & { choices: Choice[] }

export const optionsOf = (choices: Choice[]) =>
  choices.map(({ id, label }) => ({ value: id, label }))

/** Without options, the hint with a link is shown even if there is an error. */
const helpWith = (choices: Choice[], hint: ReactNode, error: ReactNode) =>
  choices.length > 0
    ? { error }
    : {
        helperText: hint,
        error: error && (
          <>
            {error} {hint}
          </>
        ),
      }

/** Selects the track. Without tracks, it links to the form to add one. */
export function TrackSelect({ choices, error, ...field }: Props) {
  const { t } = useTranslation('sessions')
  const hint = (
    <DetourLink to="/tracks" field="trackId">
      {t('form.noTracks', 'You have no tracks yet: add one first')}
    </DetourLink>
  )
  return (
    <SelectField
      label={t('form.label.track', 'Track')}
      required
      placeholder=""
      options={optionsOf(choices)}
      {...helpWith(choices, hint, error)}
      {...field}
    />
  )
}

/** Selects the setup. Without setups, it links to the form to add one. */
export function SetupSelect({ choices, error, ...field }: Props) {
  const { t } = useTranslation('sessions')
  const hint = (
    <DetourLink to="/setups/new" field="setupId">
      {t('form.noSetups', 'You have no setups yet: add one first')}
    </DetourLink>
  )
  return (
    <SelectField
      label={t('form.label.setup', 'Setup')}
      required
      placeholder={t('form.placeholder.none', 'None')}
      options={optionsOf(choices)}
      {...helpWith(choices, hint, error)}
      {...field}
    />
  )
}
