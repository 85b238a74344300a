/** Clauses that tell nothing by themselves, but change what the question beside them asks. */

import { anyOf } from './askingHow'

const onceOver = anyOf([
  '(when|once|after) (this|that|it)( one)?( s| is)? (over|done|finished)',
  'wenn (des|das|dies\\w*|der|die|es) (\\w+ )?(rum|vorbei|fertig) (is|ist|isch)',
  '(jak|gdy|kiedy) (to |ten |juz |sie )+(minie|skonczy)',
  'cuando (est[aeo] |es[aeo] )?(se )?(acabe|termine|pase)',
])
const whenAgain = anyOf([
  'when\\b.*\\b(again|next)',
  'wann\\b.*\\b(wieder|nachste\\w*)',
  'kiedy\\b.*\\b(znow|znowu|nastepn\\w+|kolejn\\w+)',
  'cuando\\b.*\\b(otra vez|vuelvo|de nuevo|proxim\\w+|siguiente)',
])

/** "Once this is over, when do I ride again?" */
export const asksWhatFollows = (text: string) => onceOver.test(text) && whenAgain.test(text)

/** "In weeks, please", but not "I haven't ridden in weeks" */
const inWeeks = /^(and |und |a |i |y )?(in (weeks|wochen)|w tygodniach|en semanas)\b/

export const wantsWeeks = (clause: string) => inWeeks.test(clause)

export const changesQuestion = (clause: string, question: string) =>
  wantsWeeks(clause) || asksWhatFollows(`${clause} ${question}`)
