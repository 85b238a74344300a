import { Box, List, Typography } from '@mui/material'
import { PasswordRuleItem } from '@/client/ui/PasswordRuleItem'
import { hasDigit, hasLowercaseLetter, hasUppercaseLetter } from '@/client/ui/passwordRules'

type Props = { password: string; showRequirements?: boolean }

export function PasswordRequirements({ password, showRequirements = true }: Props) {
  if (!showRequirements || !password) return null
  return (
    <Box>
      <Typography variant="caption">Password requirements:</Typography>
      <List disablePadding>
        <PasswordRuleItem met={password.length >= 8} text="At least 8 characters" />
        <PasswordRuleItem met={hasUppercaseLetter(password)} text="One uppercase letter" />
        <PasswordRuleItem met={hasLowercaseLetter(password)} text="One lowercase letter" />
        <PasswordRuleItem met={hasDigit(password)} text="One number" />
      </List>
    </Box>
  )
}
