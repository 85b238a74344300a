import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useEventEquipment } from '@/client/features/events/eventEquipmentService'
import { useEvent, useEvents } from '@/client/features/events/eventService'
import { useSetups } from '@/client/features/garage/setupService'
import { useTires } from '@/client/features/tires/tireService'
import { useTracks } from '@/client/features/tracks/trackService'
import { today } from '@/client/ui/formats/calendarDay'
import { Loaded } from '@/client/ui/loading/Loaded'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { SessionRecord } from '@/contract/sessions'
import { useSessions } from '../sessionService'
import { type Choices, choicesFrom } from '../choices'
import { givenBy } from './givenBy'
import { initialFields } from './initialFields'
import { type Reader, type SessionFields, toFields } from './sessionFields'

type Prepared = {
  fields: SessionFields
  choices: Choices
  reader: Reader
  /** Whether single laps can be edited, which needs a stored session. */
  hasEditableLaps: boolean
}

type Props = {
  /** The session to edit. */
  session?: SessionRecord
  /** For a new session: the track and event from which the form was opened. */
  trackId?: string
  eventId?: string
  children: (prepared: Prepared) => ReactNode
}

/**
 * Loads all data that the initial values depend on before it renders the form, so that late replies
 * can't overwrite the user's input. Only the options of the select fields are required; other
 * requests may fail.
 */
export function PreparedForm({ session, trackId, eventId, children }: Props) {
  const { i18n } = useTranslation()
  const event = useEvent(eventId)
  const equipment = useEventEquipment(eventId)
  const isPlain = !session && !trackId && !eventId
  const events = useEvents({ date: today() }, { enabled: isPlain })
  const latest = useSessions({ limit: 1, order: 'desc' }, { enabled: !session })
  const reads = combineQueries(
    combineQueries(useTracks(), useSetups(), useTires()),
    optionalQuery(useUserSettings()),
    optionalQuery(latest, !session),
    optionalQuery(event, !!eventId),
    optionalQuery(equipment, !!eventId),
    optionalQuery(events, isPlain),
  )
  return (
    <Loaded reads={reads} isFresh>
      {([[tracks, setups, tires], settings, sessions, ridersEvent, itsEquipment, todays]) => {
        const choices = choicesFrom({ tracks, setups, tires }, session)
        const reader = {
          temperatureUnit: settings?.temperatureUnit ?? 'C',
          pressureUnit: settings?.pressureUnit ?? 'bar',
          language: i18n.language,
        } as const
        const given = givenBy({ trackId, event: ridersEvent, equipment: itsEquipment })
        const fields = session
          ? toFields(session, reader)
          : initialFields({
              given,
              isForEvent: !!eventId,
              trackToday: (todays?.find(({ status }) => status === 'booked') ?? todays?.[0])
                ?.trackId,
              latest: sessions?.[0],
              choices,
              reader,
              now: new Date(),
            })
        return children({ fields, choices, reader, hasEditableLaps: !!session || !!given })
      }}
    </Loaded>
  )
}
