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
/** "How do I put her to bed for the winter?", "wie wintere ich sie ein?" */
const layingUp = anyOf([
  '(put|lay|store|park|leave|tuck) (\\w+ ){0,5}(winter|spring|months|off season)|(winter|hibernat)\\w* (the |my |your )?(\\w*bike|motorcycle)',
  '(wintere?|motte?) (\\w+ ){1,8}ein|(stell|lager|einlager|abstell|weg ?stell|uberwinter)\\w* (\\w+ ){0,6}(winter|fruhling|fruhjahr|marz|april)|(winter|fruhling|fruhjahr) (\\w+ ){0,5}(ab|weg|ein)?(stell|lager)\\w*',
  '(odstaw|zostaw|przechow|zimow|garazow)\\w* (\\w+ ){0,5}(zim\\w+|wiosn\\w+)|(zim\\w+|wiosn\\w+) (\\w+ ){0,4}(odstaw|zostaw|przechow)\\w*',
  '(guard|dej|almacen|aparc)\\w* (\\w+ ){0,6}(invierno|primavera)|hibern\\w+',
])
/** "Can I leave it in the garage over the winter?" */
const mayLeave = anyOf([
  '(can|could|should|ok|okay|fine) (\\w+ ){0,6}(leave|keep|store|stand|stay)',
  '(kann|darf|soll|konn\\w*) (\\w+ ){0,9}(lassen|stehen|bleiben|abstellen|lagern)',
  '(moge|mozna|moze) (\\w+ ){0,6}(zostaw\\w*|trzymac|stac|przechow\\w*|zostac)',
  '(puedo|puede|se puede) (\\w+ ){0,6}(dej\\w*|guard\\w*|qued\\w*|estar)',
])
/** "It will stand for two months, what do I do with battery and fuel?" */
const standing = anyOf([
  '(stand|sit|store|park|leav|lay)(s|e|ing)? (\\w+ ){0,8}((until|till|til) (easter|spring|march|april)|(weeks|months))',
  '(steht|stehen|stell\\w*|abstell\\w*) (\\w+ ){0,8}(bis (\\w+ )?(ostern|fruhjahr|fruhling|marz|april)|wochen|monate)|(ostern|wochen|monate) (\\w+ ){0,5}(steht|stehen|abstell\\w*)',
  '(postoi|stoi|stac|bedzie stal\\w*|odstaw\\w*|zostaw\\w*) (\\w+ ){0,6}(do (wielkanocy|wiosny|marca|kwietnia)|tygodni\\w*|miesiac\\w*|miesiec\\w*)',
  '(parad[oa]|guard\\w*|dej\\w*|aparc\\w*) (\\w+ ){0,6}(hasta (semana santa|primavera|marzo|abril)|semanas|meses)',
])
/** What has stood already is to be ridden again, and "was steht bis Ostern an?" asks for dates. */
const stoodAlready = anyOf([
  'since|been|stood|sat|after',
  'seit|nach|gestanden|was steht',
  'od|po|stal[aoy]?|odstal\\w*',
  'desde|lleva|llevaba|estado|estuvo|tras|despues',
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

/** "Which parts must I order over the winter?" asks for those that are missing, and for no work. */
const ordering = anyOf([
  'order(ing)?|buy(ing)?|restock|stock up|get in',
  '(nach|vor|mit)?(zu)?(bestell|kauf|ordern|besorg)\\w*',
  '(do|za)?(kupi|kupowa)\\w*|zam(owi|awia)\\w*',
  'ped(ir|irme)|pid[oa]|compr(o|ar|arme)|encarg(o|ar)|reponer',
])
const isOfWinter = (text: string) => ofWinter.test(text) && !looksBack.test(text)

export function asksToOrderForWinter(message: string) {
  const text = plain(message)
  return isOfWinter(text) && ordering.test(text) && asksWhat.test(text)
}

export function asksWinterWork(message: string) {
  const text = plain(message)
  return (
    !ordering.test(text) &&
    ((ofWinter.test(text) && mayLeave.test(text)) ||
      ((layingUp.test(text) ||
        (standing.test(text) && ofWork.test(text) && !stoodAlready.test(text)) ||
        [ofWinter, ofWork].every((words) => words.test(text))) &&
        asksWhat.test(text))) &&
    !ofOthers.test(text) &&
    !looksBack.test(text)
  )
}

const onStands = anyOf([
  '(on|need|use|with) (\\w+ )?(paddock )?stands?|(wheels?|tires?|tyres?) (\\w+ ){0,3}off the (ground|floor)',
  '\\w*stander\\w*|aufbock\\w*|aufgebockt',
  'na stojak\\w*|stojak\\w* (\\w+ )?(potrzeb\\w*|trzeba)',
  '(en|con|sobre) (\\w+ )?caballetes?',
])
/** "Have I got any?" and "what do they cost?" ask for the stands themselves. */
const ofStands = anyOf([
  'got|buy|costs?|which|where',
  'hab|habe|kauf\\w*|kost\\w*|welche\\w*|wo',
  'kupi\\w*|koszt\\w*|ktor\\w*|jaki\\w*|gdzie',
  'tengo (?!que)|compr\\w*|cuesta\\w*|cual(es)?|donde',
])

/** "What do I do before it stands for two months?", "and on stands too?" */
export function asksStandsToo(message: string, last = '') {
  const text = plain(message)
  return onStands.test(text) && !ofStands.test(text) && asksWinterWork(last)
}

const bike = anyOf([
  '\\w*bike|motorcycle',
  'motorrad|moped|maschine|karre',
  'motocykl\\w*|motor(a|u|em)?',
  'moto|maquina',
])

/** On pages of other things, "what do I do over the winter?" asks for a training. */
export const asksWinterOfBike = (message: string) =>
  asksWinterWork(message) && bike.test(plain(message))
