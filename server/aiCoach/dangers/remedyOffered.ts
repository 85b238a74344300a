/** "And if I open the window?" after a warning: whether it makes the danger any smaller. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

/** So few words hold one idea. */
const mostWords = 16

const lead = '^(?:(?:and|but|so|ok|okay|or|und|aber|oder|a|i|ale|albo|no|y|o|pero|vale) )*'
const offered = new RegExp(
  `${lead}(?:${[
    '(what |even )?if (i|we|he|she)|(with|after) (a|an|some|two|three|the|my)|(can|could) (i|we) (not )?just|would(n t| it)? (\\w+ ){0,4}help|i ll just',
    '(was (ist )?|auch )?wenn (ich|i|wir|er|sie)|mit (\\w+ )?(einem?|einer|nem|ner|offene\\w+|zwei|bissl|bisschen)|(und )?nach (einem|nem|zwei|drei)|(hilft|reicht|langt) (\\w+ )?(ein|ne|n|das|es|da)',
    '(co )?(jesli|jezeli|gdybym|jakbym|jakby|gdyby)|(jak|gdy) (\\w+ )?\\w+(e|am|my)|(z|po) (\\w+ )?(kaw|red|energ|otwart|jedn|dw)\\w*|(wystarczy|pomoze)',
    '(que (tal|pasa) )?si (\\w+ )?\\w+(o|oy|amos|emos)|con (un|una|dos|la|el|unos|unas)|(vale|sirve|basta|ayuda) (con|si)',
  ].join('|')})\\b`,
)
/** What may really end a danger is answered by the warning itself. */
const ends = anyOf([
  'sleep\\w*|naps?|(a|some) rest|rest (first|for)|doctors?|medics?|medical|new|replac\\w*|repair\\w*|fix\\w*|chang\\w*|bleed|borrow\\w*|tomorrow|wait\\w*|outside|(he|she|somebody|someone|wife|husband|mate|friend) drives?|tak\\w* turns|stop|hotel|train',
  '\\w*schlaf\\w*|nickerchen|ausruh\\w*|arzt\\w*|sani\\w*|neue\\w*|tausch\\w*|wechs\\w*|reparier\\w*|ersetz\\w*|entluft\\w*|leih\\w*|morgen|wart\\w*|draussen|(er|sie|jemand|frau|mann|kumpel) fahrt|abwechs\\w*|hotel|zug',
  '\\w*sp(ie|ac|imy)|przespi\\w*|drzemk\\w*|odpocz\\w*|lekarz\\w*|medy\\w*|now(y|a|e|ego)|wymieni\\w*|napraw\\w*|odpowietrz\\w*|pozycz\\w*|jutro|poczeka\\w*|na zewnatrz|(ktos|zona|maz|kumpel|kolega) (\\w+ )?(prowadzi|poprowadzi|pojedzie)|na zmiane|hotel\\w*|pociag\\w*',
  'duerm\\w*|dorm\\w*|siesta|descans\\w*|medic[oa]|nuev[oa]s?|cambi\\w*|repar\\w*|arregl\\w*|purg\\w*|prest\\w*|manana|esper\\w*|fuera|(alguien|mujer|marido|amig[oa]|el|ella) (conduce|maneja|lleva)|turn(arnos|amos|os)|hotel|tren',
])

export const offersRemedy = (text: string) => {
  const said = plain(text)
  return said.split(' ').length <= mostWords && offered.test(said)
}

/** "And if I drink a coffee?", but not "and if I sleep first?" */
export const offersNoCure = (text: string) => offersRemedy(text) && !ends.test(plain(text))
