/** "What should I work on next time?", "give me a drill for that": one for the corner that was just named. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import { cornerLabel, cornerText } from './answerParts'
import { trackTexts } from './trackTexts'

/**
 * The exercise is the same for whichever corner was named; {corner} alone changes, and cornerLabel
 * supplies it.
 */
const texts = {
  drill: {
    en: 'A drill for {corner}: three laps at nine tenths, through the same three points each time (braking marker, apex, exit); then three laps at your pace through the same points.',
    pl: 'Ćwiczenie na {corner}: trzy okrążenia na dziewięćdziesiąt procent, za każdym razem przez te same trzy punkty (hamowanie, apeks, wyjście); potem trzy w swoim tempie przez te same punkty.',
    de: 'Eine Übung für {corner}: drei Runden mit neunzig Prozent, jedes Mal durch dieselben drei Punkte (Bremsmarke, Scheitel, Ausgang); dann drei in deinem Tempo durch dieselben Punkte.',
    es: 'Un ejercicio para {corner}: tres vueltas al noventa por ciento, siempre por los mismos tres puntos (frenada, vértice, salida); luego tres a tu ritmo por los mismos puntos.',
  },
} satisfies Record<string, Texts>

/**
 * Written without accents, in the order English, German, Polish, Spanish. The English patterns end
 * in $, so "drill for that corner" fits but "drill for that long corner" does not: words after the
 * pointing word name something else.
 */
const drillForThat = anyOf([
  '(drills?|exercises?) (for|to (fix|improve|practi[cs]e)) (that|it|this|there)( (one|corner))?$|how (do|can|should) i (practi[cs]e|train|drill) (that|it|this)$',
  'ubung\\w* (dafur|dazu|fur (das|die|diese)( kurve)?)|(dafur|dazu) (\\w+ ){0,3}ubung\\w*|wie (ube|trainiere?) ich (das|die)$',
  'cwiczeni\\w* (na|do) (to|tego|ten zakret)|jak (\\w+ )?(to|go) (po)?cwiczyc$|jak to (\\w+ )?cwiczyc$',
  '(ejercicios?|drills?) para (eso|esto|esa( curva)?|ella)|como (\\w+ )?(practico|entreno) (eso|esto)$',
])

/**
 * Tests the text as it comes, without calling plain, so accents and a closing question mark must
 * be gone before: "drill for that?" would miss the $.
 */
export const asksDrillForThat = (text: string) => drillForThat.test(text)

export function drillForCorner(
  records: RiderRecords,
  formatter: Formatter,
  { corner, trackId }: { corner: number; trackId?: string },
): Answer {
  const { say } = formatter
  // Corner numbers mean something on one track only, so without a trackId no notes are read and
  // the drill stands alone.
  const notes = trackId ? records.cornerNotes(trackId) : []
  // The first note with this number wins; without one, note is undefined and its fact is left
  // empty.
  const note = notes.find(({ cornerNumber }) => cornerNumber === corner)
  // The rider's own note follows the drill as a fact, with the double asterisks of cornerText
  // taken out.
  return {
    head: say(texts.drill, { corner: cornerLabel(corner, formatter) }),
    facts: [
      note &&
        say(trackTexts.ownNote, { note: cornerText(note, corner, formatter).replaceAll('**', '') }),
    ],
  }
}
