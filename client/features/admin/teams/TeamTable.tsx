/*
 * Renders teams as table rows on wide screens and as cards on narrow ones. Both layouts are built
 * from the same small helpers for leader, date, status, headcount and actions, so a change to one
 * of these shows in both. The only state is the id of the expanded team; editing and deleting are
 * handed to the parent through callbacks.
 */
import People from '@mui/icons-material/PeopleOutlined'
import { Box, Chip, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { AdminTeamRow } from '@/contract/admin'
import { OpenButton } from '../OpenButton'
import { TeamDetail } from './TeamDetail'

type Props = {
  teams: AdminTeamRow[]
  /**
   * Affects only the message for an empty list: no match for the search, or no teams at all.
   */
  isSearch: boolean
  onEdit: (team: AdminTeamRow) => void
  onDelete: (team: AdminTeamRow) => void
}

/**
 * Follows the language of the browser, not the one chosen for the translations.
 */
const createdOn = ({ createdAt }: AdminTeamRow) => formatDay(createdAt, navigator.language)
/**
 * Uses || rather than ??, so an empty name also falls back to the email address, and a team
 * without a manager shows '-'.
 */
const leaderOf = ({ manager }: AdminTeamRow) => manager?.name || manager?.email || '-'

/** Clicking a row shows the members of the team; only one row is expanded at a time. */
export function TeamTable({ teams, isSearch, onEdit, onDelete }: Props) {
  const { t } = useTranslation('admin')
  // Holds an id instead of a row index, so the right team stays expanded when the rows change
  // order. If that team leaves the list, no row is expanded.
  const [openId, setOpenId] = useState<string>()
  // With 'a' open, a click on 'b' stores 'b', and another click on 'b' stores undefined. The next
  // value is computed from the openId of this render, so a click that reaches both the arrow and
  // its row sets the same value twice instead of opening and closing at once. An updater function
  // would lose this.
  const toggle = ({ id }: AdminTeamRow) => setOpenId(id === openId ? undefined : id)
  // False for all teams but the open one, so member lists are mounted only when needed.
  const detailOf = (team: AdminTeamRow) => team.id === openId && <TeamDetail team={team} />

  // `as const` keeps 'success' a literal type that the chip accepts as a colour. Inactive teams
  // name no colour and get the default one.
  const statusOf = ({ isActive }: AdminTeamRow) =>
    isActive
      ? ({ label: t('teamManagement.active', 'Active'), color: 'success' } as const)
      : { label: t('teamManagement.inactive', 'Inactive') }
  // The label contains the team name, so that screen readers can tell the arrows of different rows
  // apart.
  const arrow = (team: AdminTeamRow) => (
    <OpenButton
      label={`${t('teamManagement.teamMembers', 'Team Members')}: ${team.name}`}
      isOpen={team.id === openId}
      onClick={() => toggle(team)}
    />
  )
  const actionsOf = (team: AdminTeamRow) => (
    <RowActions
      edit={{ onClick: () => onEdit(team), label: t('common:actions.edit', 'Edit') }}
      remove={{ onClick: () => onDelete(team), label: t('common:actions.delete', 'Delete') }}
    />
  )
  const headcount = ({ _count }: AdminTeamRow) => (
    <Stack direction="row" className="num" sx={{ alignItems: 'center', gap: 0.75 }}>
      <People fontSize="small" color="action" />
      {_count.members}
    </Stack>
  )

  return (
    <ResponsiveTable
      data={teams}
      emptyMessage={
        isSearch
          ? t('teamManagement.noSearchResults', 'No teams match your search criteria')
          : t('teamManagement.noTeams', 'No teams found')
      }
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      onRowClick={toggle}
      detailOf={detailOf}
      columns={[
        {
          id: 'name',
          label: t('teamManagement.columns.name', 'Name'),
          // The negative margins let the arrow button reach into the cell's padding, so it doesn't
          // make the row taller.
          format: (_, team) => (
            <Stack direction="row" sx={{ alignItems: 'center', gap: 0.5, my: -1, ml: -1 }}>
              {arrow(team)}
              <Box sx={{ fontWeight: 500, overflowWrap: 'anywhere' }}>{team.name}</Box>
            </Stack>
          ),
        },
        {
          id: 'manager',
          label: t('teamManagement.columns.manager', 'Manager'),
          format: (_, team) => leaderOf(team),
        },
        {
          id: '_count.members',
          label: t('teamManagement.columns.members', 'Members'),
          // The formatters ignore the cell value and read the whole row, so a column id like this
          // one need not be a property of the team.
          format: (_, team) => headcount(team),
        },
        {
          id: 'isActive',
          label: t('teamManagement.columns.status', 'Status'),
          format: (_, team) => <Chip {...statusOf(team)} />,
        },
        {
          id: 'createdAt',
          label: t('teamManagement.columns.createdAt', 'Created At'),
          format: (_, team) => <Box sx={{ whiteSpace: 'nowrap' }}>{createdOn(team)}</Box>,
        },
        {
          id: 'actions',
          label: t('teamManagement.columns.actions', 'Actions'),
          align: 'right',
          format: (_, team) => actionsOf(team),
        },
      ]}
      renderCard={(team) => (
        <MobileCard
          title={team.name}
          subtitle={
            <>
              {leaderOf(team)}
              <Stack direction="row" sx={{ gap: 1.5 }}>
                {createdOn(team)} {headcount(team)}
              </Stack>
            </>
          }
          status={statusOf(team)}
          onClick={() => toggle(team)}
          actions={
            <>
              <Box sx={{ ml: -1.25, my: -1 }}>{arrow(team)}</Box>
              {actionsOf(team)}
            </>
          }
        >
          {detailOf(team)}
        </MobileCard>
      )}
    />
  )
}
