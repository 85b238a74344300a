import { Button, Stack } from '@mui/material'
import { type ReactNode, use } from 'react'
import { createPortal } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { DialogFoot } from '../dialogs/dialogFoot'
import { ErrorAlert } from '../loading/ErrorAlert'
import { phone, stickyFoot } from '../look/screenClass'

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

/**
 * The end of a form: what went wrong, and the buttons. In a dialog they are its foot, outside of
 * the form element; on a phone they stay in sight while the fields scroll.
 */
export function FormActions({ children, align = 'right', spacing = 2, error, ...save }: Props) {
  const dialogFoot = use(DialogFoot)
  const buttons = children || <SaveButtons {...save} />
  if (dialogFoot !== undefined)
    return (
      dialogFoot &&
      createPortal(
        <>
          <ErrorAlert error={error} sx={{ width: '100%' }} />
          {buttons}
        </>,
        dialogFoot,
      )
    )
  return (
    <Stack className="glass-panel form-foot" sx={foot}>
      <ErrorAlert error={error} />
      <Stack
        direction="row"
        sx={{
          flexWrap: 'wrap',
          gap: { xs: 1.5, sm: spacing },
          justifyContent: sides[align],
          '& > *': { flex: { xs: 'auto', sm: 'none' } },
        }}
      >
        {buttons}
      </Stack>
    </Stack>
  )
}

const foot = {
  px: { xs: 2, sm: 3 },
  py: 2,
  gap: 2,
  [phone]: {
    ...stickyFoot,
    zIndex: 3,
    mx: -2,
    py: 1.5,
    pb: 'calc(12px + env(safe-area-inset-bottom))',
    bgcolor: '#fff',
    border: 0,
    borderTop: '1px solid var(--edge)',
    borderRadius: 0,
  },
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
