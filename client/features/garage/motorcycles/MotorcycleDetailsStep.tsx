/*
 * Renders the wizard step for parts, suspension and notes. The entered values belong to the
 * parent: each field reads from `fields` and reports just its own change through `onChange`. The
 * only state kept here is which group is open.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Accordion, AccordionDetails, AccordionSummary, Box } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { TextField } from '@/client/ui/forms/TextField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { fittedParts, suspensionParts } from './motorcycleFields'
import { useMotorcycleLabels } from './motorcycleLabels'
import type { StepProps } from './stepProps'

/** Optional details in groups, which are collapsed at first. */
export function MotorcycleDetailsStep({ fields, onChange, unit }: StepProps) {
  const { t } = useTranslation('motorcycles')
  const { label } = useMotorcycleLabels(unit)
  // Title of the open group, or '' if all are collapsed. One value for all groups means that
  // opening one closes the other.
  const [open, setOpen] = useState('')

  // Builds one half-width field for each part. The part's name serves as React key, as source of
  // the label and as the property that is changed, so typing in the chain field would send {
  // chain: '...' }. The names in both lists must therefore be properties of `fields`.
  const partFields = (
    parts: readonly ((typeof fittedParts)[number] | (typeof suspensionParts)[number])[],
  ) =>
    parts.map((part) => (
      <FormField key={part} size="half">
        <TextField
          label={label(part)}
          value={fields[part]}
          placeholder="stock"
          onChange={({ target }) => onChange({ [part]: target.value })}
        />
      </FormField>
    ))
  // Titles must differ from each other, because they identify a group both as React key and in
  // `open`. As they are translated, a change of language collapses the open group.
  const groups = [
    {
      title: t('wizard.step3.componentsTitle', 'Additional Components (optional)'),
      content: partFields(fittedParts),
    },
    {
      title: t('wizard.step3.suspensionTitle', 'Suspension (optional)'),
      content: partFields(suspensionParts),
    },
    {
      title: t('wizard.step3.notesTitle', 'Notes (optional)'),
      content: (
        <FormField>
          <TextField
            label={label('notes')}
            value={fields.notes}
            multiline
            rows={4}
            placeholder={t(
              'wizard.step3.notesPlaceholder',
              'Any additional notes about your motorcycle...',
            )}
            onChange={({ target }) => onChange({ notes: target.value })}
          />
        </FormField>
      ),
    },
  ]

  // `isOpen` is the state that a click asks for: true stores the title of that group, false resets
  // it to ''.
  return (
    <WizardStep
      title={t('wizard.step3.title', 'Optional Details')}
      description={t(
        'wizard.step3.description',
        'Add component and suspension details (all optional)',
      )}
      tip={t(
        'wizard.step3.tip',
        'All these details can be added or updated later from the motorcycle details page',
      )}
    >
      <Box sx={{ width: '100%' }}>
        {groups.map(({ title, content }) => (
          <Accordion
            key={title}
            expanded={open === title}
            onChange={(_event, isOpen) => setOpen(isOpen ? title : '')}
          >
            <AccordionSummary expandIcon={<ExpandMore />}>{title}</AccordionSummary>
            <AccordionDetails>
              <FormRow>{content}</FormRow>
            </AccordionDetails>
          </Accordion>
        ))}
      </Box>
    </WizardStep>
  )
}
