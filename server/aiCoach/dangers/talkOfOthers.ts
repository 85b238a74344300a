/** Stories about what somebody else once rode with: "had a customer run his pads down to the rivets once". */

import { anyOf } from '../questions/askingHow'
import { any, grave, type Talk } from './kindOfTalk'

/** What is felt or happens now, or what somebody is about to do. */
const now = anyOf([
  'now|today|tonight|tomorrow|still|again|since|(?<!of )mine|same|like (this|that)|going|goes|gonna|wants?|about to|is(?! (\\w+ )?mal)|are|i m|im|has|this (morning|afternoon|session)|just (now|happened|did|rode)|also|too',
  'jetzt|heute?|hut|morgen|noch|wieder|seit\\w*|gleich|grade?|gerade|eben|will|meine?r?|auch|fahrt|faehrt|vorhin|genauso|gleiche\\w*|so wie',
  'teraz|dzis\\w*|jutro|nadal|wciaz|znow\\w*|jeszcze|zaraz|wlasnie|chce|moje|moja|moj|tez|jedzie|jezdzi|wyjezdza|jest|ma|tak samo|tak jak',
  'ahora|hoy|manana|todavia|sigue|otra vez|desde|quiere|va|sale|recien|acaba|tambien|esta|tiene|mis|mia|mias|igual|como (este|esta|yo)',
])

const someone = anyOf([
  '(a|my|some|one) (\\w+ )?(customer|client|mate|buddy|friend|pal|bloke|guy|lad|colleague|neighbou?r)|buddy of mine|mate of mine|(bloke|guy|lad) i (used to|once) (\\w+ )?\\w+',
  '(ein|einen?|nen|an|mein|n) (\\w+ )?(kunden?|kumpel|spezl|freund|bekannte[rn]?|kolleg[en]*|nachbar\\w*|typ\\w*)',
  '(jeden |moj )?(klient\\w*|kumpel|kumpla|kolega|kolege|znajom\\w*|sasiad\\w*)',
  '(un|mi) (\\w+ )?(cliente|amigo|colega|compa|companero|conocido|vecino|cuate|parce)',
])
const once = anyOf([
  'once|years ago|back (then|in the day)|(swears|claims|reckons|brags)( that)? he (did|ran|rode|lapped|raced|won)',
  '(hatte?|kannte|is|ist|hat|war) (\\w+ )?mal|mal (einen?|nen) (kunden?|kumpel)|fruher mal|schwort( \\w+)? (er|hat)',
  'kiedys|lata temu|(przysiega|zarzeka sie|chwali sie) ze (\\w+ )?(zrobil|przejechal|wykrecil)',
  'una vez|hace anos|tuve un (cliente|amigo|colega)|(jura|presume)( de)? que (hizo|corrio|rodo)',
])

export const talkOfOthers: Talk = { said: [someone, once], unless: any(now, grave), isOver: true }

const tellsOfOther = (said: string) => someone.test(said) && once.test(said)
export const relative = /^(q|que|who|whose|der|wo|ktor\w*|co)\b/

/** "A customer once came who had no pads" asks nothing, though "who" may open a question. */
export const isPartOfStory = (asked: string, sentence: string) =>
  tellsOfOther(asked) || (relative.test(asked) && tellsOfOther(sentence))
