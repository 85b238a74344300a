/*
 * Puts together the screen of one sprint race from its id in the address. The race and its riders
 * are read as one combined result, and the phase then decides what appears: editing and deletion
 * during preparation, results after completion. Those who may edit get the form for the results,
 * others a plain display. The button for the next phase sits in the header, while its dialog is
 * rendered beside the screen and shares the state of usePhaseStep.
 */
import DeleteIcon from '@mui/icons-material/DeleteOutlined'
import { Box, Button, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate, useParams } from 'react-router'
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import { Loaded } from '@/client/ui/loading/Loaded'
import { combineQueries } from '@/client/ui/loading/queryState'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import { type SprintRace, sprintRacePhases } from '@/contract/sprintRaces'
import { PostRaceResultsCard } from '../results/PostRaceResultsCard'
import { RaceResults } from '../results/RaceResults'
import { TargetComparisonCard } from '../results/TargetComparisonCard'
import { sprintRaceService, useRunningSprintRace, useSprintRaceRiders } from '../sprintRaceService'
import { PhaseDialog, usePhaseStep } from './phaseStep'
import { RaceInfo, RaceTargets } from './RaceFacts'
import { RaceRiders } from './RaceRiders'

/** A race in any phase: plan and results. */
export default function SprintRaceDetail() {
  const { t } = useTranslation('sprintRaces')
  const { id = '' } = useParams()
  // The order matters: the data is a pair of race and riders, which is taken apart by position
  // both here and in the content below.
  const reads = combineQueries(useRunningSprintRace(id), useSprintRaceRiders(id))
  const mayEdit = useMayEditRaces()
  // Undefined until the reads have data, so the header falls back to the general title and shows
  // no edit button.
  const race = reads.data?.[0]
  // The hook has to run on each render, so a missing right is expressed by passing no race, which
  // yields no button and no proposal.
  const step = usePhaseStep(mayEdit ? race : undefined)
  return (
    <>
      <Screen
        title={race?.raceName ?? t('list.pageTitle', 'Sprint Race Strategies')}
        actionButton={step.button}
        aside={
          mayEdit &&
          race?.phase === 'PREPARATION' && (
            <Button variant="outlined" component={Link} to={`/team/sprint-races/${id}/edit`}>
              {t('common:edit', 'Edit')}
            </Button>
          )
        }
        reads={reads}
        failure={t('messages.fetchError', 'Failed to fetch sprint race strategies')}
      >
        {([stored, riders]) => (
          <Stack sx={{ gap: { xs: 1.5, sm: 2 } }}>
            <WizardSteps
              steps={sprintRacePhases.map((phase) => t(`phases.${phase}`))}
              activeStep={sprintRacePhases.indexOf(stored.phase)}
            />
            {stored.phase === 'COMPLETED' && (
              <>
                <TargetComparisonCard race={stored} riders={riders} />
                {mayEdit ? (
                  <Loaded reads={reads} isFresh>
                    {() => <PostRaceResultsCard key={id} race={stored} riders={riders} />}
                  </Loaded>
                ) : (
                  <RaceResults race={stored} riders={riders} />
                )}
              </>
            )}
            <Box sx={pair}>
              <RaceInfo race={stored} />
              <RaceTargets race={stored} />
            </Box>
            <RaceRiders riders={riders} />
            {stored.phase === 'PREPARATION' && mayEdit && <DeleteRace race={stored} />}
          </Stack>
        )}
      </Screen>
      <PhaseDialog raceId={id} {...step} />
    </>
  )
}

/**
 * The minimum of 0 lets a column become narrower than its content; a bare 1fr would let a long
 * word push the grid beyond the screen.
 */
const pair = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * Rendered only in the preparation phase and for those who may edit; it relies on its parent for
 * both conditions.
 */
function DeleteRace({ race }: { race: SprintRace }) {
  const { t } = useTranslation('sprintRaces')
  const navigate = useNavigate()
  const deletion = useDeletion<SprintRace>({
    remove: sprintRaceService.deleteSprintRace,
    title: t('common:confirmDelete', 'Confirm Delete'),
    message: ({ raceName }) =>
      t(
        'messages.deleteConfirm',
        'Are you sure you want to delete {{raceName}}? This action cannot be undone.',
        { raceName },
      ),
    deleted: t('messages.deleteSuccess', 'Sprint race strategy deleted successfully'),
    failed: t('messages.deleteError', 'Failed to delete sprint race strategy'),
    // Replacing the history entry keeps the back button from leading to the race that no longer
    // exists.
    onDeleted: () => void navigate('/team/sprint-races', { replace: true }),
  })
  // The button merely asks. The question is rendered next to it and has to stay mounted for the
  // confirmation to appear.
  return (
    <div>
      <Button color="error" startIcon={<DeleteIcon />} onClick={() => deletion.ask(race)}>
        {t('common:delete', 'Delete')}
      </Button>
      {deletion.question}
    </div>
  )
}
