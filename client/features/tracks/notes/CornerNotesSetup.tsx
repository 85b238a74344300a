import {
  Alert,
  Button,
  CircularProgress,
  FormControl,
  FormControlLabel,
  FormLabel,
  Radio,
  RadioGroup,
  Stack,
  Typography,
} from '@mui/material'
import { type FormEvent, useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { FormActions } from '@/client/ui/forms/FormActions'
import { TextField } from '@/client/ui/forms/TextField'
import { type CornerNoteType, cornerNoteTypes, mostCorners } from '@/contract/tracks'
import { readCornerCount } from './cornerCount'

type Props = {
  trackName: string
  initialCorners?: number
  initialNoteType?: CornerNoteType
  isLoading: boolean
  error?: string | null
  onComplete: (numberOfCorners: number, noteType: CornerNoteType) => void
  onCancel: () => void
}

/** The form in the dialog. */
export function CornerNotesSetup({ initialCorners, isLoading, error, ...props }: Props) {
  const { t } = useTranslation('tracks')
  const [count, setCount] = useState(initialCorners ?? 10)
  const [noteType, setNoteType] = useState(props.initialNoteType ?? 'simple')
  const formId = useId()
  const isTooMany = count > mostCorners // the field does not allow more, but a higher number may be stored

  function submit(event: FormEvent) {
    event.preventDefault()
    if (!isTooMany) props.onComplete(count, noteType)
  }

  return (
    <form id={formId} onSubmit={submit} noValidate>
      <Stack sx={{ gap: 2 }}>
        <Typography color="textSecondary">
          {t('cornerNotes.wizard.subtitle', 'Set up corner notes for {{trackName}}', {
            trackName: props.trackName,
          })}
        </Typography>
        <ErrorAlert error={error} />
        {isTooMany && (
          <Alert severity="warning">
            {t(
              'cornerNotes.wizard.validation.cornersRange',
              'Number of corners must be between 1 and 99',
            )}
          </Alert>
        )}
        <TextField
          type="number"
          label={t('cornerNotes.wizard.numberOfCorners', 'Number of Corners')}
          helperText={t(
            'cornerNotes.wizard.cornersHelper',
            'Enter the number of corners on this track (1-99)',
          )}
          disabled={isLoading}
          value={count || ''}
          onChange={({ target }) => {
            // the browser reports a lone "-" as an empty value
            if (!target.validity.badInput) setCount(readCornerCount(target.value))
          }}
          slotProps={{
            htmlInput: { min: 1, max: mostCorners, inputMode: 'numeric', autoComplete: 'off' },
          }}
        />
        <NoteTypes value={noteType} onChange={setNoteType} disabled={isLoading} />
      </Stack>
      <FormActions>
        <Button variant="outlined" onClick={props.onCancel} disabled={isLoading}>
          {t('common:cancel', 'Cancel')}
        </Button>
        <Button type="submit" form={formId} variant="contained" disabled={isLoading || count < 1}>
          {isLoading && <CircularProgress size={16} color="inherit" sx={{ mr: 1 }} />}
          {isLoading
            ? t('common:button.saving', 'Saving...')
            : initialCorners === undefined
              ? t('cornerNotes.wizard.createNotes', 'Create Notes')
              : t('cornerNotes.wizard.updateNotes', 'Update Settings')}
        </Button>
      </FormActions>
    </form>
  )
}

type TypeProps = {
  value: CornerNoteType
  onChange: (type: CornerNoteType) => void
  disabled: boolean
}

function NoteTypes({ value, onChange, disabled }: TypeProps) {
  const { t } = useTranslation('tracks')
  const texts: Record<CornerNoteType, { title: string; description: string }> = {
    simple: {
      title: t('cornerNotes.wizard.simpleMode.title', 'Simple'),
      description: t(
        'cornerNotes.wizard.simpleMode.description',
        'One text field per corner for general notes',
      ),
    },
    advanced: {
      title: t('cornerNotes.wizard.advancedMode.title', 'Advanced'),
      description: t(
        'cornerNotes.wizard.advancedMode.description',
        'Four dedicated sections per corner: Brake Marker, Corner Entry, Apex, and Corner Exit',
      ),
    },
  }

  return (
    <FormControl disabled={disabled}>
      <FormLabel sx={{ mb: 0.5, typography: 'caption' }}>
        {t('cornerNotes.wizard.noteTypeLabel', 'Note Type')}
      </FormLabel>
      <RadioGroup value={value}>
        {cornerNoteTypes.map((type) => (
          <FormControlLabel
            key={type}
            value={type}
            onChange={() => onChange(type)}
            control={<Radio />}
            label={
              <>
                <Typography component="span" variant="subtitle1" sx={{ display: 'block' }}>
                  {texts[type].title}
                </Typography>
                <Typography component="span" variant="caption" color="textSecondary">
                  {texts[type].description}
                </Typography>
              </>
            }
            sx={{ py: 0.75 }}
          />
        ))}
      </RadioGroup>
    </FormControl>
  )
}
