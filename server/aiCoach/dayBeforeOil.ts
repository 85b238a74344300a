/** "When is the oil due?", "can I fit in another track day before that?": the distance that is left, and that of a day. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { bikeName } from './answers/recordNames'
import { kmPerDay } from './answers/sessionFigures'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

/**
 * Answers whether one more track day fits into the distance left until a motorcycle's oil change.
 * The question must pass two word patterns, and the talk before it must have been about oil that
 * is due, because that is where the motorcycle comes from. The distance left is then held against
 * what the rider covers in a day on that motorcycle, and one of four texts is filled in. When a
 * step finds nothing, the result is undefined and no reply is made.
 */
const texts = {
  fits: {
    en: 'Yes. {bike}: {left} are left until the oil change, and a track day takes about {day}.',
    pl: 'Tak. {bike}: do wymiany oleju zostało {left}, a dzień na torze to około {day}.',
    de: 'Ja. {bike}: Bis zum Ölwechsel bleiben {left}, und ein Fahrtag braucht etwa {day}.',
    es: 'Sí. {bike}: quedan {left} hasta el cambio de aceite, y un día de circuito son unos {day}.',
  },
  tooFar: {
    en: 'No. {bike}: {left} are left until the oil change, and a track day takes about {day}. Change it before.',
    pl: 'Nie. {bike}: do wymiany oleju zostało {left}, a dzień na torze to około {day}. Wymień go wcześniej.',
    de: 'Nein. {bike}: Bis zum Ölwechsel bleiben {left}, und ein Fahrtag braucht etwa {day}. Wechsle es vorher.',
    es: 'No. {bike}: quedan {left} hasta el cambio de aceite, y un día de circuito son unos {day}. Cámbialo antes.',
  },
  overdue: {
    en: 'No. {bike}: the oil change is overdue. Change it before you ride.',
    pl: 'Nie. {bike}: termin wymiany oleju minął. Wymień go przed jazdą.',
    de: 'Nein. {bike}: Der Ölwechsel ist überfällig. Wechsle es, bevor du fährst.',
    es: 'No. {bike}: el cambio de aceite está vencido. Cámbialo antes de rodar.',
  },
  unknown: {
    en: '{bike}: {left} are left until the oil change. How far you ride in a day is not recorded.',
    pl: '{bike}: do wymiany oleju zostało {left}. Nie zapisano, ile kilometrów robisz w ciągu dnia.',
    de: '{bike}: Bis zum Ölwechsel bleiben {left}. Wie weit du an einem Tag fährst, ist nicht eingetragen.',
    es: '{bike}: quedan {left} hasta el cambio de aceite. No está anotado cuánto ruedas en un día.',
  },
} satisfies Record<string, Texts>

/**
 * An article or a word such as "another" has to stand before the day, so a bare "track day" does
 * not match. The words are spelled without accents because they are tested on the output of plain.
 */
const anotherDay = anyOf([
  '(another|one more|a|the next|my next|an extra) (track ?day|day (on|at) (the )?track|day|weekend|event)',
  '(noch )?(ein(en)?|an|a|den|das) ((weiter|nachst)\\w+ )?(track ?day|fahrtag|rennstreckentag|tag|wochenende|event)( auf der strecke)?',
  '(jeszcze )?(jeden|jakis|kolejny|nastepny) (track ?day|dzien|wyjazd|weekend)( na torze)?',
  '(otr[oa]|un|una|algun|el proximo|la proxima) (track ?day|dia|rodada|tanda|finde|evento)( (de|en) (pista|circuito|la pista))?',
])
/**
 * Very broad by itself: "can i" or "geht" starts many questions. It is usable here because
 * anotherDay and the earlier talk of oil must agree with it.
 */
const fitting = anyOf([
  'can i|could i|(do|have) i (\\w+ )?time|will (it|that) (do|last|be (ok|fine|enough))|is (it|that|there) (\\w+ )?(enough|ok|fine|time)|squeeze|fit in|enough for|good for',
  'geht|reicht\\w*|schaff\\w*|kann ich|konnte ich|geht sich|passt|langt',
  'zdaze|moge|wystarczy|starczy|dam rade|zmieszcze|da rade',
  '(me )?da tiempo|puedo|llego|aguanta|alcanza|(me )?cabe|me da (para|pa)|vale para',
])

export function dayBeforeOil(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = plain(question.text)
  const isAsked = anotherDay.test(text) && fitting.test(text)
  // The earlier talk is searched once both patterns match; for other questions this stays
  // undefined and the function ends below.
  const told = isAsked ? askedBefore(talk, before) : undefined
  const id = told?.label === 'oil_due' ? told.scope.related.motorcycle : undefined
  const oil = id ? records.oilOf(id) : undefined
  if (!id || !oil) return undefined
  // Stays undefined when the sessions may not be seen, which leads to the text that gives the
  // distance left without a verdict. Sessions of other motorcycles are left out, since their
  // distances say nothing about this one.
  const km = records.sees('sessions')
    ? kmPerDay(records.sessions().filter(({ motorcycleId }) => motorcycleId === id))
    : undefined
  // The order matters: an overdue change is told first, even if no distance per day is known. With
  // 180 km a day, 300 km left gives fits, 180 still fits, 150 gives tooFar, and 0 or less gives
  // overdue.
  const answer =
    oil.leftKm <= 0
      ? texts.overdue
      : km === undefined
        ? texts.unknown
        : oil.leftKm >= km
          ? texts.fits
          : texts.tooFar
  // Neither fallback of 0 reaches the rider: overdue has no {left} or {day}, and unknown, the
  // other text used without a distance per day, has no {day}.
  const head = formatter.say(answer, {
    bike: bikeName(records.motorcycle(id)),
    left: formatter.distance(Math.max(0, oil.leftKm)),
    day: formatter.distance(km ?? 0),
  })
  return {
    kind: 'figure',
    goesOn: true,
    isForNextRide: true,
    answer: () => ({ head, isOfAll: true }),
  }
}
