/** What to do about a tire that loses its grip after a few laps. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { tireName, tireOf } from './tireRecords'

/**
 * A rain tire gets three of these texts, in the order of acting: rain tells the cause, puddles
 * what to do while riding, change what comes next. A dry tire gets two, dry and measure. The
 * advice on pressure is thus given for dry tires only.
 */
const texts = {
  rain: {
    en: '{tire} is a rain tire: if it gets greasy after a few laps, it is too hot, mostly because the track is drying.',
    pl: '{tire} to opona deszczowa: jeśli po kilku okrążeniach robi się śliska, jest za gorąca, zwykle dlatego, że tor przesycha.',
    de: '{tire} ist ein Regenreifen: Schmiert er nach ein paar Runden, ist er zu heiß, meist weil die Strecke abtrocknet.',
    es: '{tire} es un neumático de lluvia: si a las pocas vueltas resbala, está demasiado caliente, casi siempre porque la pista se seca.',
  },
  puddles: {
    en: 'Cool it where the track is still wet, on the straights, and open the throttle more gently out of the corners.',
    pl: 'Chłodź ją na prostych tam, gdzie tor jest jeszcze mokry, i łagodniej dodawaj gazu na wyjściach.',
    de: 'Kühl ihn auf den Geraden dort, wo die Strecke noch nass ist, und gib am Kurvenausgang sanfter Gas.',
    es: 'Enfríalo en las rectas por donde la pista siga mojada y abre gas con más suavidad a la salida.',
  },
  change: {
    en: 'As soon as there is a dry line, come in and change to dry tires.',
    pl: 'Gdy tylko pojawi się sucha linia, zjedź i zmień opony na suchy tor.',
    de: 'Sobald es eine trockene Linie gibt, komm rein und wechsle auf Trockenreifen.',
    es: 'En cuanto haya una trazada seca, entra y cambia a neumáticos de seco.',
  },
  dry: {
    en: '{tire}: a tire that gets greasy after a few laps is mostly too hot. Ride one lap more gently, and open the throttle later and more smoothly out of the corners.',
    pl: '{tire}: opona, która po kilku okrążeniach robi się śliska, jest zwykle za gorąca. Przejedź jedno okrążenie spokojniej, a na wyjściach dodawaj gazu później i płynniej.',
    de: '{tire}: Ein Reifen, der nach ein paar Runden schmiert, ist meist zu heiß. Fahr eine Runde ruhiger und gib am Kurvenausgang später und sanfter Gas.',
    es: '{tire}: un neumático que resbala a las pocas vueltas suele estar demasiado caliente. Haz una vuelta más tranquila y abre gas más tarde y con más suavidad a la salida.',
  },
  measure: {
    en: 'Measure the pressure as soon as you come in, and set it to what the maker gives for a hot tire: too much and too little both overheat it.',
    pl: 'Zmierz ciśnienie zaraz po zjeździe i ustaw je według producenta dla gorącej opony: przegrzewa ją i za wysokie, i za niskie.',
    de: 'Miss den Druck, sobald du reinkommst, und stell ihn auf den Wert, den der Hersteller für den heißen Reifen angibt: Zu viel und zu wenig überhitzen ihn beide.',
    es: 'Mide la presión nada más entrar y ponla en lo que indica el fabricante para el neumático caliente: tanto de más como de menos lo sobrecalienta.',
  },
} satisfies Record<string, Texts>

/**
 * One line for each language, written without accents because the text goes through plain first.
 * The gaps are limited: "gets a bit slippery" has two words between and matches, "gets a little
 * bit slippery" has three and doesn't. "Slippery" without such a verb is not enough, as it may
 * describe the track.
 */
const greasy = anyOf([
  'greas(y|ier)|(gets?|getting|goes|going|becomes?) (\\w+ ){0,2}(slippery|slidey)',
  '(ver)?schmier\\w*|wird (\\w+ ){0,5}rutschig',
  '(robi|zrobi|staje) (\\w+ ){0,5}slisk\\w*|maze|zaczyna (\\w+ ){0,3}plywac',
  'grasient[oa]|aceitos[oa]|(se pone|se vuelve) (\\w+ ){0,3}resbaladiz[oa]',
])
/**
 * Weaker signs than greasy, which isTooHot accepts for rain tires only.
 */
const sliding = anyOf([
  'slid(es?|ing)|spin(s|ning)?',
  'rutsch\\w*',
  'slizga\\w*|uslizg\\w*|ucieka\\w*',
  'resbala\\w*|desliza\\w*|patina\\w*',
])
/**
 * The loss of grip must come with riding time, in laps or minutes, which tells heat from a tire
 * that never had grip. Up to six words may stand between, so "after about five quick laps"
 * matches, and so does "two laps later".
 */
const afterLaps = anyOf([
  '(after|from) (\\w+ ){0,6}(laps?|minutes?)|laps? (in|later)',
  '(nach|ab) (\\w+ ){0,6}(runden?|minuten?)',
  'po (\\w+ ){0,5}(okrazeni\\w*|kolk\\w*|minut\\w*)',
  '(despues de|tras|a las?|a partir de) (\\w+ ){0,6}(vueltas?|minutos?)',
])

/** "After five laps it gets greasy", but not "after how many laps?" A dry tire that only slides may need another setting. */
export const isTooHot = (text: string, isForRain: boolean) => {
  // The patterns need the plain text, while topicsIn is given the text as it was asked.
  const said = plain(text)
  const isHot = greasy.test(said) || (isForRain && sliding.test(said))
  // "After how many laps does it get greasy?" passes both patterns, since "how many" fits in the
  // gap of afterLaps. The topic of counting is what keeps such a question out.
  return isHot && afterLaps.test(said) && !topicsIn(text).has('count')
}

export const tooHotTire: Answering = (records, { say }, { id }) => {
  const found = tireOf(records, id)
  const tire = tireName(found)
  // The kind of tire is read from the record here, whereas isTooHot takes it from its caller as
  // isForRain. The two should agree, or a question let in for sliding alone would get the advice
  // for a dry tire.
  return isRainTire(found)
    ? { head: say(texts.rain, { tire }), facts: [say(texts.puddles)], next: say(texts.change) }
    : { head: say(texts.dry, { tire }), next: say(texts.measure) }
}
