/** Joins the clauses of a message that are one question together. */

import { plain } from '../../lib/plainText'
import { asksWhereNoted } from '../answers/cornersNoted'
import { partKindsIn } from '../answers/partAnswers'
import { airNamed } from './airNamed'
import { asksPlaceAtFinish, asksRaceGap } from '../answers/raceGaps'
import { leavesOutPits } from '../answers/singleLaps'
import { asksName, asksOvertaker } from '../answers/strangers'
import { anyOf, asksGapOnly, asksHotOrCold } from './askingHow'
import { against, otherSideIn, rideAgainstOtherDay } from './comparedRides'
import type { Reading } from './followUps'
import { isAsked, type ParsedQuestion, startsAsking, textOf, topicsOf } from './parsedQuestion'
import { asksPraisedLap, praisesLap } from './praisedLaps'
import { asksWhatFollows, wantsWeeks } from './restOfQuestion'
import { asksSlowestWithoutPits, asksSpread } from './ridesByWords'
import { monthNames, nuancesIn, partsOf, type Topic, topicsIn } from './topics'

const ofMoney: Topic[] = ['fee', 'spent', 'priced', 'charged']

const inOtherWords =
  /^(i mean|ich mein\w*|das heisst|o sea|quiero decir|digo|(to )?znaczy|mam na mysli)\b/

/** "Which corner is my worst? I'm sure I wrote something down" asks for the notes on the corners. */
const isOfNotes = (last: ParsedQuestion, { words }: ParsedQuestion) =>
  topicsOf(last).has('corner') &&
  words.some(({ topics }) => topics.includes('note')) &&
  words.every(({ topics }) => topics.includes('note') || !partsOf(topics).includes('thing'))

const bestOnes: Topic[] = ['best', 'fast', 'record']

/** "Which lap was the quickest, and how much better than the average?" compares that lap. */
const isToAverage = (last: ParsedQuestion, clause: string) =>
  nuancesIn(clause).has('thanAverage') && bestOnes.some((topic) => topicsOf(last).has(topic))

const thisOrOther = anyOf([
  '^(on |with )?(this|that)( one)? or (\\w+ ){0,4}(others?|another)( one)?$',
  '^(mit |auf )?(de[mnr]|die|diese[mnr]) (\\w+ )?oder (\\w+ ){0,3}andere[mnrs]?$',
  '^(na |z )?(tej|ta|tym|ten) czy (\\w+ ){0,3}inn\\w+$',
  '^(con |en )?(est[ea]|el|la) o (\\w+ ){0,3}otr[oa]s?$',
])

/** "Which rear did my best lap, this one or one of the others?" is one question. */
const isChoice = (last: ParsedQuestion, clause: string) =>
  thisOrOther.test(plain(clause)) &&
  topicsOf(last).has('which') &&
  bestOnes.some((topic) => topicsOf(last).has(topic))

const asksOfIt = anyOf([
  '^(is|was) (it|that|this)',
  '^(ist|war) (das|die|der|es|sie)',
  '^(czy )?(to |on )?(jest|byl\\w*)',
  '^(es|era|fue)',
])

/** "My best time today, is it better than in July?" compares that time. */
const isBestCompared = (last: ParsedQuestion, clause: string) =>
  asksOfIt.test(plain(clause)) &&
  nuancesIn(clause).has('than') &&
  nuancesIn(clause).has('quicker') &&
  bestOnes.some((topic) => topicsOf(last).has(topic))

/** "On which lap did I ride so that it was the quickest?" is one question. */
const tellsWhichLap = (last: string, clause: string) =>
  nuancesIn(last).has('whichLap') && /^(so that|that|ze|dass|que)\b/.test(plain(clause))

/** "In the last session I was on fire, what a killer lap I did, what time was it?" is one question. */
const isOfPraisedLap = (last: string, clause: string) =>
  asksPraisedLap(plain(`${last} ${clause}`)) ||
  (praisesLap(plain(clause)) && topicsIn(last).has('session')) ||
  // "that was a killer lap, absolutely on fire, what was the time?"
  (praisesLap(plain(last)) && !startsAsking(last) && !startsAsking(clause))

/** "And my very slowest lap" */
const longestEnd = 5

/** "How far apart were my fastest and my slowest lap?" is one question. */
const isOtherEnd = (last: string, clause: string) => {
  const whole = `${last} ${clause}`
  return plain(clause).split(' ').length <= longestEnd && asksSpread(topicsIn(whole), plain(whole))
}

/** "How far apart are my fastest and my slowest lap, without the out lap?" is one question. */
const namesLapsMeant = (last: ParsedQuestion, clause: string) =>
  (asksSpread(topicsOf(last), textOf(last)) && leavesOutPits(plain(clause))) ||
  asksSlowestWithoutPits(topicsOf(last), plain(clause))

/** "In which corner did I note, to brake later?" is one question. */
const isNoted = (last: ParsedQuestion, clause: string, said: ParsedQuestion) =>
  asksWhereNoted(topicsOf(last), textOf(last)) && !isAsked(clause, said)

/** "Do I ride steadier, I mean more evenly, than back in June?" is one question. */
const isRest = (clause: string, { words }: ParsedQuestion) =>
  inOtherWords.test(plain(clause)) ||
  (nuancesIn(clause).has('than') &&
    words.every(
      ({ topics }) =>
        topics.some((topic) => topic === 'compare' || topic === 'time') || // "compared with the first time"
        partsOf(topics).every((part) => part === 'time'),
    ))

const better =
  /^(better|quicker|faster|slower|worse|besser|schneller|langsamer|schlechter|lep(iej|sz\w+)|szyb(ciej|sz\w+)|woln(iej|iejsz\w+)|gorz?(ej|sz\w+)|mejor|peor|mas (rapid[oa]|lent[oa]))\b/

/** "What do you say to the first run, better than last time here?" compares that run. */
const isRideCompared = (last: string, clause: string) =>
  better.test(plain(clause)) && !!rideAgainstOtherDay(plain(`${last} ${clause}`))

const verdicts = {
  en: '(quicker|faster|slower|better|worse)',
  de: '(schneller|langsamer|lahmer|besser|schlechter)',
  pl: '(szybciej|wolniej|lepiej|gorzej|szybsz\\w+|wolniejsz\\w+|lepsz\\w+|gorsz\\w+)',
  es: '(mas (rapid[oa]|lent[oa])|mejor|peor)',
}
const onlyVerdict = anyOf([
  `^(and |so )?(which|what)( (one|lap|session|run|day|time))?( (was|is|s|were))?( the| my)? ${verdicts.en}( one)?$`,
  `^((am|was|have|did) i (\\w+ )?)?${verdicts.en}( or ${verdicts.en})?( (then|now))?$`,
  `^(und )?welche[rs]?( (runde|session|tag))? (war|ist|is)( (die|der|das))? ${verdicts.de}\\w*$`,
  `^((bin|war) ich )?${verdicts.de}( oder ${verdicts.de})?( (geworden|gewesen))?$`,
  `^(i |a )?ktor[yea]( (okrazenie|kolko|sesja|dzien))?( (byl[aoy]?|jest))?( (to|ta|ten))? ${verdicts.pl}$`,
  `^(czy )?((bylo|jestem|byl[ae]m) )?${verdicts.pl}( czy ${verdicts.pl})?$`,
  `^(y )?(cual|que (vuelta|tanda|dia))( (fue|es))?( (la|el))? ${verdicts.es}$`,
  `^((fui|soy|voy|iba) )?${verdicts.es}( o ${verdicts.es})?$`,
])

/** "Lap 3 against lap 5, which was quicker?" is one question. */
const isVerdict = (last: string, clause: string) =>
  onlyVerdict.test(plain(clause)) && !!otherSideIn(plain(last))

/** "From the first time to the last, how much did I gain?" is one question. */
const namesSpan = (clause: string) => nuancesIn(clause).has('firstToLast')

const months: Topic[] = monthNames

/** "July against June, did I get quicker, by how many tenths?" is one question. */
const isOfTwoMonths = (last: ParsedQuestion, clause: string) =>
  against.test(textOf(last)) &&
  last.words.filter(({ topics }) => topics.some((topic) => months.includes(topic))).length > 1 &&
  (nuancesIn(clause).has('quicker') || nuancesIn(clause).has('slower') || asksGapOnly(clause))

/** "Which points of the list are open, and which is the most urgent?" is one question. */
const isUrgentOne = (last: ParsedQuestion, { words }: ParsedQuestion) =>
  topicsOf(last).has('pack') &&
  words.some(({ topics }) => topics.includes('urgent')) &&
  words.every(
    ({ topics }) =>
      topics.includes('urgent') ||
      topics.includes('most') ||
      partsOf(topics).every((part) => part === 'asking'),
  )

const inSuchAir = /^(when|if|wenn|falls|kiedy|gdy|jesli|jak|cuando|si)\b/

/** "What pressure do I set, when it is 5 degrees outside?" is one question. */
const saysInWhatAir = (clause: string) =>
  inSuchAir.test(plain(clause)) && airNamed(plain(clause)) !== undefined

const entered =
  /\b(entered|measured|eingetragen|gemessen|wpisan[aey]|mierzon[aey]|(anota|apunta|medi)d[oa]s?)\b/g

/** "What pressures did I ride, entered hot or cold?" is one question. */
const saysAtWhatHeat = (last: ParsedQuestion, clause: string) =>
  topicsOf(last).has('pressure') && asksHotOrCold(plain(clause).replace(entered, '').trim())

/** "Where did I finish, and how far off the winner?" is one question. */
const asksGapInRace = (last: string, clause: string) =>
  asksPlaceAtFinish(plain(last)) && asksRaceGap(plain(`${last} ${clause}`))

const firstSide =
  /\b(between|zwischen|(po)?miedzy|entre) (?!(them|those|both|the two|den beiden|nimi|las dos|ambas)\b)\w+( \w+){0,2}$/

/** "What changed between this session and the one before?" is one question. */
const namesFirstSide = (clause: string) => firstSide.test(plain(clause))

/** "Everything put together" */
const longestAll = 3

/** "What did the trip cost me, all in?" is one question. */
const meansAll = (clause: string) =>
  nuancesIn(clause).has('everything') &&
  !startsAsking(clause) &&
  plain(clause).split(' ').length <= longestAll

const whichDay = anyOf([
  '^and (on )?(what|which) (day|date)$',
  '^und an welchem (tag|datum)$',
  '^i (w )?(ktor\\w+|jaki\\w*) dni\\w*$',
  '^y (en )?que (dia|fecha)$',
])

/** "What was the last thing they did to it, and on which day?" is one question. */
const asksItsDay = (last: ParsedQuestion, clause: string) =>
  topicsOf(last).has('last') && whichDay.test(plain(clause))

const ofPerson = /^(co|ktor[aey]|who|that|der|die|wo|que) /

/** "What was the lady's name, who lent me her umbrella?" asks for nothing but her name. */
const tellsOfPerson = (last: string, clause: string) =>
  ofPerson.test(plain(clause)) && asksName(plain(last))

const ofItsTime: Topic[] = ['due', 'next', 'last', 'change', 'replace', 'mounted', 'endure', 'left']

/** "Chain kit, how long will it last?" is one question. */
const isOfPartNamed = (last: ParsedQuestion, clause: string, said: ParsedQuestion) =>
  startsAsking(clause) &&
  !startsAsking(textOf(last)) &&
  partKindsIn(textOf(last)).length > 0 &&
  last.words.every(({ topics }) =>
    partsOf(topics).every((part) => part === 'thing' || part === 'end'),
  ) &&
  said.words.some(({ topics }) => topics.some((topic) => ofItsTime.includes(topic))) &&
  said.words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => ofItsTime.includes(topic)),
  )

const boughtThings: Topic[] = ['tire', 'tires', 'part']
const ofRiding: Topic[] = ['rode', 'ride', 'day', 'session', 'lap', 'km']

/** "I shudder at what I spend on tires, how much is it this year?" asks for nothing but the tires. */
function asksSumOfIt(last: ParsedQuestion, clause: string, said: ParsedQuestion) {
  const [told, asked] = [topicsOf(last), topicsOf(said)]
  return (
    ofMoney.some((topic) => told.has(topic)) &&
    boughtThings.some((topic) => told.has(topic)) &&
    asked.has('howMuch') &&
    !nuancesIn(clause).has('everything') &&
    !ofRiding.some((topic) => asked.has(topic)) &&
    partsOf([...asked]).every((part) => part === 'asking' || part === 'time')
  )
}

const inHours = new RegExp(
  `^(?:(?:and|und|i|a|y) )?(?:${[
    '(?:how (?:many|much) (?:hours?|minutes?|time)|how long)(?: (?:is|was|does|did|that|it|this|make|in total|altogether|all in all|together))*',
    '(?:wie ?viele? (?:stunden|minuten|zeit)|wie lange?)(?: (?:sind|waren|ist|war|macht|ergibt|das|es|insgesamt|zusammen|alles))*',
    'ile (?:(?:to|jest|bylo|razem|lacznie|w sumie) )*(?:godzin|minut|czasu)(?: (?:to|jest|bylo|razem|lacznie|w sumie))*',
    'cuant[oa]s? (?:horas|minutos|tiempo)(?: (?:es|son|fue|fueron|hacen?|suman?|eso|en total|todo|junto))*',
  ].join('|')})$`,
)

/** "How often did I train in December, and how many hours is that?" asks for nothing but the training. */
const asksHoursOfTraining = (last: ParsedQuestion, clause: string) =>
  topicsOf(last).has('train') &&
  nuancesIn(textOf(last)).has('trained') &&
  inHours.test(plain(clause))

const onlyIdea = anyOf([
  '^and (which|what) (\\w+ ){0,4}(ideas?|maybes?|planned|not( yet)?|pencilled in|undecided)$',
  '^und (welche|was) (\\w+ ){0,5}(idee|geplant|vorgemerkt|offen|(noch )?nicht|vielleicht|unsicher)$',
  '^(a|i) (ktore|co) (\\w+ ){0,4}(pomysl\\w*|plan\\w*|niepewne|(jeszcze )?nie)$',
  '^y (cuales|que) (\\w+ ){0,4}(ideas?|planead[oa]s?|pendientes?|en el aire|(aun |todavia )?no)$',
])
const ofCalendar: Topic[] = ['event', 'lineup', 'day', 'booked', 'next']

/** "Which dates are fixed, and which are only an idea?" is answered by one list. */
const isOtherHalf = (last: ParsedQuestion, clause: string) =>
  onlyIdea.test(plain(clause)) && ofCalendar.some((topic) => topicsOf(last).has(topic))

/** "What did I spend on parts, tires and track days?" asks for the costs of all that it lists. */
export function withLists(clauses: string[], read: Reading['read']) {
  const isOfMoney = (clause: string) =>
    read(clause).words.some(({ topics }) => topics.some((topic) => ofMoney.includes(topic)))
  const isListed = (clause: string) =>
    !startsAsking(clause) &&
    read(clause).words.every(
      ({ text, topics }) =>
        (topics.length || nuancesIn(text).size) &&
        partsOf(topics).every((part) => part === 'thing'),
    )
  return clauses.reduce<string[]>((all, clause) => {
    const last = all.at(-1)
    // "the pads and the oil, what did they cost?"
    const isOne =
      last &&
      (isOfMoney(last) ? isListed(clause) || meansAll(clause) : isListed(last) && isOfMoney(clause))
    const said = read(clause)
    return isOne ||
      (last &&
        (isRest(clause, said) ||
          saysInWhatAir(clause) ||
          saysAtWhatHeat(read(last), clause) ||
          wantsWeeks(plain(clause)) ||
          asksWhatFollows(plain(`${last} ${clause}`)) ||
          namesSpan(last) ||
          isOfTwoMonths(read(last), clause) ||
          namesFirstSide(last) ||
          isToAverage(read(last), clause) ||
          isChoice(read(last), clause) ||
          isBestCompared(read(last), clause) ||
          isRideCompared(last, clause) ||
          isVerdict(last, clause) ||
          tellsWhichLap(last, clause) ||
          isOfPraisedLap(last, clause) ||
          tellsOfPerson(last, clause) ||
          asksOvertaker(plain(`${last} ${clause}`)) ||
          asksItsDay(read(last), clause) ||
          isOfPartNamed(read(last), clause, said) ||
          isOtherEnd(last, clause) ||
          asksGapInRace(last, clause) ||
          namesLapsMeant(read(last), clause) ||
          isNoted(read(last), clause, said) ||
          isUrgentOne(read(last), said) ||
          isOtherHalf(read(last), clause) ||
          asksSumOfIt(read(last), clause, said) ||
          asksHoursOfTraining(read(last), clause) ||
          isOfNotes(read(last), said)))
      ? [...all.slice(0, -1), `${last} ${clause}`]
      : [...all, clause]
  }, [])
}
