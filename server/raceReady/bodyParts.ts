/*
 * Turns free text in four languages into the body parts that training should spare. A text is
 * normalized, stripped of phrases in which a body word means something else, and searched for
 * places; each place found is then mapped to one or more parts. It tells only what is named and
 * not whether it hurts, so that judgement stays with the caller. The cleaned text and the joined
 * word lists are exported as well, for matching other words against the same input.
 */
import { vocabulary } from '../lib/vocabulary'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'

/** The parts of the body that an exercise can load. */
export type BodyPart = 'knee' | 'hip' | 'ankle' | 'back' | 'neck' | 'shoulder' | 'elbow' | 'wrist'

/**
 * Also the entry for the place `leg` in `partsAt`, so a calf or a thigh spares all three joints.
 * It is the same array there, not a copy: sorting or pushing to it would change what `partsIn`
 * returns.
 */
export const leg: BodyPart[] = ['knee', 'hip', 'ankle']
/**
 * Shared with `partsAt` in the same way as `leg`. A named forearm therefore spares the shoulder
 * and the wrist too, not only the elbow.
 */
export const arm: BodyPart[] = ['shoulder', 'elbow', 'wrist']
/**
 * Built by copying `leg` and `arm` when the module loads, so a part added to either in the source
 * arrives here as well. A part that belongs to neither, as back and neck do, must be written in by
 * hand; the type doesn't demand that the list is complete.
 */
export const everyJoint: BodyPart[] = [...leg, 'back', 'neck', ...arm]

/** The words for each place, for `vocabulary`. */
const places = {
  knee: {
    en: 'knee*, kneecap, patella*, menisc*, acl',
    pl: 'kolan*, rzepk*, lakotk*, acl, wiezadlo krzyzowe, wiezadla krzyzowe*',
    de: 'knie*, menisk*, kreuzband*',
    es: 'rodilla*, rotula, menisco*, cruzado, ligamento cruzado',
  },
  hip: {
    en: 'hip, hips, groin*, pelvis',
    pl: 'biodr*, biodro, biodra, bioder, pachwin*, miednic*',
    de: 'huft*, leiste*, becken',
    es: 'cadera*, ingle*, pelvis',
  },
  ankle: {
    en: 'ankle*, foot, feet, heel*, toe, toes, achilles*, plantar fasc*',
    pl: 'kostk*, kostce, stopa, stope, stopy, stopie, pieta, piecie, palec u nogi, rozciegno podeszw*, ostroga, ostrogi, achilles*, stawu skokow*, staw skokow*',
    de: 'knochel*, sprunggelenk*, fuss, fusse, fussgelenk*, ferse*, zeh, zehe*, plantar*, achilles*',
    es: 'tobillo*, pie, pies, talon*, fascitis, aquiles',
  },
  back: {
    en: 'back, lower back, backache*, spine, spinal, lumbar*, tailbone, sciatic*, slipped disc, disc herniation, herniated disc, discopathy, herniated disk, disk herniation, l4, l5, scoliosis, lumbago',
    pl: 'plec*, kregoslup*, ledzwi*, krzyz, krzyzu, rwa kulszowa, dysk, dyskopat*, przepuklina kregoslup*, skolioz*, lumbago, rwe kulszowa, korzonki, korzonk*',
    de: 'rucken*, wirbelsaule*, kreuz, bandscheibe*, hexenschuss, ischias, steissbein, skoliose, lumbago',
    es: 'espalda*, lumbago, columna, ciatica, hernia discal, discopat*, lumbalg*, escoliosis, vertebra*, zona lumbar, lumbares, hernia lumbar',
  },
  neck: {
    en: 'neck*, whiplash',
    pl: 'kark*, szyj*, szyi',
    de: 'nacken*, hals, halswirbel*, schleudertrauma',
    es: 'cuello*, cervical*, nuca, latigazo',
  },
  shoulder: {
    en: 'shoulder*, rotator cuff',
    pl: 'bark, barku, barki, barkiem, barkow',
    de: 'schulter*, rotatorenmanschette',
    es: 'hombro*, manguito rotador',
  },
  elbow: {
    en: 'elbow*, epicondyl*',
    pl: 'lokiec, lokc*, lokiet*, epikondyl*, lokcie',
    de: 'ellbogen*, ellenbogen*, golferarm, tennisarm, mausarm, epikondyl*',
    es: 'codo, codos, epicondil*',
  },
  wrist: {
    en: 'wrist*, hand, hands, thumb*, finger*, carpal tunnel, scaphoid',
    pl: 'nadgarst*, dlon, dloni*, reka, reke, rece, rak, kciuk*, palec, palc*, ciesn*',
    de: 'hand, handgelenk*, hande, daumen*, finger*, karpaltunnel*, kahnbein*',
    es: 'muneca*, mano, manos, pulgar*, dedo, dedos, tunel carpiano, escafoides',
  },
  leg: {
    en: 'leg, legs, thigh*, hamstring*, quad, quads, glute*, calf, calves, shin*',
    pl: 'noga, nogi, noge, nog, udo, uda, lydk*, lydce, piszczel*',
    de: 'bein, beine, beinen, oberschenkel*, wade, waden, schienbein*',
    es: 'pierna*, muslo*, gemelo*, pantorrilla*, espinilla*',
  },
  arm: {
    en: 'arm, arms, forearm*, bicep*, tricep*',
    pl: 'ramie, ramion*, ramienia, przedrami*',
    de: 'arm, arme, armen, unterarm*, oberarm*, bizeps, trizeps',
    es: 'brazo*, antebrazo*',
  },
  collarbone: {
    en: 'collarbone*, collar bone, clavicle*',
    pl: 'obojczyk*',
    de: 'schlusselbein*',
    es: 'clavicula*',
  },
  ribs: { en: 'rib, ribs', pl: 'zebro, zebra, zeber', de: 'rippe*', es: 'costilla*' },
} satisfies Record<string, Texts>

/** The words for all places together. */
export const bodyWords: Texts = {
  en: Object.values(places)
    .map(({ en }) => en)
    .join(),
  pl: Object.values(places)
    .map(({ pl }) => pl)
    .join(),
  de: Object.values(places)
    .map(({ de }) => de)
    .join(),
  es: Object.values(places)
    .map(({ es }) => es)
    .join(),
}

/** The parts to spare when a place hurts. */
const partsAt: Record<keyof typeof places, BodyPart[]> = {
  knee: ['knee'],
  hip: ['hip'],
  ankle: ['ankle'],
  back: ['back'],
  neck: ['neck'],
  shoulder: ['shoulder'],
  elbow: ['elbow'],
  wrist: ['wrist'],
  leg,
  arm,
  collarbone: ['shoulder', 'neck'],
  ribs: ['back', 'neck', 'shoulder', 'hip'],
}

/**
 * The matcher is built once, when the module loads, and gives the keys of `places`, not body
 * parts. `partsIn` does the rest: "knee puck and sore wrist" loses "knee puck", leaves the place
 * wrist and gives one part. "collarbone" and "neck" give shoulder, neck and neck, of which the Set
 * keeps two. The word lists are in lower case and without accents, so text has to go through
 * `bodyText` before it is matched.
 */
const { topicsIn: placesIn } = vocabulary(places)

/**
 * Words of body parts with another meaning, like "back wheel", "come back" and "left-hander". Also
 * "1 problem", a count.
 */
const notBody =
  /\b(at|in|on|from|of|off) the back\b|\bback (end|wheel|tyre|tire|brake|spring|shock|sprocket|to|on|at|in|home|here|there|again)\b|\b(get|got|come|coming|came|go|went|am i|be|am|bring|way) back\b|\b(left|right|second|other) hand(er)?s?\b|\bhand ?(brake|guard)s?\b|\bfoot ?pegs?\b|\bknee (slider|puck|down)s?\b|\bknieschleifer\b|\barm ?pump\b|\b1 (issue|problem)|problema? (nr )?1\b/g

/** Normalizes a text and removes the words in `notBody`. */
export const bodyText = (text: string) => plain(text).replace(notBody, ' ')

/** All parts to spare for the places that a text names. */
export const partsIn = (text: string) => [
  ...new Set([...placesIn(bodyText(text))].flatMap((place) => partsAt[place])),
]
