/** What was changed on the motorcycle between a session and the one before it. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { equipmentOf } from './equipment'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { noTimes } from './noTimes'
import { whenRidden } from './partOfDay'
import { workOn } from './workThen'

const texts = {
  nothing: {
    en: 'By your records, nothing: {things}, both times ({before}; {now}).',
    pl: 'Według Twoich zapisów nic: {things}, za każdym razem ({before}; {now}).',
    de: 'Nach deinen Aufzeichnungen nichts: {things}, beide Male ({before}; {now}).',
    es: 'Según tus registros, nada: {things}, las dos veces ({before}; {now}).',
  },
  changed: {
    en: 'Changed between {before} and {now}: {changes}.',
    pl: 'Zmiany między {before} a {now}: {changes}.',
    de: 'Geändert zwischen {before} und {now}: {changes}.',
    es: 'Cambios entre {before} y {now}: {changes}.',
  },
  notNoted: {
    en: 'Neither session names a motorcycle, setup or tires ({before}; {now}).',
    pl: 'Żadna z sesji nie podaje motocykla, ustawień ani opon ({before}; {now}).',
    de: 'Keine der Sessions nennt Motorrad, Setup oder Reifen ({before}; {now}).',
    es: 'Ninguna de las tandas indica moto, reglajes ni neumáticos ({before}; {now}).',
  },
  last: {
    en: 'There is no session after this one yet.',
    pl: 'Po tej sesji nie było jeszcze innej.',
    de: 'Nach dieser Session gab es noch keine andere.',
    es: 'Aún no hay ninguna tanda después de esta.',
  },
  first: {
    en: 'There is no session before this one.',
    pl: 'Przed tą sesją nie było innej.',
    de: 'Vor dieser Session gab es keine andere.',
    es: 'No hay ninguna tanda antes de esta.',
  },
} satisfies Record<string, Texts>

/** The session of the page and the one before it at its track, or that and the next one anywhere. */
function pairOf(records: RiderRecords, shown: Session, isAfter: boolean) {
  const all = records.sessions()
  return isAfter
    ? { before: shown, own: all.findLast(({ date }) => date > shown.date) }
    : {
        before: all.find(({ date, trackId }) => date < shown.date && trackId === shown.trackId),
        own: shown,
      }
}

const afterwards = anyOf([
  'after(wards| that| it)?|later|since( then)?',
  'danach|nachher|hinterher|seitdem|seither',
  'potem|pozniej|po (tym|tej)|od tamtej pory',
  'despues|luego|desde entonces|mas tarde',
])

/** The two sessions between which something may have been changed. */
export function sessionsCompared(records: RiderRecords, id: string, text: string) {
  // "the one before" is the other side, not the session that is meant
  const shown = records.sessions().find((session) => session.id === id)
  return shown && pairOf(records, shown, afterwards.test(text))
}

function thingsOf(records: RiderRecords, session: Session) {
  const { bike, setup, tires } = equipmentOf(records, session)
  return [bike, setup, ...tires]
}

/** What was swapped or worked on between two sessions. */
export function thingsChanged(
  records: RiderRecords,
  { before, own }: { before: Session; own: Session },
  formatter: Formatter,
) {
  const [then, now] = [thingsOf(records, before), thingsOf(records, own)]
  const swapped = [...now.keys()]
    .filter((at) => now[at] !== then[at])
    .map((at) => `${then[at] ?? '–'} → ${now[at] ?? '–'}`)
  const id = own.motorcycleId
  // work has a day and no hour: on the day of both sessions it may have been done before them
  const works = (id ? workOn(records, id, formatter) : [])
    .filter(({ date }) => date.slice(0, 10) > before.day && date.slice(0, 10) <= own.day)
    .map(({ name }) => name)
  return [...swapped, ...works]
}

/** "What did I change on the bike?", and "what did I change afterwards?" */
export const changedBetween = (text: string): FigureAnswering =>
  ofSessions((records, formatter, scope) => {
    const { say, list } = formatter
    const pair = sessionsCompared(records, scope.id, text)
    if (!pair) return noTimes(records, formatter, scope)
    const { before, own } = pair
    if (!before) return { head: say(texts.first) }
    if (!own) return { head: say(texts.last) }
    const changes = thingsChanged(records, { before, own }, formatter)
    const things = thingsOf(records, own).flatMap((thing) => thing ?? [])
    const known = {
      before: whenRidden(records, before, formatter),
      now: whenRidden(records, own, formatter),
      changes: plainly(list(changes)),
      things: plainly(list(things)),
    }
    return {
      head: say(
        changes.length ? texts.changed : things.length ? texts.nothing : texts.notNoted,
        known,
      ),
    }
  })
