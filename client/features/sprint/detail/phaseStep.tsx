/*
 * Moves a sprint race on by one phase, with a confirmation in between. The hook works out the next
 * phase and keeps the proposed one in state; its button sets the proposal, and the dialog reads it
 * and sends the update. A screen must therefore pass the hook's result on to the dialog, or the
 * button has no visible effect.
 */
import ArrowForward from '@mui/icons-material/ArrowForward'
import CheckCircle from '@mui/icons-material/CheckCircle'
import Flag from '@mui/icons-material/Flag'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'
import { type SprintRace, type SprintRacePhase, sprintRacePhases } from '@/contract/sprintRaces'
import { sprintRaceService } from '../sprintRaceService'

/** The button for the next phase of the race, with its confirmation. */
export function usePhaseStep(race: SprintRace | undefined) {
  const { t } = useTranslation('sprintRaces')
  const [proposed, setProposed] = useState<SprintRacePhase>()
  // Past the last phase the index points outside the list, so next is undefined and there is no
  // button. With no race it is undefined as well. The check for PREPARATION below is needed
  // because looks has no entry for that phase.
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
    /** Closes the dialog if somebody else has started the phase. */
    proposed: proposed === next ? proposed : undefined,
    // Forgets the proposal both on cancelling and when the dialog is done.
    onClose: () => setProposed(undefined),
  }
}

type Props = { raceId: string; proposed?: SprintRacePhase; onClose: () => void }

/** Asks for confirmation, because a phase can't be undone. */
export function PhaseDialog({ raceId, proposed, onClose }: Props) {
  const { t } = useTranslation('sprintRaces')
  // From here on the phase is known, so the dialog is mounted only while there is something to
  // confirm.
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
