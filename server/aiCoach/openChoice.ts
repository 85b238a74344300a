/** "This one or the other?" at the start of a conversation says of nothing what it is about. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'

const whichTwo: Texts = {
  en: 'Which two do you mean? Name them, for example two tires, setups or motorcycles.',
  pl: 'O które dwie rzeczy chodzi? Nazwij je, na przykład dwie opony, dwa ustawienia albo motocykle.',
  de: 'Welche beiden meinst du? Nenn sie, zum Beispiel zwei Reifen, Setups oder Motorräder.',
  es: '¿A cuáles dos te refieres? Nómbralos, por ejemplo dos neumáticos, dos configuraciones o dos motos.',
}

/**
 * The first half of the choice in each language, spelled as plain text has it. No noun fits after
 * the pronoun, so "this tire or the other" isn't open.
 */
const one = {
  en: '(this|that)( one)?',
  de: '(den|die|das|der|diese[nrs]?)( hier| da)?',
  pl: '(te|ta|ten|to|tego)',
  es: '(est[ea]|es[ea])',
}
/**
 * Anchored at both ends, with room for six words before and one after: in "should i take this one
 * or the other" three words come first, then "this one", then "or the other". A longer message may
 * say what it is about and doesn't match.
 */
const openChoice = anyOf([
  `^(\\w+ ){0,6}${one.en} or (the other|that)( one)?( \\w+)?$`,
  `^(\\w+ ){0,6}${one.de} oder ((den|die|das|der) andere[nrs]?|jene[nrs]?|den da|die da)( \\w+)?$`,
  `^(\\w+ ){0,6}${one.pl} czy (tamt\\w+|(te|ta|ten) (drug|inn)\\w+|drug\\w+|inn\\w+)( \\w+)?$`,
  `^(\\w+ ){0,6}${one.es} o (el|la|al|a la) otr[oa]( \\w+)?$`,
])

/** On these pages "this one" is the record shown. */
const ofThings: AiCoachCategory[] = ['tire', 'motorcycle', 'setup']

/**
 * Asks back instead of guessing. The caller tells through namesThing whether the thing is already
 * known, and then the question isn't open.
 */
export function openChoiceAsked(
  formatter: Formatter,
  { category, text }: { category: AiCoachCategory; text: string },
  namesThing: boolean,
): Reply | undefined {
  // The pattern is anchored, so a space left at either end would keep it from matching; hence the
  // trim.
  return !ofThings.includes(category) && !namesThing && openChoice.test(plain(text).trim())
    ? { kind: 'unknown', answer: () => ({ head: formatter.say(whichTwo), isGeneral: true }) }
    : undefined
}
