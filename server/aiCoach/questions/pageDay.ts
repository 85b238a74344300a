/** What the page on which a question is asked, and its phrases, tell of the days that it means. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { RiderRecords } from '../riderRecords'
import type { Nuance, Topic } from './topics'

/** The day of the session or the event on whose page a question is asked. */
export const dayShown = (
  records: RiderRecords,
  { category, id }: { category: AiCoachCategory; id: string },
) =>
  category === 'session'
    ? records.sessions().find((session) => session.id === id)?.day
    : category === 'event'
      ? records.event(id).startDate?.slice(0, 10)
      : undefined

export const dayAfter = (day: string) =>
  new Date(Date.parse(day) + 86_400_000).toISOString().slice(0, 10)

/** "From the first time to the last" means no last one, and "on weekends" not the next. */
export const topicsMeant = (said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) =>
  new Set(
    [...said].filter(
      (topic) =>
        !(topic === 'last' && nuances.has('firstToLast')) &&
        !(topic === 'weekend' && nuances.has('atWeekends')),
    ),
  )
