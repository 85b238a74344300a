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

/** "Changed the pads yesterday, where do I note it?" */
const whereToWrite = anyOf([
  '^(?:and |so )?where (?:do|can|should) i (?:note|log|enter|record|write|add) (?:it|that|this|them|these|those)(?: down| in)?$',
  '^(?:und )?wo (?:trag|notier|schreib|vermerk)\\w* (?:ich|i) (?:es|das|die|den|sie)(?: ein| auf)?$',
  '^(?:a |i )?gdzie (?:to |je )?(?:mam )?(?:wpis|zapis|zanot|doda)\\w*(?: to| je)?$',
  '^(?:y )?donde (?:lo|la|los|las|puedo) (?:apunt|anot|registr|escrib)\\w*$',
])

/** Whether a message asks for nothing but an entry, whatever it tells beside that. */
export function asksToWrite(text: string) {
  const clauses = clausesOf(text)
  const isCommand = (clause: string) =>
    whereToWrite.test(plain(clause)) || (writing.test(plain(clause)) && !adding.test(plain(clause)))
  return clauses.some(isCommand) && clauses.every((one) => isCommand(one) || !startsAsking(one))
}
