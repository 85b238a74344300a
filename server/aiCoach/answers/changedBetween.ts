/** What was changed on the motorcycle between a session and the one before it. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { equipmentOf } from './equipment'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { plainly } from '../formatter'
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
  first: {
    en: 'There is no session before this one.',
    pl: 'Przed tą sesją nie było innej.',
    de: 'Vor dieser Session gab es keine andere.',
    es: 'No hay ninguna tanda antes de esta.',
  },
} satisfies Record<string, Texts>

export const changedBetween: FigureAnswering = ofSessions((records, formatter, scope) => {
  const { say, list } = formatter
  // "the one before" is the other side, not the session that is meant
  const own = records.sessions().find(({ id }) => id === scope.id)
  if (!own) return noTimes(records, formatter, scope)
  const before = records
    .sessions()
    .find(({ date, trackId }) => date < own.date && trackId === own.trackId)
  if (!before) return { head: say(texts.first) }
  const thingsOf = (session: Session) => {
    const { bike, setup, tires } = equipmentOf(records, session)
    return [bike, setup, ...tires]
  }
  const [then, now] = [thingsOf(before), thingsOf(own)]
  const swapped = [...now.keys()]
    .filter((at) => now[at] !== then[at])
    .map((at) => `${then[at] ?? '–'} → ${now[at] ?? '–'}`)
  const id = own.motorcycleId
  // work has a day and no hour: on the day of both sessions it may have been done before them
  const works = (id ? workOn(records, id, formatter) : [])
    .filter(({ date }) => date.slice(0, 10) > before.day && date.slice(0, 10) <= own.day)
    .map(({ name }) => name)
  const changes = [...swapped, ...works]
  const things = now.flatMap((thing) => thing ?? [])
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
