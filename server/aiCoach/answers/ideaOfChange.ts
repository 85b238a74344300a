/** "Would a softer front help, or make it worse?" after a handling problem: what the rider would change, beside what cures it. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RiderNote } from '../riderNotes'
import { notedRemedy, remedyFor, remedyNoted } from './handling'
import type { Symptom } from './symptoms'

/**
 * Reads from a message which end a rider would make softer or harder, and judges that idea against
 * the cure of the symptom. The words become an end, a way and a kind of setting, which are then
 * compared with the first and second step of the symptom. A remedy from the rider's own notes goes
 * before this comparison, and the note is read by the same parser as the question. Without such a
 * note the verdict is followed by the remedy itself.
 */
const texts = {
  right: {
    en: 'Yes, that is the right way, in small steps.',
    pl: 'Tak, to właściwy kierunek, małymi krokami.',
    de: 'Ja, das geht in die richtige Richtung, in kleinen Schritten.',
    es: 'Sí, ese es el camino, en pasos pequeños.',
  },
  wrong: {
    en: 'Rather worse: this needs the opposite.',
    pl: 'Raczej pogorszy: tu potrzeba czegoś odwrotnego.',
    de: 'Eher schlimmer: Hier braucht es das Gegenteil.',
    es: 'Más bien peor: aquí hace falta lo contrario.',
  },
  later: {
    en: 'It can help, but as the second step. Begin with this.',
    pl: 'To może pomóc, ale dopiero jako drugi krok. Zacznij od tego.',
    de: 'Das kann helfen, aber erst als zweiter Schritt. Fang hiermit an.',
    es: 'Puede ayudar, pero como segundo paso. Empieza por esto.',
  },
  hardly: {
    en: 'It will hardly cure this, and may bring a new problem. Begin with this instead.',
    pl: 'To raczej nie pomoże, a może dodać nowy problem. Zacznij lepiej od tego.',
    de: 'Das hilft hier kaum und kann ein neues Problem bringen. Fang lieber hiermit an.',
    es: 'Eso difícilmente lo arregla y puede traer otro problema. Empieza mejor por esto.',
  },
} satisfies Record<string, Texts>

const front = anyOf([
  'front|forks?',
  'vorne?|gabel|front|vorder\\w*',
  'przod\\w*|przedni\\w*|widel\\w*|lag\\w*',
  'a?delante\\w*|delanter\\w*|horquilla',
])
const rear = anyOf([
  'rear|back|shock',
  'hinten|heck|federbein|hinter\\w*',
  'tyl|tylu|tyln\\w*|amortyzator\\w*',
  'atras|detras|traser\\w*|amortiguador',
])
/**
 * Less damping, less preload and opened clicks all count as softer, so they end up as the one way
 * "open". `harder` mirrors this for "close".
 */
const softer = anyOf([
  'soft(er|en|ening)|(less|lower) (compression|rebound|damping|preload)|(open|back off|take off)\\w*',
  'weicher\\w*|weniger (druckstufe|zugstufe|dampfung|vorspannung)|aufdreh\\w*|aufmach\\w*',
  'mieksz\\w*|miekciej|zmiekcz\\w*|mniej\\w* (tlumieni\\w*|odbici\\w*|dobici\\w*|napieci\\w*)',
  'mas bland\\w*|ablandar\\w*|ablando|menos (compresion|rebote|precarga|hidraulico)|(quit|abr|saqu|sac)\\w+ (\\w+ ){0,3}cli[ck]+s?',
])
const harder = anyOf([
  'stiff(er|en|ening)|harder|firmer|more (compression|rebound|damping|preload)|(add|put|give|close|wind) (\\w+ ){0,4}clicks?',
  'harter\\w*|straffer\\w*|mehr (druckstufe|zugstufe|dampfung|vorspannung)|(geb|mach|dreh)\\w* (\\w+ ){0,4}klicks? (mehr|zu|rein|druckstufe|zugstufe)|zudreh\\w*',
  'twardsz\\w*|twardziej|utwardz\\w*|(wiecej|wieksz\\w*) (tlumieni\\w*|odbici\\w*|dobici\\w*|napieci\\w*)|(dam|dodam|dac|dodac|dokrece|dokrecic) (\\w+ ){0,3}klik\\w*',
  'mas (dur|firme|rigid)\\w*|endurec\\w*|endurezco|mas (compresion|rebote|precarga|hidraulico)|(met|pon|d[oa]y|cierr|ech|sub)\\w* (\\w+ ){0,3}cli[ck]+s?',
])
/**
 * The keys are capitalised as they stand inside setting names such as "frontPreload", because
 * `verdictOn` looks for them there as part of the name.
 */
const kinds = {
  Preload: anyOf(['preload|vorspannung|napieci\\w*|precarga']),
  Rebound: anyOf(['rebound|zugstufe|odbici\\w*|powrot\\w*|rebote']),
  Compression: anyOf(['compression|druckstufe|dobici\\w*|kompresj\\w*|compresion']),
}

/** The end may be left to the problem that it is to cure. */
export type Idea = { end?: 'front' | 'rear'; way: 'open' | 'close'; kind?: keyof typeof kinds }

/** Longer messages tell more than this question. */
const mostWords = 14

/** What a rider would make softer or harder, in plain words. */
export function ideaIn(said: string): Idea | undefined {
  // Fourteen words still pass, fifteen don't. A double space counts as one word more.
  if (said.split(' ').length > mostWords) return undefined
  const ends = [front.test(said), rear.test(said)]
  // With several kinds in one message the first in this order wins: "less rebound and compression"
  // is taken as Rebound.
  const named = (['Preload', 'Rebound', 'Compression'] as const).find((one) =>
    kinds[one].test(said),
  )
  // One end must be meant. "Softer front" gives [true, false] and passes, front and rear together
  // are refused. With no end named, a kind has to be there: "less rebound" passes, a mere "softer"
  // doesn't.
  const isOfOne = ends.includes(true) ? !ends.every(Boolean) : !!named
  // Equal results mean that neither way was said or both were, and neither case tells a direction.
  if (!isOfOne || softer.test(said) === harder.test(said)) return undefined
  return {
    end: ends[0] ? 'front' : ends[1] ? 'rear' : undefined,
    way: softer.test(said) ? 'open' : 'close',
    kind: named,
  }
}

/**
 * Second steps given as a mere string are turned into the "setting way" form that the other second
 * steps get in `verdictOn`. Each such string needs an entry here, since the `!` there hides a
 * missing one from the type check.
 */
const preloads: Record<string, string> = {
  frontPreload: 'frontPreload close',
  rearPreload: 'rearPreload close',
  lessRearPreload: 'rearPreload open',
}

/**
 * Say the cure is frontPreload open and the second step rearPreload close. Front open is then
 * right, front close is wrong, rear close comes later and rear open hardly helps.
 */
function verdictOn({ end, way, kind }: Idea, { setting, way: cure, second, first }: Symptom) {
  const step = typeof second === 'string' ? preloads[second]! : `${second.setting} ${second.way}`
  // An end or kind that the rider left out becomes an empty string, which fits every name. "Softer
  // front" therefore fits any setting of the front.
  const isNamed = (one: string) => one.startsWith(end ?? '') && one.includes(kind ?? '')
  const isSecond = isNamed(step) && step.endsWith(way)
  if (!isNamed(setting)) return isSecond ? texts.later : texts.hardly
  // The second step is checked before calling it wrong: it may turn the same end the other way, as
  // when the cure opens one front setting and the second step closes another.
  if (way !== cure) return isSecond ? texts.later : texts.wrong
  // Even the right setting turned the right way has to wait when the symptom has something to be
  // done first.
  return first ? texts.later : texts.right
}

/** What the rider's own notes say helped comes before any rule. */
export function verdictOnIdea(
  symptom: Symptom,
  { setup, notes, idea }: { setup: Setup; notes: RiderNote[]; idea: Idea },
  formatter: Formatter,
): Answer {
  const noted = notedRemedy(symptom, notes, setup, formatter)
  if (!noted)
    return {
      head: formatter.say(verdictOn(idea, symptom)),
      next: remedyFor(symptom, notes, setup, formatter),
    }
  // The note may give no idea, for instance when it is longer than `ideaIn` accepts or names both
  // ends. `own` is then undefined, `isSame` is false, and the noted remedy is told without a yes
  // before it.
  const own = ideaIn(plain(remedyNoted(symptom, notes)))
  const isSame = own?.way === idea.way && own.kind === idea.kind
  return { head: isSame ? `${formatter.say(texts.right)} ${noted}` : noted }
}
