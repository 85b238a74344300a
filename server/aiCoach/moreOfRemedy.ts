/** Follow-ups to the advice against a handling problem stay with it: "and if that doesn't help?", "what am I on now for that?" */

import { plain } from '../lib/plainText'
import { symptomIn } from './answers/handling'
import { secondRemedy, settingOfRemedy } from './answers/secondRemedy'
import type { Reply } from './meanings'
import type { Talk } from './talk'

const lead = '(?:(?:and|so|but|ok|okay|und|aber|a|i|y|pero|no|na) )*'
const only = (ways: string[]) => new RegExp(`^${lead}(?:${ways.join('|')})$`)

const ifItStays = only([
  '(what )?if (it|that|this|they|nothing)( still)? (\\w+ )?(doesn ?t|does not|didn ?t|did not|won ?t|isn ?t|changes?|stays?|keeps?|still)( \\w+){0,5}',
  '(what )?if (not|it s the same|its the same|its no better|it s no better)',
  '(i )?(ve )?(tried|did|done) (that|it|this)( already)?( (no|not|didn ?t|doesn ?t|still|nothing|but)( \\w+){1,4})?( what (else|now|next))?',
  '(it |that )?(still|didn ?t|did not|doesn ?t)( \\w+){1,3}',
  'what (else|next|then|now)( (can|could|should|do) i (try|do|change|turn))?|(and )?(then|after that|next)( what)?',
  '(was( ist| mach ich)? )?(wenn|falls) (es|das|dat|des|s|sich)?( \\w+){0,3} ?(nichts?|nix|net|ned|ned?t|immer noch|so bleibt|gleich bleibt)( \\w+){0,4}',
  '(was( ist| mach ich)? )?wenns( \\w+){0,2} (nichts?|nix|net|ned|so bleibt)( \\w+){0,4}',
  '(was (dann|danach|sonst|noch|jetzt|nun)|dann|danach|sonst)( noch)?( was)?|hat (nichts?|nix) (gebracht|geholfen)( was (jetzt|nun|noch|sonst))?',
  '(co )?(jak|jesli|jezeli|gdyby|gdy) (\\w+ ){0,2}(nie|nic|dalej)( \\w+){1,4}',
  'co (potem|dalej|jeszcze|wtedy|teraz)|nie (pomoglo|pomaga)( co (dalej|teraz|jeszcze))?|(to )?nic nie dalo( co (dalej|teraz|jeszcze))?',
  '(que (hago |pasa )?)?si (\\w+ )?(no|sigue|nada)( \\w+){0,4}',
  '(que mas|luego|despues|entonces)( que| pruebo| toco| hago)*|no (ayuda|ayudo|mejora|mejoro|funciona|sirve)( que (mas|hago)( ahora)?)?',
])

const now = '(now|at the moment|right now|currently|for that|for it|there|with that|on that|today)'
const jetzt = '(jetzt|grade?|gerade|aktuell|momentan|dafur|da|dabei|denn|im moment)'
const teraz = '(teraz|obecnie|aktualnie|tam|tu|na to|to|w tej chwili)'
const ahora = '(ahora|actualmente|ahi|eso|puesto|en este momento|para eso)'
const whereIsIt = only([
  `(what|where|how many clicks|how much)( am i| is it| s it| s that| is that| do i have| have i got| i have| it| does it| i am| are we| is| s){1,3}( on| at| set| stand| to| in)*( ${now})*`,
  `where( s| is) (that|it) set( ${now})*`,
  `(wo|worauf|auf (was|wie ?viel(en)?( klicks)?)|was|wie ?viele?( klicks)?)( ${jetzt})*( steh\\w*| bin| hab\\w*| ist| sind| is)( ich| es| das| die| der| ${jetzt})*( eingestellt| drin| drauf)?`,
  `(na )?(ile|ilu|czym)( klik\\w*)?( ${teraz}| ja| jest| mam| stoi| jestem| ustawion\\w+)+`,
  `(en |a )?(cuanto|cuantos clics|que)( lo| la| los)?( tengo| esta| estoy| llevo| va| hay)( ${ahora})*`,
])

/** The problem that the conversation is about, if all since then asked for more of its cure. */
function problemTold(before: string[]) {
  const at = before.findLastIndex((said) => !!symptomIn(said))
  const since = before.slice(at + 1).map(plain)
  const symptom = at < 0 ? undefined : symptomIn(before[at]!)
  const isStill = since.every((said) => ifItStays.test(said) || whereIsIt.test(said))
  return symptom && isStill
    ? { symptom, tried: since.filter((said) => ifItStays.test(said)).length }
    : undefined
}

export function moreOfRemedy({
  records,
  formatter,
  category,
  question,
  before,
  scope,
}: Talk): Reply | undefined {
  const text = plain(question.text)
  const isOfStep = ifItStays.test(text)
  const isOfSetting = whereIsIt.test(text)
  if ((category !== 'setup' && category !== 'session') || !(isOfStep || isOfSetting))
    return undefined
  const told = problemTold(before)
  const setup = records.setups().find(({ id }) => id === scope.related.setup)
  if (!told || !setup) return undefined
  const { symptom, tried } = told
  return isOfSetting
    ? { kind: 'figure', goesOn: true, answer: () => settingOfRemedy(symptom, setup, formatter) }
    : {
        kind: 'advice',
        goesOn: true,
        isForNextRide: true,
        answer: () => secondRemedy(symptom, { setup, tried }, formatter),
      }
}
