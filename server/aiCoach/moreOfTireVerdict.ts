/** Follow-ups on the page of a tire, once the rider has heard whether it lasts: on another day, and when he needs a new one. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { onDaysNamed } from './answers/eventFigures'
import { lapsUntilWorn } from './answers/tireLife'
import { eventText } from './answers/recordNames'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { dateRangeText } from './questions/scope'
import { asksIfItLasts } from './questions/tireLasts'
import { askedBefore } from './questions/toldBefore'
import { partsOf } from './questions/topics'
import type { Talk } from './talk'

/**
 * Labels of earlier questions that count as a verdict on the tire, for wordings that asksIfItLasts
 * does not catch.
 */
const ofVerdict = ['tire_ok', 'tire_replace', 'tire_life', 'tire_state']

/** Whether the last question was whether the tire can go on. */
function isVerdictTold(talk: Talk) {
  const last = talk.earlier.at(-1)
  if (talk.category !== 'tire' || !last) return false
  // Either is enough: the words of the last question, or the label it was answered under. `before`
  // has to hold the text of the question that `earlier` holds parsed.
  return (
    asksIfItLasts(topicsOf(last), plain(talk.before.at(-1)!)) ||
    ofVerdict.includes(askedBefore(talk, talk.before)?.label ?? '')
  )
}

/** "Will it last till tonight?", "and on Saturday?" */
function onOtherDay(talk: Talk): Reply | undefined {
  const { records, formatter, now, scope } = talk
  const { coming, event } = scope
  // Words may name a time or a place and nothing else; words without any part, such as fillers,
  // pass too. "And on Saturday?" fits, while a word about something else makes it a new question.
  const isOnlyDay = now.words.every(({ topics }) =>
    partsOf(topics).every((part) => part === 'time' || part === 'place'),
  )
  // The span has to start after today: if today is the 10th, one from the 10th is turned away and
  // one from the 11th goes on.
  if (!coming || coming.from <= records.today || !isOnlyDay || !isVerdictTold(talk))
    return undefined
  // The event is named if the records may show events; otherwise the dates take its place, so the
  // rider still hears which day is meant.
  const when =
    event && records.sees('events')
      ? eventText(onDaysNamed(event, coming), formatter)
      : dateRangeText(coming, formatter)
  // The same prepared question as before, but under the scope of this follow-up, which holds the
  // new day.
  const verdict = replyAbout(talk, scope, {
    meant: { category: 'tire', question: questions.tire.still_good! },
  })
  return {
    ...verdict,
    goesOn: true,
    isForNextRide: true,
    // The verdict is awaited first because its head gets the day put in front. `head` stands after
    // the spread, or the old one would win.
    async answer() {
      const told = await verdict.answer()
      return { ...told, head: `${when}: ${told.head}`, isOfAll: true }
    },
  }
}

const whenNew = anyOf([
  'when (do|will|should|must|would|shall) (i|it) (\\w+ ){0,4}(new|fresh|another|replac\\w+|chang\\w+|swap\\w*)|when (is|s|will) (it|this|that|this one) (\\w+ )?(due|done|finished|gone)',
  'wann (brauch|muss|soll|kommt|mach)\\w* (\\w+ ){0,4}(neue[rn]?|frische[rn]?|wechseln|tauschen|ersetzen|runter)|wann (ist|is) (er|der|dieser) (\\w+ )?(fallig|dran|fertig|hinuber)',
  'kiedy (\\w+ ){0,4}(now(a|ej|e)|swiez(a|ej)|wymien\\w+|wymian\\w+|zmien\\w+)',
  'cuando (\\w+ ){0,4}(nuev[oa]|otr[oa]|cambi\\w+|reemplaz\\w+)',
])

/**
 * What can be seen on the tire itself; whenDue says it ahead of the figure of laps.
 */
const bySight: Texts = {
  en: 'As soon as its wear holes are nearly gone, its tread is uneven or its edges are torn.',
  pl: 'Gdy tylko otwory kontrolne prawie znikną, bieżnik będzie nierówny albo krawędzie porwane.',
  de: 'Sobald seine Verschleißlöcher fast weg sind, die Lauffläche uneben ist oder die Kanten aufgerissen sind.',
  es: 'En cuanto sus agujeros de desgaste casi hayan desaparecido, la banda esté irregular o los bordes desgarrados.',
}

/** "Will it last till tonight?", "and when do I need a new one?" */
function whenDue(talk: Talk): Reply | undefined {
  const { records, formatter, question, scope } = talk
  if (!whenNew.test(plain(question.text)) || !isVerdictTold(talk)) return undefined
  return {
    kind: 'figure',
    goesOn: true,
    isForNextRide: true,
    async answer() {
      const told = await lapsUntilWorn(records, formatter, scope)
      return { ...told, head: `${formatter.say(bySight)} ${told.head}`, isOfAll: true }
    },
  }
}

/**
 * onOtherDay goes first but turns away whatever names more than a time or a place, which leaves
 * such questions to whenDue.
 */
export const moreOfTireVerdict = (talk: Talk): Reply | undefined =>
  onOtherDay(talk) ?? whenDue(talk)
