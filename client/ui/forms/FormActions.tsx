import { Button, Stack } from '@mui/material'
import { type ReactNode, use } from 'react'
import { createPortal } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { DialogFooterSlot } from '../dialogs/dialogFooterSlot'
import { ErrorAlert } from '../loading/ErrorAlert'
import { phone, stickyFooter } from '../theme/breakpoints'

type Props = {
  /** Custom buttons. By default there are a save button and, with `onCancel`, a cancel button. */
  children?: ReactNode
  align?: 'left' | 'center' | 'right'
  /** The gap between the buttons, in steps of 8 px. */
  spacing?: number
  saving?: boolean
  /** Why saving failed. */
  error?: Error | string | null
  saveLabel?: string
  onCancel?: () => void
}

/**
 * The error and the buttons of a form. In a dialog they are rendered into its footer, outside of the form
 * element. On phones they stick to the bottom of the screen.
 */
export function FormActions({ children, align = 'right', spacing = 2, error, ...save }: Props) {
  const dialogFooter = use(DialogFooterSlot)
  const buttons = children || <SaveButtons {...save} />
  if (dialogFooter !== undefined)
    return (
      dialogFooter &&
      createPortal(
        <>
          <ErrorAlert error={error} sx={{ width: '100%' }} />
          {buttons}
        </>,
        dialogFooter,
      )
    )
  return (
    <Stack className="glass-panel form-foot" sx={footer}>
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

const footer = {
  px: { xs: 2, sm: 3 },
  py: 2,
  gap: 2,
  [phone]: {
    ...stickyFooter,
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
