/*
 * Lets one rider's results be edited and saved independently of the other riders. The fields share
 * one set of drafts; the button validates them, sends the differences through the `save` prop and
 * forgets the drafts on success.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Accordion, AccordionDetails, AccordionSummary, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { FormRow } from '@/client/ui/forms/FormRow'
import type { SprintRaceRider } from '@/contract/sprintRaces'
import { ResultField } from './ResultField'
import { riderChanges, riderNames, riderTexts } from './resultFields'
import { useDrafts } from './useDrafts'
import type { RiderSave } from './useSaving'

type Props = {
  row: SprintRaceRider
  /**
   * True while any save of the card is running, so the buttons of all riders are disabled
   * together.
   */
  isBusy: boolean
  /** Resolves to whether the result was saved. */
  save: (save: RiderSave) => Promise<boolean>
}

export function RiderResultAccordion({ row, isBusy, save }: Props) {
  const { t, i18n } = useTranslation('sprintRaces')
  // Each accordion has its own drafts, so an invalid text for one rider does not block saving
  // another.
  const drafts = useDrafts(riderTexts(row, i18n.language))
  async function send() {
    if (!drafts.check()) return
    // The changes are measured against the current `row`: an untouched field is left out, and an
    // emptied one is sent as null. After a failure the drafts stay for another try.
    if (await save({ id: row.id, changes: riderChanges(row, drafts.texts) })) drafts.forget()
  }
  return (
    <Accordion
      disableGutters
      elevation={0}
      slotProps={{ heading: { component: 'h4' } }}
      sx={{ bgcolor: 'transparent' }}
    >
      <AccordionSummary expandIcon={<ExpandMore />} sx={{ px: 0 }}>
        {row.rider.name || t('common:unknown', 'Unknown')}
        {row.isMainRider && ` (${t('common:main', 'Main')})`}
      </AccordionSummary>
      <AccordionDetails sx={{ px: 0 }}>
        <FormRow>
          {riderNames.map((name) => (
            <ResultField key={name} {...{ name, drafts }} />
          ))}
        </FormRow>
        <Button variant="outlined" disabled={isBusy} onClick={() => void send()} sx={{ mt: 2 }}>
          {t('common:save', 'Save')}
        </Button>
      </AccordionDetails>
    </Accordion>
  )
}
