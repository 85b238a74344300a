import { Box, LinearProgress, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { strengthOf } from './strengthOf'

/** A hint only: it does not decide which passwords are allowed. */
export function PasswordStrength({ password }: { password: string }) {
  const { t } = useTranslation('auth')
  const strength = strengthOf(password)
  const [label, colour] =
    strength < 2
      ? [t('resetPassword.strengthWeak', 'Weak'), '#d32f2f']
      : strength < 4
        ? [t('resetPassword.strengthMedium', 'Medium'), '#ff9800']
        : [t('resetPassword.strengthStrong', 'Strong'), '#4caf50']
  const caption = `${t('resetPassword.passwordStrength', 'Password Strength')}: ${label}`
  return (
    <Box>
      <Typography variant="caption" color="text.secondary">
        {caption}
      </Typography>
      <LinearProgress
        variant="determinate"
        value={strength * 20}
        aria-label={caption}
        sx={{ '& .MuiLinearProgress-bar': { bgcolor: colour } }}
      />
    </Box>
  )
}
