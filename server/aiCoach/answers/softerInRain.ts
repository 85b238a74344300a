/** Why a motorcycle is set up softer for the rain, or otherwise than in another setup, if it is. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Setup } from '@/contract/setups'
import { asSentence, type Formatter } from '../formatter'
import { anyOf, asksWhy } from '../questions/askingHow'
import { kindsNamed } from '../questions/setupsNamed'
import type { RiderRecords } from '../riderRecords'
import { setupForRain } from './adaptSetup'
import type { Answering } from './answerParts'
import { compareSetups } from './comparedSetups'
import { asksHardness, namesSetting, settingsAgainst, settingsSaid } from './settingsAgainst'

const texts = {
  why: {
    en: 'In the rain there is less grip, so you brake and accelerate more gently, and that loads the suspension less. Softer settings let it work all the same: the tire keeps touching the road, slides begin gently, and you feel more of them.',
    pl: 'W deszczu jest mniej przyczepności, więc hamujesz i przyspieszasz łagodniej, a to mniej obciąża zawieszenie. Bardziej miękkie ustawienie pozwala mu mimo to pracować: opona trzyma kontakt z asfaltem, uślizg zaczyna się łagodnie i lepiej go czujesz.',
    de: 'Im Regen gibt es weniger Grip, also bremst und beschleunigst du sanfter, und das belastet das Fahrwerk weniger. Weicher eingestellt arbeitet es trotzdem: Der Reifen behält Kontakt zur Straße, Rutscher beginnen sanft, und du spürst sie besser.',
    es: 'En lluvia hay menos agarre: frenas y aceleras más suave, y eso carga menos la suspensión. Con ajustes más blandos sigue trabajando: el neumático mantiene el contacto con el asfalto, los derrapes empiezan suaves y los notas mejor.',
  },
  longer: {
    en: 'The longer gearing of “{setup}” pulls more gently, so the rear spins less easily',
    pl: 'Dłuższe przełożenie „{setup}” ciągnie łagodniej, więc tył trudniej zerwać',
    de: 'Die längere Übersetzung von „{setup}“ zieht sanfter, so dreht das Hinterrad weniger leicht durch',
    es: 'El desarrollo más largo de «{setup}» empuja con más suavidad, y la trasera patina menos',
  },
  notSo: {
    en: 'That isn’t so. {values}',
    pl: 'Tak nie jest. {values}',
    de: 'Das ist nicht so. {values}',
    es: 'No es así. {values}',
  },
  noReason: {
    en: '{values} The reason isn’t recorded.',
    pl: '{values} Powodu nie ma w zapisach.',
    de: '{values} Der Grund ist nicht eingetragen.',
    es: '{values} El motivo no está anotado.',
  },
} satisfies Record<string, Texts>

const why = anyOf([
  'why|how come|what ?s the (point|reason|idea|sense)|what for|warum|wieso|weshalb|wozu|dlaczego|czemu|po co|por que|para que',
  '(was|welchen) (hat |macht )?(das |des |es )?(\\w+ )?(fur (einen |n )?)?sinn|was bringt (das|des|es)',
  '(jaki|co) to ma (za )?sens|jaki (to )?(ma )?sens|co to daje|que sentido tiene|de que sirve',
])
const soft = anyOf([
  'soft(er|ly)?|(less|lower|fewer) (\\w+ )?(compression|rebound|damping|preload|clicks)',
  'weich\\w*|weniger (\\w+ )?(druckstufe|zugstufe|dampfung|vorspannung|klicks)',
  'miek\\w*|mniej\\w* (\\w+ )?(tlumien\\w*|odbici\\w*|napieci\\w*|klik\\w*)',
  'bland\\w*|suave\\w*|menos (\\w+ )?(compresion|rebote|precarga|clics|hidraulico)',
])
const rain = anyOf([
  'rain\\w*|wet|damp|regen\\w*|nass\\w*|deszcz\\w*|mokr\\w*|lluvia|mojado|llueve|agua',
])

export const asksWhySofter = (text: string, isOfRain: boolean) => {
  const said = plain(text)
  return why.test(said) && soft.test(said) && (isOfRain || rain.test(said))
}

const less = anyOf([
  'less|lower|fewer',
  'weniger|niedriger\\w*',
  'mniej\\w*|nizsz\\w*',
  'menos|mas baj\\w+',
])
const more = anyOf([
  'more|higher',
  'mehr|hoher\\w*',
  'wiecej|wieksz\\w*|wyzsz\\w*',
  'mas (?!baj)\\w+',
])

const ofSheet = anyOf([
  'here|this|setups?|sheet|(it|this) (has|have|got)|(does|has) it|than',
  'hier|dies\\w*|\\w*setups?|abstimmung|(hat|hatte) (es|er|sie|das)|als',
  'tu|tutaj|ten|setup\\w*|ustawieni\\w*|niz',
  'aqui|est[ea]|setups?|reglajes?|configuracion|tiene|lleva|(que|q|k) (el|la|en|con)',
])
/** What a setting is good for, or what the rider needs or feels. */
const ofEffect = anyOf([
  'better|worse|good|bad|needs?|should|must|helps?|grip|feels?|when|if',
  'besser|schlechter|gut|schlecht|brauch\\w*|soll\\w*|muss|hilft|grip|haftung|wenn|fuhlt',
  'lepiej|lepsz\\w*|gorzej|gorsz\\w*|dobr\\w*|zl[ey]|potrzeb\\w*|powin\\w*|trzeba|pomaga|przyczepnos\\w*|gdy|kiedy|jesli',
  'mejor|peor|buen\\w*|mal[oa]?|necesit\\w*|hace falta|deb[eo]|ayuda|agarre|grip|cuando|si',
])
/** Whether a question says that a setup differs: "why is more preload better?" doesn't. */
const tellsOfSheet = (said: string) => ofSheet.test(said) && !ofEffect.test(said)

/** "Why is the preload lower here?", asked about a setup. */
export const asksWhyOther = (text: string) => {
  const said = plain(text)
  const isCompared = less.test(said) || more.test(said) || asksHardness(text)
  return why.test(said) && isCompared && tellsOfSheet(said) && namesSetting(settingsSaid(text))
}

/** "How does it differ from the wet one?", "and why?" */
export const asksReasonForRain = (text: string, last = '') =>
  why.test(plain(text)) &&
  !kindsNamed(text, true).has('dry') &&
  (rain.test(plain(text)) || (asksWhy(text) && kindsNamed(last, true).has('rain')))

const gearingOf = ({ sprocketFront, sprocketRear }: Setup) => sprocketRear / sprocketFront

/** What a longer gearing is good for in the rain, if the setup for it has one. */
function longerInRain(records: RiderRecords, { say }: Formatter, sheet: Setup) {
  const setups = records
    .setups()
    .filter((one) => one.motorcycleId === sheet.motorcycleId && !one.isArchived)
  const rain = setupForRain(records, sheet, setups)
  const isLonger = !!rain && setups.some((one) => gearingOf(one) > gearingOf(rain))
  return isLonger && say(texts.longer, { setup: rain.name })
}

/** "In the rain setup I have less than here" tells of the other one. */
const thanHere = anyOf([
  'than (here|this|on this)',
  'als (hier|da|dies\\w*|(in|bei) dies\\w*)',
  'niz (tu|tutaj|ten|ta|w tym|na tym)',
  '(que|q|k) (aqui|aca|est[ea]|en est[ea])',
])

/** The reason, if the setup is as the rider says, and how his own sheets differ. */
export const whySofter: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const text = asked.message ?? asked.text
  const sheet = records.setups().find(({ id }) => id === asked.scope?.related.setup)
  const own = sheet && (await compareSetups(records, formatter, { ...asked, id: sheet.id }))
  const said = settingsSaid(text)
  const sides =
    sheet && asked.scope?.category === 'setup' && namesSetting(said) && tellsOfSheet(plain(text))
      ? settingsAgainst(records, formatter, { ...asked, text, id: sheet.id }, said)
      : undefined
  if (!sides) {
    const facts = [own?.rows && own.head, sheet && longerInRain(records, formatter, sheet)]
    return { head: say(texts.why), facts, isGeneral: own ? undefined : true }
  }
  const { text: values, direction } = sides
  const spoken = plain(text)
  const isOfOther = thanHere.test(spoken)
  const [isLess, isMore] = isOfOther ? [sides.isMore, sides.isLess] : [sides.isLess, sides.isMore]
  const told = isOfOther ? sides.other : sides.sheet
  // of clicks, nobody knows which number is the softer one
  const isSo = less.test(spoken)
    ? isLess
    : more.test(spoken) && !asksHardness(text)
      ? isMore
      : isLess || isMore
  if (!isSo) return { head: say(texts.notSo, { values }) }
  const isOfRain = kindsNamed(told.name, true).has('rain') && isLess
  // a gearing has a reason of its own
  const isOfTeeth = said.has('sprocket') || said.has('gearing')
  const reason = (isOfTeeth && longerInRain(records, formatter, told)) || say(texts.why)
  return {
    head: isOfRain ? `${values} ${asSentence(reason)}` : say(texts.noReason, { values }),
    facts: [direction],
  }
}
