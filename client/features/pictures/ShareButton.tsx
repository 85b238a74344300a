/*
 * Draws the button that starts sharing, and leaves opening the dialog to its caller.
 */
import Share from '@mui/icons-material/Share'
import { Button } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Opens a dialog to share the current screen as an image. */
export function ShareButton({ onClick }: { onClick: () => void }) {
  const { t } = useTranslation('share')
  return (
    <Button variant="contained" startIcon={<Share />} onClick={onClick} sx={gradient}>
      {t('button.share', 'Share')}
    </Button>
  )
}

/**
 * Hovering needs a second gradient, as a plain background colour would stay hidden behind the
 * first.
 */
const gradient = {
  background: 'linear-gradient(135deg, #1a2b63, #457b9d)',
  '&:hover': { background: 'linear-gradient(135deg, #152354, #3a6a89)' },
}
