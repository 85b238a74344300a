/*
 * Shows one quick form for the race and its main rider, and below it an accordion for each rider
 * when there is more than one. Stored values become texts, `useDrafts` lays the typed texts over
 * them, and saving turns the merged texts back into only the values that changed. The quick form
 * and each accordion keep separate drafts, but they share one `useSaving`, so a running save marks
 * them all as busy.
 */
import Save from '@mui/icons-material/Save'
import { Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { Panel } from '@/client/ui/screen/Panel'
import type { SprintRace, SprintRaceRider } from '@/contract/sprintRaces'
import { mainRiderOf } from './compareTargets'
import { ResultField } from './ResultField'
import { quickChanges, type QuickName, quickTexts } from './resultFields'
import { RiderResultAccordion } from './RiderResultAccordion'
import { type Drafts, useDrafts } from './useDrafts'
import { useSaving } from './useSaving'

type Props = { race: SprintRace; riders: SprintRaceRider[] }

/** Enters results: first those of the race and its main rider, then of each rider. */
export function PostRaceResultsCard({ race, riders }: Props) {
  const { t, i18n } = useTranslation('sprintRaces')
  // Undefined if no rider is flagged as main. The quick fields are then hidden and their time
  // texts are empty, which counts as valid, so the debrief can still be saved.
  const main = mainRiderOf(riders)
  // The stored texts are rebuilt on every render, so a reply written into the cache shows up in
  // fields that hold no typed text.
  const drafts = useDrafts(quickTexts(race, main, i18n.language))
  const { isBusy, saveRace, saveRider } = useSaving(race.id)

  async function save() {
    // Stops before any request and turns on the error marks if a field is unreadable.
    if (!drafts.check()) return
    const changes = quickChanges(race, main, drafts.texts)
    // Without a main rider this is undefined and only the race is saved. With one, empty changes
    // are harmless, because `saveRider` returns before sending them.
    const rider = main && { id: main.id, changes: changes.rider }
    // Drafts are dropped only after a successful save, so a failed one leaves the typed text in
    // place for a retry.
    if (await saveRace({ changes: changes.race, rider })) drafts.forget()
  }
  return (
    <Panel title={t('detail.postRaceResults', 'Post-Race Results')}>
      <FormRow>
        {main && <QuickEntry main={main} drafts={drafts} />}
        <ResultField
          name="postRaceDebrief"
          placeholder={t(
            'form.postRaceDebriefPlaceholder',
            'Enter race debrief, lessons learned, and observations...',
          )}
          rows={4}
          size="full"
          drafts={drafts}
        />
      </FormRow>
      <Button
        variant="contained"
        fullWidth
        startIcon={<Save />}
        loading={isBusy}
        onClick={() => void save()}
        sx={{ mt: 2 }}
      >
        {t('buttons.saveResults', 'Save Results')}
      </Button>
      {riders.length > 1 && (
        <>
          <Typography variant="subtitle1" component="h3" sx={{ mt: 3, mb: 1 }}>
            {t('results.detailedResults', 'Detailed Results for All Riders')}
          </Typography>
          {riders.map((row) => (
            <RiderResultAccordion key={row.id} row={row} isBusy={isBusy} save={saveRider} />
          ))}
        </>
      )}
    </Panel>
  )
}

type QuickProps = { main: SprintRaceRider; drafts: Drafts<QuickName> }

/**
 * Takes the drafts from the card instead of creating its own, so these fields are checked and
 * saved together with the debrief. The positions here belong to the race; `quickChanges` decides
 * which of them are copied to the main rider.
 */
function QuickEntry({ main, drafts }: QuickProps) {
  const { t } = useTranslation('sprintRaces')
  return (
    <>
      <FormField>
        <Typography variant="subtitle1" component="h3">
          {t('results.quickEntry', 'Quick Entry')} ({main.rider.name})
        </Typography>
      </FormField>
      <ResultField name="actualQualifyingPosition" drafts={drafts} />
      <ResultField name="actualFinishPosition" drafts={drafts} />
      <ResultField
        name="actualGridPosition"
        hint={t('results.gridHelper', 'Different from qualifying due to penalties/changes')}
        drafts={drafts}
      />
      <ResultField name="actualBestQualifyingTime" size="half" drafts={drafts} />
      <ResultField name="actualBestRaceTime" size="half" drafts={drafts} />
    </>
  )
}
