/** "What time is it?": at the track where the rider is, with his next turn in a race of the team. */

import type { Texts } from '../../lib/language'
import type { FigureAnswering } from './figureAnswers'
import { turnInRace } from './teamRacesAhead'

const itIs: Texts = {
  en: '{track}: it is {hour} now.',
  pl: '{track}: jest teraz {hour}.',
  de: '{track}: Es ist jetzt {hour} Uhr.',
  es: '{track}: ahora son las {hour}.',
}

const asked = new RegExp(
  `^(?:${[
    'what time is it|what ?s the time|what is the time|(?:do you )?(?:know|have|got) the time',
    'wie spat (?:ist|haben wir) ?(?:es)?|wie viel uhr (?:ist es|haben wir)|wieviel uhr (?:ist es|haben wir)',
    '(?:a )?ktora (?:jest |mamy )?(?:teraz )?godzina|ktora jest',
    '(?:y )?que hora (?:es|tenemos)',
  ].join(
    '|',
  )})(?: (?:now|right now|here|there|at the track|jetzt|gerade|hier|dort|teraz|tu|tutaj|tam|ahora|aqui|alli))*$`,
)

/** What is left of "in Brno" where the names of tracks are taken out. */
const beforePlace = / (?:in|at|w|na|en)(?= |$)/g

/** "What time is it at?" asks when something starts, unless a place is named. */
export const asksTimeNow = (text: string, namesPlace: boolean) =>
  asked.test(namesPlace ? text.trim().replace(beforePlace, '') : text.trim())

export const timeNow: FigureAnswering = (records, formatter, scope) => {
  const [event] = records.comingEvents()
  const isThere = !!event?.startDate && event.startDate.slice(0, 10) <= records.today
  // the page may show a track far away
  const here = isThere ? event.trackId : records.rides()[0]?.trackId
  const trackId = scope.places[0]?.id ?? here
  const track = records.tracks().find(({ id }) => id === trackId)
  const hour = records.clocks().timeOf({
    date: records.now.toISOString(),
    track: track ?? { id: '', latitude: null, longitude: null },
  })
  const head = formatter.say(itIs, { track: track?.name ?? '', hour }).replace(/^: /, '')
  return { head, facts: [turnInRace(records, formatter, { said: scope.said })], isGeneral: true }
}
