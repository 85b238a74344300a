/*
 * Asks for the details that a session from a screenshot still needs: track and setup unless
 * `given` has their ids, and the date in any case. The fields appear once tracks and setups have
 * loaded. Their values belong to the parent, which gets a copy of `session` with one member
 * replaced on each change.
 */
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useSetups } from '@/client/features/garage/setupService'
import { useTracks } from '@/client/features/tracks/trackService'
import { DateField } from '@/client/ui/dates/DateField'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { Loaded } from '@/client/ui/loading/Loaded'
import { combineQueries } from '@/client/ui/loading/queryState'
import { choicesFrom } from '../choices'
import { SetupSelect, TrackSelect } from '../form/TrackAndSetupSelects'
import type { PrefillContext } from '../prefillContext'

type SessionKind = { trackId: string; setupId: string; date: string }

type Props = {
  /**
   * Only the ids decide which fields are hidden; a name without an id leaves the select in place.
   */
  given?: PrefillContext
  session: SessionKind
  onChange: (session: SessionKind) => void
}

/** Fields for track, setup and date, unless the event provides them. */
export function MissingDetails({ given, session, onChange }: Props) {
  // Both queries run even if the event supplies track and setup. The date field is inside `Loaded`
  // too, so it waits for them along with the selects.
  const { t } = useTranslation('sessions')
  return (
    <section>
      <Typography variant="subtitle1" component="h3" sx={{ mb: 2 }}>
        {t('screenshot.sessionDetails', 'Session Details')}
      </Typography>
      <Loaded reads={combineQueries(useTracks(), useSetups())}>
        {([tracks, setups]) => {
          // There is no tire field here, so an empty list takes the place of the tires.
          const choices = choicesFrom({ tracks, setups, tires: [] })
          // The date has no condition around it: a date in `given` doesn't hide the field, and the
          // value can still be changed.
          return (
            <FormRow>
              {!given?.trackId && (
                <FormField size="half">
                  <TrackSelect
                    choices={choices.tracks}
                    value={session.trackId}
                    onChange={({ target }) => onChange({ ...session, trackId: target.value })}
                  />
                </FormField>
              )}
              {!given?.setupId && (
                <FormField size="half">
                  <SetupSelect
                    choices={choices.setups}
                    value={session.setupId}
                    onChange={({ target }) => onChange({ ...session, setupId: target.value })}
                  />
                </FormField>
              )}
              <FormField size="half">
                <DateField
                  label={t('form.date', 'Date')}
                  withTime
                  required
                  value={session.date}
                  onChange={(date) => onChange({ ...session, date })}
                />
              </FormField>
            </FormRow>
          )
        }}
      </Loaded>
    </section>
  )
}
