/*
 * Shows one sprint race in the list as a card whose texts depend on its phase. A few flags derived
 * from the phase and the user's right to edit pick the date, the fact below it and the label of
 * the button. The card and its button lead to the same detail screen.
 */
import { Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { formatDay, formatDateTime } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { SprintRace, SprintRaceRider } from '@/contract/sprintRaces'
import { phaseColours } from '../racePhase'

/**
 * The card needs the riders only for their number.
 */
export type ListedRace = SprintRace & { riders: SprintRaceRider[] }

export function SprintRaceCard({ race, mayEdit }: { race: ListedRace; mayEdit: boolean }) {
  const { t, i18n } = useTranslation('sprintRaces')
  const { phase, riders, raceDate, actualFinishPosition } = race
  const path = `/team/sprint-races/${race.id}`
  const isRunning = phase === 'RACE'
  const isOver = phase === 'COMPLETED'
  // The time of day matters until the race is over; afterwards the day is enough. A running race
  // shows no date at all.
  const date = isOver ? formatDay(raceDate, i18n.language) : formatDateTime(raceDate, i18n.language)
  const place = t('list.finishPosition', 'Finish Position')
  // A completed race with position 3 shows "Finish Position: 3"; without a position it falls back
  // to the number of riders. With no riders this is false, and the line is left out.
  const fact =
    isOver && actualFinishPosition
      ? `${place}: ${actualFinishPosition}`
      : riders.length > 0 && `${t('common:riders', 'Riders')}: ${riders.length}`
  // Only editors are offered live management, with a filled button; others see the ordinary
  // details label for a running race.
  const isToManage = isRunning && mayEdit
  const open = isToManage
    ? t('buttons.manageLive', 'Manage Live Race')
    : isOver
      ? t('common:viewResults', 'View Results')
      : t('common:viewDetails', 'View Details')
  return (
    <MobileCard
      title={race.raceName}
      subtitle={
        <>
          {[!isRunning && date, race.track?.name].filter(Boolean).join(' · ')}
          {fact && <div>{fact}</div>}
        </>
      }
      status={{
        label: isRunning ? t('list.liveNow', 'Live Now') : t(`phases.${phase}`),
        color: phaseColours[phase],
      }}
      to={path}
      actions={
        <>
          <Button
            component={Link}
            to={path}
            variant={isToManage ? 'contained' : 'text'}
            aria-label={`${open}: ${race.raceName}`}
          >
            {open}
          </Button>
          {mayEdit && phase === 'PREPARATION' && (
            <RowActions edit={{ label: t('common:edit', 'Edit'), to: `${path}/edit` }} />
          )}
        </>
      }
    />
  )
}
