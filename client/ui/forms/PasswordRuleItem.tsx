import Cancel from '@mui/icons-material/Cancel'
import CheckCircle from '@mui/icons-material/CheckCircle'
import { Stack, Typography } from '@mui/material'

type Props = { met: boolean; text: string }

/** A rule for new passwords, with a mark whether the typed password meets it. */
export const PasswordRuleItem = ({ met, text }: Props) => (
  <Stack component="li" direction="row" sx={{ alignItems: 'center', gap: 1, py: 0.25 }}>
    {met ? (
      <CheckCircle color="success" sx={{ fontSize: 18 }} />
    ) : (
      <Cancel color="error" sx={{ fontSize: 18 }} />
    )}
    <Typography variant="caption" color={met ? 'textPrimary' : 'textSecondary'}>
      {text}
    </Typography>
  </Stack>
)
