/** Which sprocket to fit for more drive or more top speed: "I want more out of the corners, which sprocket?" */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { withoutSoThat } from '../questions/soThat'
import { topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { symptomIn } from './handling'

/**
 * Decides from the wording of a message whether the rider needs more drive or more top speed, and
 * answers with the sprockets to fit. The text, run through plain, is tested against word patterns
 * in four languages, and the two directions exclude each other: if both or neither match, there is
 * no result. gearingWanted does this for a fresh question behind several gates, gearingNeeded
 * without them. Either result can go to sprocketsFor, which adds real tooth counts when a setup is
 * given; gearingFor does the same for a setup known by its id.
 */
export const gearingTexts = {
  drive: {
    en: 'For more drive out of the corners: one or two teeth more at the rear, or one less in front, which does as much as about three at the rear.',
    pl: 'Żeby mocniej wychodzić z zakrętów: jeden lub dwa zęby więcej z tyłu albo jeden mniej z przodu, co daje tyle, co około trzy z tyłu.',
    de: 'Für mehr Zug aus der Kurve: hinten ein oder zwei Zähne mehr, oder vorne einen weniger, was so viel bewirkt wie rund drei hinten.',
    es: 'Para más empuje a la salida de las curvas: uno o dos dientes más detrás, o uno menos delante, que equivale a unos tres detrás.',
  },
  speed: {
    en: 'For more top speed: one or two teeth less at the rear, or one more in front, which does as much as about three at the rear.',
    pl: 'Żeby mieć wyższą prędkość maksymalną: jeden lub dwa zęby mniej z tyłu albo jeden więcej z przodu, co daje tyle, co około trzy z tyłu.',
    de: 'Für mehr Spitze: hinten ein oder zwei Zähne weniger, oder vorne einen mehr, was so viel bewirkt wie rund drei hinten.',
    es: 'Para más velocidad punta: uno o dos dientes menos detrás, o uno más delante, que equivale a unos tres detrás.',
  },
  now: {
    en: '“{setup}” has {teeth} teeth, front/rear: that makes {rear} or {front}.',
    pl: '„{setup}” ma zębatki {teeth}, przód/tył: czyli {rear} albo {front}.',
    de: '„{setup}“ hat {teeth} Zähne, vorne/hinten: Das macht {rear} oder {front}.',
    es: '«{setup}» lleva {teeth} dientes, delante/detrás: es decir, {rear} o {front}.',
  },
  limiter: {
    en: 'Then watch the limiter on the longest straight: if you reach it well before the braking point, it was too much. Check the chain slack and the length of the chain.',
    pl: 'Potem zwróć uwagę na odcinkę na najdłuższej prostej: jeśli wchodzi długo przed punktem hamowania, to za dużo. Sprawdź luz i długość łańcucha.',
    de: 'Achte dann auf der längsten Geraden auf den Begrenzer: Erreichst du ihn weit vor dem Bremspunkt, war es zu viel. Prüf Durchhang und Länge der Kette.',
    es: 'Luego fíjate en el corte en la recta más larga: si llegas mucho antes de frenar, te has pasado. Comprueba la holgura y el largo de la cadena.',
  },
  pull: {
    en: 'Then see whether it still pulls out of the slowest corner. Check the chain slack.',
    pl: 'Potem sprawdź, czy nadal dobrze ciągnie z najwolniejszego zakrętu. Sprawdź luz łańcucha.',
    de: 'Schau dann, ob es aus der langsamsten Kurve noch zieht. Prüf den Durchhang der Kette.',
    es: 'Luego mira si aún empuja a la salida de la curva más lenta. Comprueba la holgura de la cadena.',
  },
} satisfies Record<string, Texts>

/**
 * Spelled without accents or apostrophes, since it is tested on what plain returns. A few free
 * words may stand between the comparison and its object, so "more out of the slow corners" matches
 * as well as "more drive".
 */
const moreDrive = anyOf([
  '(more|better|stronger|quicker) (\\w+ ){0,2}(drive|punch|pull|accelerat\\w+|exits?|out of (the )?(\\w+ )?(corners?|turns?|bends?))|(accelerate|pull|drive)s? (\\w+ )?(better|harder|quicker|stronger|more)',
  '(mehr|besser\\w*|starker\\w*) (\\w+ ){0,2}(zug|druck|durchzug|punch|beschleunigung|(aus|ausm) (der |den |m )?(\\w+ )?(kurven?|ecken?))|(besser|starker|schneller) (\\w+ ){0,3}(beschleunig\\w*|raus\\w*|ziehen)',
  '(wiecej|lepsz\\w*|mocniejsz\\w*) (\\w+ ){0,2}(ciag\\w*|przyspieszeni\\w*|wyjsci\\w*|dolu|kopa)|(lepiej|mocniej|szybciej) (\\w+ ){0,2}(wychodzi\\w*|przyspiesza\\w*|ciagn\\w*|(z|na) (zakretu|zakretow|wyjsciu))',
  '(mas|mejor) (\\w+ ){0,2}(salida|empuje|aceleracion|patada|reprise?|bajos|tiron)|(salir|acelerar?|salga|acelere|empuje|tire) (\\w+ )?(mas|mejor)',
])
/** "It has no drive out of slow corners" wants more of it. */
const lacksDrive = anyOf([
  '(no|little|lacks?|lacking|missing|not enough|weak|poor) (\\w+ )?(drive|punch|pull)|(doesn t|doesnt|won t|wont|does not|not) (\\w+ )?(pull|drive|accelerate)',
  '(kein\\w*|zu wenig|kaum|fehlt\\w*) (\\w+ )?(zug|druck|durchzug|punch|vortrieb)|nicht (\\w+ )?(zieht|rauszieht|beschleunigt)|zieht (\\w+ )?nicht',
  '(nie|slabo|kiepsko) (\\w+ )?(ciagnie|przyspiesza)|(brak|malo) (\\w+ )?(ciagu|mocy|kopa)',
  '(no|apenas|poco) (\\w+ )?(tira|empuja|acelera)|(falta|sin|poco|poca) (\\w+ )?(empuje|traccion|fuerza)',
])
/**
 * Counts only together with lacksDrive: a corner alone says nothing about gearing.
 */
const outOfCorners = anyOf([
  '(out of|from|off|exit\\w*) (\\w+ ){0,3}(corners?|turns?|bends?|hairpins?|exits?)',
  '(aus|ausm) (\\w+ ){0,3}(kurven?|ecken?|kehren?)|kurvenausgang',
  '(z|na|po) (\\w+ ){0,2}(zakre\\w*|luk\\w*|wyjsci\\w*)',
  '(salida|salir|saliendo) (\\w+ ){0,3}curvas?',
])
/**
 * A plain wish for more drive is enough, but a complaint needs the corner too: "it won't pull"
 * fails, "it won't pull out of slow corners" passes.
 */
const wantsDrive = (spoken: string) =>
  moreDrive.test(spoken) || (lacksDrive.test(spoken) && outOfCorners.test(spoken))
/**
 * Reaching the limiter counts as a need for speed, because longer gearing is what moves it away.
 * The lookbehinds keep out phrases such as "never on the limiter"; the bare t in the first one is
 * the end of a "don't" whose apostrophe has become a space.
 */
const moreSpeed = anyOf([
  '(more|higher|better) (\\w+ )?(top speed|top end|speed on the straight)|(run|runs|running|ran|hit|hits|hitting) (\\w+ ){0,3}(limiter|out of revs)|(?<!(not|never|t) (\\w+ ){0,3})(on|off|against) the (rev )?limiter',
  '(mehr|hohere) (\\w+ )?(spitze|endgeschwindigkeit|topspeed|hochstgeschwindigkeit|vmax)|(?<!(nicht|nie|kaum) (\\w+ ){0,3})(in (den|dn)|an (den|dn)|im|am) (dreh\\w*)?begrenzer',
  '(wiecej|wyzsz\\w*|wieksz\\w*) (\\w+ )?(predkosc\\w* maksymaln\\w*|vmax|v max)|(?<!nie (do|si)\\w+ )(na|w|do|o) (odci\\w+|limiter\\w*)',
  '(mas) (\\w+ )?(punta|velocidad|velocidad punta)|(?<!(no|nunca) )(llego|toco|da|pega|doy|estoy|voy) (\\w+ ){0,2}(corte|limitador)',
])

/**
 * A wish or question word has to be present, so that a mere remark about sprockets gets no advice.
 */
const wanting = anyOf([
  'want|need|should|what|which|how|for|if|fit|put',
  'will|mocht\\w*|brauch\\w*|soll\\w*|was|welche\\w*|wie|fur|wenn',
  'chce|chcialbym|chcialabym|potrzeb\\w*|powin\\w+|jak\\w*|ktor\\w+|co|zeby',
  'quiero|quisiera|necesito|deberia|que|cual|como|para|si|pongo',
])
/** What is changed on the motorcycle, and not how to ride it. */
const toChange = anyOf([
  '(what|which|anything) (\\w+ ){0,4}(change|alter|adjust|tweak|swap|fit|set)',
  'was (\\w+ ){0,4}(\\w*stell\\w*|\\w*ander\\w*|umbau\\w*|dreh\\w*)',
  'co (\\w+ ){0,3}(zmieni\\w*|ustawi\\w*|przestawi\\w*|(po)?krecic)',
  '(que|q) (\\w+ ){0,3}(cambi\\w*|toco|tocar|ajust\\w*|regul\\w*)',
])

/** "15/47" */
export const teethPair = /(?<![\d.,/])(1[2-9])[/:x-]([345]\d)(?!\d|[.,/]\d)/

/** Whether a message names a sprocket, its teeth or the gearing. */
export const ofGearing = (text: string) => {
  // Topics are read after withoutSoThat, the tooth pair from the whole message. A pair such as
  // 15/47 is enough with no word for gearing: 12 to 19 in front, 30 to 59 at the rear. The
  // lookarounds refuse a number that runs on, so neither 12/30/2024 nor 2.15/47 is taken for
  // teeth.
  const said = topicsIn(withoutSoThat(text))
  return said.has('sprocket') || said.has('gearing') || teethPair.test(text)
}

/**
 * What a question for a sprocket wants of it; a follow-up may leave the sprocket to the question before it, and whoever
 * asks what to change on the motorcycle need not name it.
 */
export function gearingWanted(text: string, last = '') {
  const spoken = plain(text)
  // Three ways in: this message is about gearing, the one before it was, or the rider asks what to
  // change on the motorcycle and names no handling symptom. With a symptom, that last way is
  // closed.
  if (!ofGearing(text) && !ofGearing(last) && !(toChange.test(spoken) && !symptomIn(text)))
    return undefined
  if (!wanting.test(spoken)) return undefined
  // Equal means both or neither. "More drive and more top speed" asks for opposite changes, so it
  // gets no answer here. Past this line exactly one holds, which is why testing for drive alone
  // settles the result.
  if (wantsDrive(spoken) === moreSpeed.test(spoken)) return undefined
  return wantsDrive(spoken) ? 'drive' : 'speed'
}

/** "Shorter or longer, as I hit the limiter?" tells what it needs. */
export function gearingNeeded(text: string) {
  // Has none of the gates of gearingWanted, so the caller must already know that the question is
  // about gearing. Hitting the limiter gives 'speed'; signs of both or of neither give undefined.
  const [drive, speed] = [wantsDrive(plain(text)), moreSpeed.test(plain(text))]
  return drive === speed ? undefined : drive ? 'drive' : 'speed'
}

/** What to fit for more drive or more top speed, with the teeth of a setup if one is meant. */
export function sprocketsFor(
  wanted: 'drive' | 'speed',
  { say }: Formatter,
  sheet: Setup | undefined,
): Answer {
  // The step for the rear sprocket; the front one takes the opposite sign, since a tooth more
  // behind and a tooth less in front both shorten the gearing. From 15/47, drive gives 15/48 or
  // 14/47, and speed gives 15/46 or 16/47.
  const step = wanted === 'drive' ? 1 : -1
  // The empty strings for a missing setup never reach the rider, because the only text that uses
  // them is built when there is a sheet.
  const teeth = (front: number, rear: number) =>
    sheet ? `${sheet.sprocketFront + front}/${sheet.sprocketRear + rear}` : ''
  const known = { teeth: teeth(0, 0), rear: teeth(0, step), front: teeth(-step, 0) }
  // Without a setup the one entry in facts is undefined and the advice stays general. The next
  // step checks what the change costs: shorter gearing meets the limiter sooner, longer gearing
  // pulls less out of the slowest corner.
  return {
    head: say(gearingTexts[wanted]),
    facts: [sheet && say(gearingTexts.now, { setup: sheet.name, ...known })],
    next: say(wanted === 'drive' ? gearingTexts.limiter : gearingTexts.pull),
    isGeneral: true,
  }
}

/**
 * Takes the direction first and gives back a function that finds the setup by id when the question
 * is answered. An id that matches no setup still gives the advice, only without teeth.
 */
export const gearingFor =
  (wanted: 'drive' | 'speed'): Answering =>
  (records, formatter, { id }) =>
    sprocketsFor(
      wanted,
      formatter,
      records.setups().find((one) => one.id === id),
    )
