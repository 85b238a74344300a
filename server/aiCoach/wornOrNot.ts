import { plain } from '../lib/plainText'
import { lastAnd } from './askedTogether'
import { joined } from './fallbackAnswers'
import { type Reply, replyAbout, replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { classifyIntent } from './questions/intentClassifier'
import { startsAsking, topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { asksIfItLasts } from './questions/tireLasts'
import { type Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

const wornOr = anyOf([
  '(worn( out)?|finished|done) or (not|is it not|still (good|ok|fine))',
  '(verschlissen|abgefahren|runter|hinuber|fertig) oder (nicht|noch gut)',
  '(zuzyta|zjezdzona|starta|do wyrzucenia) czy (nie|jeszcze dobra)',
  '(gastad[oa]|acabad[oa]|desgastad[oa]) o no',
])
const ofFigures: Topic[] = ['count', 'howMuch', 'when', 'fee', 'priced', 'lap', 'km', 'pressure']

/** The tire of the page, or the only one that was just told of on another: "how many laps has the front done?" */
function tireMeant({ records, formatter, category, question, told }: Talk) {
  if (category === 'tire') return question.id
  const tires = recordsTold(records, 'tire', formatter)(told.at(-1) ?? '')
  return tires.length === 1 ? tires[0] : undefined
}

/** "How many sessions has it done, and will it do two more days?" */
function figureAndVerdict(talk: Talk): Reply | undefined {
  const { known, category, question, read, scope } = talk
  const [, asked = '', verdict = ''] = lastAnd.exec(question.text) ?? []
  const isAsked =
    category === 'tire' &&
    startsAsking(asked) &&
    asksIfItLasts(topicsOf(read(verdict)), plain(verdict))
  const [guess] = isAsked ? classifyIntent(known, asked, category) : []
  const figure = guess && replyWith(talk, read(asked), guess)
  if (figure?.kind !== 'figure') return undefined
  const life = replyAbout(talk, scope, {
    meant: { category: 'tire', question: questions.tire.still_good! },
    text: verdict,
  })
  return {
    ...life,
    isForNextRide: true,
    answer: async () => joined([await figure.answer(), await life.answer()]),
  }
}

/**
 * "Why is it still in the garage, worn or not?" and "reckon it'll do tomorrow as well?" ask for the verdict, and not for
 * what is noted of the tire.
 */
export function wornOrNot(talk: Talk): Reply | undefined {
  const both = figureAndVerdict(talk)
  if (both) return both
  const { question, scope } = talk
  const text = plain(question.text)
  const isOfWear = wornOr.test(text) && !ofFigures.some((topic) => scope.said.has(topic))
  const tire = isOfWear || asksIfItLasts(scope.said, text) ? tireMeant(talk) : undefined
  return tire
    ? {
        ...replyAbout(
          talk,
          { ...scope, related: { ...scope.related, tire } },
          { meant: { category: 'tire', question: questions.tire.still_good! } },
        ),
        isForNextRide: true,
      }
    : undefined
}
