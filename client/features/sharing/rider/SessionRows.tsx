/*
 * Renders sessions as linked rows with track, date, type and best lap. useInfiniteScroll supplies
 * the part of the list to draw and an end element, and each row passes the current path to the
 * details page as state. Callers choose and order the sessions; nothing is filtered or sorted
 * here.
 */
import { Typography } from '@mui/material'
import { formatSessionDate } from '@/client/ui/formats/calendarDay'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { SessionBadge } from '@/client/features/sessions/SessionBadge'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { PanelRow } from '@/client/ui/screen/PanelRow'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useInfiniteScroll } from '@/client/ui/tables/useInfiniteScroll'
import type { Session } from '@/contract/sessions'

/** Sessions of a rider, as links to their details. */
export function SessionRows({ sessions }: { sessions: Session[] }) {
  const { t, i18n } = useTranslation('dataSharing')
  const { pathname: returnTo } = useLocation()
  const typeName = useSessionTypeName()
  // end is drawn after the last row, inside the relatively positioned wrapper, which anchors any
  // absolutely positioned child. A row whose best lap is missing or zero shows the text for no lap
  // times.
  const { rendered, end } = useInfiniteScroll(sessions)
  return (
    <div style={{ position: 'relative' }}>
      {rendered.map(({ id, track, day, date, type, bestLapTime }) => (
        <PanelRow
          key={id}
          to={`/shared/sessions/${id}`}
          state={{ returnTo }}
          icon={<SessionBadge type={type} />}
          name={track.name}
          facts={`${formatSessionDate({ day, date }, i18n.language)} · ${typeName(type)}`}
          isStacked
        >
          <Typography className="num" sx={{ fontWeight: 500, whiteSpace: 'nowrap' }}>
            {bestLapTime
              ? t('mechanic.bestLap', 'Best lap: {{time}}', {
                  time: formatLapTime(bestLapTime, i18n.language),
                })
              : t('mechanic.noLapTimes', 'No lap times')}
          </Typography>
        </PanelRow>
      ))}
      {end}
    </div>
  )
}
