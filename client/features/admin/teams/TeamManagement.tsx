/*
 * Shows a searchable, paged list of teams and opens the dialogs for editing and deleting them. The
 * pagination state supplies page, limit and search to the query, and the total in the answer goes
 * back to it to keep the page in range. The table only reports which team was chosen; this
 * component holds that choice and renders the dialogs beside the list.
 */
import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { AdminTeamRow } from '@/contract/admin'
import { adminTeamService, useAdminTeams } from '../adminTeamService'
import { ListHead } from '../ListHead'
import { Pager, useServerPagination } from '../useServerPagination'
import { EditTeamDialog } from './EditTeamDialog'
import { TeamTable } from './TeamTable'

/** All teams, newest first. */
export default function TeamManagement() {
  const { t } = useTranslation('admin')
  const pages = useServerPagination()
  // The row being edited; undefined means that no edit dialog is shown.
  const [edited, setEdited] = useState<AdminTeamRow>()
  const { page, limit, search } = pages
  const list = useAdminTeams({ page, limit, search })
  const deletion = useDeletion<AdminTeamRow>({
    remove: adminTeamService.remove,
    title: t('teamManagement.deleteTeam', 'Delete Team'),
    // A function, because the team is known only once a row has asked for its deletion.
    message: ({ name }) => (
      <>
        {t('teamManagement.deleteConfirmation', {
          defaultValue: 'Are you sure you want to delete team {{name}}?',
          name,
        })}
        <Typography color="error" sx={{ mt: 1, fontWeight: 700 }}>
          {t(
            'teamManagement.deleteWarning',
            'This action cannot be undone. All team data will be permanently deleted.',
          )}
        </Typography>
      </>
    ),
    deleted: t('teamManagement.deleted', 'Team deleted'),
    failed: t('teamManagement.deleteFailed', 'Failed to delete team'),
    onDeleted: pages.drop,
  })
  // During a fetch the data at hand may belong to an earlier search, so its total is ignored until
  // the fetch ends. The call happens while rendering and is repeated with the same total, so it
  // must change nothing once the page is in range.
  if (list.data && !list.isFetching) pages.stayWithin(list.data.total)

  // The key gives each team its own dialog instance, so form input never carries over from one
  // team to another.
  return (
    <>
      <ListHead
        title={t('teamManagement.title', 'Team Management')}
        searchLabel={t('teamManagement.search', 'Search teams...')}
        pages={pages}
        reads={list}
      />
      <Loaded reads={list} failure={t('teamManagement.loadFailed', 'Failed to fetch teams')}>
        {({ teams, total }) => (
          <>
            <TeamTable
              teams={pages.left(teams)}
              isSearch={search !== ''}
              onEdit={setEdited}
              onDelete={deletion.ask}
            />
            <Pager pages={pages} total={total} />
          </>
        )}
      </Loaded>
      {deletion.question}
      {edited && (
        <EditTeamDialog key={edited.id} team={edited} onClose={() => setEdited(undefined)} />
      )}
    </>
  )
}
