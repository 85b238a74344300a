/** Follow-ups to what is due on a motorcycle or done in training: "and what comes next?", "which one goes worst?" */

import { plain } from '../lib/plainText'
import { asksExerciseCount, exercisesCounted } from './answers/exerciseCounts'
import { asksHowItGoes, exercisesGoing } from './answers/exerciseNotes'
import { withoutHours } from './answers/bikeSheet'
import { firstWork, mostUrgent, nextWork } from './answers/workDue'
import { partKindsIn } from './answers/partAnswers'
import { tireTexts } from './answers/tireTexts'
import { dayBeforeOil } from './dayBeforeOil'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * Each pattern runs from ^ to $, so only a bare "and what comes next?" counts; "what is next on my
 * calendar" doesn't match and is left to others. The words stand without accents ("nachstes")
 * because they are tested on the text that plain() returns.
 */
const whatNext = anyOf([
  '^((and|so|then) )*what( is| s|s)?( (due|up|coming|coming up|to do))? next( (due|up|then|after that))*$',
  '^((and|so|then) )*what (comes|will be|would be|is due)( up| due)? (next|after that)$',
  '^(und |also )?(was|wos) (kommt|kummt|ist|is|steht|war|ware)( dann| denn)? (als )?(nachstes|nachste|naxts|danach)( (dran|an|fallig|dann))*$',
  '^(a |i )?co (jest |bedzie |wypada |idzie )?(potem|dalej|nastepne|nastepny|nastepnie|w nastepnej kolejnosci|w kolejnosci|najblizsze)( (do zrobienia|bedzie|w kolejce|w kolejnosci))*$',
  '^(y )?(que|cual) (es |toca |viene |va |sera )?(lo )?(siguiente|proximo|despues|luego)( (que toca|toca|viene))*$',
])
/** "How many hours till the next one?" */
const tillNext = anyOf([
  '^((and|so|then) )*how (many (hours|km|kms|miles)|long|far|soon)( (is it|left|to go|have i got|do i have))? (until|till|til|to|before) (the )?next( (one|service|job|change))?$',
  '^(und |also )*(wie ?(viele? )?(stunden|std|km|kilometer|lang|lange|weit)|wie viel)( (ist|sind) es)?( noch)?( hin)? bis zu[mr] nachsten( (service|wartung|mal|wechsel))?$',
  '^(a |i )*(ile|jak dlugo)( (jeszcze|zostalo|mam))*( (motogodzin|godzin|mth|km|kilometrow|czasu))?( (jeszcze|zostalo|mam))* do (nastepn|kolejn)(ego|ej)( (serwisu|przegladu|wymiany|razu))?$',
  '^(y )*cuant[oa]s?( (horas|km|kilometros|tiempo))?( (me )?(faltan?|quedan?))? (para|hasta) (el|la) (proxim[oa]|siguiente)( (servicio|revision|cambio|mantenimiento))?$',
])
/** "How many km have I left until then?" */
const tillThen = anyOf([
  '^((and|so|then) )*how (many (hours|km|kms|miles)|long|far|much)( (have i got|do i have|have i|is it|is that|left|to go|still))* ?(until|till|til|to|before|by) (then|that)( (left|still|now))*$',
  '^(und |also )*(wie ?viele?|wie) ?(stunden|std|km|kilometer|lang|lange|weit)?( (hab|habe|hob|sind|ist|sans|bleiben|kann|ich|i|es|noch|das|mir))* bis (dahin|dato|dann)( (noch|fahren|ubrig|jetzt))*$',
  '^(a |i )*(ile|jak dlugo)( (jeszcze|mi|zostalo|mam|km|kilometrow|godzin))* do (tego czasu|tej pory|tego|wtedy|niej|niego)( (jeszcze|zostalo|mi))*$',
  '^(y )*cuant[oa]s?( (km|kilometros|horas|me|quedan?|faltan?|tengo))* (hasta|para) (entonces|eso|ese momento)$',
])
/**
 * Labels of earlier answers after which "next" can mean the next work on the motorcycle.
 */
const ofWork = ['work_due', 'oil_due', 'bike_check']
/** "Which one of those is most overdue?" */
const mostOverdue = anyOf([
  '(which|what)( (one|job))?( of (those|them|these))?( is| s)?( the)? (most|longest|furthest) (overdue|urgent|due|pressing)',
  '(was|welche[sr]?)( (davon|von denen))?( (ist|is))?( (davon|denn))? am (langsten|meisten|weitesten|dringendsten) (uberfallig|fallig|dran|druber)',
  '(co|ktor\\w+)( (z (tego|tych|nich)|jest))* (najbardziej|najdluzej) (zalegl\\w+|przeterminowan\\w+|piln\\w+|spoznion\\w+|po terminie)',
  '(cual|que)( de (esos|esas|ellos|ellas|eso))?( (es|esta|va))?( (el|la|lo))? (que )?(mas )(\\w+ )?(atrasad[oa]|vencid[oa]|urgente|retrasad[oa]|pasad[oa])',
])
/** "And which of those first?" */
const whatFirst = anyOf([
  '^(and |so )?(what|which)( one| job)?( of (those|them|that|these))?( (do i|should i|to|comes|goes|is))*( (do|start|begin))?( with)? first$',
  '^(und |also )?(was|wos|welche[sr]?)( (davon|von denen|soll|mach|mache|muss|kommt|ich|i))* (zuerst|als erstes|zerst|zuaschd|zerscht)( (machen|dran))*$',
  '^(a |i )?(co|ktor\\w+|od czego)( (z (tego|tych|nich)|mam|robic|zrobic|zaczac))* ?(najpierw|pierwsze|na poczatek|zaczac)( (zrobic|robic))?$',
  '^(y )?(que|cual|por cual|por donde)( (de (eso|esos|esas|ellos)|hago|hacer|toca|va|empiezo))* ?(primero|antes|empiezo)$',
])
/**
 * "What first?" and "which is most overdue?" may also follow these two further labels, while "what
 * comes next?" may not: after event_prepare it gets no reply from workAfter.
 */
const ofWorkList = [...ofWork, 'work_on_it', 'event_prepare']

/** "Is anything overdue?", "and what comes next?" */
function workAfter(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = plain(question.text)
  // Unlike whatNext and tillNext, mostOverdue has no anchors and also matches inside a longer
  // question. If it matches together with one of them, it wins: it picks both the wider list of
  // labels and mostUrgent below.
  const isMost = mostOverdue.test(text)
  if (!whatNext.test(text) && !tillNext.test(text) && !isMost) return undefined
  const told = askedBefore(talk, before)
  // The motorcycle comes from the scope of the earlier answer, as the follow-up needn't name one.
  // A label outside the list or a scope without a motorcycle leaves id undefined, and moreOfWork
  // goes on to its next function.
  const id =
    told && (isMost ? ofWorkList : ofWork).includes(told.label)
      ? told.scope.related.motorcycle
      : undefined
  return id
    ? {
        kind: 'figure',
        goesOn: true,
        // Nothing is looked up until the reply is asked for its answer. The rider's own wording
        // goes along, so that withoutHours can go by how he asked.
        answer: () =>
          withoutHours(
            text,
            isMost ? mostUrgent(records, formatter, id) : nextWork(records, formatter, id),
            formatter,
          ),
      }
    : undefined
}

/** "Is there any work left on it?", "what first?" */
function firstOfWork(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  // The wording is tested first, so askedBefore runs only for a question that really asks what
  // comes first.
  const told = whatFirst.test(plain(question.text).trim()) ? askedBefore(talk, before) : undefined
  const id = told && ofWorkList.includes(told.label) ? told.scope.related.motorcycle : undefined
  return id
    ? { kind: 'figure', goesOn: true, answer: () => firstWork(records, formatter, id) }
    : undefined
}

/** "How many exercises have I done?", "and which one goes worst?" */
function exerciseAmongDone(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, earlier, scope } = talk
  const last = earlier.at(-1)
  // Looks just at the question right before this one: "which one goes worst?" is about exercises
  // only if that one was about training. The first question of a talk has none before it and gets
  // no reply here.
  const isOfTraining = category === 'training' && !!last && topicsOf(last).has('train')
  const text = plain(question.text)
  // "how many trainings did I skip?", "which one do I do the most?"
  if (isOfTraining && asksExerciseCount(scope, text))
    return {
      kind: 'figure',
      goesOn: true,
      // exercisesCounted takes the wording first and gives back the function that answers, which
      // then gets the scope of this talk. Counting is tried before asksHowItGoes, so a text that
      // fits both is answered with a count.
      answer: () => exercisesCounted(text)(records, formatter, scope),
    }
  return isOfTraining && asksHowItGoes(text)
    ? { kind: 'figure', goesOn: true, answer: () => exercisesGoing(records, formatter) }
    : undefined
}

const ofOil = ['oil_due', 'oil_last', 'oil_kind']
const ofDue: Topic[] = ['due', 'which', 'filler']
const ofChange: Topic[] = ['replace', 'change', 'filler']

/** "When did I last change the oil on the other one?", "so is it due?" */
function oilDueOrNot(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  // Every topic of every word has to be in the list, so one word with a foreign topic makes the
  // whole test fail. A word without topics passes, as every() is true for an empty list.
  const namesOnly = (all: Topic[]) =>
    now.words.every(({ topics }) => topics.every((topic) => all.includes(topic)))
  // "so do I need to change it?"
  const isMust = nuancesIn(question.text).has('mustI') && namesOnly(ofChange)
  const isOnlyDue = isMust || (topicsOf(now).has('due') && namesOnly(ofDue))
  const told = isOnlyDue ? askedBefore(talk, before) : undefined
  const id = told && ofOil.includes(told.label) ? told.scope.related.motorcycle : undefined
  // Without oil data for the motorcycle there is no yes or no to give, so the next function gets
  // its turn. An oil found implies an earlier answer; told is checked beside it so that the type
  // is narrowed for the lines below.
  const oil = id ? records.oilOf(id) : undefined
  if (!told || !oil) return undefined
  const reply = replyAbout(talk, told.scope, {
    meant: { category: 'motorcycle', question: questions.motorcycle.oil_change_due! },
  })
  // Answers yes or no before the details: 300 km left gives no, while 0 or -50 gives yes, the same
  // limit as isOverdue in oilChangeDue. It takes a dated last change to say either. The space at
  // the end parts it from the head that follows.
  const verdict = oil.lastDate
    ? `${formatter.say(oil.leftKm > 0 ? tireTexts.no : tireTexts.yes)} `
    : ''
  return {
    ...reply,
    // Stands after the spread so that it replaces the answer of the reply. The first answer is
    // still reached through reply, and just its head is changed; facts and advice pass through as
    // they are.
    async answer() {
      const due = await reply.answer()
      return { ...due, head: `${verdict}${due.head}` }
    },
  }
}

/** "When is the next oil change?", "how many km have I left until then?" */
function leftTillThen(talk: Talk): Reply | undefined {
  const told = tillThen.test(plain(talk.question.text).trim())
    ? askedBefore(talk, talk.before)
    : undefined
  // "Until then" makes sense only after an answer with the label oil_due. The text handed on is
  // the question before this one, because "until then" says nothing about oil by itself.
  return told?.label === 'oil_due' && told.scope.related.motorcycle
    ? replyAbout(talk, told.scope, {
        meant: { category: 'motorcycle', question: questions.motorcycle.oil_change_due! },
        text: talk.before.at(-1)!,
      })
    : undefined
}

/**
 * After these labels a bare "and the pads?" asks when they are due.
 */
const ofDates = ['oil_due', 'work_due']

/** "What must be done before the next event?", "and what is overdue?" */
function dueNow(talk: Talk): Reply | undefined {
  const { category, now, scopeOf } = talk
  // Stricter than namesOnly in oilDueOrNot in one way and looser in another: each word needs at
  // least one topic of ofDue, so a word without topics fails, but a word may carry other topics
  // besides.
  const isOnlyDue =
    topicsOf(now).has('due') &&
    now.words.every(({ topics }) => topics.some((topic) => ofDue.includes(topic)))
  // Looks at no earlier question: the scope is that of the present one, which is why the category
  // has to be right already.
  return category === 'motorcycle' && isOnlyDue
    ? replyAbout(talk, scopeOf(now), {
        meant: { category, question: questions.motorcycle.parts_attention! },
      })
    : undefined
}

/** "When is the oil due?", "and the pads?" */
function partDueToo(talk: Talk): Reply | undefined {
  const { question, now, before } = talk
  // "any pads on the shelf?" asks for those in stock
  const isOfStock = topicsOf(now).has('stock') || topicsOf(now).has('left')
  // The question has to name a kind of part and nothing else of substance: whatever partsOf leaves
  // of the topics of a word must be "thing". Any further subject makes it a question of its own.
  const isOnlyPart =
    !isOfStock &&
    partKindsIn(question.text).length > 0 &&
    now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'thing'))
  const told = isOnlyPart ? askedBefore(talk, before) : undefined
  // The motorcycle is the one of the earlier answer, and the reply is the one to parts_attention
  // for it.
  return told && ofDates.includes(told.label) && told.scope.related.motorcycle
    ? replyAbout(talk, told.scope, {
        meant: { category: 'motorcycle', question: questions.motorcycle.parts_attention! },
      })
    : undefined
}

/**
 * The first function that returns a reply wins, so the order matters. oilDueOrNot has to come
 * before dueNow: "is it due?" after a question about oil can pass both, and dueNow would answer
 * with all the parts instead of the oil. If none fits, the result is undefined.
 */
export const moreOfWork = (talk: Talk): Reply | undefined =>
  dayBeforeOil(talk) ??
  oilDueOrNot(talk) ??
  leftTillThen(talk) ??
  partDueToo(talk) ??
  firstOfWork(talk) ??
  workAfter(talk) ??
  dueNow(talk) ??
  exerciseAmongDone(talk)
