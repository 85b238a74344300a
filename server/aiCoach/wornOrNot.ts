import { plain } from '../lib/plainText'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { questions } from './questions/questions'
import { type Topic } from './questions/topics'
import type { Talk } from './talk'

const wornOr = anyOf([
  '(worn( out)?|finished|done) or (not|is it not|still (good|ok|fine))',
  '(verschlissen|abgefahren|runter|hinuber|fertig) oder (nicht|noch gut)',
  '(zuzyta|zjezdzona|starta|do wyrzucenia) czy (nie|jeszcze dobra)',
  '(gastad[oa]|acabad[oa]|desgastad[oa]) o no',
])
const ofFigures: Topic[] = ['count', 'howMuch', 'when', 'fee', 'priced', 'lap', 'km', 'pressure']

/** "Why is it still in the garage, worn or not?" asks for the verdict, and not for what is noted of the tire. */
export const wornOrNot = (talk: Talk): Reply | undefined =>
  talk.category === 'tire' &&
  wornOr.test(plain(talk.question.text)) &&
  !ofFigures.some((topic) => talk.scope.said.has(topic))
    ? {
        ...replyAbout(talk, talk.scope, {
          meant: { category: 'tire', question: questions.tire.still_good! },
        }),
        isForNextRide: true,
      }
    : undefined
