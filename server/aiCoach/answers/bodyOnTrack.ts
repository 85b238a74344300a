/** What a day on track does to the body, and how much it needs: a high pulse, days of rest, water between the sessions. */

import { anyOf } from '../questions/askingHow'
import { afterRiding } from './recoveryBasics'
import type { Basic } from './trackDayBasics'

/**
 * Holds four ready-made answers about what riding asks of the body: the pulse on track, days of
 * rest, stretching afterwards and drinking between sessions. Each combines patterns for the topic,
 * the kind of question and, where it matters, the moment, with `not` as a guard against similar
 * questions that need another answer. The advice is fixed text in four languages and reads no
 * records, so questions about what the rider really did are mostly turned away by their past
 * forms. Patterns that several answers need are shared as constants, so a change to one reaches
 * all its users.
 */
const howMuch = anyOf(['how much|what', 'wie ?viel|was', 'ile|co', 'cuant[oa]s?|que|q'])
export const howLong = anyOf([
  'how (long|many (days|hours)|much)|when can i',
  'wie ?(lange?|viele? (tage|stunden)?)|ab wann|wann',
  'ile|jak dlugo|kiedy',
  'cuanto|cuant[oa]s (dias|horas)|cuando',
])

/**
 * "Is a pulse of 170 normal on track?" gives a topic and a judgement, and the text can answer it
 * from the range of 150 to 180. The rule in the text makes the highest pulse 180 at the age of 40
 * and 170 at 50, so the upper end of that range is not for everyone. Pulse at rest is kept out by
 * `not`, since these numbers would be quite wrong for it.
 */
export const normalPulse: Basic = {
  told: [
    anyOf([
      'pulse|heart ?(rate|beat)|hr|bpm',
      'puls|herzfrequenz|herzschlag',
      'tetn(o|a|em)|puls(u|em)?',
      'pulso|pulsaciones|ppm|frecuencia cardiaca',
    ]),
    anyOf([
      'normal|ok(ay)?|too high|healthy|dangerous|bad|usual|how high (should|can|may)',
      'normal\\w*|ok(ay)?|zu hoch|gesund|gefahrlich|schlimm|bedenklich|ublich|wie hoch (darf|soll\\w*)',
      'normaln\\w*|ok|w porzadku|za wysok\\w*|zdrow\\w*|niebezpieczn\\w*|powin\\w+',
      'normal\\w*|ok|(demasiado|muy) alt\\w*|san[oa]s?|peligros\\w*|mal[oa]?|deberi\\w*',
    ]),
  ],
  // "was my pulse too high this morning?" asks for what was measured
  not: anyOf([
    'resting|at rest|was|were|did|than (last|before)',
    'ruhe\\w*|in ruhe|war|hatte',
    'spoczynk\\w*|byl[aoy]?|mial[ae]m',
    '(de|en) reposo|era|fue|tuve|estaba|estuvo',
  ]),
  text: {
    en: 'On the track 150 to 180 beats a minute are normal: effort, heat and tension add up. As a rule your highest is about 220 minus your age. If it does not come down within ten minutes in the pits, or skips beats, don’t ride on and have it looked at.',
    pl: 'Na torze normalne jest 150–180 uderzeń na minutę: wysiłek, ciepło i napięcie się sumują. Najwyższe tętno to zwykle około 220 minus wiek. Jeśli w boksie nie spada w ciągu dziesięciu minut albo jest nierówne, nie jedź dalej i idź z tym do lekarza.',
    de: 'Auf der Strecke sind 150 bis 180 Schläge pro Minute normal: Anstrengung, Wärme und Anspannung kommen zusammen. Dein höchster Puls liegt meist bei etwa 220 minus Alter. Sinkt er in der Box nicht innerhalb von zehn Minuten oder stolpert er, fahr nicht weiter und lass es ansehen.',
    es: 'En pista son normales entre 150 y 180 pulsaciones por minuto: se suman esfuerzo, calor y tensión. Tu máximo suele ser unas 220 menos tu edad. Si en el box no bajan en diez minutos o el pulso es irregular, no sigas rodando y que te lo miren.',
  },
}

/**
 * All three parts are needed to tell a rest after riding from other waiting. The long `not` covers
 * several mix-ups: a break between sessions lasts minutes and not days, tyres, engine or brakes
 * may be what has to cool down, and after an injury, surgery, concussion or flu "two to three
 * days" could be harmful advice. In Polish, `\w+l[ea]m` catches verbs in the first person of the
 * past, as "did" does in English, because those ask what happened.
 */
export const restAfterRiding: Basic = {
  told: [
    howLong,
    anyOf([
      'rest|break|days? off|wait|recover\\w*|train(ing)? again',
      'pause|pausier\\w*|ruh\\w*|ausruh\\w*|erhol\\w*|wart\\w*|wieder (\\w+ )?trainier\\w*',
      'odpocz\\w*|przerw\\w*|regener\\w*|czekac|znow\\w* (trenowac|cwiczyc)',
      'descans\\w*|recuper\\w*|esper\\w*|volver a entrenar|entrenar otra vez',
    ]),
    afterRiding,
  ],
  not: anyOf([
    'did|between|sessions?|stints?|pressures?|t[iy]res?|engine|brakes?|injur\\w*|crash\\w*|surgery|concuss\\w*|flu|drive',
    'hab|habe|zwischen|turns?|sessions?|\\w*druck|\\w*reifen|motor|bremse\\w*|verletz\\w*|\\w*sturz\\w*|operation|grippe|heimfahr\\w*',
    '\\w+l[ea]m|miedzy|sesj\\w*|cisnieni\\w*|opon\\w*|silnik\\w*|hamulc\\w*|kontuzj\\w*|upad\\w*|gleb\\w*|operacj\\w*|gryp\\w*',
    'descanse|entre|tandas?|presion\\w*|neumaticos?|motor|frenos?|lesion\\w*|caida\\w*|operacion|gripe|conducir',
  ]),
  text: {
    en: 'Two to three days: walk, cycle gently and loosen up, nothing more. Train hard again once nothing aches any more, mostly on the fourth day.',
    pl: 'Dwa, trzy dni: tylko spacer, spokojny rower i rozluźnianie. Na mocny trening przyjdzie czas, gdy nic już nie boli, zwykle czwartego dnia.',
    de: 'Zwei bis drei Tage: nur spazieren, locker Rad fahren und lockern. Hart trainierst du wieder, wenn nichts mehr zieht, meist am vierten Tag.',
    es: 'Dos o tres días: solo pasear, bici suave y soltar. Vuelve a entrenar fuerte cuando ya no te duela nada, casi siempre al cuarto día.',
  },
}

export const stretchingAfter: Basic = {
  told: [
    anyOf(['stretch\\w*', '(aus)?dehn\\w*', 'rozciag\\w*', 'estir\\w*']),
    afterRiding,
    anyOf([
      'should|good|help\\w*|worth|any use|do i',
      'soll\\w*|gut|hilft|bringt\\w*|lohnt|muss',
      'czy|warto|pomaga|dobr\\w*|trzeba',
      'debo|deberia|sirve|ayuda|buen\\w*|vale|conviene|hay que',
    ]),
  ],
  text: {
    en: 'Yes, gently and in the evening: each side for 30 seconds, until it pulls but doesn’t hurt. Right after the last lap a short walk does more good.',
    pl: 'Tak, łagodnie i wieczorem: 30 sekund na stronę, aż ciągnie, ale nie boli. Zaraz po ostatnim okrążeniu lepiej robi krótki spacer.',
    de: 'Ja, sanft und am Abend: jede Seite 30 Sekunden, bis es zieht, aber nicht wehtut. Gleich nach der letzten Runde hilft ein kurzer Spaziergang mehr.',
    es: 'Sí, con suavidad y por la noche: 30 segundos por lado, hasta que tire pero sin dolor. Justo después de la última vuelta va mejor un paseo corto.',
  },
}

/**
 * "What does water cost between sessions?" would match all three patterns, which is why prices are
 * in `not`; food, beer and coffee are there because the text speaks of neither. The Spanish
 * `beb\w*` also matches "bebi", a past form, so that is excluded by name. By the text, six
 * sessions come to 1.5 litres, and to 3 litres in the heat, when the same quarter is drunk before
 * each one too.
 */
export const drinkingBetween: Basic = {
  told: [
    howMuch,
    anyOf(['drink|water', 'trink\\w*|wasser', '(wy)?pic|pije|wod[aey]', 'beb\\w*|agua']),
    anyOf([
      'between (\\w+ )?(sessions?|stints?|runs?|races?)',
      'zwischen (\\w+ )?(turns?|sessions?|stints?|rennen)',
      'miedzy (\\w+ )?(sesj|wyjazd|przejazd|wyscig)\\w*',
      'entre (\\w+ )?(tandas?|sesion(es)?|carreras?|mangas?)',
    ]),
  ],
  not: anyOf([
    'eat|food|did|beers?|coffee|costs?|pay|price',
    'ess\\w*|hab|habe|bier\\w*|kaffee|kostet|preis',
    'jesc|zjesc|\\w+l[ea]m|piw\\w*|kaw\\w*|kosztuj\\w*|cen[ay]',
    'com(o|er|ida)|bebi|cervezas?|cafe|cuesta|precio',
  ]),
  text: {
    en: 'A quarter of a litre after every session, in small sips. In the heat drink as much before it, with electrolytes.',
    pl: 'Ćwierć litra po każdej sesji, małymi łykami. W upał tyle samo także przed nią, z elektrolitami.',
    de: 'Einen Viertelliter nach jedem Turn, in kleinen Schlucken. Bei Hitze ebenso viel davor, mit Elektrolyten.',
    es: 'Un cuarto de litro después de cada tanda, a sorbos pequeños. Con calor, otro tanto antes, con electrolitos.',
  },
}
