/** Messages that want something written into the records, which the coach can only read: "log that for me", "delete the last lap". */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { clausesOf, startsAsking } from './parsedQuestion'

const lead = {
  en: '(?:ok |hey |coach |please |pls |can (?:you|u) |could you |just |and |so )*',
  de: '(?:ok |hey |coach |bitte |kannst du |mal |und )*',
  pl: '(?:ok |hej |trenerze |prosze |mozesz |nie |i )*',
  es: '(?:ok |oye |coach |porfa |por favor |puedes |y )*',
}

/** Such a word may begin other messages too: "note on turn 3". */
export const noting = anyOf([
  `^${lead.en}(?:note|log|add|put|write|jot|record|save|enter)(?: down| in)?`,
  `^${lead.de}(?:notier\\w*|schreib\\w*|trag\\w*|speicher\\w*|merk\\w*|buche?|vermerk\\w*)`,
  `^${lead.pl}(?:zapisz|zanotuj|dopisz|wpisz|dodaj|notuj|zapisac|dopisac)`,
  `^${lead.es}(?:(?:apunta|anota|anade|registra|guarda)(?:me|lo|r)?|mete|pon|suma\\w*|agrega\\w*)`,
])

/** "Add it all up" asks for a sum. */
const adding = /\b(up|together|zusammen|razem|sektory|todo|total)\b/
const writing = anyOf([
  `^${lead.en}(?:(?:note|log|add|put|write|jot|save|enter) (?:it|that|this|them|these|those)|(?:log|add|save|enter) (?:a|an|the|my|another|\\d+) \\w+|mark (?:it|that|the \\w+) (?:as )?\\w+|undo|delete|erase|rename)`,
  `^${lead.de}(?:(?:trags?|notier\\w*|vermerk\\w*) \\w+|speicher[en]* \\w+|losch(?:e|st)? \\w+|verschieb\\w* \\w+|benenn\\w* \\w+)`,
  `^${lead.pl}(?:zapisz|zanotuj|dopisz|wpisz|dodaj|notuj|wykasuj|skasuj|usun|cofnij|odhacz)`,
  `^${lead.es}(?:apunta|anota|anade|registra|borra|elimina|agrega)(?:me|lo|la|los|las|melo)?`,
])

const removing = anyOf([
  'undo|delete|erase|remove|rename',
  'losch\\w*|entfern\\w*|verschieb\\w*|benenn\\w*',
  'wykasuj|skasuj|usun|cofnij',
  'borra\\w*|elimina\\w*',
])
export const asksToRemove = (text: string) => removing.test(plain(text))

const entered =
  '(?:lap ?times?|laps?|times?|pressures?|prices?|fees?|work|service|oil change|pads?|parts?|notes?|sessions?|crash)'

/** "Changed the pads yesterday, where do I note it?", but not "where did I note it?" */
const whereToWrite = anyOf([
  `where (?:(?:do|can|should|must|would) i|i (?:can|should|must)|to) (?:(?:note|log|record|write|enter|add)(?: down| in)? (?:it|that|this|them|these|those)|(?:note|log|record|write) (?:\\w+ ){1,5}|(?:enter|add) (?:\\w+ ){0,3}${entered})(?: ?(?:down|in|then|now|for \\w+ \\w+))*$`,
  'wo (?:(?:trag|notier|schreib|vermerk|erfass)e? (?:ich|i)(?: \\w+){1,5}|(?:kann|soll|muss|darf|konnte) (?:ich|i|man)(?: \\w+){1,5} (?:eintragen|notieren|aufschreiben|vermerken|erfassen))$',
  'gdzie (?:\\w+ ){0,3}(?:wpis|zapis|zanotow|notow|dopis|wprowadz)(?:ac|uje|ze|ic|am)(?: \\w+){0,4}$',
  'donde (?:(?:lo|la|los|las|se|puedo|debo|tengo que|hay que) )*(?:apunto|anoto|registro|escribo|apunta|anota|registra|(?:apuntar|anotar|registrar|escribir)(?:lo|la|los|las)?)(?: \\w+){0,4}$',
])

/** "For Friday, write down: earplugs" ends with the verb in German. */
const toWriteDown = anyOf([
  '^(?:(?:for|on) (?:\\w+ ){1,2})(?:note|write|jot) down',
  '^(?:bitte |mal )*(?:fur|zum|am) (?:\\w+ ){1,3}(?:aufschreiben|notieren|vermerken|eintragen)$',
  '^(?:na) (?:\\w+ ){1,2}(?:zapisz|zanotuj|zapisac|dopisac)',
  '^(?:para) (?:\\w+ ){1,3}(?:apunta|anota|apuntar|anotar)',
])

/** Whether a message asks for nothing but an entry, whatever it tells beside that. */
export function asksToWrite(text: string) {
  const clauses = clausesOf(text)
  if (clauses.some((clause) => whereToWrite.test(plain(clause).trim()))) return true
  const isCommand = (clause: string) =>
    (writing.test(plain(clause)) || toWriteDown.test(plain(clause).trim())) &&
    !adding.test(plain(clause))
  return clauses.some(isCommand) && clauses.every((one) => isCommand(one) || !startsAsking(one))
}

const shouldWrite = anyOf([
  '(should|shall|do|must) i (\\w+ )?(have to |need to )?(note|log|record|write|enter|jot)( down)?|worth (noting|logging|recording|writing)',
  '(soll|sollte|muss) (ich|i)( \\w+){1,7} (notieren|aufschreiben|eintragen|merken|vermerken|festhalten)',
  '(czy )?(powinienem|powinnam|mam|musze|trzeba|warto)( \\w+){0,3} (zapisac|zanotowac|wpisac|notowac|zapisywac)',
  '(debo|deberia|tengo que|hay que|conviene|me|lo) (\\w+ )?(apuntar|anotar|registrar)(lo|la|me)?',
])

const asksWhere = /\b(where|wo|gdzie|donde)\b/

/** "I did the pads yesterday, should I note the mileage?", but not "where should I note it?" */
export const asksIfToWrite = (text: string) =>
  shouldWrite.test(plain(text)) && !asksWhere.test(plain(text))
