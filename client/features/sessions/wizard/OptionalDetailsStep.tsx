/*
 * Renders the optional fields as three accordion sections, all built by `section`. `open` names
 * the one the user opened, so opening another closes it, but a section with a validation error is
 * expanded regardless. The others show a summary of what has been typed. Values and errors come
 * from the surrounding `FormProvider`, without which the component cannot work.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Accordion, AccordionDetails, AccordionSummary, Box, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import {
  NotesField,
  PressureFields,
  usePressureNames,
  WeatherFields,
} from '../form/ConditionFields'
import { pressureFields, type Reader, type SessionFields } from '../form/sessionFields'

/** Weather, pressures and notes in collapsible sections, of which one is open at a time. */
export function OptionalDetailsStep({ reader }: { reader: Reader }) {
  const { t } = useTranslation('sessions')
  // Undefined while the user has no section open, as at the start.
  const [open, setOpen] = useState<string>()
  const { formState, getValues } = useFormContext<SessionFields>()
  const { errors } = formState
  const names = usePressureNames()
  // A snapshot, not a subscription. Opening or closing a section sets state and so renders again,
  // which brings the summaries up to date. A temperature of 24 with the unit `C` gives `24 °C`;
  // empty fields add nothing.
  const typed = getValues()
  // These sections cannot be collapsed until the error is gone, so a faulty field is never hidden.
  // Two faulty sections are expanded together.
  const faulty = {
    weather: !!errors.airTemperature,
    pressures: pressureFields.some((name) => errors[name]),
    notes: false,
  }
  /** Summaries of the collapsed sections. */
  const holds = {
    weather: typed.airTemperature && `${typed.airTemperature} °${reader.temperatureUnit}`,
    pressures: pressureFields
      .flatMap((name) => (typed[name] ? [`${names[name]} ${typed[name]}`] : []))
      .join(' · '),
    notes: typed.notes,
  }
  // The name is the key into `faulty` and `holds` and the value of `open`, so a new section needs
  // an entry in both objects. The summary is left out if it is empty or if the user has opened the
  // section.
  const section = (name: keyof typeof faulty, title: string, fields: ReactNode) => (
    <Accordion
      disableGutters
      elevation={0}
      expanded={open === name || faulty[name]}
      onChange={(_event, isOpen) => setOpen(isOpen ? name : undefined)}
      slotProps={{ heading: { component: 'h3' } }}
      sx={part}
    >
      <AccordionSummary expandIcon={<ExpandMore />} sx={{ px: 0, minHeight: 56 }}>
        <Box sx={{ minWidth: 0 }}>
          <Typography variant="h6" component="span" sx={{ display: 'block' }}>
            {title}
          </Typography>
          {open !== name && holds[name] && (
            <Typography color="textSecondary" noWrap>
              {holds[name]}
            </Typography>
          )}
        </Box>
      </AccordionSummary>
      <AccordionDetails sx={{ px: 0, pb: 2.5 }}>
        <FormRow>{fields}</FormRow>
      </AccordionDetails>
    </Accordion>
  )

  // Only the words are translated; the unit is appended from `reader`, which gives a title such as
  // `Tire Pressures (bar)`.
  const pressures = t('wizard.step4.tirePressures', 'Tire Pressures')
  return (
    <WizardStep
      title={t('wizard.step4.title', 'Optional Details')}
      description={t(
        'wizard.step4.description',
        'Add weather, tire pressures, and notes (all optional)',
      )}
    >
      <FormField>
        {section(
          'weather',
          t('wizard.step4.weather', 'Weather Conditions'),
          <WeatherFields reader={reader} />,
        )}
        {section('pressures', `${pressures} (${reader.pressureUnit})`, <PressureFields />)}
        {section('notes', t('wizard.step4.notes', 'Notes'), <NotesField />)}
      </FormField>
    </WizardStep>
  )
}

/** Sections with dividers between them. */
const part = {
  bgcolor: 'transparent',
  boxShadow: 'none',
  borderBottom: 1,
  borderColor: 'divider',
  '&&': { borderRadius: 0 },
  '&::before': { display: 'none' },
}
