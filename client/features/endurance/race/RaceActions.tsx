/*
 * Offers the one action on a whole race that its phase allows: delete while planning, archive once
 * completed, unarchive once archived. Archiving and unarchiving run directly on click, whereas
 * deleting first goes through a confirmation question. Permission is not checked here; RaceView
 * renders this component for editors only.
 */
import Archive from '@mui/icons-material/ArchiveOutlined'
import Delete from '@mui/icons-material/DeleteOutlined'
import Unarchive from '@mui/icons-material/UnarchiveOutlined'
import { Button, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useAction } from '@/client/features/teams/useAction'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'

/** Actions for the whole race, such as edit and delete. */
export function RaceActions({ race }: { race: EnduranceRace }) {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  // This and the next two hooks are set up in every phase, because hooks must not depend on the
  // race's phase. Each pending state belongs to its own button.
  const archiving = useAction(
    enduranceRaceService.archiveEnduranceRace,
    t('errors.archiveRaceFailed', 'Failed to archive race strategy'),
  )
  const unarchiving = useAction(
    enduranceRaceService.unarchiveEnduranceRace,
    t('errors.unarchiveRaceFailed', 'Failed to unarchive race strategy'),
  )
  // The click passes the race to deletion.ask, and the dialog appears where deletion.question is
  // rendered. That element therefore stays outside the check for a button.
  const deletion = useDeletion<EnduranceRace>({
    remove: enduranceRaceService.deleteEnduranceRace,
    title: t('common:confirmDelete', 'Confirm Delete'),
    nameOf: ({ raceName }) => raceName,
    message: () =>
      t(
        'raceDetails.confirmDelete',
        'Are you sure you want to delete this race? This action cannot be undone.',
      ),
    deleted: t('raceDetails.raceDeleted', 'Race strategy deleted successfully'),
    failed: t('errors.deleteRaceFailed', 'Failed to delete race strategy'),
    // The page of a deleted race has nothing left to show, so the user is taken to the list.
    onDeleted: () => void navigate('/endurance-races'),
  })
  // Phases without an action are listed with null, so that the lookup by phase is typed for all of
  // them. In strict mode, TypeScript reports a new phase that has no entry.
  const buttons = {
    PLANNING: (
      <Button color="error" startIcon={<Delete />} onClick={() => deletion.ask(race)}>
        {t('common:delete', 'Delete')}
      </Button>
    ),
    COMPLETED: (
      <Button
        variant="outlined"
        startIcon={<Archive />}
        loading={archiving.isPending}
        onClick={() => void archiving.run(race.id)}
      >
        {t('raceDetails.archiveRace', 'Archive Race')}
      </Button>
    ),
    ARCHIVED: (
      <Button
        variant="outlined"
        startIcon={<Unarchive />}
        loading={unarchiving.isPending}
        onClick={() => void unarchiving.run(race.id)}
      >
        {t('raceDetails.unarchiveRace', 'Unarchive Race')}
      </Button>
    ),
    PRE_RACE: null,
    IN_PROGRESS: null,
  }
  // For null the whole Stack is left out, so no empty row takes up space.
  const button = buttons[race.phase]
  return (
    <>
      {button && (
        <Stack direction="row" sx={{ justifyContent: 'flex-end' }}>
          {button}
        </Stack>
      )}
      {deletion.question}
    </>
  )
}
