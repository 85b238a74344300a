import { Box, List, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { PasswordRuleItem } from '@/client/ui/forms/PasswordRuleItem'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'

type Props = { password: string; showRequirements?: boolean }

export function PasswordRequirements({ password, showRequirements = true }: Props) {
  const { t } = useTranslation('profile')
  if (!showRequirements || !password) return null
  return (
    <Box>
      <Typography variant="caption">
        {t('changePassword.requirements', 'Password requirements:')}
      </Typography>
      <List disablePadding>
        <PasswordRuleItem
          met={password.length >= shortestPassword}
          text={t('changePassword.length', 'At least 8 characters')}
        />
        <PasswordRuleItem
          met={hasUppercaseLetter(password)}
          text={t('changePassword.uppercase', 'One uppercase letter')}
        />
        <PasswordRuleItem
          met={hasLowercaseLetter(password)}
          text={t('changePassword.lowercase', 'One lowercase letter')}
        />
        <PasswordRuleItem
          met={hasDigit(password)}
          text={t('changePassword.number', 'One number')}
        />
      </List>
    </Box>
  )
}
