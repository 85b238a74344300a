/** "Will my exhaust pass?": how loud a motorcycle is stands in no record, only how loud it may be at a track. */

import type { Texts } from '../../lib/language'
import { asSentence } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'
import { infoOf } from './infoText'

const unmeasured: Texts = {
  en: 'How loud your motorcycle is is not recorded: have it measured there before your first session.',
  pl: 'Nie zapisano, jak głośny jest Twój motocykl: daj go tam zmierzyć przed pierwszą sesją.',
  de: 'Wie laut dein Motorrad ist, ist nicht eingetragen: Lass es dort vor dem ersten Turn messen.',
  es: 'No está anotado cuánto ruido hace tu moto: que la midan allí antes de la primera tanda.',
}

const noise = {
  en: '(exhaust|can|pipe|silencer|db|decibels?|noise|loud|sound)',
  de: '(auspuff\\w*|topf|tute|db|dezibel|larm\\w*|laut(er)?|lautstarke|gerausch\\w*)',
  pl: '(wydech\\w*|tlumik\\w*|db|decybel\\w*|halas\\w*|glosn\\w*)',
  es: '(escape|silenciador|db|decibelios?|ruido|ruidos[oa]|sonometro)',
}
/** "Do we get through with the titanium exhaust?", but not "how loud may it be?" */
const passes = anyOf([
  `(pass|passes|under|within|below|too|fail|fails|get (through|by|away)|make it|ok with|quiet enough)\\b.*\\b${noise.en}|how (loud|many (db|decibels))\\b.*\\b(is|does|do) (the |my |our )?(bike|r6|she|it|exhaust|mine)( \\w+)?$`,
  `(durch|drunter|unter|zu|passt|passen|besteh\\w*|schaff\\w*)\\b.*\\b${noise.de}|${noise.de}\\b.*\\b(durch|drunter|passt|besteh\\w*|schaff\\w*)|wie laut ist (mein\\w*|unser\\w*|die|das) \\w+( \\w+)?$`,
  `(zmiesc\\w*|zmieszcz\\w*|przejd\\w*|przejsc|za|ponizej|pod|spelni\\w*)\\b.*\\b${noise.pl}|jak glosn\\w+ jest (moj\\w*|nasz\\w*) \\w+`,
  `(paso|pasamos|pasara?|pasar|entr(o|a|amos)|debajo|demasiado|cumpl\\w+|muy)\\b.*\\b${noise.es}|cuanto (ruido|suena|hace) (\\w+ ){0,2}(mi|nuestra) \\w+`,
])

const exhaust = {
  en: '(?:exhaust|pipe|silencer|muffler|slip ?on|(?:race|racing|end|titanium|carbon) can)',
  de: '(?:\\w*auspuff\\w*|\\w*topf|\\w*tute|auspuffanlage|komplettanlage)',
  pl: '(?:wydech\\w*|tlumik\\w*)',
  es: '(?:escape|silenciador)',
}
/** "Not sure my exhaust is ok" */
const doubted = anyOf([
  `(?:my|our) (?:\\w+ )?${exhaust.en} (?:\\w+ ){0,3}(?:ok|okay|fine|legal|allowed|loud|pass(?:es)?|good enough|quiet)`,
  `mein\\w* (?:\\w+ )?${exhaust.de} (?:\\w+ ){0,3}(?:ok|okay|erlaubt|legal|laut|geht|reicht|zugelassen)`,
  `${exhaust.pl} (?:\\w+ ){0,3}(?:przejd\\w+|ok|okej|legaln\\w+|glosn\\w+|dozwolon\\w+|dopuszczon\\w+|sie nada\\w*)`,
  `mi (?:\\w+ )?${exhaust.es} (?:\\w+ ){0,3}(?:pasa|pasara|vale|cumple|entra|bien|legal|ruidoso|permitido|ok)`,
])

/** "Is there a noise limit? I have an open exhaust": whoever tells of his own wants to know about that, too. */
const ownExhaust = anyOf([
  `(?:my|our|got|have|with|running|fitted) (?:\\w+ ){0,3}${exhaust.en}|${exhaust.en} (?:on|fitted)$`,
  `(?:mein|ein|hab|habe|mit|fahr)\\w* (?:\\w+ ){0,3}${exhaust.de}|${exhaust.de} (?:drauf|dran|montiert)`,
  `(?:moj|mam|mamy|z|ze|zalozon)\\w* (?:\\w+ ){0,3}${exhaust.pl}`,
  `(?:mi|llevo|tengo|con|monto) (?:\\w+ ){0,3}${exhaust.es}`,
])
const limit = anyOf([
  'noise|sound (?:limit|test|check)|db|decibels?|how loud',
  '\\w*larm\\w*|gerausch\\w*|dezibel|db|wie laut|lautstarke\\w*',
  'halas\\w*|decybel\\w*|db|jak glosn\\w+|glosnosc\\w*',
  'ruido|decibel\\w*|db|sonometr\\w*',
])

export const asksOwnNoise = (text: string) =>
  passes.test(text) || doubted.test(text) || (limit.test(text) && ownExhaust.test(text))

/** The limit comes first, as far as it is recorded. */
export const ownNoise: FigureAnswering = async (records, formatter, scope) => {
  const asked = { ...scope, said: new Set(['noise' as const]), nuances: new Set<never>() }
  const told = await infoOf(records, formatter, asked)
  return { ...told, head: `${asSentence(told.head)} ${formatter.say(unmeasured)}`, isOfAll: true }
}
