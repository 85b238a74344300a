/** Why a motorcycle is set up softer for the rain. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { compareSetups } from './comparedSetups'

const texts = {
  why: {
    en: 'In the rain there is less grip, so you brake and accelerate more gently, and that loads the suspension less. Softer settings let it work all the same: the tire keeps touching the road, slides begin gently, and you feel more of them.',
    pl: 'W deszczu jest mniej przyczepności, więc hamujesz i przyspieszasz łagodniej, a to mniej obciąża zawieszenie. Bardziej miękkie ustawienie pozwala mu mimo to pracować: opona trzyma kontakt z asfaltem, uślizg zaczyna się łagodnie i lepiej go czujesz.',
    de: 'Im Regen gibt es weniger Grip, also bremst und beschleunigst du sanfter, und das belastet das Fahrwerk weniger. Weicher eingestellt arbeitet es trotzdem: Der Reifen behält Kontakt zur Straße, Rutscher beginnen sanft, und du spürst sie besser.',
    es: 'En lluvia hay menos agarre: frenas y aceleras más suave, y eso carga menos la suspensión. Con ajustes más blandos sigue trabajando: el neumático mantiene el contacto con el asfalto, los derrapes empiezan suaves y los notas mejor.',
  },
} satisfies Record<string, Texts>

const why = anyOf([
  'why|how come|what ?s the (point|reason|idea)|what for|warum|wieso|weshalb|wozu|dlaczego|czemu|po co|por que|para que',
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

/** The reason, and how the rider's own sheets differ. */
export const whySofter: Answering = async (records, formatter, asked) => {
  const sheet = records.setups().find(({ id }) => id === asked.scope?.related.setup)
  const own = sheet && (await compareSetups(records, formatter, { ...asked, id: sheet.id }))
  return {
    head: formatter.say(texts.why),
    facts: [own?.rows && own.head],
    isGeneral: own ? undefined : true,
  }
}
