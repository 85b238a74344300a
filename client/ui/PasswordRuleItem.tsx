import Cancel from '@mui/icons-material/Cancel'
import CheckCircle from '@mui/icons-material/CheckCircle'
import { ListItem, ListItemIcon, Typography } from '@mui/material'

type Props = { met: boolean; text: string }

/** A rule for a new password, and whether the one being typed keeps it. */
export const PasswordRuleItem = ({ met, text }: Props) => (
  <ListItem dense disableGutters sx={{ py: 0.25 }}>
    <ListItemIcon sx={{ minWidth: 26 }}>
      {met ? (
        <CheckCircle color="success" sx={{ fontSize: 18 }} />
      ) : (
        <Cancel color="error" sx={{ fontSize: 18 }} />
      )}
    </ListItemIcon>
    <Typography variant="caption" color={met ? 'textPrimary' : 'textSecondary'}>
      {text}
    </Typography>
  </ListItem>
)
