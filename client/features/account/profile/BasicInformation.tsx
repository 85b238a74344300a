/*
 * Shows the name, email, role and country of the user in the store. As long as there is no user, a
 * loading text fills the rows, except for the name, where `NameValue` receives undefined and has
 * to handle it. An email that is not verified comes with a button to send the verification again.
 */
import { Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import type { User } from '@/contract/auth'
import { ResendVerificationButton } from '../verification/ResendVerificationButton'
import { NameValue } from './NameValue'

export function BasicInformation() {
  const { t } = useTranslation('profile')
  const user = useAppSelector(selectUser)
  const loading = t('common:loading', 'Loading...')
  // "RIDER" is looked up as `roles.rider`. The stored value is the fallback, so a role without a
  // translation still appears.
  const role = user?.role && t(`roles.${user.role.toLowerCase()}`, user.role)
  const country = user?.country && t(`countries:${user.country}`, user.country)

  return (
    <Panel title={t('basicInfo.title', 'Basic Information')}>
      <CardRow label={t('basicInfo.nameLabel', 'Name')} value={<NameValue name={user?.name} />} />
      <CardRow
        label={t('basicInfo.emailLabel', 'Email')}
        value={user ? <EmailValue user={user} /> : loading}
      />
      <CardRow label={t('basicInfo.roleLabel', 'Role')} value={role || loading} />
      <CardRow label={t('basicInfo.countryLabel', 'Country')} value={country || loading} />
    </Panel>
  )
}

/**
 * Needs a loaded user, so the caller checks for one first. The address is passed to the resend
 * button, which is rendered only while it is unverified.
 */
function EmailValue({ user: { email, emailVerified } }: { user: User }) {
  const { t } = useTranslation('profile')
  return (
    <Stack sx={{ gap: 1, alignItems: 'flex-end', overflowWrap: 'anywhere' }}>
      {email}
      {emailVerified ? (
        <Chip color="success" label={t('basicInfo.emailVerified', 'Verified')} />
      ) : (
        <>
          <Chip color="warning" label={t('basicInfo.emailNotVerified', 'Not Verified')} />
          <ResendVerificationButton variant="link" email={email} />
        </>
      )}
    </Stack>
  )
}
