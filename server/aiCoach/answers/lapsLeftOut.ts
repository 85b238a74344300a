/** Which laps of a session don't count for its average and its evenness: "which lap was dropped?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { ofSessions } from './figureAnswers'
import { mean, readLaps } from './sessionFigures'
import { noLaps, sessionName, sessionsWithLaps } from './singleLaps'

/**
 * `all` has two meanings here: in `some` and `none` it is the number of laps, and `:lap` supplies
 * the noun that the sentence itself lacks; in `averages` it is a lap time that is already
 * formatted.
 */
const texts = {
  some: {
    en: '{where}: not counted of {all:lap}: {laps}.',
    pl: '{where}: nie liczą się ({all:lap} w sesji): {laps}.',
    de: '{where}: Von {all:lap} zählen nicht mit: {laps}.',
    es: '{where}: de {all:lap} no cuentan: {laps}.',
  },
  none: {
    en: '{where}: every lap counts ({all:lap}).',
    pl: '{where}: liczy się każde okrążenie ({all:lap}).',
    de: '{where}: Jede Runde zählt ({all:lap}).',
    es: '{where}: cuentan todas ({all:lap}).',
  },
  lap: {
    en: 'lap {number} ({lap})',
    pl: 'nr {number} ({lap})',
    de: 'Runde {number} ({lap})',
    es: 'la {number} ({lap})',
  },
  averages: {
    en: 'With them, your average is {all}, without them {clean}',
    pl: 'Z nimi średnia to {all}, bez nich {clean}',
    de: 'Mit ihnen ist dein Schnitt {all}, ohne sie {clean}',
    es: 'Con ellas, la media es {all}; sin ellas, {clean}',
  },
  reason: {
    en: 'They are slower than {lap}: traffic, a mistake or the pit lane',
    pl: 'Są wolniejsze niż {lap}: ruch na torze, błąd albo aleja serwisowa',
    de: 'Sie sind langsamer als {lap}: Verkehr, ein Fehler oder die Boxengasse',
    es: 'Son más lentas que {lap}: tráfico, un error o el pit lane',
  },
} satisfies Record<string, Texts>

/**
 * One pattern per language, written without accents or apostrophes ("don t count", "okrazenie"),
 * so the text must come in that form. `(\\w+ ){0,3}` allows up to three words in between: "which
 * lap was dropped" matches with "was" there.
 */
const leftOut = anyOf([
  '(which|what) (laps?|ones?) (\\w+ ){0,3}((do|did|does)(n t|nt| not) count|not count(ed|ing)?|(dropped|left|thrown|taken|kicked|fell|fallen|ruled) out|dropped|excluded|ignored|discarded)',
  'welche(r|s)? runden? (\\w+ ){0,3}(raus\\w*|(ned|net|nicht) (mit)?(ge)?(zahl\\w*|wert\\w*)|ausgelassen|ausgeschlossen|weggelassen|gestrichen)|welche runden? (zahl\\w*|fehl\\w*) (\\w+ )?(nicht|ned|net)',
  'ktor\\w+ (okrazeni\\w+|kol\\w+|kolek) (\\w+ ){0,3}(nie (\\w+ )?(licz\\w*|wlicz\\w*|policz\\w*)|odpad\\w+|wypad\\w+|wylecial\\w*|pomini\\w+|odrzuc\\w+)',
  '(que|q|cual(es)?) (vueltas?|fue la que) (\\w+ ){0,3}(no (\\w+ )?(cuent\\w*|cont\\w*|entr\\w*)|(qued\\w+ )?fuera|descart\\w+|exclu\\w+|se cayo)',
])

/** "Which laps spoil my average?" means those, too. */
const spoiling = anyOf([
  '(which|what) (laps?|ones?) (\\w+ ){0,4}(spoil|ruin|drag|pull|push|rais|skew|kill|mess|bring|wreck|distort)\\w* (\\w+ ){0,4}(average|mean|avg)',
  'welche[rn]? runden? (\\w+ ){0,5}(schnitt|durchschnitt|mittelwert)( (\\w+ )?(kaputt|runter|hoch|versau|verhau|verfalsch|verderb|zieh|druck)\\w*)?$',
  'ktor\\w+ (okrazeni\\w+|kol\\w+) (\\w+ ){0,3}(zawyz|psu|podnos|zepsu|ciagn|podbija|pogarsz|zaniz)\\w* (\\w+ ){0,3}sredni\\w+',
  '(que|q|cual(es)?) vueltas? (\\w+ ){0,4}(sub|estrop|arruin|empeor|jod|fastidi|inflan?|disparan?|tiran?)\\w* (\\w+ ){0,3}(media|promedio)',
])

/** "Which laps were slower than average?" asks for others. */
const thanAverage = anyOf([
  'than (\\w+ )?average',
  'als (\\w+ )?(schnitt|durchschnitt)',
  '(niz|od) (\\w+ )?sredni\\w+',
  'que (\\w+ )?(media|promedio)',
])

/**
 * The comparison with the average overrules both other patterns: "which laps were dropped for
 * being slower than average" gives false, "which laps drag my average down" gives true.
 */
export const asksLapsLeftOut = (text: string) =>
  !thanAverage.test(text) && (leftOut.test(text) || spoiling.test(text))

/**
 * Splits the laps at the limit that `readLaps` derives from them, then names those beyond it and
 * shows what they do to the average.
 */
export const lapsLeftOut = ofSessions((records, formatter, scope) => {
  const { say, lap, list } = formatter
  // Only the first session found is answered for, even where the scope covers several.
  const [found] = sessionsWithLaps(records, scope)
  // Stays undefined without a session as well as without a reading of its laps, so the one check
  // below covers both, and `found` is certain to be set after it.
  const read = found && readLaps(found.laps)
  if (!read) return noLaps(scope, formatter)
  const { session, laps } = found
  // A lap exactly at the limit still counts. "Without them" in the text is true only while
  // `readLaps` takes its average from the laps up to this same limit.
  const others = laps.filter(({ time }) => time > read.slowFrom)
  const told = others.map((one) => say(texts.lap, { number: one.lapNumber, lap: lap(one.time) }))
  // With laps of 100, 101, 102 and 120 s and a limit of 110 s, the head names the last one, and
  // the facts set 105.75 s for all against 101 s without it. When no lap is beyond the limit, both
  // averages would be the same, so there are no facts.
  return {
    head: say(others.length ? texts.some : texts.none, {
      where: sessionName(records, session, formatter),
      all: laps.length,
      laps: list(told),
    }),
    facts: others.length
      ? [
          say(texts.averages, {
            all: formatter.meanLap(mean(laps.map(({ time }) => time))),
            clean: formatter.meanLap(read.average),
          }),
          say(texts.reason, { lap: formatter.meanLap(read.slowFrom) }),
        ]
      : [],
  }
})
