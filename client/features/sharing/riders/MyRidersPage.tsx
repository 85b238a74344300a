/*
 * Shows a mechanic the riders behind the grants received, with totals, tabs and a dialog for
 * inviting more. One query feeds both the totals and the tabs, and both split it with riderGroups,
 * so their numbers agree. The page holds two pieces of state: the chosen view, set by the toggle
 * in the header and handed to the tabs as isList, and whether the invitation dialog is open.
 */
import Add from '@mui/icons-material/Add'
import ArchiveOutlined from '@mui/icons-material/ArchiveOutlined'
import GridView from '@mui/icons-material/GridView'
import Groups from '@mui/icons-material/Groups'
import LinkOff from '@mui/icons-material/LinkOff'
import ViewList from '@mui/icons-material/ViewList'
import { Box, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { tileGrid } from '@/client/ui/tables/cardGrid'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { SummaryStatTile } from '@/client/ui/figures/SummaryStatTile'
import type { SharingPermission } from '@/contract/sharing'
import { useGrantsReceived } from '../sharingLists'
import { InviteRiderDialog } from './InviteRiderDialog'
import { riderGroups } from './riderGroups'
import { RiderTabs } from './RiderTabs'

type View = 'grid' | 'list'

/** A mechanic's active, archived and former riders. */
export default function MyRidersPage() {
  const { t } = useTranslation('dataSharing')
  const isPhone = useIsPhone()
  // Survives a change to phone width: the toggle disappears there, but the chosen view still
  // applies to the tabs.
  const [view, setView] = useState<View>('grid')
  const [isInviting, setInviting] = useState(false)
  // Used in two ways: Loaded takes the whole state for the tabs, while the summary stands outside
  // it and has to cope with missing data itself.
  const riders = useGrantsReceived()
  return (
    <>
      <PageHeader
        label={t('mechanic.title', 'My Riders')}
        title={t('navigation:myRiders', 'My Riders')}
        intro={t(
          'mechanic.ridersSubtitle',
          'Manage your connected riders and their sharing permissions',
        )}
        actionButton={{
          text: t('mechanic.inviteRider', 'Invite Rider'),
          icon: <Add />,
          // The dialog below stays mounted, so only this flag has to change.
          onClick: () => setInviting(true),
        }}
      >
        {!isPhone && <ViewChoice view={view} onChange={setView} />}
      </PageHeader>
      {/* on phones the tabs show the same numbers */}
      {!isPhone && <Summary riders={riders.data} isLoading={riders.isFetching} />}
      <Loaded
        reads={riders}
        failure={t('failed.fetchMechanicPermissions', 'Failed to fetch mechanic permissions')}
      >
        {(permissions) => (
          <section>
            <Typography variant="h5" component="h2">
              {t('mechanic.ridersList', 'Riders')}
            </Typography>
            <RiderTabs
              permissions={permissions}
              subtitleOf={({ rider }) => rider.email}
              openLabel={t('manage', 'Manage')}
              noneActive={{
                title: t('noRidersConnected', 'No riders connected yet'),
                message: t(
                  'inviteRidersMessage',
                  'Invite riders to start managing their setups and motorcycles',
                ),
              }}
              isList={view === 'list'}
            />
          </section>
        )}
      </Loaded>
      <InviteRiderDialog
        open={isInviting}
        onClose={() => setInviting(false)}
        description={t(
          'mechanic.inviteDescription',
          'Enter the email address of the rider you want to invite.',
        )}
        label={t('common:email', 'Email')}
        placeholder="rider@example.com"
      />
    </>
  )
}

type ViewProps = { view: View; onChange: (view: View) => void }

/**
 * With exclusive set, the group reports null when the selected button is clicked again. That null
 * is ignored, so one view stays selected: clicking the grid button in grid view changes nothing.
 */
function ViewChoice({ view, onChange }: ViewProps) {
  const { t } = useTranslation('common')
  return (
    <ToggleButtonGroup
      exclusive
      value={view}
      onChange={(_event, next: View | null) => next && onChange(next)}
    >
      <ToggleButton value="grid" aria-label={t('ariaLabel.cardView', 'Card view')}>
        <GridView fontSize="small" />
      </ToggleButton>
      <ToggleButton value="list" aria-label={t('ariaLabel.tableView', 'Table view')}>
        <ViewList fontSize="small" />
      </ToggleButton>
    </ToggleButtonGroup>
  )
}

type SummaryProps = { riders: SharingPermission[] | undefined; isLoading: boolean }

/**
 * Counts riders per group. With 3 active, 1 archived and no ended connections the tiles get 3, 1
 * and 0.
 */
function Summary({ riders, isLoading }: SummaryProps) {
  const { t } = useTranslation('dataSharing')
  // Stays undefined without data, so the tiles get undefined instead of a misleading 0.
  const groups = riders && riderGroups(riders)
  // The caller passes isFetching, which is also true during a background refetch. Requiring
  // missing data as well keeps the known numbers from being marked as loading while they are
  // refreshed.
  const isWaiting = isLoading && !riders
  return (
    <Box component="section" aria-label={t('common:summary', 'Summary')} sx={tileGrid}>
      <SummaryStatTile
        label={t('mechanic.activeRiders', 'Active Riders')}
        value={groups?.active.length}
        icon={<Groups />}
        isLoading={isWaiting}
      />
      <SummaryStatTile
        label={t('mechanic.archivedRiders', 'Archived Riders')}
        value={groups?.archived.length}
        icon={<ArchiveOutlined />}
        accent="orange"
        isLoading={isWaiting}
      />
      <SummaryStatTile
        label={t('mechanic.revokedRiders', 'Ended Connections')}
        value={groups?.ended.length}
        icon={<LinkOff />}
        accent="red"
        isLoading={isWaiting}
      />
    </Box>
  )
}
