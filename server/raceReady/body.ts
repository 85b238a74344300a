import { vocabulary } from '../lib/vocabulary'
import { plain } from '../lib/plainText'

/** From knee to ankle, all that an exercise can load. */
export type BodyPart = 'knee' | 'hip' | 'ankle' | 'back' | 'neck' | 'shoulder' | 'elbow' | 'wrist'

export const leg: BodyPart[] = ['knee', 'hip', 'ankle']
export const arm: BodyPart[] = ['shoulder', 'elbow', 'wrist']
export const everyJoint: BodyPart[] = [...leg, 'back', 'neck', ...arm]

/** How riders name a place, and every joint that has to be spared for it. */
const places = {
  knee: 'knee*, kneecap, patella*, menisc*, menisk*, acl, kolan*, rzepk*, lakotk*, knie*, kreuzband*, rodilla*, rotula',
  hip: 'hip, hips, groin*, pelvis, biodr*, biodro, biodra, bioder, pachwin*, miednic*, huft*, leiste*, becken, cadera*, ingle*, pelvis',
  ankle:
    'ankle*, foot, feet, heel*, toe, toes, achilles*, kostk*, kostce, stopa, stope, stopy, stopie, pieta, piecie, palec u nogi, knochel*, sprunggelenk*, fuss, fusse, fussgelenk*, ferse*, zeh, zehe*, tobillo*, pie, pies, talon*',
  back: 'back, lower back, backache*, spine, spinal, lumbar*, tailbone, sciatic*, slipped disc, disc herniation, herniated disc, plec*, kregoslup*, ledzwi*, krzyz, krzyzu, rwa kulszowa, dysk, rucken*, wirbelsaule*, kreuz, bandscheibe*, hexenschuss, ischias, steissbein, espalda*, lumbago, columna, ciatica, hernia discal',
  neck: 'neck*, whiplash, kark*, szyj*, szyi, nacken*, hals, halswirbel*, schleudertrauma, cuello*, cervical*, nuca, latigazo',
  shoulder:
    'shoulder*, rotator cuff, bark, barku, barki, barkiem, barkow, barku, schulter*, rotatorenmanschette, hombro*, manguito rotador',
  elbow: 'elbow*, lokiec, lokc*, lokiet*, ellbogen*, ellenbogen*, codo, codos',
  wrist:
    'wrist*, hand, hands, thumb*, finger*, carpal tunnel, nadgarst*, dlon, dloni*, reka, reke, rece, rak, kciuk*, palec, palce, palca, handgelenk*, hande, daumen*, muneca*, mano, manos, pulgar*, dedo, dedos',
  leg: 'leg, legs, thigh*, hamstring*, quad, quads, glute*, calf, calves, shin*, noga, nogi, noge, nog, udo, uda, lydk*, lydce, piszczel*, bein, beine, beinen, oberschenkel*, wade, waden, schienbein*, pierna*, muslo*, gemelo*, pantorrilla*, espinilla*',
  arm: 'arm, arms, forearm*, bicep*, tricep*, ramie, ramion*, ramienia, przedrami*, arme, armen, unterarm*, oberarm*, bizeps, trizeps, brazo*, antebrazo*',
  collarbone: 'collarbone*, collar bone, clavicle*, obojczyk*, schlusselbein*, clavicula*',
  ribs: 'rib, ribs, zebro, zebra, zeber, rippe*, costilla*',
}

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

const bodily = (text: string) => plain(text).replace(elsewhere, ' ')

export const partsIn = (text: string) => [
  ...new Set([...placesIn(bodily(text))].flatMap((place) => jointsAt[place])),
]

const { topicsIn: signsIn } = vocabulary({
  /** Said of nothing but a body. */
  hurts:
    'hurts, hurt, hurting, ache, aches, aching, sore, painful, swollen, sprain*, dislocat*, fractur*, concuss*, boli, bola, bolal*, bolec, bolesn*, obolal*, spuchn*, skrecil*, skrecon*, zwichn*, schmerzt, schmerzen in, schmerzend*, weh, wehtut, wehtun, wehgetan, geschwollen*, verstaucht*, verletzt, gezerrt, duele, duelen, dolia, doler, doliendo, dolorid*, hinchad*, torcedura*, esguince*, lesionad*, me lesion*, me hice dano',
  /** Things that one can have, or want to prevent. */
  pain: 'pain, pains, bad back, stiff back, back problem*, back trouble, back issue*, back surgery, injury, injuries, injured, bol, bolu, bole, kontuzj*, uraz, urazu, urazy, schmerz, schmerzen, *schmerzen, verletzung*, dolor, dolores, lesion, lesiones',
  /** Trouble of a body only where a part of it is named. */
  trouble:
    'bad, problem, problems, trouble, issue, issues, killing me, broke, broken, surgery, operat*, torn, tore, twisted, pulled, stiff, bruis*, strained, strain, crashed, numb, tingl*, pinched, inflam*, tendinitis, tendonitis, arthritis, dodgy, wrecked, busted, chory, chora, chore, chorego, zlaman*, zlamal*, operac*, operow*, naciagn*, naderw*, zerwan*, sztywn*, dretwi*, stluczon*, stluk*, zapalen*, uszkodz*, kaputt*, *probleme, steif*, gebrochen, operiert, op, gerissen, verdreht, geprellt, taub, eingeklemmt, entzund*, kribbel*, beschwerden, mala, malo, mal de, fatal, problema*, molestia*, molesta*, roto, rota, rotura*, fractura*, operad*, operacion, torcid*, rigid*, contractura*, inflamad*, dormid*, golpe*, tocada, tocado, fastidiad*',
  /** Whoever asks so is well. */
  prevention:
    'prevent*, avoid*, zapobieg*, unika*, uniknac, vorbeug*, beuge, vermeid*, verhinder*, prevenir, prevengo, prevencion, evit*',
  own: 'my, moj*, moich, mnie, mi, mein*, mir',
  /** Words that one slip would make into another. */
  harmless:
    'lesson, lessons, session, sessions, sesion, sesiones, paint, brake*, braking, break, stuff, vorletzt*, letzt*',
})

const alarms =
  /\b(chest|heart) (\w+ )?(pain|hurt|ach)|\b(pain|pressure|tight\w*) in (my|the) chest|concuss|\bhit my head|\bmy head (hurts|aches)|headache|dizz|faint|passed out|can t (feel|breathe|move)|klatce piersiowej|serce (mnie )?boli|boli (mnie )?(serce|glowa)|wstrzas\w* mozgu|uderzyl\w* (sie )?(w )?glow|zawrot|omdla|zemdla|nie czuje (nog|rak|palc)|brustschmerz|(brust|herz|kopf) (\w+ )?(schmerzt|weh|tut)|herzschmerz|kopfschmerz|gehirnerschutter|schwindlig|schwindel|ohnmacht|spure (meine|die|den) \w+ nicht|dolor (de|en el) (pecho|corazon|cabeza)|duele (el pecho|el corazon|la cabeza)|conmocion|mare(o|ado|ada)\b|desmay|no siento (las|los|la|el)/

export type Complaint = {
  /** What must be spared; nothing where the rider did not say where it hurts. */
  parts: BodyPart[]
  /** Nothing to train with, but to have looked at. */
  isAlarming: boolean
}

/** "Does rain hurt my lap times?" */
const figurative =
  /\bhurt(s|ing)? (\w+ )?(lap|time|pace|speed|performance|grip|tire|tyre|engine|bike)\w*/g

/** What a rider says that hurts him, if he says so. In doubt he does. */
export function complaintOf(text: string): Complaint | undefined {
  const said = signsIn(bodily(text).replace(figurative, ' '))
  const parts = partsIn(text)
  const isAlarming = alarms.test(plain(text))
  const isOwn = said.has('own')
  const isPain = said.has('pain') && (!said.has('prevention') || (isOwn && parts.length > 0))
  // a stiff back may be the motorcycle's
  const isTrouble = said.has('trouble') && parts.some((part) => isOwn || part !== 'back')
  return isAlarming || said.has('hurts') || isPain || isTrouble ? { parts, isAlarming } : undefined
}
