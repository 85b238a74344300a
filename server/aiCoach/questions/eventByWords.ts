/** Questions about a track day whose words say surely what they ask: its weekday, its list, its organiser, or what no record holds. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { airNow, asksAirNow } from '../answers/airNow'
import { nextSession, nextTurn } from '../answers/calendarAnswers'
import { eventOrganizer, organizersMail, organizersPhone } from '../answers/eventDetails'
import { leftOnList, packedFor } from '../answers/eventPreparation'
import { feeAndWork, feeAsked } from '../answers/eventPrices'
import { unrecordedOfEvent } from '../answers/eventUnrecorded'
import type { FigureAnswering } from '../answers/figureAnswers'
import { infoOf, turnsOf } from '../answers/infoText'
import { eventStatus } from '../answers/lineup'
import { partKindsOf } from '../answers/partAnswers'
import { teamComing } from '../answers/teamComing'
import { eventAfter, nextFromToday } from '../answers/occasions'
import { turnsGiven } from '../answers/turnsGiven'
import { anyOf } from './askingHow'
import { asksLeftOnList, ofEvents } from './eventPage'
import { ofEventShown } from './eventShown'
import { namesOnly } from './namesOnly'
import { ofMoney } from './ofMoney'
import { asksAgain, asksFromToday, asksWhatFollows } from './restOfQuestion'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Nuance, Topic } from './topics'

/** The same question, with what its words mean. */
const meaning =
  (answer: FigureAnswering, ...more: Nuance[]): FigureAnswering =>
  (records, formatter, scope) =>
    answer(records, formatter, { ...scope, nuances: new Set([...scope.nuances, ...more]) })

/** The meal before it is not asked for. */
const turnThen: FigureAnswering = (records, formatter, scope) =>
  nextTurn(records, formatter, {
    ...scope,
    said: new Set(['when']),
    nuances: new Set(['outAgain']),
  })

const ofSession = anyOf([
  'sessions?',
  'turns?|sessions?',
  'sesj\\w+|tur[aey]?',
  'tandas?|sesion(es)?',
])
/** The sessions of a track day are no stints in a race for the team, which may be on as well. */
const sessionThen: FigureAnswering = async (records, formatter, scope) => {
  // Both answers are worked out: the turns of the event whose id the scope holds, and the next
  // turn alone, of which only the head is used.
  const told = turnsOf(records, formatter, records.event(scope.id))
  const { head } = await turnThen(records, formatter, scope)
  // The turns lead, and the next turn's head replaces whatever facts came with them. When both
  // heads are the same sentence, the facts are left empty so that it is not told twice.
  return { ...told, facts: head === told.head ? [] : [head] }
}

/**
 * Looser than `whichWeekday`: these words alone are not enough, and `eventByWords` accepts them
 * only when the message names nothing beyond `ofDays`.
 */
const weekday = anyOf([
  'week ?day|day of the week',
  'wochentag\\w*',
  'dzien tygodnia|dniu tygodnia',
  'dia de (la )?semana',
])
/** "Is that a Wednesday?" names no other day. */
const weekdayOfEvent: FigureAnswering = async (records, formatter, scope) => {
  // the "day of the week" is in no certain week
  const event = scope.said.has('week') ? records.event(scope.id) : scope.event
  // Only `event` is swapped, and in a copy. Unless 'week' was said, the event already in the scope
  // stays; otherwise it is read afresh by the scope's id, so that the word "week" has no part in
  // choosing it.
  const asked = { ...scope, event }
  return {
    ...(await meaning(nextSession, 'whichWeekday')(records, formatter, asked)),
    isOfAll: true,
  }
}
/** Whatever else the message tells. */
const whichWeekday = anyOf([
  '(which|what) (day of the week|week ?day)',
  'welcher (wochentag|tag der woche)',
  '(ktory|jaki) (\\w+ ){0,3}dzien tygodnia',
  '(que|q) dia de (la )?semana',
])
/**
 * 'week' has to be allowed here, because "day of the week" can itself bring up that topic.
 */
const ofDays: Topic[] = ['day', 'event', 'track', 'here', 'week', 'details', 'whichMonth']

const bookedWith = anyOf([
  'who (s|is|was) (running|hosting|putting on) (this|it|that)|who (ran|hosted|put on) (this|it|that)',
  'who(m)?\\b.*\\bbook\\w*\\b.*\\b(with|through|from|at)|(with|through) who(m)?\\b.*\\bbook\\w*',
  '(bei|uber) wem\\b.*\\b(gebucht|buchen|buch|angemeldet|bestellt)|wo (\\w+ ){0,4}gebucht',
  '(u|przez) kogo\\b.*\\b(rezerw|zarezerw|zabuk|buk|zapis)\\w*',
  '(con|por|a) quien\\b.*\\b(reserv|contrat|apunt)\\w*',
])

/**
 * Takes mail words too, since this pattern opens the way to both contact answers. A new word for
 * mail must be matched here as well as in `mail`, or it is never reached.
 */
const phone = anyOf([
  '(phone|telephone|mobile|contact) (number|no|nr|details)|(phone|number) (to|i can|do i|for) (call|ring)|(call|ring|phone|contact|reach) (them|the organi\\w+)|(call|ring|contact) about (the|this)|(their|the|a|organi\\w+) (phone|number|mail|e ?mail)',
  'telefon(nummer)?|handynummer|rufnummer|(e ?)?mail(adresse)?|wen (\\w+ ){0,3}(anrufen|kontaktieren)',
  'telefon\\w*|numer (do|tel)\\w*|zadzwonic|(e ?)?maila?',
  'telefono|movil|numero (de )?(contacto|telefono)|llamarl[eo]s|como l[eo]s? (llamo|contacto)|celular|correo|(e ?)?mail',
])
/**
 * Asked only once `phone` has matched, to choose between the two answers. When both are named, as
 * in "their phone or e-mail", the mail wins.
 */
const mail = anyOf(['(e ?)?mail(adresse|a)?|correo'])
/** "Did I pack my phone?" */
const ownPhone = anyOf([
  '(my|your) (\\w+ )?(phone|number|mail|e ?mail)|pack\\w*|charg\\w*|(on|over|by) the phone',
  '(mein|dein)\\w* (\\w+ )?(telefon|handy)\\w*|einpack\\w*|eingepackt|lad\\w*|am telefon',
  '(moj|twoj|swoj)\\w* (\\w+ )?telefon\\w*|spakow\\w*|ladowar\\w*|przez telefon',
  '(mi|tu) (\\w+ )?(telefono|movil|celular)|carg\\w*|met\\w*|(por|al) telefono',
])

/**
 * Several forms must end the question, because a following word changes the sense: "wer kommt mit"
 * asks for company, whereas "wer kommt mit dem bus" goes on after "mit" and does not match.
 */
const companions = anyOf([
  'who (\\w+ ){0,4}(with (me|us)|along|tagged along)|who (all |else )?(was|were|came) (all |else )?(there|along|too)|(was|is|did|were) (anyone|anybody|someone|somebody) (\\w+ ){0,3}(with (me|us)|along)|who (did|was|were|have) (i|we) (\\w+ )?(go|going|gone|travel\\w*|there|come|ride there|drive) (\\w+ ){0,2}with',
  'wer (\\w+ ){0,5}(mit|dabei|mitgekommen|mitgefahr\\w*|mitkommen|mitkemma|begleitet)( gewesen| gwesen| war| waren)?$|(war|ist|is|kommt|kam|fahrt) (wer|jemand|irgendwer|irgendjemand) (\\w+ ){0,3}(mit|dabei|dort|da)( gewesen)?$|mit wem (\\w+ ){0,5}(dort|da|hin|hingefahren|unterwegs|gefahren|gwesn|gewesen)$',
  '(byl|jechal|jedzie|pojechal) (\\w+ )?ktos (\\w+ )?(ze mna|z nami)|kto (\\w+ ){0,3}(ze mna|z nami)|kto (tam |jeszcze |wtedy |wszystko )*(byl|byli|pojechal|przyjechal)( tam| wtedy| jeszcze| z nami)*$|z kim (\\w+ ){0,2}(byl|bylism|pojech|jech)\\w*( tam| wtedy)*$',
  '(vino|fue|estaba|estuvo|viene) alguien (conmigo|con nosotros)|con quien(es)? (\\w+ ){0,3}(fui|fuimos|estuve|estuvimos|vine|vinimos|voy|vamos)|quien(es)? (\\w+ ){0,2}(vino|vinieron|fue|fueron|estuvo|estuvieron|estaban?) (\\w+ )?(conmigo|con nosotros|alli|ahi|tambien)$|quien(es)? (mas )?(vino|vinieron|estuvo|estuvieron|estaban?)$',
])

/** "Was it cheaper than today's?" compares two events, and ranks nothing. */
const [cheaper, dearer] = [
  anyOf([
    '(cheaper|less expensive)( than|\\b.*\\bor)',
    '(billiger|gunstiger)( (als|wie|wia)|\\b.*\\boder)',
    '(tansz[aey]|taniej)( (niz|od)|\\b.*\\bczy)',
    'mas (barat|economic)[oa]s?( (que|q)|\\b.*\\bo)',
  ]),
  anyOf([
    '(dearer|pricier|more expensive) than',
    'teurer (als|wie|wia)',
    'drozsz[aey] (niz|od)',
    'mas car[oa]s? (que|q)',
  ]),
]
/**
 * What may be named beside a price comparison. It is wider than `ofDaysAlone`, as comparing words
 * such as 'compare' and 'most' come up here by themselves.
 */
const ofPrices: Topic[] = [
  ...ofMoney,
  ...(['event', 'day', 'track', 'here', 'compare', 'most', 'timetable', 'charged'] as const),
]

/** Both events are named with their days. */
const pricesCompared =
  (isForCheaper: boolean): FigureAnswering =>
  async (records, formatter, scope) => ({
    ...(await meaning(feeAsked, isForCheaper ? 'cheapest' : 'dearer')(records, formatter, scope)),
    isOfAll: true,
  })

/**
 * Gives undefined both when no comparison is found and when the message names a topic outside
 * `ofPrices`; `eventByWords` then goes on with its later checks.
 */
function priceCompared({ said }: Scope, text: string): Special | undefined {
  // Tested first and kept, because it also picks the nuance: 'cheapest' when true, 'dearer'
  // otherwise. A text that fits both patterns counts as cheaper. Only the cheaper pattern also
  // takes "or", as in "which is cheaper, this one or the last?"
  const isForCheaper = cheaper.test(text)
  return (isForCheaper || dearer.test(text)) && namesOnly(said, ofPrices)
    ? special('events_compared', pricesCompared(isForCheaper))
    : undefined
}

/**
 * Kept narrow on purpose of the check that uses it: a cost question with no nuance gives no other
 * hint, so any further topic leaves it to other answers.
 */
const ofDaysAlone: Topic[] = [...ofMoney, 'amount', 'day', 'here']

const moneyBack = anyOf([
  '(money|refund|fee|deposit|cash|any of it) back|refund\\w*|(can|could|if) i (\\w+ ){0,2}(cancel|bail|pull out|back out|drop out)|cancel+ation',
  'stornier\\w*|storno\\w*|(absagen|abmelden) (kann|muss|konn\\w*)|(kann|darf|konnte) (ich|i|man) (\\w+ ){0,4}(absagen|abmelden)|(geld|kohle|startgeld) (\\w+ ){0,2}(zuruck|wieder|retour)',
  'odwola(c|nie)|zrezygn\\w*|rezygnacj\\w*|zwrot\\w*|zwroca|odda(dza|ja|li)|anulowa\\w*|wycofac',
  'anular\\w*|cancelar\\w*|devuelv\\w*|devoluci\\w*|reembols\\w*|echarme atras',
])
/**
 * The nuances are replaced here, not added to as `meaning` does, so `infoOf` sees the question
 * about cancelling and no other hint from the message.
 */
const termsOfCancelling: FigureAnswering = (records, formatter, scope) =>
  infoOf(records, formatter, { ...scope, nuances: new Set(['cancelling']) })

/** "Have I got a place?", but not "is there any place left?" */
const ownPlace = anyOf([
  '(have i|do i have|i have|did i get) (\\w+ )?(a|my) (\\w+ )?(place|spot|slot)|am i (\\w+ )?(in|on|entered|signed up|booked in|down) (for|on) (this|it|that)',
  '(hab|habe|hob) (ich|i) (\\w+ ){0,3}(platz|startplatz)|bin (ich|i) (\\w+ ){0,3}(angemeldet|dabei|gemeldet|eingeschrieben)',
  'mam (\\w+ )?(miejsce|miejscowke)|jestem (\\w+ ){0,2}(zapisan[ya]|zgloszon[ya]|na liscie)',
  '(tengo|he cogido|pille) (\\w+ )?(plaza|sitio|hueco|lugar)|estoy (\\w+ )?(apuntad|inscrit|anotad)[oa]|me (lo |la )?(he|habia) (\\w+ )?(apuntado|inscrito)',
])
/**
 * Topics and nuances are both replaced, so the many ways to ask for one's own place all reach
 * `eventStatus` as the same plain question about the booking.
 */
const ownBooking: FigureAnswering = (records, formatter, scope) =>
  eventStatus(records, formatter, { ...scope, said: new Set(['booked']), nuances: new Set() })

/** "Who was in turn 3 with me?" */
const ofPace: Topic[] = ['corner', 'lap', 'best', 'fast', 'faster', 'time', 'record', 'finish']

/**
 * German allows up to seven words before the verb, as it stands at the end: "was muss ich morgen
 * für das Event mitnehmen".
 */
const toTake = anyOf([
  'what (\\w+ )?(do|should|must|shall|am) i (\\w+ )?(have to |need to |supposed to )?(bring|take|pack|load)',
  'was (muss|soll|sollte|nehm|nehme) (ich|i) (\\w+ ){0,7}(mitnehmen|einpacken|mitbringen|mit)',
  'co (\\w+ ){0,2}(musze|mam|trzeba|powinn\\w+) (\\w+ ){0,4}(zabrac|wziac|spakowac)',
  '(que|q) (\\w+ )?(tengo|hay|debo|toca|necesito) (que |q )?(llevar|llevarme|meter|cargar)',
])
/**
 * 'bike' is not among these, so a question on what to take that also names the motorcycle is not
 * answered with the packing list.
 */
const ofPacking: Topic[] = [
  ...(['pack', 'luggage', 'event', 'track', 'here', 'raceRun', 'day', 'due', 'use'] as const),
  ...(['outfit', 'prepare', 'team', 'ride', 'rode', 'left'] as const),
]

/** "When do I ride after lunch?" */
const afterBreak = anyOf([
  '(when|what time) (do|am|will|can) (i|we) (\\w+ ){0,4}(after (it|that|this|lunch|the (lunch )?break)|afterwards)',
  '(wann|um wie ?viel uhr) (\\w+ ){0,5}(danach|nachher|nach (dem essen|der (mittags)?pause|mittag))',
  '(kiedy|o ktorej) (\\w+ ){0,3}(jade|jezdze|wyjezdzam|wyjade) (\\w+ )?(potem|po (nim|niej|tym|obiedzie|przerwie))|kiedy (potem|po (nim|niej|tym|obiedzie|przerwie)) (\\w+ )?(jade|jezdze|wyjezdzam|wyjade)',
  '(cuando|a que hora|a q hora) (\\w+ ){0,3}(ruedo|salgo|toca|vuelvo)( \\w+){0,2} (despues|luego)|cuando (\\w+ ){0,3}(despues|luego) (\\w+ )?(ruedo|salgo|toca|vuelvo)',
])

/** "How many sessions do I get?", but not "how many did I get?" */
const sessionsToCome = anyOf([
  'how many (\\w+ )?(sessions|turns|runs|goes|stints|outings|rides) (do|will|can|am|are|is) (i|we|there|it)(?!.*\\b(left|done|ridden|so far|already))',
  'wie ?viele? (\\w+ )?(sessions?|sessionen|turns?|laufe|stints|ausfahrten|durchgange) (hab|habe|hob|hamma|haben|krieg|kriege|kriegen|bekomm|bekomme|darf|fahr|fahre|gibt|gibts|sind|san)(?!.*\\b(ge\\w+(t|en)|g(fahrn|macht|habt)|schon|bisher|noch))',
  'ile (\\w+ )?(sesji|wyjazdow|tur|przejazdow|stintow) (\\w+ )?(mam|mamy|bede|bedzie|dostane|dostaje|dostaniemy|jest|przypada)(?!.*\\b(juz|jeszcze))|ile (\\w+ )?(mam|mamy|bede|bedzie|dostane|dostaje|dostaniemy|jest) (\\w+ )?(sesji|wyjazdow|tur|przejazdow|stintow)(?!.*\\b(juz|jeszcze))',
  'cuant[ao]s (\\w+ )?(tandas|salidas|sesiones|mangas|turnos|relevos) (\\w+ )?(tengo|tenemos|tocan|hay|habra|voy|vamos|dan|puedo|hare|entran)(?!.*\\b(quedan?|llevo|ya))',
])

/**
 * These categories do not get equally far in `eventByWords`. 'session' is only checked for what is
 * unrecorded, 'progress' also for the events from today or after this one, 'track' goes on to the
 * air and the organiser, and 'event' alone passes through all checks.
 */
const ofRiding: AiCoachCategory[] = ['event', 'track', 'session', 'progress']

/** What a question about an event surely asks, given as the rider typed it in `text`. */
export function eventByWords(scope: Scope, text: string): Special | undefined {
  // The checks below run in order and the first that fits decides, so moving one changes the
  // answer to texts that fit several. Undefined means that the words alone settle nothing.
  const { category, said } = scope
  if (!ofRiding.includes(category)) return undefined
  // "when am I riding next after this?" asks for another day
  const isOfOtherDay = asksAgain(text) && asksWhatFollows(text)
  // Stands before the check on what follows, because "after this" may mean the break or the event.
  // Without a sign of another day, the break is meant.
  if (category === 'event' && afterBreak.test(text) && !isOfOtherDay)
    return special('next_turn', ofSession.test(text) ? sessionThen : turnThen)
  // Counting from today is tried before counting from the event shown, so a text that fits both is
  // answered from today.
  if (category !== 'session' && namesOnly(said, [...ofEvents, 'lineup'])) {
    if (asksFromToday(text)) return special('event_first', nextFromToday)
    if (asksWhatFollows(text)) return special('event_after', eventAfter)
  }
  // Runs for all four categories and ahead of the looser patterns below, which could otherwise
  // give an answer to something that no record holds.
  const unrecorded = unrecordedOfEvent(scope, text)
  if (unrecorded) return special('unrecorded', unrecorded)
  const ofShown = category === 'event' ? ofEventShown(scope, text) : undefined
  if (ofShown) return ofShown
  if (category === 'progress' || category === 'session') return undefined
  if (asksAirNow(scope, text)) return special('air_now', airNow)
  // "Hab ich mein Telefon eingepackt?" matches `phone` by "telefon", but `ownPhone` by "mein
  // telefon", and so moves on to the later checks.
  if (phone.test(text) && !ownPhone.test(text))
    return special('event_organizer', mail.test(text) ? organizersMail : organizersPhone)
  if (bookedWith.test(text)) return special('event_organizer', eventOrganizer)
  // What follows is about one's own dealings with an event, such as its price, place or packing,
  // and is not asked of a track.
  if (category === 'track') return undefined
  // Comes before the cost checks, since a comparison may name the same money topics and would then
  // be taken for a plain question about the cost.
  const compared = priceCompared(scope, text)
  if (compared) return compared
  // "what did the day come to, entry and the pads I changed?"
  if (scope.nuances.has('entryFee') && partKindsOf(scope).length)
    return special('event_whole_cost', feeAndWork)
  // "these two days, what do they cost us?"
  const isOfMoney = ofMoney.some((topic) => said.has(topic))
  // All four conditions are needed: money is named, no nuance points elsewhere, the question is
  // not about the past, and nothing but money and days is named.
  if (isOfMoney && !scope.nuances.size && !scope.past && namesOnly(said, ofDaysAlone))
    return special('events_cost', feeAsked)
  // "what did they charge for the entry?" asks for no work on a motorcycle
  if (said.has('charged') && scope.nuances.has('entryFee')) return special('events_cost', feeAsked)
  if (moneyBack.test(text)) return special('event_cancelling', termsOfCancelling)
  // "on which bike am I entered?" asks for more
  if (ownPlace.test(text) && !said.has('which') && !said.has('bike'))
    return special('event_booked', ownBooking)
  // "Who was in turn 3 with me?" does match `companions`: "was in turn 3" is four words, the most
  // allowed between "who" and "with me". The topic 'corner' is what keeps it out.
  if (companions.test(text) && !ofPace.some((topic) => said.has(topic)))
    return special('team_coming', teamComing)
  const isOfWeekday = weekday.test(text) || scope.nuances.has('whichWeekday')
  // The full phrase "which day of the week" decides whatever else is named; a mere weekday word or
  // nuance needs the topics to stay within `ofDays`.
  if (whichWeekday.test(text) || (isOfWeekday && namesOnly(said, ofDays)))
    return special('event_weekday', weekdayOfEvent)
  // With 'urgent' the list is not simply read out: `ofEventPage` has `mostUrgentToPack` for that.
  if (asksLeftOnList(said, text) && !said.has('urgent')) return special('event_pack', leftOnList)
  if (toTake.test(text) && namesOnly(said, ofPacking)) return special('event_pack', packedFor)
  return sessionsToCome.test(text) ? special('event_turns', turnsGiven) : undefined
}
