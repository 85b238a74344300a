/** "What maintenance should I do over the winter?" */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

/** "When did I last do it?" asks the records, and for no advice. */
export const looksBack = anyOf([
  'did i|have i|i did|was it|were they',
  '(hab|habe|hob) (ich|i)',
  '(?!motocyklem)\\w+l[ea]m',
  'he|hice|cambie|guarde|limpie',
])

const ofWinter = anyOf([
  '(over|in|for|during) (the )?winter|winteri[sz]e|off season',
  '(im|uber( den| n)?|fur( den)?) winter|einwinter\\w*|winterfest|einmotten|wintere? (ich|i|ma|man) (\\w+ ){0,5}ein',
  '(na|w|przez|przed) zim\\w+|zimowani\\w+|zazimowa\\w+',
  '(en|para|durante)( el)? invierno|invernar',
])
const ofWork = anyOf([
  'maintenance|servic(e|ing)|jobs?|work|winteri[sz]e|prep|storage|store|put away|(should|must|do) i (\\w+ )?(do|check|prepare|change)|to (do|check|prepare)',
  'wartung\\w*|service|arbeiten|machen|tun|vorbereiten|wintere?|einwinter\\w*|winterfest|einmotten|prufen',
  'serwis\\w*|konserwacj\\w*|(z)?robic|przygotowa\\w+|sprawdzic|zazimowa\\w+',
  'mantenimiento|revis\\w+|hacer(le)?|hago|preparo|preparar(la)?|invernar',
])
const asksWhat = anyOf([
  'what|which|how|anything',
  'was|welche\\w*|wie',
  'co|jaki\\w*|jak',
  'que|como|cual(es)?',
])
const ofOthers = anyOf([
  'cost\\w*|spen[dt]|pa(y|id)|train\\w*|exercis\\w*|fit|ride|last winter|i do for',
  'kost\\w*|ausgegeben|gezahlt|train\\w*|ubung\\w*|fahren|letzte[nr] winter',
  'koszt\\w*|wydal\\w*|zaplacil\\w*|tren\\w*|cwicz\\w*|jezdzic|zeszl\\w+',
  'cuesta|costo|gast\\w+|pague|entren\\w*|ejercicio\\w*|rodar|pasado',
])

export function asksWinterWork(message: string) {
  const text = plain(message)
  return (
    [ofWinter, ofWork, asksWhat].every((words) => words.test(text)) &&
    !ofOthers.test(text) &&
    !looksBack.test(text)
  )
}
