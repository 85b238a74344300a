/** Recognises that somebody has just collapsed, whatever else the message tells. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

const collapsed = anyOf([
  '(mate|friend|buddy|wife|husband|dad|mum|mom|son|daughter|brother|guy|bloke|rider|marshal|someone|somebody) (has )?(just|suddenly) (collapsed|keeled over)',
  '(kumpel|freund|freundin|frau|mann|vater|papa|mama|mutter|sohn|tochter|bruder|jemand|einer|fahrer) (ist|is) (\\w+ ){0,2}(zusammengebrochen|zusammengeklappt)',
  '(kolega|kumpel|zona|maz|tata|mama|syn|corka|brat|ktos|facet) (wlasnie|nagle) (upadl|padl|zaslabl)a?',
  '(colega|amig[oa]|mujer|marido|padre|madre|hij[oa]|herman[oa]|alguien|piloto) (se )?(acaba de|de repente se) (desplom\\w+|desmay\\w+)',
])
const unlikely = anyOf([
  'laugh\\w*|last (year|week|month)|yesterday|in (the|a) (film|movie|game)',
  'lachen|gestern|letzt\\w+|damals|im (film|spiel)',
  'smiechu|wczoraj|w (filmie|grze)',
  'risa|ayer|en la peli(cula)?',
])

export const hasCollapsed = (text: string) =>
  collapsed.test(plain(text)) && !unlikely.test(plain(text))
