/*
 * Checks the role of the signed-in user, then shows the page header and the dashboard, or
 * redirects.
 */
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { DataSharingDashboard } from './DataSharingDashboard'

/** The data sharing page for riders and mechanics; other roles have none. */
export default function DataSharing() {
  const { t } = useTranslation('dataSharing')
  const role = useAppSelector(selectUser)?.role
  // Without a user the role is undefined and passes, so the dashboard shows its login error.
  // `replace` keeps this address out of the history.
  if (role && role !== 'RIDER' && role !== 'MECHANIC') return <Navigate to="/dashboard" replace />
  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Data Sharing')}
        intro={t('pageSubtitle', 'Share your racing data with teams and engineers')}
      />
      <DataSharingDashboard />
    </>
  )
}
