/** When a motorcycle, a setup or a tire was ridden for the first and for the last time. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { type Answering, bestText } from './answerParts'
import type { RiderRecords } from '../riderRecords'
import { quickest } from './sessionFigures'

const texts = {
  last: {
    en: '{thing}: last ridden on {day}, {track}.',
    pl: '{thing}: ostatnia jazda {day}, {track}.',
    de: '{thing}: zuletzt gefahren am {day}, {track}.',
    es: '{thing}: última rodada el {day}, {track}.',
  },
  first: {
    en: '{thing}: first recorded session on {day}, {track}.',
    pl: '{thing}: pierwsza zapisana jazda {day}, {track}.',
    de: '{thing}: zuerst eingetragen am {day}, {track}.',
    es: '{thing}: primera tanda anotada el {day}, {track}.',
  },
  never: {
    en: '{thing}: no session is recorded.',
    pl: '{thing}: brak zapisanych sesji.',
    de: '{thing}: Keine Session ist eingetragen.',
    es: '{thing}: no hay ninguna sesión anotada.',
  },
} satisfies Record<string, Texts>

type Find = (records: RiderRecords, id: string) => { thing: string; sessions: Session[] }

/** `find` gives the name of a thing and all sessions with it. */
export const riddenSince =
  (find: Find): Answering =>
  (records, formatter, { id, scope }) => {
    const { say, day } = formatter
    const { thing, sessions } = find(records, id)
    const [last, first] = [sessions[0], sessions.at(-1)]
    if (!last || !first) return { head: say(texts.never, { thing }) }
    const textOf = (text: Texts, session: Session) =>
      say(text, { thing, day: day(session.day), track: session.track.name })
    const told = [textOf(texts.last, last), textOf(texts.first, first)]
    const [head = '', other] = scope?.said.has('last') ? told : told.toReversed()
    return { head, facts: [other, bestText(quickest(sessions), formatter)] }
  }
