/*
 * Shows a mechanic what one rider shares with them. The rider's id comes from the route and is
 * looked up among the received grants, and the page then shows a "not found" message, an archive
 * warning or the tabs with the shared data. `SharedData` is rendered only for an accepted grant
 * that is not archived, so the components in its tabs can rely on that.
 */
import PersonOff from '@mui/icons-material/PersonOff'
import { Alert, Chip, Tab, Tabs } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { personName } from '@/client/features/garage/owners'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Screen } from '@/client/ui/screen/Screen'
import { useTab } from '@/client/ui/screen/useTab'
import type { SharingPermission } from '@/contract/sharing'
import { useGrantsReceived } from '../sharingLists'
import { OneRidersChecklist } from './OneRidersChecklist'
import { RiderMotorcycles } from './RiderMotorcycles'
import { RiderOverview } from './RiderOverview'
import { RiderSessions } from './RiderSessions'
import { RiderSetups } from './RiderSetups'

/**
 * Each name needs both a `Tab` and a matching content line in `SharedData`.
 */
type TabName = 'overview' | 'motorcycles' | 'setups' | 'sessions' | 'checklists'

/** Everything that a rider shares with the mechanic, in tabs. */
export default function RiderDetailPage() {
  const { t } = useTranslation('dataSharing')
  const { riderId } = useParams()
  const [tab, setTab] = useTab<TabName>('overview')
  const grants = useGrantsReceived()
  // Only an accepted grant counts, so a pending invitation reads as "not found". The result is
  // also undefined while the grants have no data yet or if the route has no id.
  const grant = grants.data?.find(
    ({ rider, status }) => rider.id === riderId && status === 'ACCEPTED',
  )
  const notFound = t('mechanic.riderNotFound', 'Rider Not Found')
  // Without a grant, the title depends on whether the data has arrived: a neutral title is used
  // until then, so "Rider Not Found" does not flash up during loading.
  const title = grant
    ? personName(grant.rider) || t('mechanic.unknownRider', 'Unknown Rider')
    : grants.data
      ? notFound
      : t('riderInfo', 'Rider Information')

  return (
    <Screen
      title={title}
      aside={
        grant?.isArchived && <Chip color="warning" label={t('mechanic.archived', 'Archived')} />
      }
      reads={grants}
      failure={t('failed.fetchMechanicPermissions', 'Failed to fetch mechanic permissions')}
    >
      {() => {
        if (!grant)
          return (
            <EmptyState
              icon={<PersonOff />}
              title={notFound}
              message={t(
                'mechanic.riderNotFoundMessage',
                'This rider does not share data with you.',
              )}
            />
          )
        // Returning here keeps the tab components from being mounted, so their hooks do not run
        // for an archived rider.
        if (grant.isArchived)
          return (
            <Alert severity="warning">
              {t(
                'mechanic.archivedRiderWarning',
                'This rider has been archived. You can no longer access their data or perform actions on their behalf. To restore access, unarchive the rider from your dashboard.',
              )}
            </Alert>
          )
        return <SharedData grant={grant} tab={tab} onTab={setTab} />
      }}
    </Screen>
  )
}

type Props = { grant: SharingPermission; tab: TabName; onTab: (tab: TabName) => void }

/**
 * Renders the tab bar and the content of the current tab. Only that one component is mounted, so
 * the hooks of the others stay idle until their tab is opened.
 */
function SharedData({ grant: { rider, permissions }, tab: wanted, onTab }: Props) {
  const { t } = useTranslation('navigation')
  // The wanted tab can be "checklists" although the permission is off, for example after it was
  // withdrawn. `Tabs` needs a value that matches a rendered `Tab`, so the overview is shown
  // instead. The stored choice stays untouched and takes effect again if the permission returns.
  const tab = wanted === 'checklists' && !permissions.allowChecklists ? 'overview' : wanted
  return (
    <>
      <Tabs
        value={tab}
        onChange={(_event, next: TabName) => onTab(next)}
        variant="scrollable"
        scrollButtons={false}
        sx={{ mb: 2 }}
      >
        <Tab value="overview" label={t('overview', 'Overview')} />
        <Tab value="motorcycles" label={t('motorcycles', 'My Motorcycles')} />
        <Tab value="setups" label={t('setups', 'Setups')} />
        <Tab value="sessions" label={t('sessions', 'Sessions')} />
        {permissions.allowChecklists && (
          <Tab value="checklists" label={t('checklists', 'Checklists')} />
        )}
      </Tabs>
      {tab === 'overview' && <RiderOverview rider={rider} />}
      {tab === 'motorcycles' && <RiderMotorcycles riderId={rider.id} />}
      {tab === 'setups' && <RiderSetups riderId={rider.id} />}
      {tab === 'sessions' && <RiderSessions riderId={rider.id} />}
      {tab === 'checklists' && <OneRidersChecklist riderId={rider.id} />}
    </>
  )
}
