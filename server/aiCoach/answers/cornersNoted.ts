/** Finds the corners for which the rider noted something: "for which one did I write down to brake later?" */

import type { CornerNote } from '@/contract/tracks'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { type Part, partsOf, type Topic, topicsIn } from '../questions/topics'
import { cornerText } from './answerParts'
import { notedCorners, notesWithCorners } from './cornerAnswers'
import { crashes, tellsOfCrash } from './crashAnswers'
import type { FigureAnswering } from './figureAnswers'
import { symptomIn } from './handling'

const texts = {
  noneOfThem: {
    en: '{track}: none of your notes on a corner says that.',
    pl: '{track}: żadna z Twoich notatek o zakrętach tego nie mówi.',
    de: '{track}: Das steht in keiner deiner Notizen zu einer Kurve.',
    es: '{track}: ninguna de tus notas sobre una curva dice eso.',
  },
} satisfies Record<string, Texts>

const noted =
  '(notes?|noted|wrote|write|written|jotted|notier\\w*|notiz\\w*|aufgeschrieben|(za|od)?notowa\\w*|notat\\w*|zapis(yw)?a\\w*|anot(?!her)\\w*|apunt\\w*|notas?|dije (yo )?que|i (say|said) (that )?i|ich gesagt|(powiedzial|mowil)[ea]m ze)'
const anyNoted = new RegExp(`\\b${noted}\\b`)
const or = /\b(?:or|oder|albo|lub|o)\b/

/** "In which corner did I crash or note something?" asks for both, "did I crash, by my notes?" doesn't. */
export function asksCrashOrNote(said: ReadonlySet<Topic>, text: string) {
  const sides = text.split(or)
  const isOnly = (side: string, isCrash: boolean) =>
    tellsOfCrash(side) === isCrash && anyNoted.test(side) !== isCrash
  return (
    said.has('corner') &&
    sides.some((side) => isOnly(side, true)) &&
    sides.some((side) => isOnly(side, false))
  )
}

export const crashOrNote: FigureAnswering = async (records, formatter, scope) => {
  const id = scope.place?.id ?? ''
  const crash = await crashes(records, formatter, scope)
  const [first, ...others] = notesWithCorners(records, formatter, id, (note) => !tellsOfCrash(note))
  const isOnlyTold = !!first && !records.cornerNotes(id).length
  const notes = isOnlyTold
    ? { head: first, facts: others }
    : await notedCorners(records, formatter, { id, corners: [], text: '' })
  return { ...crash, also: [notes] }
}

/** "For which corner did I write down …?" */
export const asksWhereNoted = (said: ReadonlySet<Topic>, text: string) =>
  said.has('corner') && (said.has('which') || said.has('where')) && anyNoted.test(text)

/** In notes, as in questions, these turn what is said of a thing into its opposite. */
const directions = [
  /\b(later|spater|pozniej|mas tarde)\b/,
  /\b(earlier|sooner|fruher|wczesniej|antes)\b/,
  /\b(too (early|soon)|zu fruh|za wczesnie|(demasiado|muy) (pronto|temprano))\b/,
  /\b(too late|zu spat|za pozno|(demasiado|muy) tarde)\b/,
  /\b(harder|more|harter|starker|mehr|mocniej|wiecej|mas (fuerte|duro))\b/,
  /\b(softer|less|weicher|weniger|lzej|mniej|menos|mas suave)\b/,
]

const besideThings: Topic[] = [
  'corner',
  'note',
  'rode',
  'track',
  'own',
  'part',
  'brakes',
  'gearing',
]

/** What a note may be about, as in "in the wet". */
const ofNotes: Part[] = ['thing', 'weather', 'heat']

/** A corner's note in parts: that on the braking point is about braking, whatever its words are. */
const partsOfNote = ({ brakeMarker, cornerEntry, apex, cornerExit, notes }: CornerNote) =>
  [brakeMarker && `brake ${brakeMarker}`, cornerEntry, apex, cornerExit, notes].flatMap(
    (part) => part ?? [],
  )

/** "The one that I keep getting wrong" */
const trouble = anyOf([
  '(cock|mess|muck|screw|stuff|fuck|bugger)(s|ed|ing)? (\\w+ )?up|(get|getting|got|go|going) (\\w+ )?wrong|struggl\\w*|botch\\w*|(trouble|problems?)( with)?',
  'verhau\\w*|vermassel\\w*|versau\\w*|vergeig\\w*|verbock\\w*|verpatz\\w*|(probleme?|muhe)( mit)?',
  'zawalam|knoce|partacze|chrzanie|spieprz\\w*|schrzan\\w*|problem\\w*|klopot\\w*',
  'la (cago|lio|fastidio|pifio)|fall(o|ar|ando)|cag(o|ando\\w*)|problemas?|se me (atraganta|resiste)',
])

/** "Which corner must I improve most, by my notes?" */
const improving = anyOf([
  'improv\\w*|work on|working on|get better|look out for|watch',
  'verbesser\\w*|besser (machen|werden|fahren)|arbeiten|achten',
  'popraw\\w*|pracowac|popracowac|uwazac|skupic',
  'mejorar|trabajar|fijar(me|se)?|corregir',
])

/** "Where did I say that I must take care?" */
const takingCare = anyOf([
  '(be|more|most|extra) careful|(take|taking) (\\w+ )?care|watch (out|it|myself)|look out|beware',
  'aufpass\\w*|aufzupassen|vorsichtig\\w*|vorsicht|acht (geben|gebe)|in acht',
  'uwaza\\w*|pilnowa\\w*|ostrozn\\w*',
  'cuidado|ojo|atent[oa]|vigilar(me)?',
])
/** What a note warns of in so many words. */
const warning = anyOf([
  'never|careful|beware|danger\\w*|slippery',
  'niemals|nie|vorsicht\\w*|aufpassen|gefahrlich|rutschig',
  'nigdy|uwaga|ostroznie|niebezpieczn\\w*|slisk\\w*',
  'nunca|cuidado|ojo|peligros\\w*|resbala\\w*',
])

/** The notes that tell of a problem come first, and before them those of the one that is asked about. */
const troublesNoted =
  (asked: ReturnType<typeof symptomIn>): FigureAnswering =>
  async (records, formatter, { place }) => {
    const id = place?.id ?? ''
    const notesOn = (isMeant: (symptom: ReturnType<typeof symptomIn>) => boolean) =>
      records
        .cornerNotes(id)
        .filter((note) => partsOfNote(note).some((part) => isMeant(symptomIn(part))))
        .map((note) => cornerText(note, note.cornerNumber, formatter))
    const warnings = records
      .cornerNotes(id)
      .filter((note) => partsOfNote(note).some((part) => warning.test(plain(part))))
      .map((note) => cornerText(note, note.cornerNumber, formatter))
    const troubles = [...new Set([...notesOn((symptom) => !!symptom), ...warnings])]
    const [first] = asked ? notesOn((symptom) => symptom === asked) : troubles
    const onRides = notesWithCorners(records, formatter, id, (note) => !!symptomIn(note))
    const all = await notedCorners(records, formatter, { id, corners: [], text: '' })
    if (!first && !(asked && all.facts?.length)) return all
    const facts = [...onRides, ...troubles, ...(all.facts ?? [])].filter((fact) => fact !== first)
    return {
      head:
        first?.replaceAll('**', '') ??
        formatter.say(texts.noneOfThem, { track: place?.name ?? '' }),
      facts: [...new Set(facts)],
    }
  }

/** "In which corner must I take most care? I wrote something down." */
export const cornersToWatch = (said: ReadonlySet<Topic>, text: string) =>
  said.has('corner') &&
  (said.has('which') || said.has('where')) &&
  (takingCare.test(text) || (improving.test(text) && anyNoted.test(text)))
    ? troublesNoted(undefined)
    : undefined

/** Nothing if the question doesn't say what was noted. */
export function cornersNoted(said: ReadonlySet<Topic>, text: string): FigureAnswering | undefined {
  const things = [...said].filter(
    (topic) =>
      !besideThings.includes(topic) && partsOf([topic]).some((part) => ofNotes.includes(part)),
  )
  const ways = directions.filter((way) => way.test(text))
  const symptom = symptomIn(text)
  if (symptom && !ways.length) return troublesNoted(symptom)
  if (!things.length && !ways.length)
    return takingCare.test(text) || trouble.test(text) ? troublesNoted(undefined) : undefined
  // "that I turn in too early" names nothing else
  const isAbout = (note: string) =>
    !things.length || things.some((topic) => topicsIn(note).has(topic))
  const isMeant = (note: string) => isAbout(note) && ways.every((way) => way.test(plain(note)))
  return (records, formatter, { place }) => {
    const trackId = place?.id ?? ''
    const own = records.cornerNotes(trackId)
    const toText = (note: CornerNote) => cornerText(note, note.cornerNumber, formatter)
    const near = own.filter((note) => partsOfNote(note).some(isAbout))
    const [first, ...others] = [
      ...own.filter((note) => partsOfNote(note).some(isMeant)).map(toText),
      ...notesWithCorners(records, formatter, trackId, isMeant),
    ]
    return first
      ? { head: first.replaceAll('**', ''), facts: others }
      : {
          head: formatter.say(texts.noneOfThem, { track: place?.name ?? '' }),
          facts: (near.length ? near : own).map(toText),
        }
  }
}

const gears = [
  '1st|first|erste[nr]?|jedyn\\w+|pierwsz\\w+|primera',
  '2nd|second|zweite[nr]?|dwoj\\w+|drugi\\w*|segunda',
  '3rd|third|dritte[nr]?|troj\\w+|trzeci\\w*|tercera',
  '4th|fourth|vierte[nr]?|czwor\\w+|czwart\\w+|cuarta',
  '5th|fifth|funfte[nr]?|piat\\w+|quinta',
  '6th|sixth|sechste[nr]?|szost\\w+|sexta',
]

/** "In which corner did I say that I'm in second?" */
export const cornersInGear =
  (asked: string): FigureAnswering =>
  async (records, formatter, { place }) => {
    const id = place?.id ?? ''
    const gear = gears.find((names) => anyOf([names]).test(asked)) ?? asked
    const isMeant = anyOf([
      `(?:in|im|en|na|w) (?:${gear})(?! (?:half|part|halfte|teil|polow\\w+|czesc\\w*|mitad|parte))`,
      `(?:${gear}) (?:gear|gang|bieg\\w*|marcha)`,
      `(?:gear|gang|bieg|marcha) ${gears.indexOf(gear) + 1}`,
    ])
    const all = await notedCorners(records, formatter, { id, corners: [], text: '' })
    const [first, ...others] = [
      ...records
        .cornerNotes(id)
        .filter((note) => partsOfNote(note).some((part) => isMeant.test(plain(part))))
        .map((note) => cornerText(note, note.cornerNumber, formatter)),
      ...notesWithCorners(records, formatter, id, (note) => isMeant.test(plain(note))),
    ]
    if (first) return { head: first.replaceAll('**', ''), facts: others }
    return all.facts?.length
      ? { head: formatter.say(texts.noneOfThem, { track: place?.name ?? '' }), facts: all.facts }
      : all
  }
