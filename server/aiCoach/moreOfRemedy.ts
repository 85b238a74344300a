/** Follow-ups to the advice against a handling problem stay with it: "how many clicks?", "and if that makes it worse?" */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { type Cause, causeAsked, causeOfProblem } from './answers/causeOfProblem'
import { drillTexts } from './answers/drillTexts'
import { symptomIn } from './answers/handling'
import { ideaIn, verdictOnIdea } from './answers/ideaOfChange'
import { skillIn } from './answers/ridingSkills'
import {
  backToSetup,
  effectOfRemedy,
  firstStep,
  secondRemedy,
  settingOfRemedy,
} from './answers/secondRemedy'
import { notesOn } from './answers/setupAnswers'
import type { Symptom } from './answers/symptoms'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf, asksWhy } from './questions/askingHow'
import { isCourtesy } from './questions/courtesies'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * Filler words that may open a message, in whatever number and order, each with its space. The
 * patterns behind it leave them out, so "and what else" and "ok so what else" match alike.
 */
const lead = '(?:(?:and|so|but|ok|okay|und|aber|a|i|y|pero|no|na) )*'
/**
 * The alternatives share one group between ^ and $, so an entry may hold a bare | of its own and
 * still has to cover the whole message. One extra word at the end makes the match fail.
 */
const only = (ways: string[]) => new RegExp(`^${lead}(?:${ways.join('|')})$`)

// "and the second step?"
const second =
  '((the|der|die|el|a) )*(second|next|zweiter?|nachster?|drugi|nastepny|segundo|siguiente)( (one|step|thing|schritt|krok|paso))?'

/**
 * "And the second step?" gets here by way of `second`: the lead takes "and", then come "the",
 * "second" and " step". Gaps such as ( \w+){0,5} are bounded, so a long sentence that merely
 * starts like this is not taken for it.
 */
const ifItStays = only([
  second,
  '(what )?if (it|that|this|they|nothing)( still)? (\\w+ )?(doesn ?t|does not|don ?t|didn ?t|did not|won ?t|isn ?t|changes?|stays?|keeps?|still)( \\w+){0,5}',
  '(what )?if (it|that|this|thats|its)( s| is)? (no (good|use|help|better)|not (enough|it|better))',
  '(what )?if (not|it s the same|its the same|its no better|it s no better)',
  '(i )?(ve )?(tried|did|done) (that|it|this)( already)?( (no|not|didn ?t|doesn ?t|still|nothing|but)( \\w+){1,4})?( what (else|now|next))?',
  '(it |that )?(still|didn ?t|did not|doesn ?t)( \\w+){1,3}',
  'what (else|next|then|now)( (can|could|should|do) i (try|do|change|turn))?|(and )?(then|after that|next)( what)?',
  '(was( ist| mach ich)? )?(wenn|falls) (es|das|dat|des|s|sich)?( \\w+){0,3} ?(nichts?|nix|net|ned|ned?t|immer noch|so bleibt|gleich bleibt)( \\w+){0,4}',
  '(was( ist| mach ich)? )?wenns( \\w+){0,2} (nichts?|nix|net|ned|so bleibt)( \\w+){0,4}',
  '(was (dann|danach|sonst|noch|jetzt|nun)|dann|danach|sonst)( noch)?( was)?|hat (nichts?|nix) (gebracht|geholfen)( was (jetzt|nun|noch|sonst))?',
  '(co )?(jak|jesli|jezeli|gdyby|gdy) (\\w+ ){0,2}(nie|nic|dalej)( \\w+){1,4}',
  'co (potem|dalej|jeszcze|wtedy|teraz)|(potem|dalej|nastepnie)( co)?|nie (pomoglo|pomaga)( co (dalej|teraz|jeszcze))?|(to )?nic nie dalo( co (dalej|teraz|jeszcze))?',
  '(que (hago |pasa )?)?si (\\w+ )?(no|sigue|nada)( \\w+){0,4}',
  '(que mas|luego|despues|entonces)( que| pruebo| toco| hago)*|no (ayuda|ayudo|mejora|mejoro|funciona|sirve)( que (mas|hago)( ahora)?)?',
])

/**
 * The brackets around the list are needed: it is put into larger patterns behind a space and
 * repeated there, and a bare | would split the pattern around it. The same goes for the three
 * lists below.
 */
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

/** A message of nothing but these words asks for no other subject. */
const besideSteps = new RegExp(
  `^(?:${[
    'and|so|but|ok|then|well|now|what|if|when|it|that|this|the|its|s|gets?|got|makes?|made|making|goes|went|feels?|is|was|be|will|would|i|do|does|did|should|shall|have|to|by|of|in|on|at|a|an|one|two|even|ll|me|again|exactly|with|for|there|front|rear|first|through|round|clamps?|raise|higher|mm',
    'each|every|time|once|per|go|steps?|how|many|much|far|often|which|way|direction|where|from|clicks?|turns?|turn|clockwise|anticlockwise|counterclockwise|or|out|open|close|left|right|up|down|softer|harder|stiffer|count(ing)?|start(ing)?|once|go|worse|wrong',
    'und|aber|okay|also|dann|jetzt|was|wenn|falls|es|das|des|s|wird|wirds|wurde|ist|isses|macht|mach|gemacht|geworden|ich|soll|muss|denn|da|so|ein|eine[nr]?|zwei|nochmal|noch|damit|dadurch|davon|wenns|genau|dran|dreh|drehen|zudrehen|aufdrehen|stellen',
    'auf|einmal|jedes|jeweils|mal|pro|schritt|je|wie|wieviel(e|en)?|viele?|weit|oft|welche|richtung|rum|herum|wohin|wo|von|aus|ab|klicks?|umdrehung(en)?|rein|raus|auf|zu|oder|links|rechts|rauf|runter|weicher|harter|im|gegen|den|uhrzeigersinn|in|um|schlimmer|schlechter|falsch|zahl|zahle|zahlen|ists|wurds|jetzat|o|oh|wei|mist|na|ja|hat|hats|vorne?|hinten|zuerst|erst|heck|gabel|durch|durchstecken|hoher|anheben|mm|millimeter',
    'a|i|no|to|ale|teraz|co|jak|jesli|jezeli|gdyby|gdy|bedzie|jest|zrobi|zrobilo|robi|sie|mam|musze|o|w|na|z|od|jeden|dwa|jeszcze|tym|przez|dokladnie|tego|pokrecic|krecic|przekrecic|przod|tyl|najpierw|podniesc|wyzej|lagi|wysunac|mm|milimetr\\w*',
    'raz|naraz|jednorazowo|kazdym|razem|po|skok|ile|ilu|klik\\w*|klicz\\w*|obrot\\w*|ktora|jaka|strone|czesto|razy|czy|lewo|prawo|skad|jakiej|jakiego|dokrecic|dokrecac|odkrecic|odkrecac|mieksz\\w*|twardsz\\w*|mieciej|twardziej|gorzej|pogorszy|pogorszylo',
    'y|pero|entonces|ahora|que|q|si|eso|esto|lo|la|se|va|pone|hace|a|de|en|por|para|pa|el|un|uno|dos|asi|con|queda|hay|tengo|debo|giro|girar|exactamente|vez|cada|delante|detras|atras|primero|subo|subir|trasera|barras|saco|mm',
    'cada|una|golpe|tiron|paso|cuant[oa]s?|clics?|clicks?|vueltas?|lado|sentido|direccion|hacia|donde|desde|abr(o|ir)|cierr(o|a)|cerrar|horario|antihorario|izquierda|derecha|mas|menos|dur[oa]|bland[oa]|o|u|peor|empeora|empeoro|empeorase?',
  ].join('|')})$`,
)
/**
 * These words do not decide alone. moreIn counts them if the rest of the message consists of
 * besideSteps, so something that got worse in another matter is not read as a follow-up.
 */
const ifWorse = anyOf([
  'worse|wrong',
  'schlimmer|schlechter|falsch',
  'gorzej|pogorszy(lo)?',
  'peor|empeor\\w+',
])
/**
 * Looser than the patterns built with `only`, as these have no ^ and $ of their own; moreIn
 * therefore pairs them with besideSteps. Choices count too: "in or out?" matches through the part
 * that ends in "or \w+".
 */
const howFar = anyOf([
  '(front|rear) or (rear|front)|(vorne?|hinten) oder (hinten|vorne?)|(przod|tyl) czy (tyl|przod)|(delante|detras|atras) o (delante|detras|atras)',
  'how (many|much|far|often)|(which|what) (way|direction)|from (where|what)|where (\\w+ )*from|(clockwise|in|open|left|up|softer|one|out|close|right|down|harder|stiffer)( clicks?)? or \\w+',
  'wie ?(viele?|weit|oft|rum|herum)|(welche|welcher) richtung|wohin|von wo|von was|wo(von)? aus|(rein|raus|auf|zu|links|rechts|rauf|runter|weicher|harter|einen?|eins|im uhrzeigersinn)( klicks?)? oder \\w+',
  'ile|ilu|(ktora|jaka) strone|jak czesto|skad|od (jakiej|jakiego|czego|ilu)|czy (w )?\\w+',
  'cuant[oa]s?|(que|q|cual) (lado|sentido|direccion)|(hacia|para|pa|a|desde) donde|(abro|cierro|abrir|cerrar|izquierda|derecha|horario|mas|uno?)( clics?)? (o|u) \\w+',
])
/**
 * Has to be the whole message: "what does that do?" matches, "what does that do to my tires?" does
 * not, because nothing in the pattern takes the words after "do".
 */
const whatItDoes = only([
  'what (does|do|will|would|s|is) (that|it|this)( (actually|even|really|then))?( (do|change|for|good for|supposed to do))+( (for me|exactly|then))?',
  'was (macht|bringt|bewirkt|andert) (das|des|es)( (denn|eigentlich|genau|mir|dann|uberhaupt))*|wozu (ist|dient) (das|des)( (gut|denn))*|wofur ist (das|des)( (gut|denn))*',
  'co (to|mi to|to mi) (daje|da|robi|zmienia|zmieni)( (wlasciwie|dokladnie))?|po co to( jest)?',
  '(que|q) (hace|cambia|consigo con|logro con|efecto tiene) (eso|esto)|para (que|q) (sirve|es) (eso|esto)|(eso|esto) (que|q|para que) (hace|sirve)',
])

/** "And how do I get back?" */
const goingBack = anyOf([
  '(how|what) (\\w+ ){0,4}(go|get|put|turn|set|wind|change) (\\w+ )?back|undo|revert|reset|back to (where|how|what) (it|i) (was|were|had)',
  '(wie|was) (\\w+ ){0,4}(zuruck\\w*|ruckgangig)|wieder zuruck\\w*|ruckgangig',
  '(jak|co) (\\w+ ){0,3}(wroc\\w*|cofn\\w*|przywroc\\w*|odkrec\\w* z powrotem)|z powrotem',
  '(como|que) (\\w+ ){0,3}(vuelvo|volver|deshago|deshacer|revierto|dejo como)|vuelta atras|como estaba',
])
/** Longer messages tell more than this question. */
const mostWordsBack = 12

const whatFirst = only(['what first', 'was zuerst', 'co najpierw', '(que|q) primero'])

/**
 * No value may be falsy, because problemTold checks a list of them with every(Boolean). Undefined
 * is the sign that a message went to another subject.
 */
type More = 'back' | 'worse' | 'stays' | 'setting' | 'step' | 'effect' | 'change' | Cause

/** What a message asks of the remedy that was told before it. */
function moreIn(said: string): More | undefined {
  const text = plain(said).trim()
  // One word outside the list is enough to fail. "How many clicks" passes, "how many laps" does
  // not because of "laps", and so howFar is not asked about it. An empty message fails as well,
  // since its single empty word matches nothing.
  const isBeside = text.split(' ').every((word) => besideSteps.test(word))
  // Undoing is looked for before the rest, because "that didnt help undo it" would also fit
  // ifItStays and then bring one more change instead of the way back.
  if (goingBack.test(text) && text.split(' ').length <= mostWordsBack) return 'back'
  if (isBeside && ifWorse.test(text)) return 'worse'
  if (ifItStays.test(text)) return 'stays'
  // Asking what comes first is treated as the cause 'rider', so it takes the same path as a
  // question about the rider's own part and ends in causeOfProblem.
  if (whatFirst.test(text)) return 'rider'
  if (whereIsIt.test(text)) return 'setting'
  if (whatItDoes.test(text)) return 'effect'
  const cause = causeAsked(text)
  // 'idea' is the weakest of the causes. A change that ideaIn can recognize goes before it, and it
  // is returned two lines further down if there is none.
  if (cause && cause !== 'idea') return cause
  if (ideaIn(text)) return 'change'
  if (cause) return cause
  // The loosest test comes last, so that a message with a more exact meaning has already been
  // returned above.
  return isBeside && howFar.test(text) ? 'step' : undefined
}

/** Whether an answer named this problem, or the rider's own part in it. */
function isAdvised({ name, skill }: Symptom, asked: string, answer: string, { say }: Formatter) {
  // Both sides go through plain(), so that differences it evens out, in the answer or in the
  // texts, do not hide a match.
  const told = plain(answer)
  // The skill may come from the symptom or from the rider's own words, and either may be missing.
  // A missing one adds an empty list, which leaves just the name to look for.
  const drills = [skill, skillIn(asked)].flatMap((one) => (one ? drillTexts[one] : []))
  return [name, ...drills].some((text) => told.includes(plain(say(text))))
}

/**
 * Both lists run from old to new and have to end together: the last answer belongs to the last
 * message.
 */
type Said = { before: string[]; answers: string[] }

/** The problem that the conversation is about, if all since then asked for more of its cure. */
function problemTold({ before, answers }: Said, formatter: Formatter) {
  // The latest message with a symptom wins, so a new problem replaces an older one. Without any,
  // the index is -1, the text is undefined and the next check ends it.
  const at = before.findLastIndex((said) => !!symptomIn(said))
  const text = before[at]
  const symptom = text && symptomIn(text)
  // The answer is counted from the end, so the lists may differ in length at their start. With
  // three messages and the problem in the second, at is 1 and 1 - 3 = -2 picks the last answer but
  // one.
  if (!symptom || !isAdvised(symptom, text, answers.at(at - before.length) ?? '', formatter))
    return undefined
  // Thanks and "why?" neither break the thread nor count as a try, so they are taken out before
  // the rest is judged.
  const since = before.slice(at + 1).filter((said) => !isCourtesy(said) && !asksWhy(said))
  const asked = since.map(moreIn)
  // A single message about something else ends the thread. An empty list passes, which is the case
  // of a follow-up right after the advice, with tried at 0.
  return asked.every(Boolean)
    ? { text, symptom, tried: asked.filter((one) => one === 'stays' || one === 'worse').length }
    : undefined
}

/** More of the remedy that was just told: how far, which way, what it does, and what comes after it. */
export function moreOfRemedy(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: Said,
): Reply | undefined {
  const more = moreIn(asked.text)
  // The wording is tested first, so the conversation is searched just for messages that could be a
  // follow-up, and not at all if the setups may not be seen.
  const told = more && records.sees('setups') ? problemTold(said, formatter) : undefined
  if (!told) return undefined
  const { symptom, tried, text } = told
  // Names are read from the message that told the problem, not from the follow-up: "how many
  // clicks?" says nothing about which setup is meant.
  const { related } = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), text))
  const setup = records.setups().find(({ id }) => id === related.setup)
  if (!setup) return undefined
  if (more === 'setting')
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => settingOfRemedy(symptom, { setup, tried }, formatter),
    }
  if (more === 'back')
    return {
      kind: 'advice',
      goesOn: true,
      isForNextRide: true,
      answer: () => backToSetup(symptom, setup, formatter),
    }
  const notes = notesOn(records, setup.motorcycleId)
  // moreIn returns no more than the kind, so the idea itself is read again. The text has to be
  // prepared as it was there, or the two could disagree.
  const idea = more === 'change' ? ideaIn(plain(asked.text).trim()) : undefined
  if (idea)
    return {
      kind: 'advice',
      goesOn: true,
      isForNextRide: true,
      answer: () => verdictOnIdea(symptom, { setup, notes, idea }, formatter),
    }
  const isNext = more === 'stays' || more === 'worse'
  // A new Cause has to be added here too. Otherwise it slips past causeOfProblem and is answered
  // with a step. The constant also narrows the type of `more` for the call below.
  const isOfCause = more === 'rider' || more === 'tires' || more === 'idea'
  // "which way?" after the second change is about that one
  if (isNext || (tried && !isOfCause))
    return {
      kind: 'advice',
      goesOn: true,
      isForNextRide: true,
      // The first "and if that doesn't help?" finds no earlier try and passes 0. A "which way?"
      // after it finds one try and passes 1 - 1 = 0, so it is about the same change. A further
      // "still no better" passes 1.
      answer: () => secondRemedy(symptom, { setup, tried: isNext ? tried : tried - 1 }, formatter),
    }
  // Reached just while nothing has been tried, so the effect is that of the first remedy. After a
  // try, the same question is answered by secondRemedy above.
  if (more === 'effect')
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => effectOfRemedy(symptom, setup, formatter),
    }
  if (isOfCause)
    return {
      kind: 'advice',
      goesOn: true,
      answer: () => causeOfProblem(symptom, { setup, notes, cause: more }, formatter),
    }
  return {
    kind: 'advice',
    goesOn: true,
    isForNextRide: true,
    answer: () => firstStep(symptom, { setup, notes }, formatter),
  }
}
