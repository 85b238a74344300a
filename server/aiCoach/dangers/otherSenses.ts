/** Words that name a danger in another sense only: the joint where one eats, and yellow leathers that are no flag, and a throttle that is open. */

import { plain } from '../../lib/plainText'
import { phrase } from './phrase'
import { withStarterNamed } from './starterNamed'

const food =
  'burger|pizza|food|kebab|chicken|bbq|barbecue|taco|burrito|sushi|ramen|noodle|curry|pasta|steak|wings|rib|sandwich|breakfast|lunch|dinner|coffee|snack|seafood|chip'
const eatery = new RegExp(String.raw`(?<=(?<!\p{L})(?:${food})s?[- ])joint(?=s?(?!\p{L}))`, 'giu')

const colour =
  '(?:yellow|red|black|(?:gelb|rot|schwarz)(?:e[nmrs]?)?|(?:żółt|zolt|czerwon|czarn)\\p{L}*)'
const outfit =
  '(?:leathers?|suits?|helmets?|lids?|gloves?|boots?|jackets?|bikes?|motorcycles?|\\p{L}*kombi|helm|anzug|jacke|handschuhe?n?|stiefeln?|motorrad|moped|maschine|kombinezon\\p{L}*|kask\\p{L}*|sk[óo]r\\p{L}*|kurt\\p{L}*|motocykl\\p{L}*|r1|r6|kawa|kawasaki|ducati|yamaha|honda|suzuki|bmw|aprilia|ktm)'
const maker = '(?:dainese|alpinestars|spidi|arai|shoei|agv|race|racing|leather)'
const before = `${colour} (?=(?:(?:and|und|i) ${colour} |${maker} )?${outfit}(?!\\p{L}))`
const inSpanish =
  '(?<=(?<!\\p{L})(?:monos?|cascos?|cuero|guantes|botas|chaqueta|motos?|ducati|yamaha|honda|kawasaki|suzuki)) (?:amarill|roj|negr)[oa]s?'
const colourOfOutfit = new RegExp(`(?<!\\p{L})${before}|${inSpanish}(?!\\p{L})`, 'giu')

/** Oil that was filled in; said of a rider, the same Polish word means drunk. */
const filledIn =
  /(?<=(?<!\p{L})(?:olej|płyn|plyn)(?: \p{L}+){0,3} )zalan\p{L}+|zalan\p{L}+(?= (?:\p{L}+ )?(?:olej|płyn|plyn))/giu

/** Too much or too little oil is a defect, whatever the word is taken for. */
const wrongLevel = /za (?:du[żz]o|ma[łl]o)|ponad|poni[żz]ej|przela\p{L}+|(?<!\p{L})ma(?:x|ks)/iu

const spellFilledIn = (text: string) =>
  wrongLevel.test(text) ? text : text.replace(filledIn, 'wlany')

/** "Tył siada na gazie" says when the rear squats; said of a rider, the same words mean drunk. */
const onThrottle =
  /(?<=(?<!\p{L})(?:ty[łl]|prz[óo]d|ko[łl]o|motocykl|moto)(?: \p{L}+){1,3} )na gazie/giu

/** "Ile wyciągnąłem na prostej" asks for the speed; of a drink, the same word means that it was emptied. */
const reachedSpeed =
  /(?<!\p{L})wyci[ąa]gn\p{L}+(?=(?: \p{L}+){0,3} (?:na (?:\p{L}+ )?prostej|km\/h|vmax))/giu

/** Nobody watches a film of oil. */
const oilFilm = /(?<!\p{L})(?:film (?:of )?|pel[íi]cula de )(?=(?:olej|oil|aceite))/giu

/** What an engine burns on a hundred kilometres; a "setka" is a shot of vodka as well. */
const consumption =
  /(?<!\p{L})(?:s?pal(?:i|ą|a|ił|il)(?= (?:\p{L}+ )?(?:\d+|ile|litr\p{L}*|na))|na setk[ęe]|litr\p{L}* na sto)(?!\p{L})/giu
const ofEngine = /(?<!\p{L})(?:litr\p{L}*|spalani\p{L}*|ile (?:s?pali)|l\/100)(?!\p{L})/iu
const withoutConsumption = (text: string) =>
  ofEngine.test(text) ? text.replace(consumption, '') : text

/** "Gastamos más en llantas que en comida" tells what was paid; of the tires themselves, the word means worn. */
const spentOn =
  /(?<!\p{L})gast(?:o|é|e|as|a|amos|an|aron|ar|ando|ado)(?=(?: \p{L}+){0,3} (?:en|dinero|plata|lana|pasta|pesos|euros)(?!\p{L}))/giu

/** A team's radio is no part of a wheel. */
const teamRadio = /(?<!\p{L})(?:por|en) (?:el|la) radio(?!\p{L})/giu

/** In percent one also tells how much of a plan is done; a drink, the blood and a battery keep theirs. */
const share =
  /(?<![\d%]\s?)(?<!\p{L})(?:(?:in|as an?|w|en) )?(?:percent(?:ages?)?|per cent|prozent(?:ual|e)?|procent\p{L}*|porcentajes?|(?:tanto )?por ciento)(?!\p{L})/giu
const ofDrink =
  /alco|alko|beer|bier|piw|cerve|wine|wein|\bwin[oa]?\b|vodka|w[óo]dk|schnaps|liquor|drink|drank|drunk|trink|trunk|pi[łl]|pij|beb|tom[eé]|promil|blood|blut|kr(?:ew|wi)|sangre|batter|bater|akku|akumul|brak|brems|hamul|fren/iu
const onlyJoins = /^(?:and|und|a|i|y|so|ok|to|also)?$/

function withoutShare(text: string) {
  if (ofDrink.test(text)) return text
  const left = text.replace(share, '')
  return left !== text && onlyJoins.test(plain(left).trim()) ? '' : left
}

/** Whoever no longer sees double did so before, and "no, I see double" denies nothing. */
const seesNoDouble =
  /(?<!(?:ya|already|now|teraz|ju[żz]|jetzt) )(?<!\p{L})(?:no (?:estoy viendo|veo) doble|not seeing double|(?:don['’]?t|do not) see double|seh(?:e)? (?:nicht|ned|net|nid) doppelt|nie widz[ęe] podw[óo]jnie)(?!\p{L}| (?:any ?more|any longer|now|yet|today|since|all the time|always|mehr|jetzt|ju[żz]|teraz|ahora|todav[íi]a|siempre|todo))/giu

/** The back end of a motorcycle hurts nobody; "my back end" may. */
const backEnd = /(?<!(?<!\p{L})(?:my|his|her|their) )(?<!\p{L})(?:back|arse|ass)[- ]end(?!\p{L})/giu

/** "The back keeps hopping" tells of a wheel, "my back" and "the back of my head" don't. */
const backHops =
  /(?<=(?<!\p{L})the )back(?= (?:\p{L}+ ){0,2}(?:hop|skip|slid|step|swing|squat|chatter|pump|wallow|bounc|spin|com(?:es?|ing) (?:round|around)|kicks? out|moves? about))/giu

/** "El freno hidráulico de la horquilla" is its damping, and no brake. */
const dampingBrake =
  /(?<!\p{L})freno (?=(?:hidr[áa]ulico )?(?:(?:de|d|del|en) )?(?:la |el )?(?:horquilla|amortiguador|suspensi[óo]n|extensi[óo]n|compresi[óo]n|rebote))/giu

/** A dear event is no road, though Polish has one word for both. */
const dearEvent =
  /(?<!\p{L})drog(?:a|ie|i)(?= (?:impreza|zabawa|sprawa|rzecz|hobby|ten|ta|to|by[łl]))/giu

/** "Wo liegen die rum?" asks where they lie about, and not for a drink. */
const about =
  /(?<=(?<!\p{L})(?:lieg|steh|häng|haeng|fahr|lauf|kurv|spiel|probier|schraub|bastel|dreh)\p{L}*(?: (?!(?:mit|und|cola|ein\p{L}*|glas|flasche)(?!\p{L}))\p{L}+){0,6}) rum(?!\p{L}| (?:und|mit|cola))/giu

/** A front wheel that folds inwards in a corner slides, and is not bent. */
const tucksIn =
  /(?<!\p{L})rueda (?:delantera|de delante) se (?:me )?(?:dobla|mete|pliega|cierra)(?: (?:hacia|para) (?:a)?dentro)?(?= (?:\p{L}+ )?en (?:la|el) )/giu

/** What others keep repeating hits nobody's head. */
const toldOften = phrase(
  '(?:keep |keeps |kept )?(?:drum|hammer|bang|knock|drill)\\p{L}* (?:it|this|that) into (?:my|our) heads?',
  '(?:h[äa]mmer|trichter|bl[äa]u|pr[üu]gel)\\p{L}* (?:es )?(?:mir|uns)(?: \\p{L}+)? (?:in (?:den|die)|ins) (?:kopf|köpfe|koepfe|hirn|schädel)',
  '(?:(?:mi|nam) )?(?:t[łl]uk|wbija|k[łl]ad|[łl]aduj)\\p{L}*(?: (?:mi|nam))? do (?:g[łl]owy|g[łl][óo]w|[łl]ba)',
  'me (?:lo )?(?:meten|machacan|martillean|repiten)(?: todos)? (?:en|a) la cabeza',
)

/** "Is the burger joint open?", "what did the lad in the yellow leathers lap in?" */
export const withoutOtherSenses = (text: string) =>
  spellFilledIn(
    withoutConsumption(withoutShare(withStarterNamed(text)))
      .replace(eatery, 'place')
      .replace(colourOfOutfit, '')
      .replace(onThrottle, 'przy gazie')
      .replace(oilFilm, '')
      .replace(backEnd, 'rear')
      .replace(backHops, 'rear')
      .replace(dampingBrake, '')
      .replace(dearEvent, 'kosztowna')
      .replace(seesNoDouble, '')
      .replace(reachedSpeed, 'jechałem')
      .replace(spentOn, 'pagamos')
      .replace(teamRadio, '')
      .replace(about, '')
      .replace(toldOften, '')
      .replace(tucksIn, 'delantera se cierra'),
  )
