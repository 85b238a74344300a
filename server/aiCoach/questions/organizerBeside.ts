/** "When must I be there and who runs it?": whoever asks for the organiser beside something else gets both. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

const organizer = anyOf([
  '^(who|whos) (s |is |was )?(organi[sz]\\w*|runs|ran|running|hosts|hosted|hosting)( (it|this|that|one|today|the (day|event|thing)))*$|^(what|whats|who) (is |s )?the organi[sz]er( called)?$',
  '^(wer|wie) (\\w+ ){0,3}(organisiert|veranstaltet|veranstalter)( (das|es|hier|heute|eigentlich))*$',
  '^(kto|jak) (\\w+ ){0,4}(organizuje|organizowal\\w*|organizator\\w*|robi)( (to|dzisiaj|dzis|ten dzien))*$',
  '^(quien|como) (\\w+ ){0,4}(organiza|organizaba|organizo|organizador)( (esto|eso|el evento|hoy))*$',
])
const joint = /[,.;?!]?\s+(?:and|und|i|a|y|oraz)\s+|[,;?!.]+\s+/giu
/** "And when" asks for something of its own. */
const fewestWords = 2

export function organizerBeside(text: string): string[] {
  for (const { index, 0: between } of text.matchAll(joint)) {
    const halves = [text.slice(0, index), text.slice(index + between.length)]
    const [isFirst, isLast] = halves.map((half) => organizer.test(plain(half)))
    const isOther = halves.every((half) => plain(half).split(' ').length >= fewestWords)
    if (isFirst !== isLast && isOther) return halves
  }
  return []
}
