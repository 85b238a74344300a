import { Button, Stack } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from './ErrorAlert'

type Props = {
  /** The form's own buttons. Without them there is one that saves and, with `onCancel`, a way out. */
  children?: ReactNode
  align?: 'left' | 'center' | 'right'
  /** Between buttons, in steps of 8 px. */
  spacing?: number
  saving?: boolean
  /** Why saving failed. */
  error?: Error | string | null
  saveLabel?: string
  onCancel?: () => void
}

/** The end of a form: what went wrong, and the buttons. */
export function FormActions({ children, align = 'right', spacing = 2, error, ...save }: Props) {
  return (
    <Stack className="glass-panel" sx={{ px: { xs: 2, sm: 3 }, py: 2, gap: 2 }}>
      <ErrorAlert error={error} />
      <Stack
        direction={{ xs: 'column-reverse', sm: 'row' }}
        sx={{
          gap: spacing,
          justifyContent: sides[align],
          '& > *': { width: { xs: '100%', sm: 'auto' } },
        }}
      >
        {children || <SaveButtons {...save} />}
      </Stack>
    </Stack>
  )
}

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' }

function SaveButtons({ saving = false, saveLabel, onCancel }: Omit<Props, 'children'>) {
  const { t } = useTranslation('common')
  return (
    <>
      {onCancel && (
        <Button variant="outlined" onClick={onCancel} disabled={saving}>
          {t('button.cancel', 'Cancel')}
        </Button>
      )}
      <Button type="submit" variant="contained" disabled={saving}>
        {saving ? t('button.saving', 'Saving...') : (saveLabel ?? t('button.save', 'Save'))}
      </Button>
    </>
  )
}
