/*
 * Splits a mechanic's riders into active, archived and ended tabs and draws the selected group as
 * cards. The selected tab is local state; the groups are derived from permissions on each render,
 * so a rider moves to another tab once the parent passes updated data. Archive and restore
 * requests from the cards go to useArchiving, whose question element is rendered below the tabs.
 */
import PersonOff from '@mui/icons-material/PersonOff'
import { Box, Tab, Tabs } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import { EmptyState, type EmptyStateProps } from '@/client/ui/loading/EmptyState'
import type { SharingPermission } from '@/contract/sharing'
import { RiderCard } from './RiderCard'
import { type RiderGroup, riderGroups } from './riderGroups'
import { useArchiving } from './useArchiving'

type Props = {
  permissions: SharingPermission[]
  subtitleOf: (permission: SharingPermission) => ReactNode
  openLabel: string
  /** Empty state for mechanics without active riders. */
  noneActive: EmptyStateProps
  /** One column instead of a grid. */
  isList?: boolean
}

/** A mechanic's riders in tabs, with buttons to archive and restore them. */
export function RiderTabs({ permissions, noneActive, isList = false, ...card }: Props) {
  const { t } = useTranslation('dataSharing')
  // Serves as the key into groups and none, and as the group of each visible card.
  const [group, setGroup] = useState<RiderGroup>('active')
  // One instance serves all cards; its question is rendered whichever tab is open, even when that
  // group is empty.
  const archiving = useArchiving()
  const groups = riderGroups(permissions)
  // Key order sets the tab order, and each key must be a RiderGroup, since it is used to look up
  // the count in groups.
  const names = {
    active: t('mechanic.activeRiders', 'Active Riders'),
    archived: t('mechanic.archivedRiders', 'Archived Riders'),
    ended: t('mechanic.revokedRiders', 'Ended Connections'),
  }
  // The caller supplies only the active entry; the other two are the same wherever the tabs are
  // used.
  const none: Record<RiderGroup, EmptyStateProps> = {
    active: noneActive,
    archived: {
      title: t('mechanic.noArchivedRiders', 'No Archived Riders'),
      message: t(
        'mechanic.noArchivedRidersMessage',
        'Archived riders will appear here when you archive them from the active tab.',
      ),
    },
    ended: {
      title: t('mechanic.noEndedRiders', 'No Ended Connections'),
      message: t(
        'mechanic.noEndedRidersMessage',
        'Riders who have ended their connection will appear here.',
      ),
    },
  }

  return (
    <>
      <Tabs
        value={group}
        onChange={(_event, next: RiderGroup) => setGroup(next)}
        variant="scrollable"
        scrollButtons={false}
        sx={{ mb: 2 }}
      >
        {Object.entries(names).map(([name, label]) => (
          <Tab
            key={name}
            value={name}
            label={`${label} (${groups[name as RiderGroup].length})`} // `Object.entries` types the keys as string
          />
        ))}
      </Tabs>
      {groups[group].length === 0 ? (
        <EmptyState icon={<PersonOff />} {...none[group]} />
      ) : (
        <Box sx={isList ? { display: 'grid', gap: 1.5 } : cardGrid}>
          {groups[group].map((permission) => (
            <RiderCard
              key={permission.id}
              permission={permission}
              group={group}
              subtitle={card.subtitleOf(permission)}
              openLabel={card.openLabel}
              onArchive={() => archiving.archive(permission.rider)}
              onUnarchive={() => archiving.unarchive(permission.rider)}
            />
          ))}
        </Box>
      )}
      {archiving.question}
    </>
  )
}
