/** "What time is my first session?", once it has been ridden: when it was, and when the rider goes out next. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { dayShown } from '../questions/pageDay'
import type { Reply } from '../meanings'
import type { Talk } from '../talk'
import { nextTurn } from './calendarAnswers'
import { hasBegun } from './eventFigures'
import { isForTeam, isWholeDay } from './rides'

const wasAt: Texts = {
  en: 'Your first session today was at {hour} ({track}).',
  pl: 'Twoja pierwsza sesja dzisiaj była o {hour} ({track}).',
  de: 'Dein erster Turn heute war um {hour} ({track}).',
  es: 'Tu primera tanda de hoy fue a las {hour} ({track}).',
}

const first = anyOf([
  '(when|whens|what time|whattime) (\\w+ ){0,5}first',
  '(wann|um wie ?viel uhr|um wieviel) (\\w+ ){0,5}(erste[rnsm]?|zuerst)',
  '(kiedy|o ktorej|o kt) (\\w+ ){0,4}(pierwsz\\w+|najpierw)',
  '(cuando|a que hora|a q hora) (\\w+ ){0,5}primer\\w*',
])
/** A lap, the turn in a race and other times have their own answers. */
const ofOther = anyOf([
  'laps?|races?|stints?|corners?|turn \\d+|qualifying|tomorrow|next|ever|day|year|season',
  'runden?|rennen|stint|kurven?|quali\\w*|morgen|nachste\\w*|jemals|tag|jahr|saison',
  'okrazeni\\w+|kolk\\w+|wyscig\\w*|zmian\\w+|zakre\\w+|kwalifikac\\w+|jutro|nastepn\\w+|dzien|dnia|rok\\w*|sezon\\w*',
  'vueltas?|carreras?|relevos?|curvas?|clasificac\\w+|manana|proxim[oa]|dia|ano|temporada',
])

export const asksFirst = (text: string) => first.test(text) && !ofOther.test(text)

const hour = /\d\d?:\d\d/

/** Nothing before the first session of a day, or on the page of another one. */
export function firstToday(
  { records, formatter, question, scope }: Talk,
  text: string,
): Reply['answer'] | undefined {
  const { category, id } = question
  // "today" is a time that has passed and one to come
  const isAsked =
    asksFirst(text) &&
    [scope.coming, scope.past].every((days) => !days || days.from === records.today)
  const isOn =
    category === 'event' ? hasBegun(records, { id }) : dayShown(records, question) === records.today
  if (!isAsked || !(isOn || scope.said.has('today'))) return undefined
  const ride = records
    .rides()
    .findLast((one) => one.day === records.today && !isForTeam(one) && !isWholeDay(one))
  if (!ride) return undefined
  const { say } = formatter
  const told = say(wasAt, { hour: records.clocks().timeOf(ride), track: ride.track.name })
  return async (mustNotRide) => {
    if (mustNotRide) return { head: told }
    const said = new Set([...scope.said].filter((topic) => topic !== 'first'))
    const next = await nextTurn(records, formatter, { ...scope, said })
    return hour.test(next.head)
      ? { ...next, head: `${told} ${next.head}` }
      : { head: told, facts: [next.head] }
  }
}
