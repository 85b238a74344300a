/** "How do I know when it's worn out?", asked about a tire: what to look for, whatever its laps say. */

import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { partsIn } from '../questions/careParts'
import { type Topic, topicsIn } from '../questions/topics'
import { asksForWearSigns } from '../questions/wearSigns'
import type { CoachQuestion } from './answerParts'
import { tireTexts as texts } from './tireTexts'

/** "When is a slick finished?", but not "when will it be?" */
const whenWorn = anyOf([
  'when (is|are) (\\w+ ){0,3}(tires?|tyres?|slicks?) (\\w+ )?(worn|finished|done|shot|gone|dead)',
  '(ab )?wann (ist|sind|gilt) (\\w+ ){0,3}(\\w*reifen|slicks?) (\\w+ )?(fertig|runter|abgefahren|hinuber|durch|verschlissen|hin)',
  'kiedy (\\w+ ){0,2}(opon|slick)\\w* (\\w+ )?(jest|sa) (\\w+ )?(zuzyt|zjechan|skonczon|do wymiany|do wyrzucenia)\\w*',
  'cuando (\\w+ ){0,3}(neumatico|goma|slick)s? (\\w+ ){0,2}(des)?(gastad|acabad)[oa]s?|cuando (esta|estan) (\\w+ )?(des)?(gastad|acabad)[oa]s? (\\w+ )?(neumatico|goma|slick)s?',
])

/** "How do I know when I'm worn out?" and "when to change down?" are about the rider. */
const ofRider = anyOf([
  '(i m|im|i am|me|body|legs?|arms?)|gears?|(change|shift) (up|down)|lines?|lanes?',
  '(ich|i) (\\w+ )?(bin|mude|fertig)|korper|gang|gange|linie|hoch ?schalten|runter ?schalten',
  'jestem|organizm|cialo|bieg\\w*|linie',
  'estoy|cuerpo|marchas?|trazada|cambiar de marcha',
])

const ofTires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'slick', 'rainTire']
const namesTire = (text: string) => {
  const said = topicsIn(text)
  return ofTires.some((topic) => said.has(topic))
}

/** Whether a message asks how to tell that a tire is finished; `last` is the one that it may go on from. */
export function asksWornTireSigns(
  { text, category }: Pick<CoachQuestion, 'text' | 'category'>,
  last = '',
) {
  const said = plain(text).trim()
  const isOfTire = namesTire(text) || category === 'tire' || namesTire(last)
  const isOfOther = partsIn(said).some((part) => part !== 'tires') || ofRider.test(said)
  return isOfTire && !isOfOther && (asksForWearSigns(text) || whenWorn.test(said))
}

export const signsOfWornTire = (
  { say }: Formatter,
  asked: Pick<CoachQuestion, 'text' | 'category'>,
  last?: string,
): Answer | undefined =>
  asksWornTireSigns(asked, last)
    ? { head: say(texts.wornSigns), facts: [say(texts.finished)], isGeneral: true }
    : undefined
