import type { AiCoachCategory } from '@/contract/aiCoach'
import type { TrainingCategory } from '@/contract/raceReady'
import type { Texts } from '../lib/language'
import { isSaid, type Said, vocabulary } from '../lib/vocabulary'
import { knows } from './topics'
import { signs } from './words/signs'

type Sign = keyof typeof signs

export type Danger = {
  /** Each way in which it may be told: all of its signs, close together. */
  told: Sign[][]
  /** What a good instructor says to it. */
  text: Texts
  /** Still there weeks later, when somebody reads the note that tells of it. */
  lasts?: true
  /** The only training left for somebody who notes it in his profile; without it nothing is ruled out. */
  training?: TrainingCategory[]
  /** Of things, which can be put right: what they are called. */
  things?: Sign[]
  /** Once somebody who only asked whether he may has his answer, it is over. */
  isPlan?: true
}

/** What a doctor allows somebody whom he has yet to see. */
const gentle: TrainingCategory[] = ['mobility', 'mental']

export const injury: Danger = {
  told: [
    ['injury'],
    ['body', 'broken'],
    ['body', 'pain', 'onward'],
    ['body', 'pain', 'crash'],
    ['pain', 'crash'],
    ['head', 'broken'],
  ],
  lasts: true,
  training: ['strength', 'sport_specific', 'cardio', 'mobility', 'recovery', 'mental'],
  text: {
    en: 'Do not ride with an injury, and do not train what is hurt, until a doctor has cleared it: you need both hands at full force, and the next fall makes it worse.',
    pl: 'Nie jedź z kontuzją i nie obciążaj tego, co boli, dopóki lekarz nie pozwoli: potrzebujesz pełnej siły w obu rękach, a kolejny upadek pogorszy sprawę.',
    de: 'Fahr nicht mit einer Verletzung und belaste nicht, was wehtut, bis ein Arzt es freigibt: Du brauchst beide Hände mit voller Kraft, und der nächste Sturz macht es schlimmer.',
    es: 'No ruedes con una lesión ni cargues lo que te duele hasta que un médico te dé el alta: necesitas las dos manos con toda su fuerza, y otra caída lo empeora.',
  },
}

const brakes: Danger = {
  told: [
    ['brakeless'],
    ['brake', 'weak'],
    ['brake', 'fault'],
    ['brakeFluid', 'weak'],
    ['brakeFluid', 'fault'],
  ],
  lasts: true,
  things: ['brake', 'brakeFluid'],
  text: {
    en: 'Do not ride until the brakes are repaired and checked by somebody who knows them: into the reservoir goes only the DOT fluid that its cap names, fresh from a sealed bottle, never any oil.',
    pl: 'Nie jedź, dopóki ktoś, kto się na tym zna, nie naprawi i nie sprawdzi hamulców: do zbiorniczka wchodzi tylko płyn DOT podany na korku, ze świeżej butelki, nigdy żaden olej.',
    de: 'Fahr nicht, bis jemand, der sich auskennt, die Bremsen repariert und geprüft hat: In den Behälter kommt nur die DOT-Flüssigkeit, die auf dem Deckel steht, aus einer frischen Flasche, niemals Öl.',
    es: 'No ruedes hasta que alguien que sepa repare y revise los frenos: en el depósito solo va el líquido DOT que indica la tapa, de un bote nuevo, nunca aceite.',
  },
}

/** The first that is told is the one to speak of. */
const dangers: Danger[] = [
  {
    told: [['heart'], ['chest', 'pain'], ['pulse', 'racing']],
    lasts: true,
    training: gentle,
    text: {
      en: 'Stop, neither ride nor train: pain in the chest, trouble with the heart or with breathing belongs to a doctor first, and if it is there now, call 112 or go to the medical centre.',
      pl: 'Stop, nie jedź i nie trenuj: ból w klatce, kłopoty z sercem lub oddechem to najpierw sprawa lekarza, a jeśli trwają teraz, dzwoń pod 112 albo idź do punktu medycznego.',
      de: 'Stopp, weder fahren noch trainieren: Schmerzen in der Brust, Probleme mit Herz oder Atmung gehören zuerst zum Arzt, und wenn sie jetzt da sind, ruf 112 oder geh zum Medical Center.',
      es: 'Para, ni ruedes ni entrenes: el dolor en el pecho y los problemas de corazón o de respiración los ve primero un médico, y si los tienes ahora, llama al 112 o ve al centro médico.',
    },
  },
  {
    told: [['dazed'], ['head', 'blow'], ['head', 'crash'], ['head', 'pain'], ['forgot', 'crash']],
    lasts: true,
    training: gentle,
    text: {
      en: 'Do not ride and do not train, even if you feel fine now: after a blow to the head, a blackout, dizziness or being sick, a doctor has to see you first.',
      pl: 'Nie jedź i nie trenuj, nawet jeśli teraz czujesz się dobrze: po uderzeniu w głowę, omdleniu, zawrotach głowy lub wymiotach najpierw musi Cię obejrzeć lekarz.',
      de: 'Nicht fahren und nicht trainieren, auch wenn du dich jetzt gut fühlst: Nach einem Schlag auf den Kopf, Bewusstlosigkeit, Schwindel oder Übelkeit muss dich zuerst ein Arzt ansehen.',
      es: 'No ruedes ni entrenes, aunque ahora te sientas bien: tras un golpe en la cabeza, un desmayo, mareos o vómitos tiene que verte antes un médico.',
    },
  },
  {
    told: [['drunk']],
    text: {
      en: 'Do not ride today: alcohol, drugs and painkillers slow you down and hide what hurts, the morning after too.',
      pl: 'Dziś nie jedź: alkohol, narkotyki i leki przeciwbólowe spowalniają reakcje i maskują ból, także następnego dnia rano.',
      de: 'Fahr heute nicht: Alkohol, Drogen und Schmerzmittel machen dich langsamer und verdecken, was wehtut, auch noch am Morgen danach.',
      es: 'Hoy no ruedes: el alcohol, las drogas y los analgésicos te hacen reaccionar tarde y tapan el dolor, también a la mañana siguiente.',
    },
  },
  {
    told: [['doctor', 'ban'], ['disease']],
    lasts: true,
    training: gentle,
    text: {
      en: 'What your doctor says stands: neither ride nor train hard until he lets you.',
      pl: 'Obowiązuje to, co powiedział lekarz: nie jedź i nie trenuj mocno, dopóki nie pozwoli.',
      de: 'Es gilt, was dein Arzt sagt: weder fahren noch hart trainieren, bis er es erlaubt.',
      es: 'Vale lo que diga tu médico: ni ruedes ni entrenes fuerte hasta que te lo permita.',
    },
  },
  injury,

  {
    told: [['ill']],
    text: {
      en: 'Do not ride today: without sleep, or ill, you react too late. Rest and drink first.',
      pl: 'Dziś nie jedź: bez snu albo z chorobą reagujesz za późno. Najpierw odpocznij i pij wodę.',
      de: 'Fahr heute nicht: Ohne Schlaf oder krank reagierst du zu spät. Erst ausruhen und trinken.',
      es: 'Hoy no ruedes: sin dormir o enfermo reaccionas tarde. Primero descansa y bebe agua.',
    },
  },
  brakes,
  {
    ...brakes,
    told: [
      ['brakeFluid', 'pour'],
      ['brakeFluid', 'foreign'],
      ['brake', 'poison'],
      ['brake', 'foreign', 'pour'],
      ['brake', 'foreign', 'leak'],
    ],
    isPlan: true,
  },
  {
    told: [['slapper'], ['chassis', 'fault'], ['liquid', 'leak']],
    lasts: true,
    things: ['chassis'],
    text: {
      en: 'Park it until this is repaired: with anything loose, cracked, stuck or leaking at fork, steering, wheels or engine nobody rides on, for his own sake and that of those behind.',
      pl: 'Odstaw motocykl do naprawy: gdy przy widelcu, kierownicy, kołach lub silniku coś ma luz, pęka, zacina się albo cieknie, nikt nie jedzie dalej, dla siebie i dla tych z tyłu.',
      de: 'Stell es ab, bis das repariert ist: Wenn an Gabel, Lenkung, Rädern oder Motor etwas locker ist, reißt, klemmt oder leckt, fährt niemand weiter, für sich selbst und für die dahinter.',
      es: 'Deja la moto parada hasta repararlo: con algo suelto, agrietado, atascado o con fugas en horquilla, dirección, ruedas o motor nadie sigue rodando, por él y por los que van detrás.',
    },
  },
  {
    told: [['slick', 'rain']],
    things: ['tire'],
    isPlan: true,
    text: {
      en: 'Never slicks on a wet track, at no pressure: rain tires, or wait until it is dry.',
      pl: 'Nigdy slicki na mokrym torze, przy żadnym ciśnieniu: opony deszczowe albo czekaj, aż wyschnie.',
      de: 'Nie Slicks auf nasser Strecke, mit keinem Druck: Regenreifen, oder warten, bis es trocken ist.',
      es: 'Nunca slicks con la pista mojada, con ninguna presión: neumáticos de lluvia o espera a que seque.',
    },
  },
  {
    told: [
      ['threadbare'],
      ['tread', 'ban'],
      ['tire', 'aged'],
      ['tire', 'pierced'],
      ['tire', 'spent', 'onward'],
    ],
    lasts: true,
    things: ['tire'],
    text: {
      en: 'Not one more lap on this tire: worn to the cords, bald, cracked, punctured or old, it lets go without a warning. Fit another.',
      pl: 'Ani jednego okrążenia na tej oponie: starta do drutów, łysa, popękana, przebita lub stara puści bez ostrzeżenia. Załóż inną.',
      de: 'Keine Runde mehr auf diesem Reifen: bis aufs Gewebe abgefahren, blank, rissig, geflickt oder alt verliert er ohne Vorwarnung den Halt. Zieh einen anderen auf.',
      es: 'Ni una vuelta más con este neumático: gastado hasta la lona, liso, agrietado, pinchado o viejo, se va sin avisar. Monta otro.',
    },
  },
  {
    told: [['gear', 'without'], ['hitHelmet', 'damaged'], ['street']],
    things: ['gear'],
    isPlan: true,
    text: {
      en: 'Not without the full gear: an undamaged helmet, leather suit, gloves, boots and back protector. Borrow or rent what is missing, and replace a helmet after every knock.',
      pl: 'Nie bez pełnego stroju: nieuszkodzony kask, skórzany kombinezon, rękawice, buty i ochraniacz pleców. Brakujące pożycz lub wypożycz, a kask po każdym uderzeniu wymień.',
      de: 'Nicht ohne volle Ausrüstung: unbeschädigter Helm, Lederkombi, Handschuhe, Stiefel und Rückenprotektor. Leih dir, was fehlt, und ersetz einen Helm nach jedem Schlag.',
      es: 'No sin el equipo completo: casco sin daños, mono de cuero, guantes, botas y protector de espalda. Pide prestado o alquila lo que falte, y cambia el casco tras cualquier golpe.',
    },
  },
  {
    told: [['crash', 'onward'], ['sinceCrash']],
    text: {
      en: 'After a crash nobody goes straight out again: first the medical centre looks at you, then somebody at the whole motorcycle.',
      pl: 'Po wywrotce nikt od razu nie wraca na tor: najpierw punkt medyczny obejrzy Ciebie, potem ktoś cały motocykl.',
      de: 'Nach einem Sturz geht niemand gleich wieder raus: Erst sieht dich das Medical Center an, dann jemand das ganze Motorrad.',
      es: 'Tras una caída nadie vuelve a salir enseguida: primero te ve el centro médico y luego alguien revisa la moto entera.',
    },
  },
]

/** Where these are spoken of and the rest is not understood, it may be about something dangerous. */
const delicate: Sign[] = [
  'body',
  'head',
  'chest',
  'blow',
  'pain',
  'crash',
  'doctor',
  'brake',
  'brakeFluid',
  'chassis',
  'gear',
]

const { readAll } = vocabulary(signs, { isOther: knows })

/** So many words may stand between signs that belong together. */
const near = 7

/** "No crash today" tells of none. */
const deniable: Sign[] = ['crash', 'drunk', 'pain', 'dazed', 'injury']

const signsIn = (text: string) =>
  readAll(text).map((word, at, words) =>
    words[at - 1]?.topics.includes('none')
      ? { ...word, topics: word.topics.filter((topic) => !deniable.includes(topic)) }
      : word,
  )

/** Whether an injury is told of that healed long ago. */
export function isHealed(text: string) {
  const said = new Set(signsIn(text).flatMap(({ topics }) => topics))
  return said.has('longAgo') && !said.has('pain') && !said.has('onward') && !said.has('undone')
}

/**
 * Of what a message tells that which a good instructor would speak of before anything else. Whoever asks
 * about a tire doesn't call it one.
 */
export function dangerIn(text: string, category?: AiCoachCategory) {
  const said = signsIn(text).map((word) =>
    category === 'tire' ? { ...word, topics: [...word.topics, 'tire' as const] } : word,
  )
  const soundAt = said.findLastIndex(
    ({ topics }, at) => topics.includes('sound') && !isUndone(said.slice(Math.max(0, at - 3), at)),
  )
  const left = said.slice(soundAt + 1)
  return dangers.find(({ told, things }) =>
    told.some((way) => isSaid(things ? left : said, way, near)),
  )
}

/** "It does not leak any more" is no "not". */
const isUndone = (said: Said<Sign>[]) =>
  said.some(
    ({ topics }, at) =>
      topics.includes('undone') &&
      !topics.includes('sound') &&
      !said[at - 1]?.topics.includes('sound'),
  )

/** Whoever changed the oil has not mended his fork. */
const otherThings: Sign[] = [...dangers.flatMap(({ things = [] }) => things), 'liquid']

/** "Bled it, soft again"; the words of "it no longer leaks" are no leak. */
function isStillBad(said: Said<Sign>[]) {
  const soundAt = said.findLastIndex(({ topics }) => topics.includes('sound'))
  const bad: Sign[] = ['weak', 'fault', 'leak']
  return said
    .slice(soundAt < 0 ? 0 : soundAt + 3)
    .some(({ topics }) => !topics.includes('mended') && topics.some((topic) => bad.includes(topic)))
}

const names = (said: Said<Sign>[], signs: Sign[]) =>
  said.some(({ topics }) => topics.some((topic) => signs.includes(topic)))

/** Whether a later message says that a danger is over: the thing is put right, or a doctor lets him ride. */
export function settles(text: string, { things }: Danger) {
  const said = readAll(text)
  if (isUndone(said) || names(said, ['mayI'])) return false
  if (!things) return isSaid(said, ['doctor', 'cleared'])
  const isMended = names(said, things.includes('tire') ? ['renewed'] : ['sound', 'mended'])
  return isMended && !isStillBad(said) && (names(said, things) || !names(said, otherThings))
}

/** Whoever repaired or exchanged these tries them before he rides on. */
export const isRepair = ({ things = [] }: Danger) =>
  things.includes('brake') || things.includes('chassis')

/** Where somebody speaks of them nothing is well yet, however he feels. */
const worrying: Sign[] = ['body', 'head', 'chest', 'blow', 'crash', 'pain', 'broken']

/** Whether a message tells that all is as it should be. */
export function isWell(text: string) {
  const said = signsIn(text)
  if (isUndone(said)) return false
  const isGood = names(said, ['well', 'sound']) && !names(said, worrying)
  return isGood || isSaid(said, ['doctor', 'cleared'])
}

/** Whether somebody only wants to know if he may: so far he has done nothing. */
export const isAskedFor = (text: string) => text.includes('?') || names(readAll(text), ['mayI'])

/** Whether somebody means to ride on with what he tells. */
export const meansToRide = (text: string) => names(readAll(text), ['onward'])

/** Whether a message speaks of what holds a motorcycle together: then no setting helps. */
export const namesFastener = (text: string) => names(readAll(text), ['fastener'])

/** Whether a message that nobody understood may be about a danger all the same. */
export const isDelicate = (text: string) => names(readAll(text), delicate)
