/*
 * Loads one sprint race and lets editors change its basics and targets while it is still in
 * preparation. The screen passes the loaded race to the form, which turns it into text fields,
 * validates them and converts them back to a draft for updateRace. Back, cancel and a successful
 * save all leave by the same route to the race's page. Riders are not edited here.
 */
import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { EditorsOnly } from '@/client/features/teams/EditorsOnly'
import { useRaceTracks } from '@/client/features/teams/useRaceTracks'
import { FormSection } from '@/client/ui/forms/FormSection'
import { Loaded } from '@/client/ui/loading/Loaded'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { Screen } from '@/client/ui/screen/Screen'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { SprintRace } from '@/contract/sprintRaces'
import { useSprintRace } from '../sprintRaceService'
import { BasicsFields } from './BasicsFields'
import { toRaceDraft, toRaceFields } from './raceFields'
import { updateRace } from './sprintSaver'
import { TargetsFields } from './TargetsFields'
import { useRaceSchema } from './useRaceSchema'

/** A race can be edited until it has started. */
export default function SprintRaceEdit() {
  const { t } = useTranslation('sprintRaces')
  // The parameter is optional in its type, so the empty string serves only to give the code below
  // a plain string.
  const { id = '' } = useParams()
  const navigate = useNavigate()
  // Replaces the edit page in the history, so that going back from the race does not lead into the
  // form again.
  const leave = () => void navigate(`/team/sprint-races/${id}`, { replace: true })
  // The phase decides before anything else: from the start of the race on, editors also see the
  // notice instead of the form. The key ties the form to the race id, so going to another race
  // mounts a new form rather than keeping the typed fields of the previous one.
  return (
    <Screen
      title={t('editTitle', 'Edit Sprint Race Strategy')}
      onBack={leave}
      reads={useSprintRace(id)}
      isFresh
      failure={t('messages.fetchError', 'Failed to fetch sprint race strategies')}
    >
      {(race) =>
        race.phase === 'PREPARATION' ? (
          <EditorsOnly>
            <RaceForm key={id} race={race} onDone={leave} />
          </EditorsOnly>
        ) : (
          <Alert severity="info">
            {t('messages.notEditable', 'This race has begun and can no longer be changed.')}
          </Alert>
        )
      }
    </Screen>
  )
}

function RaceForm({ race, onDone }: { race: SprintRace; onDone: () => void }) {
  const { t } = useTranslation('sprintRaces')
  // The race's own track is passed along, with its id taken from trackId. A race without a track
  // passes undefined.
  const tracks = useRaceTracks(race.track ? { id: race.trackId, ...race.track } : undefined)
  // The form is set up before the tracks have loaded, because hooks must run on every render and
  // cannot move inside Loaded. The conversions form a pair: toRaceFields fills the inputs from the
  // record, toRaceDraft makes the body to save from them.
  const form = useRecordForm({
    schema: useRaceSchema(),
    record: race,
    fields: toRaceFields(race),
    toDraft: toRaceDraft,
    service: { update: updateRace },
    saved: t('messages.updateSuccess', 'Sprint race strategy updated successfully'),
    failed: t('messages.updateError', 'Failed to update sprint race strategy'),
    onSaved: onDone,
  })
  return (
    <Loaded reads={tracks}>
      {(all) => (
        <RecordForm form={form} onCancel={onDone}>
          <FormSection title={t('wizard.step1.title', 'Race Basics')}>
            <BasicsFields teamId={race.teamId} tracks={all} />
          </FormSection>
          <FormSection title={t('wizard.step2.title', 'Race Targets')}>
            <TargetsFields />
          </FormSection>
        </RecordForm>
      )}
    </Loaded>
  )
}
