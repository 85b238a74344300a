/** "Is there time for lunch?" counts until the rider's next turn, and "I'm starving, is there a bar here?" asks for no pressure. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { amenities } from './answers/eventDetails'
import { hourIn, turnsLeft } from './answers/teamRacesAhead'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * Answers two kinds of question about eating: whether the time until the rider's next turn is
 * enough, and whether there is a place to eat at the track. The question of time is tried first
 * and works on any page. If it does not match, or no turn is left, the message is tested for a bar
 * or for hunger, and the catering of the place is told instead. The word "bar" is also a unit of
 * pressure, so messages that hint at pressure or hold a number get no answer about food.
 */
const texts = {
  anyMinute: {
    en: '{race}: your turn was planned for {hour} and may come any minute. Only a snack now, such as a banana, and a few sips of water.',
    pl: '{race}: Twój wyjazd był planowany na {hour} i może być w każdej chwili. Teraz tylko przekąska, na przykład banan, i kilka łyków wody.',
    de: '{race}: Dein Turn war für {hour} geplant und kann jeden Moment kommen. Jetzt nur ein Snack, zum Beispiel eine Banane, und ein paar Schluck Wasser.',
    es: '{race}: tu salida estaba prevista para las {hour} y puede llegar en cualquier momento. Ahora solo algo ligero, como un plátano, y unos tragos de agua.',
  },
  snack: {
    en: '{race}: {minutes} minutes left until your turn at {hour}. That is enough for a snack, such as a banana or some bread, but not for a meal.',
    pl: '{race}: do Twojego wyjazdu o {hour} zostało {minutes} min. Wystarczy na przekąskę, na przykład banana albo chleb, ale nie na obiad.',
    de: '{race}: Noch {minutes} Minuten bis zu deinem Turn um {hour}. Das reicht für einen Snack, zum Beispiel eine Banane oder etwas Brot, aber nicht für eine Mahlzeit.',
    es: '{race}: quedan {minutes} minutos hasta tu salida de las {hour}. Da para algo ligero, como un plátano o pan, pero no para una comida.',
  },
  meal: {
    en: '{race}: {minutes} minutes left until your turn at {hour}. That is enough for a light meal, if you eat it soon.',
    pl: '{race}: do Twojego wyjazdu o {hour} zostało {minutes} min. Wystarczy na lekki posiłek, jeśli zjesz go od razu.',
    de: '{race}: Noch {minutes} Minuten bis zu deinem Turn um {hour}. Das reicht für eine leichte Mahlzeit, wenn du sie gleich isst.',
    es: '{race}: quedan {minutes} minutos hasta tu salida de las {hour}. Da para una comida ligera, si la tomas ya.',
  },
  later: {
    en: 'Time for a meal: after that turn, before the next one at {hour}.',
    pl: 'Czas na posiłek: po tym wyjeździe, przed następnym o {hour}.',
    de: 'Zeit für eine Mahlzeit: nach diesem Turn, vor dem nächsten um {hour}.',
    es: 'Para comer bien: después de esa salida, antes de la siguiente, a las {hour}.',
  },
} satisfies Record<string, Texts>

/**
 * Each entry keeps its own parentheses because it is pasted into the longer patterns below;
 * without them the "|" inside would split the whole pattern, and "lunch" alone would match.
 */
const meal = {
  en: '(eat|lunch|dinner|food|snack|a bite|something to eat|meal|coffee)',
  de: '(essen|futtern|mittag\\w*|snack|happen|was zwischen die zahne|kaffee|brotzeit)',
  pl: '(jesc|zjesc|obiad\\w*|lunch|przekas\\w*|kaw[eay]|cos na zab|posil\\w*)',
  es: '(comer|comida|almorzar|picar|bocado|bocata|cafe|cenar)',
}
const timeToEat = anyOf([
  `(time|minutes|long enough) (\\w+ ){0,5}${meal.en}|(can|could) i (\\w+ )?(still |quickly |grab |get )+(\\w+ ){0,3}${meal.en}|squeeze in (\\w+ ){0,2}${meal.en}`,
  `(zeit|schaff\\w*|reicht\\w*|geht sich) (\\w+ ){0,6}${meal.de}|(kann|konnte) ich (\\w+ ){0,2}(noch|schnell) (\\w+ ){0,3}${meal.de}`,
  `(zdaze|zdazymy|czas|czasu|starczy) (\\w+ ){0,4}${meal.pl}|moge (\\w+ )?(jeszcze|szybko) (\\w+ ){0,2}${meal.pl}`,
  `(tiempo|da para|llego|alcanza) (\\w+ ){0,4}${meal.es}|puedo (\\w+ ){0,2}(antes|rapido|todavia) ${meal.es}`,
])
const wasThen = /\b(did|was|hatte|war|mialem|mialam|bylo|tuve|hubo)\b/

const minuteMs = 60_000
/** A meal needs more time than this to settle. */
const forMeal = 90

/**
 * Gives one or two sentences, or undefined when no turn is left, so that the caller can go on to
 * the question of a place.
 */
function timeForMeal(records: RiderRecords, { say, number }: Formatter) {
  const [next, after] = turnsLeft(records, {})
  if (!next) return undefined
  // Rounded down, so the last started minute does not count: 40 seconds left gives 0, and a turn
  // whose planned time has passed gives a negative number. Both end in the text anyMinute.
  const minutes = Math.floor((Date.parse(next.date) - records.now.getTime()) / minuteMs)
  const known = { race: next.race.title, hour: hourIn(records, next.race, next.date) }
  // From 1 to 89 minutes it is a snack; exactly 90 is already a meal.
  const text = minutes <= 0 ? texts.anyMinute : minutes < forMeal ? texts.snack : texts.meal
  // Measured from one planned start to the next. Without a further turn it is 0, which can never
  // exceed forMeal, so no later meal is promised.
  const gap = after ? (Date.parse(after.date) - Date.parse(next.date)) / minuteMs : 0
  // The hint at a later meal is added when there is too little time now. With 40 minutes left and
  // 150 between the two starts, the rider hears of a snack and then of the later meal; with 100
  // minutes left the first sentence is enough.
  const isLater = after && minutes < forMeal && gap > forMeal
  return [
    say(text, { ...known, minutes: number(minutes) }),
    isLater && say(texts.later, { hour: hourIn(records, after.race, after.date) }),
  ]
    .filter(Boolean)
    .join(' ')
}

/**
 * Hunger alone asks for nothing, so eatingThere wants a word from the next pattern but one beside
 * it.
 */
const hungry = anyOf([
  'starving|hungry|famished|peckish',
  'hunger|hungrig|verhunger\\w*|kohldampf',
  'z glodu|glodn\\w+|burczy',
  'hambre|hambrient\\w+',
])
/** A unit has a number or a pressure before it, a place to eat an article. */
const aBar = anyOf([
  '(there|here) (a|any|some) (bar|cafe|bistro|kiosk)|(a|any|nearest) (bar|cafe|bistro|kiosk) (\\w+ )?(here|there|around|nearby|open)|where (is|s) (the|a) (bar|cafe|bistro|kiosk)',
  '(gibts?|ist) (\\w+ ){0,3}(eine?|ne) (bar|cafe|bistro|kiosk|imbiss)|wo (ist|gibts?) (\\w+ ){0,3}(bar|cafe|bistro|kiosk|imbiss)',
  '(jakis|jakas|jest|gdzie) (\\w+ ){0,2}(bar|bistro|kawiarni\\w*|bufet|kiosk)',
  '(hay|habra|donde) (\\w+ ){0,4}(un|algun) (bar|cafe|chiringuito|kiosco)|donde esta el bar',
])
/**
 * Common words that ask for a place or for something on offer. They are too frequent to count
 * without a word of hunger.
 */
const there = anyOf([
  '(is|are) there|where|can i (get|buy)|do they',
  'gibts?|gibt es|wo|kriegt man|bekomm\\w*',
  'jest|sa|gdzie|mozna|maja',
  'hay|donde|venden|tienen|se puede',
])
/**
 * Apart from the digit, which must begin a word, these are stems without word boundaries, so
 * "reifendruck" is found as well as "druck".
 */
const ofPressure = /\b\d|press|druck|cisnien|presion|tire|tyre|reifen|opon|neumatic/

export function eatingThere(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  // Undefined has two meanings here, not asked or no turn left, and both go on to the question of
  // a place.
  const told =
    timeToEat.test(text) && !wasThen.test(text) ? timeForMeal(records, formatter) : undefined
  if (told) return { kind: 'figure', goesOn: true, answer: () => ({ head: told, isOfAll: true }) }
  // These are the pages on which a place to eat is told. The answer about time has already
  // returned above and is not bound to them.
  const isOfPlace = ['event', 'track', 'session', 'progress'].includes(asked.category)
  // "he's starving. What is left on the list?" asks for nothing to eat
  const asks = clausesOf(asked.text).filter(startsAsking).map(plain)
  // If the message has clauses that ask, one of them must hold such a word itself. In the example
  // above, "what is left on the list" holds none, so the hunger is passed over.
  const isForFood = !asks.length || asks.some((clause) => there.test(clause))
  // Asking for a bar is enough; being hungry needs the two further conditions.
  const isAsked = aBar.test(text) || (hungry.test(text) && there.test(text) && isForFood)
  if (!isOfPlace || !isAsked || ofPressure.test(text)) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), ''))
  // Replaces the nuances of the scope, so that amenities is asked for catering and nothing else.
  // The "as const" keeps the literal type instead of a plain string.
  const nuances = new Set(['catering' as const])
  return { kind: 'figure', answer: () => amenities(records, formatter, { ...scope, nuances }) }
}
