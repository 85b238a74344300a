/** How the rider's best lap compares with a time that somebody else is said to do: "Tom does 2:12, am I better?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { bestNear, goalText } from './lapTargets'
import { noTimes } from './noTimes'

const texts = {
  quicker: {
    en: '{track}: you are {gap} quicker than {target}: your best lap is {lap} ({day}).',
    pl: '{track}: jeździsz o {gap} szybciej niż {target}: Twoje najlepsze okrążenie to {lap} ({day}).',
    de: '{track}: Du bist {gap} schneller als {target}: Deine beste Runde ist {lap} ({day}).',
    es: '{track}: vas {gap} más rápido que {target}: tu mejor vuelta es {lap} ({day}).',
  },
  slower: {
    en: '{track}: you are {gap} slower than {target}: your best lap is {lap} ({day}).',
    pl: '{track}: jeździsz o {gap} wolniej niż {target}: Twoje najlepsze okrążenie to {lap} ({day}).',
    de: '{track}: Du bist {gap} langsamer als {target}: Deine beste Runde ist {lap} ({day}).',
    es: '{track}: vas {gap} más lento que {target}: tu mejor vuelta es {lap} ({day}).',
  },
  ahead: {
    en: 'You are ahead by {gap}: {lap} against {target}.',
    pl: 'Masz {gap} przewagi: {lap} wobec {target}.',
    de: 'Du liegst {gap} vorn: {lap} gegen {target}.',
    es: 'Vas {gap} por delante: {lap} frente a {target}.',
  },
  behind: {
    en: 'You are behind by {gap}: {lap} against {target}.',
    pl: 'Brakuje Ci {gap}: {lap} wobec {target}.',
    de: 'Dir fehlen {gap}: {lap} gegen {target}.',
    es: 'Te faltan {gap}: {lap} frente a {target}.',
  },
} satisfies Record<string, Texts>

/** Said of somebody else: "Tom reckons he does …", but not "did I do …?" */
const theirs = anyOf([
  '(?<!\\b(?:i|we|you) )(?:does|reckons|says|claims|brags|boasts|bragging|boasting|runs|gets|laps|manages|clocks|(?:did|ran|set|got|rode|clocked|managed)(?! i\\b))',
  '(?<!\\b(?:ich|i) )(?:fahrt|macht|schafft|sagt|meint|behauptet|prahlt|angibt|dreht|brennt)|(?:er|sie|kumpel|freund(?:in)?|kolleg(?:e|in)|spezl|vater|papa|mutter|bruder|schwester) (?:\\w+ )?(?:hat|ist?|fuhr|war)',
  'robi|zrobil[ao]?|kreci|wykrecil[ao]?|jezdzi|pojechal[ao]?|chwali|mowi|twierdzi|lata|wali',
  '(?:hace|saca|marca|gira|rueda|dice|presume|clava|hizo|saco|marco|clavo|anda en|va en|acaba de (?:hacer|sacar|marcar|clavar|rodar))',
])

/** "I did 2:12 in May, am I better now?" is about the rider's own time. */
const mine =
  /\b(i (did|ran|set|rode|got|had)|(hab|habe|bin|fuhr|hatte) ich|ich (hab|habe|bin|fuhr|hatte)|(zrobil|wykrecil|pojechal|mial)[ae]m|hice|marque|saque|clave|he hecho|(my|meine|mein|moj[ae]?|mi) (best|time|lap|beste|zeit|runde|czas|tiempo|vuelta|mejor))( \w+){0,3} xlaptime/

/** "What's my best here?", but not "what's my next session?" */
const asksOwnTime = [
  '(?:what|where)(?: s| is| do| did| am| have)* (?:mine|my (?:\\w+ )?(?:best|pb|record|time|lap)|i(?: (?:do|done|doing|run|running|at|on|got))?(?= (?:here|there|now|today|best)|$))',
  '(?:was|wie) (?:\\w+ ){0,3}(?:meine?|mei) (?:\\w+ )?(?:bestzeit|zeit|rekord|runde|bestes?|pb)',
  'jak(?:i|a|ie) (?:\\w+ ){0,2}(?:moj\\w*|mam) (?:\\w+ )?(?:rekord|czas|okrazenie|kolko|zyciowka|pb)',
  'cual (?:\\w+ ){0,2}mi (?:\\w+ )?(?:mejor|tiempo|record|vuelta|pb)|que tiempo (?:hago|tengo)',
]

const comparesSelf = anyOf([
  ...asksOwnTime,
  '(?:am|was) i (?:\\w+ ){0,2}(?:better|quicker|faster|slower|worse|ahead|behind)|(?:how (?:far|much) )(?:\\w+ ){0,4}(?:am i|do i|behind|off|ahead|quicker|faster|slower)|(?:do|did|can|have) i beat',
  '(?:bin|lieg|liege|war|hang|haeng|hange) ich|was (?:hab|habe|fahr|fahre|schaff|schaffe|mach|mache) ich|und ich|(?:wie ?viel|was) fehlt mir',
  '(?:mam|jestem|jezdze|robie) (?:\\w+ ){0,2}(?:lepiej|gorzej|lepsz\\w+|gorsz\\w+|szybsz\\w+|wolniejsz\\w+|szybciej|wolniej)|a ja|ile (?:ja )?(?:mam|robie)|ile (?:\\w+ ){0,4}brakuje',
  '(?:soy|voy|estoy|ando|fui) (?:yo )?(?:\\w+ ){0,2}(?:mejor|peor|mas|delante|detras)|y yo|cuanto (?:tengo|hago|me falta|me saca|le saco)',
])

/** Whether a message, in plain letters with its lap time as one word, compares the rider with somebody else's time. */
export const comparesRival = (text: string) =>
  text.includes('xlaptime') && theirs.test(text) && !mine.test(text) && comparesSelf.test(text)

/** "How much am I behind him?", after such a message */
export const asksBehindRival = anyOf([
  '(?:behind|off|from|ahead of|than|to) (?:him|her|them|his|hers)|(?:catch|beat) (?:him|her|them)|who s (?:\\w+ )?(?:quicker|faster|ahead|better)',
  '(?:hinter|vor|auf|zu) (?:ihm|ihr|ihn|sie)|(?:als|wie) (?:er|sie)|fehlt (?:mir|ma)|wer ist (?:\\w+ )?(?:schneller|besser|vorn)',
  '(?:do|od|za|przed) (?:niego|niej|nim|nia|nich)|(?:mi|nam) (?:\\w+ ){0,2}brak\\w+|brak\\w+ mi|kto (?:\\w+ )?(?:szybsz\\w+|lepsz\\w+)',
  '(?:de|a|que) (?:el|ella|ellos)|me (?:saca|falta|gana)|le (?:saco|gano)|quien (?:\\w+ )?mas rapid[oa]',
])

/** The rider's best lap against a time. `isGapOnly` leaves out what was told before. */
export const againstRival = (target: number, isGapOnly: boolean): FigureAnswering =>
  ofRides((records, formatter, scope) => {
    // what is said of the other one, such as his day, restricts no ride of the rider's own
    const there = records
      .rides()
      .filter(({ trackId }) => !scope.place || trackId === scope.place.id)
    const best = bestNear(there, target)
    if (!best) return noTimes(records, formatter, scope)
    const gapMs = best.bestLapTime - target
    const text = isGapOnly
      ? texts[gapMs > 0 ? 'behind' : 'ahead']
      : texts[gapMs > 0 ? 'slower' : 'quicker']
    return {
      head: formatter.say(text, {
        track: best.track.name,
        gap: formatter.seconds(gapMs),
        target: goalText(target, formatter),
        lap: formatter.lap(best.bestLapTime),
        day: formatter.day(best.day),
      }),
      isOfAll: true,
    }
  })
