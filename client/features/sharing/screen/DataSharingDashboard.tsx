/*
 * Picks the grants to show by the user's role and puts them in a tab beside the invitations.
 * OfRider and OfMechanic differ in the query, the label and the view they pass; SharingTabs owns
 * the rest. The view arrives as a function, which Loaded calls with the permissions. Refusals and
 * loading come from the store, so actions started deep inside a tab can report here without
 * passing props.
 */
import { Box, LinearProgress, Tab, Tabs } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { selectSharingLoading, selectSharingRefusal } from '@/client/state/dataSharingSlice'
import { useAppSelector } from '@/client/state/store'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { QueryState } from '@/client/ui/loading/queryState'
import { useTab } from '@/client/ui/screen/useTab'
import type { SharingPermission } from '@/contract/sharing'
import {
  useGrantsGiven,
  useGrantsReceived,
  useReceivedInvitations,
  useSentInvitations,
} from '../sharingLists'
import { Invitations } from './Invitations'
import { MechanicDashboardSkeleton } from './MechanicDashboardSkeleton'
import { MechanicSharingView } from './MechanicSharingView'
import { RiderSharingView } from './RiderSharingView'

export function DataSharingDashboard() {
  const { t } = useTranslation('common')
  const role = useAppSelector(selectUser)?.role
  if (!role)
    return (
      <ErrorAlert error={t('notAuthenticated', 'You must be logged in to access this page.')} />
    )
  // Two components rather than one condition, because each calls its own query hook and hooks may
  // not be called conditionally.
  return role === 'MECHANIC' ? <OfMechanic /> : <OfRider />
}

function OfRider() {
  const { t } = useTranslation('dataSharing')
  return (
    <SharingTabs
      grants={useGrantsGiven()}
      grantsLabel={t('dashboard.tabs.myMechanics', 'My Mechanics')}
    >
      {(permissions) => <RiderSharingView permissions={permissions} />}
    </SharingTabs>
  )
}

function OfMechanic() {
  const { t } = useTranslation('dataSharing')
  return (
    <SharingTabs
      grants={useGrantsReceived()}
      grantsLabel={t('dashboard.tabs.myRiders', 'My Riders')}
    >
      {(permissions) => <MechanicSharingView permissions={permissions} />}
    </SharingTabs>
  )
}

type Props = {
  /**
   * The whole query rather than its data, so that Loaded can tell waiting and failure from an
   * empty list.
   */
  grants: QueryState<SharingPermission[]>
  grantsLabel: string
  children: (permissions: SharingPermission[]) => ReactNode
}

/** Tabs with a common place for errors above them, which stays visible. */
function SharingTabs({ grants, grantsLabel, children }: Props) {
  const { t } = useTranslation('dataSharing')
  const [tab, setTab] = useTab<'grants' | 'invitations'>('grants')
  // Drives a bar inside a box of fixed height, so the content below does not jump when loading
  // starts or ends.
  const isLoading = useAppSelector(selectSharingLoading)
  // Called whichever tab is open, since hooks must run in the same order on every render.
  const [received, sent] = [useReceivedInvitations(), useSentInvitations()]
  return (
    <>
      <ErrorAlert error={useAppSelector(selectSharingRefusal)} sx={banner} />
      <Tabs value={tab} onChange={(_event, next: typeof tab) => setTab(next)}>
        <Tab value="grants" label={grantsLabel} />
        <Tab value="invitations" label={t('dashboard.tabs.invitations', 'Invitations')} />
      </Tabs>
      <Box sx={{ height: 2, mb: 2 }}>
        {isLoading && (
          <LinearProgress aria-label={t('common:loading', 'Loading...')} sx={{ height: 2 }} />
        )}
      </Box>
      {tab === 'grants' ? (
        <Loaded reads={grants} skeleton={<MechanicDashboardSkeleton />}>
          {children}
        </Loaded>
      ) : (
        <Invitations received={received} sent={sent} />
      )}
    </>
  )
}

/**
 * Keeps the refusal in view while the page scrolls: 64 px from the top on narrow screens, 8 px
 * from md up. Without the zIndex, positioned content further down could cover it.
 */
const banner = { position: 'sticky', top: { xs: 64, md: 8 }, zIndex: 2, mb: 2 }
