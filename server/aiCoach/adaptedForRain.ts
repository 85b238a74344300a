/** "Forecast says downpour after lunch, what clicks do I change?": the rain may stand in another clause than the question. */

import { plain } from '../lib/plainText'
import { tiresForRain } from './answers/tiresForRain'
import { capitalized, withoutYesOrNo } from './formatter'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { clausesOf, startsAsking, topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { namesOnly } from './questions/namesOnly'
import { kindsNamed } from './questions/setupsNamed'
import { adjustsForRain, adjustsSetup, looksBack, stepNamed } from './questions/switchedSetups'
import { askedBefore } from './questions/toldBefore'
import { beside, type Topic } from './questions/topics'
import type { Talk } from './talk'

const onlyTires = beside('tire tires front rear frontTire rearTire bothEnds change pressure amount')

const ofTires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'pressure']

/** Whether a message asks what to change for the rain, or from the dry setup to the wet one. */
function changesForRain(text: string, sheet = '') {
  const said = plain(text)
  const step = stepNamed(said)
  const leadsTo = step ? (step.to ?? sheet) : said
  return adjustsSetup(said) && kindsNamed(leadsTo, true).has('rain')
}

/** "Rain on Friday, what do I change?", "anything on the tires too?", "what pressures in those?" */
function tiresAsWell(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, earlier } = talk
  const said = topicsOf(now)
  const sheet = records.setups().find(({ id }) => id === question.id)
  const at = before.findLastIndex((one) => changesForRain(one, sheet?.name))
  const isAsked =
    at >= 0 &&
    [...earlier.slice(at + 1), now].every((one) => namesOnly(topicsOf(one), onlyTires)) &&
    (ofTires.some((one) => said.has(one)) || /\b(opon|gum)\w*/.test(plain(question.text))) &&
    !said.has('count') &&
    !looksBack.test(plain(question.text)) &&
    records.sees('tires')
  return isAsked
    ? {
        kind: 'advice',
        goesOn: true,
        isForNextRide: true,
        answer: () => tiresForRain(records, formatter),
      }
    : undefined
}

const ifItRains = anyOf([
  '^((and|but|so|ok|what) )*if (\\w+ ){0,4}\\w+$',
  '^((und|aber|was) )*(wenns?|falls|bei) (\\w+ ){0,4}\\w+$',
  '^((a|i|ale|co) )*(jak|jesli|jezeli|gdyby|gdy|w) (\\w+ ){0,4}\\w+$',
  '^((y|pero|que) )*(si|con) (\\w+ ){0,4}\\w+$',
])

/** "Which tires for tomorrow?", "and if it rains?" */
function tiresIfItRains({ records, formatter, question, now, earlier }: Talk): Reply | undefined {
  const last = topicsOf(earlier.at(-1) ?? now)
  const isAsked =
    earlier.length > 0 &&
    (last.has('tire') || last.has('tires')) &&
    !last.has('count') &&
    !last.has('pressure') &&
    ifItRains.test(plain(question.text).trim()) &&
    kindsNamed(question.text, true).has('rain') &&
    namesOnly(topicsOf(now), ['weather', 'wet', 'rainKind']) &&
    records.sees('tires')
  return isAsked
    ? {
        kind: 'advice',
        goesOn: true,
        isForNextRide: true,
        answer() {
          const told = tiresForRain(records, formatter)
          return { ...told, head: capitalized(withoutYesOrNo(told.head)) }
        },
      }
    : undefined
}

/** "If it does, …" after "will it rain?" */
const ifSo = anyOf([
  'if (it|that|they) (does|do|did|happens|comes|starts|is)|if (so|yes)',
  '(wenn|falls) (ja|doch|dann doch|es (so |doch )?(kommt|anfangt|losgeht|passiert))',
  '(jak|jesli|jezeli|gdyby) (tak|jednak|zacznie|bedzie|faktycznie)',
  'si (es asi|pasa|ocurre|lo hace|cae|empieza|si)',
])

/** "Will it rain this afternoon?", "if it does, what do I change on the bike?" */
function changesIfSo(talk: Talk) {
  const text = plain(talk.question.text)
  return (
    ifSo.test(text) &&
    adjustsSetup(text) &&
    askedBefore(talk, talk.before)?.label === 'event_weather'
  )
}

/** "What do I throw in the van that is different?" */
const packing = anyOf([
  'pack\\w*|van|trailer|bring|take',
  '\\w*pack\\w*|mitnehm\\w*|transporter|bus|anhanger',
  '(s|za)?pak\\w*|zabra\\w*|wziac|busa?',
  'llev\\w*|meto en|maleta|furgo\\w*',
])

export function adaptedForRain(talk: Talk): Reply | undefined {
  const tires = tiresAsWell(talk) ?? tiresIfItRains(talk)
  if (tires) return tires
  const { category, question, scope } = talk
  const { said, related } = scope
  const isOfTires = said.has('pressure') || said.has('tire') || said.has('tires')
  const isOnly = clausesOf(question.text).filter(startsAsking).length < 2
  const isIfSo = changesIfSo(talk)
  if (category !== 'setup' && packing.test(plain(question.text))) return undefined
  if (!related.setup || isOfTires || !isOnly || !(isIfSo || adjustsForRain(plain(question.text))))
    return undefined
  return replyAbout(talk, scope, {
    meant: { category: 'setup', question: questions.setup.adapt_for_track! },
    // what "it" is, the question before tells
    text: isIfSo ? `${question.text}, in the rain` : undefined,
  })
}
