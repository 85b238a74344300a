/*
 * Finds out from what a rider writes, in four languages, whether something hurts and which joints
 * to spare. Text is first normalized and cleared of phrases that only sound like a body, then
 * matched against two vocabularies: places, which `jointsAt` turns into joints, and signs of pain.
 * `painIn` weighs the signs against the joints, as some words count only beside a body part or a
 * word like "my". Its result has three cases: undefined for no pain, an empty list for pain
 * without a place, and otherwise the joints.
 */
import { vocabulary } from '../lib/vocabulary'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'

/** From knee to ankle, all that an exercise can load. */
export type BodyPart = 'knee' | 'hip' | 'ankle' | 'back' | 'neck' | 'shoulder' | 'elbow' | 'wrist'

export const leg: BodyPart[] = ['knee', 'hip', 'ankle']
export const arm: BodyPart[] = ['shoulder', 'elbow', 'wrist']
/**
 * Holds each member of `BodyPart` once. The compiler accepts a `BodyPart[]` that lacks one, so a
 * new part has to be added here by hand.
 */
export const everyJoint: BodyPart[] = [...leg, 'back', 'neck', ...arm]

/** How riders name a place, and every joint that has to be spared for it. */
const places = {
  knee: {
    en: 'knee*, kneecap, patella*, menisc*, acl',
    pl: 'kolan*, rzepk*, lakotk*',
    de: 'knie*, menisk*, kreuzband*',
    es: 'rodilla*, rotula, menisco*',
  },
  hip: {
    en: 'hip, hips, groin*, pelvis',
    pl: 'biodr*, biodro, biodra, bioder, pachwin*, miednic*',
    de: 'huft*, leiste*, becken',
    es: 'cadera*, ingle*, pelvis',
  },
  ankle: {
    en: 'ankle*, foot, feet, heel*, toe, toes, achilles*',
    pl: 'kostk*, kostce, stopa, stope, stopy, stopie, pieta, piecie, palec u nogi',
    de: 'knochel*, sprunggelenk*, fuss, fusse, fussgelenk*, ferse*, zeh, zehe*',
    es: 'tobillo*, pie, pies, talon*',
  },
  back: {
    en: 'back, lower back, backache*, spine, spinal, lumbar*, tailbone, sciatic*, slipped disc, disc herniation, herniated disc',
    pl: 'plec*, kregoslup*, ledzwi*, krzyz, krzyzu, rwa kulszowa, dysk',
    de: 'rucken*, wirbelsaule*, kreuz, bandscheibe*, hexenschuss, ischias, steissbein',
    es: 'espalda*, lumbago, columna, ciatica, hernia discal',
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
    en: 'elbow*',
    pl: 'lokiec, lokc*, lokiet*',
    de: 'ellbogen*, ellenbogen*',
    es: 'codo, codos',
  },
  wrist: {
    en: 'wrist*, hand, hands, thumb*, finger*, carpal tunnel',
    pl: 'nadgarst*, dlon, dloni*, reka, reke, rece, rak, kciuk*, palec, palc*',
    de: 'hand, handgelenk*, hande, daumen*, finger*',
    es: 'muneca*, mano, manos, pulgar*, dedo, dedos',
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

/** Whatever part of a body is named. */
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

/**
 * Places without a joint of their own spare the joints around them, so ribs give four. The Record
 * type makes a new place fail to compile until it has an entry here. `leg` and `arm` are the
 * exported arrays themselves: changing those in place would change these entries too.
 */
const jointsAt: Record<keyof typeof places, BodyPart[]> = {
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

const { topicsIn: placesIn } = vocabulary(places)

/** The motorcycle has a back too, people come back, and corners have hands. */
const elsewhere =
  /\b(at|in|on|from|of|off) the back\b|\bback (end|wheel|tyre|tire|brake|spring|shock|sprocket|to|on|at|in|home|here|there|again)\b|\b(get|got|come|coming|came|go|went|am i|be|am|bring|way) back\b|\b(left|right|second|other) hand(er)?s?\b|\bhand ?(brake|guard)s?\b|\bfoot ?pegs?\b|\bknee (slider|puck|down)s?\b|\bknieschleifer\b|\barm ?pump\b|\b1 (issue|problem)|problema? (nr )?1\b/g

/**
 * `plain` has to run first, because `elsewhere` is written in lower case, without accents and
 * without the `i` flag. "came back with a sore knee" loses "came back", so that only the knee is
 * left to find.
 */
const bodily = (text: string) => plain(text).replace(elsewhere, ' ')

/**
 * Places can share joints, and the Set keeps each joint once: "knee" and "leg" together give knee,
 * knee, hip and ankle, which becomes three parts. Text that names no place gives an empty list.
 */
export const partsIn = (text: string) => [
  ...new Set([...placesIn(bodily(text))].flatMap((place) => jointsAt[place])),
]

/**
 * The topics differ in how much they prove. `hurts` is enough alone, `pain` can be cancelled by
 * `prevention`, and `trouble` needs a body part beside it. Moving a word to another topic
 * therefore changes when `painIn` answers.
 */
const { topicsIn: signsIn } = vocabulary({
  /** Said of nothing but a body. */
  hurts: {
    en: 'hurts, hurt, hurting, ache, aches, aching, sore, painful, swollen, sprain*, dislocat*, fractur*',
    pl: 'boli, bola, bolal*, bolec, bolesn*, obolal*, spuchn*, skrecil*, skrecon*, zwichn*',
    de: 'schmerzt, schmerzen in, schmerzend*, weh, wehtut, wehtun, wehgetan, geschwollen*, verstaucht*, verletzt, gezerrt',
    es: 'duele, duelen, dolia, doler, doliendo, dolorid*, hinchad*, torcedura*, esguince*, lesionad*, me lesion*, me hice dano',
  },
  /** Things that one can have, or want to prevent. */
  pain: {
    en: 'pain, pains, bad back, stiff back, back problem*, back trouble, back issue*, back surgery, injury, injuries, injured',
    pl: 'bol, bolu, bole, kontuzj*, uraz, urazu, urazy',
    de: 'schmerz, schmerzen, *schmerzen, verletzung*',
    es: 'dolor, dolores, lesion, lesiones',
  },
  /** Trouble of a body only where a part of it is named. */
  trouble: {
    en: 'bad, problem, problems, trouble, issue, issues, killing me, broke, broken, surgery, operat*, torn, tore, twisted, pulled, stiff, bruis*, strained, strain, crashed, numb, tingl*, pinched, inflam*, tendinitis, tendonitis, arthritis, dodgy, wrecked, busted',
    pl: 'problem, problemy, chory, chora, chore, chorego, zlaman*, zlamal*, operac*, operow*, naciagn*, naderw*, zerwan*, sztywn*, dretwi*, stluczon*, stluk*, zapalen*, uszkodz*',
    de: 'problem, *probleme, kaputt*, steif*, gebrochen, operiert, op, gerissen, verdreht, geprellt, taub, eingeklemmt, entzund*, kribbel*, beschwerden',
    es: 'mala, malo, mal, mal de, fatal, problema*, molestia*, molesta*, roto, rota, rotura*, fractura*, operad*, operacion, torcid*, rigid*, contractura*, inflamad*, dormid*, golpe*, tocada, tocado, fastidiad*',
  },
  /** Whoever asks so is well. */
  prevention: {
    en: 'prevent*, avoid*',
    pl: 'zapobieg*, unika*, uniknac',
    de: 'vorbeug*, beuge, vermeid*, verhinder*',
    es: 'prevenir, prevengo, prevencion, evit*',
  },
  own: { en: 'my', pl: 'moj*, moich, mnie', de: 'mein*, mir', es: 'mi' },
  /** Words that one slip would make into another. */
  harmless: {
    en: 'lesson, lessons, session, sessions, paint, brake*, braking, break, stuff',
    pl: 'sesja',
    de: 'vorletzt*, letzt*',
    es: 'sesion, sesiones',
  },
})

/** "Does rain hurt my lap times?", "nobody got hurt", "no pain any more". */
const figurative =
  /\b(no|no more|keine?|ohne|bez|sin) (pains?|schmerzen|bolu|dolor(es)?)\b|\b(nobody|no one|noone|niemand|nikt|nadie) (\w+ ){0,2}(hurt|verletzt|wehgetan|boli|lesionad\w|dano)\b|\bhurt(s|ing)? (\w+ )?(lap|time|pace|speed|performance|grip|tire|tyre|engine|bike)\w*/g

/** What must be spared where a rider says that something hurts; he may not say where. In doubt he does. */
export function painIn(text: string): BodyPart[] | undefined {
  // Figurative phrases are removed for the signs only, while `partsIn` below reads the text with
  // them. "Does rain hurt my lap times?" loses "hurt my lap", and with it both the sign and the
  // "my", so nothing is reported.
  const said = signsIn(bodily(text).replace(figurative, ' '))
  const parts = partsIn(text)
  const isOwn = said.has('own')
  // "how to prevent knee pain" is a question from someone who is well and doesn't count. "how to
  // prevent my knee pain" does, as it has both an own word and a part. Both are needed: "my" alone
  // may belong to something else in the sentence.
  const isPain = said.has('pain') && (!said.has('prevention') || (isOwn && parts.length > 0))
  // a stiff back may be the motorcycle's
  const isTrouble = said.has('trouble') && parts.some((part) => isOwn || part !== 'back')
  // "it hurts" returns an empty list, which is truthy, so callers must compare with undefined to
  // learn whether there is pain. "problem with the back" returns undefined, "problem with my back"
  // returns the back, and "twisted ankle" needs no "my".
  return said.has('hurts') || isPain || isTrouble ? parts : undefined
}
