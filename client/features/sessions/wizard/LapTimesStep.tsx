/*
 * Renders the wizard step for lap times, with a file upload first and manual fields below the
 * divider. It holds no state of its own: the laps, the file and the import of several sessions
 * come in through `lapImport`, which the wizard form creates. They are therefore still there when
 * the user leaves this step and returns.
 */
import { Divider, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { LapFields } from '../form/LapFields'
import { LapTable } from '../form/LapTable'
import { TimingFileButton } from '../form/TimingFileButton'
import type { LapImport } from '../form/useLapImport'

/** Number of laps in the preview. */
const previewed = 10

/** Laps from a file, or their number and the best lap. */
export function LapTimesStep({ lapImport }: { lapImport: LapImport }) {
  const { t } = useTranslation('sessions')
  // While `laps` is empty there is no table, and the button learns this through `hasLaps`. With 25
  // laps the table gets all of them, together with a limit of 10.
  const { laps, file, several } = lapImport
  return (
    <WizardStep
      title={t('wizard.step3.title', 'Lap Times')}
      description={t('wizard.step3.description', 'Upload file, enter manually, or skip')}
    >
      <FormField>
        <Typography variant="h6" component="h3">
          {t('wizard.step3.csvTitle', 'Upload File (Recommended)')}
        </Typography>
        <Typography color="textSecondary" sx={{ mb: 2 }}>
          {t(
            'wizard.step3.csvSubtitle',
            'Automatic analysis, best lap calculated, multi-session detection',
          )}
        </Typography>
        <TimingFileButton
          file={file}
          several={several}
          label={t('wizard.step3.uploadButton', 'Choose File')}
          hasLaps={laps.length > 0}
        />
      </FormField>
      {laps.length > 0 && (
        <FormField>
          <LapTable laps={laps} most={previewed} />
        </FormField>
      )}
      <FormField>
        <Divider>{t('wizard.step3.orDivider', 'OR')}</Divider>
      </FormField>
      <FormField>
        <Typography variant="h6" component="h3">
          {t('wizard.step3.manualTitle', 'Quick Entry')}
        </Typography>
      </FormField>
      <LapFields />
    </WizardStep>
  )
}
