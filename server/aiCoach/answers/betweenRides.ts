/** Small habits of a day on track: a nap, the last meal before going out, winding down, and whether the gym is any use. */

import { anyOf } from '../questions/askingHow'
import { howLong } from './bodyOnTrack'
import type { Basic } from './trackDayBasics'

/**
 * Marks a question about what the rider did, not about what is advisable; `\\w+l[ea]m` catches
 * Polish verbs such as "cwiczylem". Here and below the patterns run English, German, Polish,
 * Spanish, but the texts en, pl, de, es, so take care when adding to both.
 */
const past = anyOf(['did|have i', 'hab|habe', '\\w+l[ea]m', 'he|hice'])

/**
 * "Nap" is enough by itself, while "sleep" needs "between" within a few words. "Should i sleep
 * between the days" would still fit both patterns of `told`; "days" and "nights" in `not` keep a
 * question about a night's rest from being answered with 20 minutes and an alarm.
 */
const napping: Basic = {
  told: [
    anyOf([
      'nap|(sleep|lie down|doze) (\\w+ ){0,3}between',
      'nickerchen|mittagsschlaf|hinlegen|schlafen (\\w+ )?zwischen',
      'drzemk\\w*|zdrzemn\\w*|(pospac|przespac) (\\w+ )?miedzy',
      'siesta|cabezada|dormir (\\w+ )?entre',
    ]),
    anyOf([
      'between|midday|lunch|session',
      'zwischen|mittags?|turns?|session',
      'miedzy|poludni\\w*|sesj\\w*',
      'entre|mediodia|tandas?',
    ]),
  ],
  not: anyOf([
    'did|have i|days|nights?',
    'hab|habe|tagen|nachte?n?|ubernacht\\w*',
    '\\w+l[ea]m|dniami|noc\\w*',
    'he|hice|dias|noches?',
  ]),
  text: {
    en: 'Yes, 20 minutes at most, with an alarm, and awake again half an hour before you go out. Longer leaves you slow. Then move until you are warm.',
    pl: 'Tak, najwyżej 20 minut, z budzikiem, i pobudka pół godziny przed wyjazdem. Dłuższa drzemka spowalnia. Potem rozruszaj się, aż będzie Ci ciepło.',
    de: 'Ja, höchstens 20 Minuten, mit Wecker, und eine halbe Stunde vor dem Rausfahren wieder wach. Länger macht träge. Danach beweg dich, bis dir warm ist.',
    es: 'Sí, 20 minutos como mucho, con alarma, y despierto media hora antes de salir. Más te deja lento. Luego muévete hasta entrar en calor.',
  },
}

/**
 * The three patterns are separate, so the order in the question is free: "how long before a
 * session should i eat" and "how long should i not eat before riding" both have their parts. Just
 * one word fits between "before" and the ride: "before the race" does, "before my next race" does
 * not. Lunch is in `not` because "how long until lunch" asks for the time of day.
 */
const lastMeal: Basic = {
  told: [
    howLong,
    anyOf(['eat(ing)?|meal|food', 'ess(en)?|mahlzeit', 'jesc|posilek', 'com(er|o|ida)']),
    anyOf([
      'before (\\w+ )?(riding|i ride|sessions?|race|going out)',
      'vor(m)? (\\w+ )?(turn|session|fahren|rennen)',
      'przed (\\w+ )?(sesja|jazda|wyscigiem|wyjazdem)',
      'antes de (\\w+ )?(tanda|rodar|carrera|salir)',
    ]),
  ],
  not: anyOf([
    'did|have i|till? lunch|until lunch',
    'hab|habe|bis (zum )?(mittag)?essen',
    '\\w+l[ea]m|do obiadu',
    'he|hice|hasta la comida',
  ]),
  text: {
    en: 'Your last proper meal three hours before you ride; after that only something small, like a banana, up to half an hour before.',
    pl: 'Ostatni porządny posiłek trzy godziny przed jazdą; potem już tylko coś małego, na przykład banan, do pół godziny przed wyjazdem.',
    de: 'Die letzte richtige Mahlzeit drei Stunden vor dem Fahren; danach nur noch etwas Kleines wie eine Banane, bis eine halbe Stunde vorher.',
    es: 'La última comida de verdad, tres horas antes de rodar; después solo algo pequeño, como un plátano, hasta media hora antes.',
  },
}

/**
 * `not` is needed because machines cool down too: "should i let the engine cool down after a
 * session" has both parts of `told`, with "let the engine" filling the three words allowed, and
 * would be told to get out of the leathers. The German `\\w*reifen` also covers compounds such as
 * "hinterreifen".
 */
const windingDown: Basic = {
  told: [
    anyOf([
      '(do|should) i (\\w+ ){0,3}(cool|warm|wind) down',
      'auslaufen|cool ?down|runterkommen nach',
      'schlodz\\w* (sie|organizm)|wyciszyc sie po',
      'enfriar(me)?|vuelta a la calma',
    ]),
    anyOf(['after', 'nach', 'po', 'despues|tras']),
  ],
  not: anyOf([
    'bike|engine|t[iy]res?|brakes?',
    'motor\\w*|\\w*reifen',
    'silnik\\w*|opon\\w*',
    'motor|moto',
  ]),
  text: {
    en: 'Yes, it helps: get out of the leathers, walk for ten minutes, and drink half a litre before you load up and drive home.',
    pl: 'Tak, to pomaga: zdejmij kombinezon, pospaceruj dziesięć minut i wypij pół litra, zanim spakujesz się i ruszysz do domu.',
    de: 'Ja, das hilft: raus aus der Kombi, zehn Minuten gehen und einen halben Liter trinken, bevor du einlädst und heimfährst.',
    es: 'Sí, ayuda: quítate el mono, camina diez minutos y bebe medio litro antes de cargar y volver a casa.',
  },
}

/**
 * The gym, its use and riding each have a pattern, since "is the gym worth it" by itself says
 * nothing about the track. "Did the gym help my riding" has all three, but `past` holds it back:
 * the general advice here can't tell what training did for one rider.
 */
const gymForRiding: Basic = {
  told: [
    anyOf(['gym|weights', 'fitnessstudio|krafttraining|gym', 'silowni\\w*', 'gimnasio|gym|pesas']),
    anyOf([
      'help\\w*|worth|any (use|good)|good for',
      'hilft|bringt\\w*|lohnt|sinnvoll|gut fur',
      'pomaga|warto|cos daje|dobra',
      'sirve|ayuda|merece|va bien',
    ]),
    anyOf([
      'riding|bike|track|racing',
      'fahren|motorrad|strecke|rennen',
      'jezdzie|jazdy|motocykl\\w*|tor(ze)?',
      'moto|rodar|circuito|pista',
    ]),
  ],
  not: past,
  text: {
    en: 'Yes: strong legs and a strong core hold you while braking, so your arms stay loose. Twice a week is enough; add endurance on two other days.',
    pl: 'Tak: mocne nogi i tułów trzymają Cię przy hamowaniu, więc ręce zostają luźne. Dwa razy w tygodniu wystarczą; w dwa inne dni dodaj wytrzymałość.',
    de: 'Ja: Starke Beine und ein starker Rumpf halten dich beim Bremsen, so bleiben die Arme locker. Zweimal pro Woche reicht; an zwei anderen Tagen kommt Ausdauer dazu.',
    es: 'Sí: unas piernas y un core fuertes te sujetan al frenar, y los brazos van sueltos. Con dos veces por semana basta; añade resistencia otros dos días.',
  },
}

/**
 * The habits are not exported one by one, so a new one has no effect until it is added to this
 * list.
 */
export const betweenRides: Basic[] = [napping, lastMeal, windingDown, gymForRiding]
