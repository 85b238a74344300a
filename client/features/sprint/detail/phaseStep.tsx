import ArrowForward from '@mui/icons-material/ArrowForward'
import CheckCircle from '@mui/icons-material/CheckCircle'
import Flag from '@mui/icons-material/Flag'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'
import { type SprintRace, type SprintRacePhase, sprintRacePhases } from '@/contract/sprintRaces'
import { sprintRaceService } from '../sprintRaceService'

/** The button that leads to the next phase, and the phase that was asked for. */
export function usePhaseStep(race: SprintRace | undefined) {
  const { t } = useTranslation('sprintRaces')
  const [proposed, setProposed] = useState<SprintRacePhase>()
  const next = race && sprintRacePhases[sprintRacePhases.indexOf(race.phase) + 1]
  const looks = {
    QUALIFYING: { text: t('buttons.startQualifying', 'Start Qualifying'), icon: <Flag /> },
    GRID_FORMATION: {
      text: `${t('common:next', 'Next')}: ${t('phases.GRID_FORMATION')}`,
      icon: <ArrowForward />,
      color: 'warning' as const,
    },
    RACE: { text: t('buttons.startRace', 'Start Race'), icon: <Flag /> },
    COMPLETED: {
      text: t('buttons.completeRace', 'Complete Race'),
      icon: <CheckCircle />,
      color: 'success' as const,
    },
  }
  return {
    button:
      next && next !== 'PREPARATION'
        ? { ...looks[next], onClick: () => setProposed(next) }
        : undefined,
    /** Nothing is left to ask once somebody else took the step. */
    proposed: proposed === next ? proposed : undefined,
    onClose: () => setProposed(undefined),
  }
}

type Props = { raceId: string; proposed?: SprintRacePhase; onClose: () => void }

/** There is no way back to a phase, so somebody asks. */
export function PhaseDialog({ raceId, proposed, onClose }: Props) {
  const { t } = useTranslation('sprintRaces')
  if (!proposed) return null
  const phase = t(`phases.${proposed}`)
  return (
    <ActionDialog
      open
      onClose={onClose}
      title={phase}
      intro={t('messages.phaseTransitionConfirm', 'Move this race to the phase {{phase}}?', {
        phase,
      })}
      action={t('common:confirm', 'Confirm')}
      act={() => sprintRaceService.updateSprintRacePhase(raceId, proposed)}
      failed={t('messages.phaseUpdateError', 'Failed to update race phase')}
      onDone={onClose}
    />
  )
}
