import { Box } from '@mui/material'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Panel } from '@/client/ui/screen/Panel'
import { BasicInformation } from './BasicInformation'
import { ChangePasswordForm } from './ChangePasswordForm'
import { DangerZone } from './DangerZone'
import { SecuritySection } from './SecuritySection'

export default function ProfilePage() {
  const { t } = useTranslation('profile')
  // scrolls to the section named in the address: the browser tried before it was rendered
  useEffect(() => {
    document.getElementById(location.hash.slice(1))?.scrollIntoView()
  }, [])

  return (
    <>
      <PageHeader
        title={t('pageTitle', 'My Profile')}
        intro={t('pageSubtitle', 'Manage your account and security settings')}
      />
      <Box sx={panels}>
        <BasicInformation />
        <SecuritySection />
        <Panel id="change-password" title={t('changePassword.title', 'Change Password')}>
          <ChangePasswordForm />
        </Panel>
        <DangerZone />
      </Box>
    </>
  )
}

/** Grid areas: the second panel may be as tall as the first and third together. */
const panels = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'repeat(2, minmax(0, 1fr))' },
  gridTemplateRows: { lg: 'auto 1fr auto' },
  alignItems: 'start',
  gap: 2,
  '& > :nth-of-type(2)': { gridRow: { lg: 'span 2' } },
  '& > :nth-of-type(4)': { gridColumn: '1 / -1' },
}
