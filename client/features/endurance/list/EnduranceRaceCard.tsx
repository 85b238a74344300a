/*
 * Shows one race of the list as a card that links to its page, with the row actions that suit its
 * phase. The race comes from the list, and the handlers come from a `useRaceActions` result that
 * the list shares among its cards, so the card holds no state and sends no request itself.
 */
import Archive from '@mui/icons-material/ArchiveOutlined'
import Unarchive from '@mui/icons-material/UnarchiveOutlined'
import type { ChipProps } from '@mui/material'
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { numberText } from '@/client/ui/formats/unitFormatters'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { EnduranceRacePhase, EnduranceRaceSummary } from '@/contract/enduranceRaces'
import { notesOf } from '@/contract/strategyConfig'
import type { useRaceActions } from './useRaceActions'

/**
 * Partial on purpose of the type: a phase without an entry, such as PLANNING or ARCHIVED, yields
 * undefined, and its chip gets no colour from here.
 */
const colours: Partial<Record<EnduranceRacePhase, ChipProps['color']>> = {
  PRE_RACE: 'info',
  IN_PROGRESS: 'warning',
  COMPLETED: 'success',
}

type Props = {
  race: EnduranceRaceSummary
  mayEdit: boolean
  actions: ReturnType<typeof useRaceActions>
}

/**
 * Editors can edit or delete only in PLANNING, archive only in COMPLETED and unarchive only in
 * ARCHIVED; otherwise just the view link remains. Where a condition fails, `false` is spread,
 * which adds no props. Minutes are divided by 60 with at most two decimals, so 510 minutes read
 * 8.5h and 500 read 8.33h in English.
 */
export function EnduranceRaceCard({ race, mayEdit, actions }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { phase, riders } = race
  const path = `/endurance-races/${race.id}`
  // Notes are extracted first, because the card leaves out the whole line when the result is
  // empty.
  const notes = notesOf(race.strategyNotes)
  const archive = {
    label: t('raceDetails.archiveRace', 'Archive Race'),
    icon: <Archive fontSize="small" />,
    onClick: () => actions.archive(race),
  }
  const unarchive = {
    label: t('raceDetails.unarchiveRace', 'Unarchive Race'),
    icon: <Unarchive fontSize="small" />,
    onClick: () => actions.unarchive(race),
  }
  return (
    <MobileCard
      title={race.raceName}
      subtitle={[formatDay(race.raceDate, i18n.language), race.track?.name]
        .filter(Boolean)
        .join(' · ')}
      status={{ label: t(`phases.${phase}`), color: colours[phase] }}
      to={path}
      actions={
        <RowActions
          view={{ label: t('common:view', 'View'), to: path }}
          {...(mayEdit &&
            phase === 'PLANNING' && {
              edit: { label: t('common:edit', 'Edit'), to: `${path}/edit` },
              remove: { label: t('common:delete', 'Delete'), onClick: () => actions.remove(race) },
            })}
          {...(mayEdit && phase === 'COMPLETED' && { others: [archive] })}
          {...(mayEdit && phase === 'ARCHIVED' && { others: [unarchive] })}
        />
      }
    >
      <Typography>
        {numberText(race.raceDurationMinutes / 60, i18n.language, { least: 0, most: 2 })}h{' '}
        {t('raceFormats.TIME_BASED', 'Time-Based')}
      </Typography>
      {riders.length > 0 && (
        <Typography color="textSecondary" noWrap>
          {t('raceDetails.riders', 'Riders')}: {riders.length}
        </Typography>
      )}
      {notes && (
        <Typography color="textSecondary" noWrap>
          {notes}
        </Typography>
      )}
    </MobileCard>
  )
}
