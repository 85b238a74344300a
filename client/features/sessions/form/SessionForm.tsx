/*
 * Lays out the whole session form and connects it to the import of lap times from a file. One form
 * object from useSessionForm drives RecordForm and is also handed to useLapImport, whose laps and
 * setter feed the lap list. While a file is being read or several sessions are being saved,
 * RecordForm is disabled. If the file calls for several sessions, a dialog beside the form takes
 * over.
 */
import Add from '@mui/icons-material/Add'
import { Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import type { Choices } from '../choices'
import { NotesField, PressureFields, WeatherFields } from './ConditionFields'
import { LapFields } from './LapFields'
import { withOneMore } from './lapList'
import { LapTable } from './LapTable'
import { MultiSessionDialog } from './MultiSessionDialog'
import { EquipmentFields, TrackAndTimeFields } from './TrackAndEquipmentFields'
import { TimingFileButton } from './TimingFileButton'
import { type LapImport, useLapImport } from './useLapImport'
import { type SessionFormOptions, useSessionForm } from './useSessionForm'

/**
 * Everything beyond the three members below is passed on to useSessionForm as it is.
 */
type Props = SessionFormOptions & {
  choices: Choices
  /** Whether single laps can be edited, added and removed. */
  hasEditableLaps: boolean
  onCancel?: () => void
}

/** The full form, for a new or stored session. */
export function SessionForm({ choices, hasEditableLaps, onCancel, ...options }: Props) {
  const { t } = useTranslation('sessions')
  // Taken from options rather than from the parameters, so that useSessionForm still receives both
  // of them.
  const { session, onSaved } = options
  const form = useSessionForm(options)
  // Has to follow useSessionForm, since it works on that form. It gets onSaved too, because the
  // import can save sessions without the form being submitted.
  const lapImport = useLapImport({ form, onSaved })
  const { file, several } = lapImport
  // Read from the form's own reader, so that the heading names the unit the form works with.
  const unit = form.reader.pressureUnit
  // The two isStored props differ: LapFields is told whether there is a stored session, LapList
  // whether that session has laps. A stored session with no laps gives true for the first and
  // false for the second. The dialog needs both several.isOpen and a detected result, as it reads
  // the latter.
  return (
    <>
      <RecordForm
        form={form}
        saveLabel={
          session ? t('common:button.update', 'Update') : t('common:button.create', 'Create')
        }
        isDisabled={file.isReading || several.isSaving}
        onCancel={onCancel}
      >
        <FormSection spacing={2}>
          <TrackAndTimeFields choices={choices} />
          <EquipmentFields choices={choices} />
        </FormSection>
        <FormSection spacing={2} title={t('wizard.step3.title', 'Lap Times')}>
          <LapFields isStored={!!session} />
          <FormField>
            <Typography variant="subtitle1" component="h3" sx={{ mb: 1 }}>
              {t('form.csv.importTitle', 'Import Lap Times')}
            </Typography>
            <TimingFileButton
              file={file}
              several={several}
              label={t('form.csv.buttonLabel', 'Select File')}
              hasLaps={lapImport.laps.length > 0}
            />
          </FormField>
          <LapList
            {...lapImport}
            isEditable={hasEditableLaps}
            isStored={!!session?.lapTimes.length}
          />
        </FormSection>
        <FormSection spacing={2} title={t('wizard.step4.weather', 'Weather Conditions')}>
          <WeatherFields reader={form.reader} />
        </FormSection>
        <FormSection
          spacing={2}
          title={t('form.label.tirePressures', 'Tire Pressures ({{unit}})', { unit })}
        >
          <PressureFields />
        </FormSection>
        <FormSection spacing={2}>
          <NotesField />
        </FormSection>
      </RecordForm>
      {several.isOpen && file.detected && (
        <MultiSessionDialog several={several} detected={file.detected} leftOut={file.leftOut} />
      )}
    </>
  )
}

type LapListProps = Pick<LapImport, 'laps' | 'setLaps'> & { isEditable: boolean; isStored: boolean }

/**
 * Without laps the table is left out, but an editable list still offers the button to add the
 * first one. If the list is not editable, the table gets no onChange and the button is missing.
 */
function LapList({ laps, setLaps, isEditable, isStored }: LapListProps) {
  const { t } = useTranslation('sessions')
  // Repeated clicks don't pile up empty rows: with three timed laps the first click adds lap 4
  // with time 0, and the second gets the same array back from withOneMore.
  return (
    <>
      {laps.length > 0 && (
        <FormField>
          <LapTable laps={laps} isStored={isStored} onChange={isEditable ? setLaps : undefined} />
        </FormField>
      )}
      {isEditable && (
        <Button startIcon={<Add />} onClick={() => setLaps(withOneMore(laps))}>
          {t('form.addLapButton', 'Add Lap')}
        </Button>
      )}
    </>
  )
}
