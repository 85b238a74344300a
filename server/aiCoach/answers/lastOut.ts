/** When the rider was last out on this day, which may have been in a race for his team. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { isForTeam, isWholeDay } from './rides'

/**
 * Tells when the rider last went out today, counting rides for the team as well. asksLastOut
 * recognises the question, on its own or as a short follow-up to one about today, and lastOutToday
 * answers it from the rides of the current day. A ride for the team is told by its race, and the
 * rider's own last hour is then added as a fact.
 */
const texts = {
  at: {
    en: '{where}, today: you last went out at {hour}.',
    pl: '{where}, dzisiaj: ostatni wyjazd o {hour}.',
    de: '{where}, heute: Zuletzt bist du um {hour} rausgefahren.',
    es: '{where}, hoy: saliste por última vez a las {hour}.',
  },
  inRace: {
    en: '{where}, today: you last rode for your team ({race}).',
    pl: '{where}, dzisiaj: ostatnia jazda była dla zespołu ({race}).',
    de: '{where}, heute: Zuletzt bist du für dein Team gefahren ({race}).',
    es: '{where}, hoy: lo último fue con tu equipo ({race}).',
  },
  before: {
    en: 'Before that at {hour}',
    pl: 'Wcześniej o {hour}',
    de: 'Davor um {hour}',
    es: 'Antes, a las {hour}',
  },
} satisfies Record<string, Texts>

const lastOut = anyOf([
  '(when|what time) (was|did|have) i (\\w+ )?last (out|go|went|ride|rode|on|been)|(when|what time) (was|did|have) i (\\w+ ){1,4}last',
  '(wann|um wie ?viel uhr) (\\w+ ){0,4}(zuletzt|das letzte mal|letztes mal)',
  '(kiedy|o ktorej) (\\w+ ){0,3}(ostatnio|ostatni raz)',
  '(cuando|a que hora) (\\w+ ){0,4}(por ultima vez|la ultima vez|ultima vez)',
])
/**
 * These fit only when they are the whole question, such as "and when last". They name no day, so
 * asksLastOut also wants the question before to have named today.
 */
const onlyLast = anyOf([
  '^(and )?when( was)?( the)? last( time| one)?$',
  '^(und )?wann( war)?( (zuletzt|das letzte mal|der letzte))$',
  '^(a |i )?kiedy (ostatnio|ostatni raz|ostatnia)$',
  '^(y )?cuando( fue)? (la |por )?ultima( vez)?$',
])
const today = anyOf(['today', 'heute?', 'dzis|dzisiaj', 'hoy'])
/**
 * Words for half a day rule the question out in asksLastOut, since the answer here covers the
 * whole of today.
 */
const halfDay = anyOf([
  'morning|afternoon',
  'fruh|morgen|(vor|nach)mittag',
  'rano|poludni\\w+|popoludni\\w+',
  'manana|tarde',
])

export const namesLastOut = (text: string) => today.test(text) && lastOut.test(text)

/** "When was I last out today?", or after a question about today only "and when last?" */
export const asksLastOut = (text: string, last: string) =>
  !halfDay.test(text) && (namesLastOut(text) || (onlyLast.test(text.trim()) && today.test(last)))

export const lastOutToday: FigureAnswering = (records, { say }, { name }) => {
  const rides = records.rides().filter((ride) => ride.day === records.today)
  // The first of today's rides stands for the last one, so this depends on records.rides() listing
  // the newest first.
  const [last] = rides
  // An hour is looked up only for a ride that is neither for the team nor a whole day, so this may
  // be a different ride from the last one.
  const entered = rides.find((ride) => !isForTeam(ride) && !isWholeDay(ride))
  if (!last) return { head: say(figureTexts.noSessions, { where: name }) }
  const where = last.track.name
  const hour = entered && records.clocks().timeOf(entered)
  // Past this line the last ride was for the team. If an own session went out at 10:40 before it,
  // the head names the race and the fact adds 10:40; without a known hour the fact is dropped.
  if (!isForTeam(last)) return { head: say(texts.at, { where, hour: hour ?? '' }) }
  return {
    head: say(texts.inRace, { where, race: last.teamRace ?? '' }),
    facts: [!!hour && say(texts.before, { hour })],
  }
}
