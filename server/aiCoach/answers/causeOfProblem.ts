/** "Is that me or the suspension?", "could it be the tires?", "more preload then?" after a handling problem. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderNote } from '../riderNotes'
import { drillTexts } from './drillTexts'
import { remedyFor } from './handling'
import type { Skill } from './ridingSkills'
import type { Symptom } from './symptoms'

/**
 * Sorts a follow-up on a handling problem into a suspicion of the rider, of the tires or of a
 * change he proposes, and words the reply. causeAsked tests the message against the patterns in a
 * fixed order and yields a Cause or undefined; causeOfProblem turns that Cause and the symptom
 * into an answer. The patterns are built from shared pieces for the motorcycle, the clutch, the
 * tires and the word "or". The keys tires and idea must keep the names used in Cause, because the
 * text is looked up by them.
 */
const texts = {
  rider: {
    en: 'It can be either, and three laps tell. {drill} If it is gone then, it was the riding; if it stays, it is the setup.',
    pl: 'Może być jedno i drugie, a rozstrzygną trzy okrążenia. {drill} Jeśli wtedy zniknie, to była jazda; jeśli zostanie, to ustawienie.',
    de: 'Beides kann sein, und drei Runden zeigen es. {drill} Ist es dann weg, lag es am Fahren; bleibt es, liegt es am Setup.',
    es: 'Puede ser cualquiera de los dos, y tres vueltas lo dicen. {drill} Si entonces desaparece, era la conducción; si sigue, es la configuración.',
  },
  setup: {
    en: 'Mostly that is the setup, not you.',
    pl: 'Zwykle to ustawienie, a nie Ty.',
    de: 'Meist liegt das am Setup, nicht an dir.',
    es: 'Casi siempre es la configuración, no tú.',
  },
  tires: {
    en: 'It can be the tires, so look at them before you turn anything: measure both hot pressures as you come in, and look for worn edges and torn rubber. If both are as usual, it is the setup.',
    pl: 'To mogą być opony, więc sprawdź je, zanim coś przekręcisz: zmierz oba ciśnienia na gorąco zaraz po zjeździe i poszukaj zużytych krawędzi i porwanej gumy. Jeśli wszystko jest jak zwykle, to ustawienie.',
    de: 'Es können die Reifen sein, also sieh sie dir an, bevor du etwas verstellst: Miss beide heißen Drücke, sobald du reinkommst, und such nach abgefahrenen Kanten und gerissenem Gummi. Ist alles wie sonst, liegt es am Setup.',
    es: 'Pueden ser los neumáticos, así que míralos antes de tocar nada: mide las dos presiones en caliente nada más entrar y busca bordes gastados y goma desgarrada. Si todo está como siempre, es la configuración.',
  },
  idea: {
    en: 'That can help, but change one thing at a time, and begin with this.',
    pl: 'To może pomóc, ale zmieniaj jedną rzecz naraz i zacznij od tego.',
    de: 'Das kann helfen, aber ändere immer nur eines und fang hiermit an.',
    es: 'Puede ayudar, pero cambia una sola cosa cada vez y empieza por esto.',
  },
} satisfies Record<string, Texts>

/** What a rider suspects, or what he would change himself. */
export type Cause = 'rider' | 'tires' | 'idea'

/**
 * Like the pieces below, this stands in a group of its own, so that its alternatives stay together
 * when it is set into a longer pattern. The words carry no accents, and a message has to arrive in
 * the same form to match.
 */
const machine =
  '(bike|setup|suspension|chassis|settings?|fahrwerk|motorrad|moped|bike|einstellung|federung|zawieszeni\\w*|ustawieni\\w*|motocykl\\w*|moto|reglaje|configuracion)'
const clutch = '(clutch|kupplung|sprzegl\\w*|embrague)'
/**
 * Lets up to two words stand between "or" and what follows: in "me or the rear suspension", "the
 * rear" fills that gap. With three words between, the pattern no longer matches.
 */
const or = '(or|oder|czy|albo|o)( \\w+){0,2}'

/**
 * The clutch counts here as the rider's side: "could it be the clutch" has four words before it
 * and gives 'rider', and so does "clutch or suspension" in either order.
 */
const ofRider = anyOf([
  `(is|was) (it|that|this) (just )?(me|my (riding|fault|technique|braking))|(me|my (riding|fault)) ${or} ${machine}|${machine} or( \\w+)? (just )?me|what am i doing wrong|am i doing (it|something) wrong`,
  `lieg(t|ts)( es| das| des)? an mir|(an mir|ich) ${or} ${machine}|${machine} oder (an mir|ich)|mein fehler|mach\\w* ich (\\w+ )?falsch`,
  `(to )?(moja wina|moj blad|przeze mnie)|(to ja|we mnie) ${or} ${machine}|${machine} czy (to )?ja|robie (\\w+ )?(zle|nie tak)`,
  `culpa mia|(es|sera|soy) (mio|yo)|(yo|mi[ao]) ${or} ${machine}|${machine} o (soy )?yo|hago (\\w+ )?mal`,
  `^(\\w+ ){0,4}${clutch}$`,
  `${clutch} ${or} ${machine}|${machine} ${or} ${clutch}`,
])

const tires =
  '((tires?|tyres?)( pressures?)?|pressures?|reifen|(luft|reifen)?druck|opon\\w*|gum[ay]|cisnieni\\w*|neumaticos?|gomas?|presion(es)?)'
const other = `(${machine}|setup|forks?|shock|gabel|federbein|widel\\w*|amortyzator\\w*|horquilla|amortiguador)`

/**
 * The first pattern is anchored at both ends, so a bare "and the tires" counts, but a sentence
 * that merely ends with them needs one of the other forms, such as "could it be the tires" or
 * "tires or fork".
 */
const ofTires = anyOf([
  `^((ok|and|or|so|what about|how about|und|oder|was ist mit|a|i|czy|co z|y|o|que hay de|the|my|die|der|das|la|el|las|los|mis?) )*${tires}$`,
  `(could|can|might|may|is|maybe|perhaps)( (it|that|this))?( be| due to| because of| down to| from| just)*( the| my)? ${tires}`,
  `(kann|konnte|liegt|liegts|kommt|ist)( (es|das|des))?( (auch|vielleicht|evtl))?( (am|an|vom|der|die|den))* ${tires}`,
  `(moze|czy|to)( (to|byc|przez|od|wina))* ${tires}`,
  `(puede|podria|sera|es)( (ser|por|cosa|culpa|de|la|el|los|las))* ${tires}`,
  `${tires} ${or} ${other}|${other} ${or} ${tires}`,
])

/** "More preload at the rear?" */
const ofIdea = anyOf([
  '^(\\w+ ){0,4}(more|less) (\\w+ )?(preload|rebound|compression|damping)( \\w+){0,4}$',
  '^(\\w+ ){0,4}(mehr|weniger) (\\w+ )?(vorspannung|zugstufe|druckstufe|dampfung)( \\w+){0,4}$',
  '^(\\w+ ){0,4}(wiecej|mniej|wieksze|mniejsze) (\\w+ )?(napieci\\w*|odbici\\w*|dobici\\w*|tlumieni\\w*)( \\w+){0,4}$',
  '^(\\w+ ){0,4}(mas|menos) (\\w+ )?(precarga|rebote|compresion)( \\w+){0,4}$',
])

/** Figures are asked for with these. */
const ofValues =
  /\b(what|which|how (much|many|high)|welche\w*|wie ?viel\w*|wie hoch|jakie|jaka|ile|cual|cuant\w+|que)\b/
/** Longer messages tell more than this question. */
const mostWords = 12

/** What a message suspects, in plain words. */
export function causeAsked(said: string): Cause | undefined {
  // Twelve words still pass, thirteen don't. The count goes by single spaces, so doubled ones
  // would add to it.
  if (said.split(' ').length > mostWords) return undefined
  // Has to come before the test for figures: "what am i doing wrong" contains "what" and would
  // otherwise be dropped there.
  if (ofRider.test(said)) return 'rider'
  // Keeps "which tire pressure" from being read as a suspicion of the tires. The pattern knows
  // lower case only, so the message must be in lower case.
  if (ofValues.test(said)) return undefined
  // Where both would match, the tires win over the rider's own idea.
  return ofTires.test(said) ? 'tires' : ofIdea.test(said) ? 'idea' : undefined
}

/** Whether it is the rider or the setup, and how he finds out; undefined if it is hardly ever the rider. */
export const riderOrSetup = ({ cause }: Symptom, skill: Skill | undefined, { say }: Formatter) =>
  cause ? say(cause) : skill && say(texts.rider, { drill: say(drillTexts[skill]) })

/**
 * The remedy goes along as the next step unless the riding may be to blame: then the drill or the
 * symptom's own text stands alone, so that the rider first finds out which it is.
 */
export function causeOfProblem(
  symptom: Symptom,
  { setup, notes, cause }: { setup: Setup; notes: RiderNote[]; cause: Cause },
  formatter: Formatter,
): Answer {
  const { say } = formatter
  const remedy = remedyFor(symptom, notes, setup, formatter)
  // Past this line the cause is 'rider'; 'tires' and 'idea' are answered here, both with the
  // remedy.
  if (cause !== 'rider') return { head: say(texts[cause]), next: remedy }
  // The symptom's own cause text comes first, then the drill for its skill. With neither there is
  // no head, and the reply below puts it down to the setup.
  const head = riderOrSetup(symptom, symptom.skill, formatter)
  return head ? { head } : { head: say(texts.setup), next: remedy }
}
