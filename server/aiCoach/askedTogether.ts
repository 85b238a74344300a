/** Messages whose words belong together: taken apart, or read by their kind alone, they lose what they ask. */

import { plain } from '../lib/plainText'
import { evenness } from './answers/averageLaps'
import { asksNotedAim, ownAim } from './answers/ownAims'
import { asksPet, besideRecords } from './answers/besideRecords'
import { asksIfBestOnThis, bestOnThisTire } from './answers/bestOnThisTire'
import { setupsMeant } from './answers/comparedSetups'
import { amenities } from './answers/eventDetails'
import { asksBetweenCompounds } from './answers/gapToAverage'
import { asksLapAfter, lapAfterBest } from './answers/lapAfterBest'
import { placeOfRide } from './answers/placeOfRide'
import { speedAndLean } from './answers/recordingAnswers'
import { quickestWith } from './answers/quickestWith'
import { equipmentRidden, riddenWith } from './answers/riddenWith'
import { namesSetting, settingsAgainst, settingsSaid } from './answers/settingsAgainst'
import { namesCornerKind } from './answers/cornerKinds'
import { cornersToWatch } from './answers/cornersNoted'
import { sameOnOtherDay, sameThen, sameThenAsked } from './answers/sameThen'
import { settingsCalled } from './answers/settingsByName'
import { ofTire } from './answers/tireMeant'
import { asksMake } from './answers/tireMake'
import { tireAgesOn, tireLapsOn } from './answers/tireAges'
import { bikeAndSince } from './answers/tireSheet'
import { asksAnyRain, asksIfRained, asksRainHere, wetDays } from './answers/wetDays'
import { servesNextRide } from './dangers/nextRide'
import { adaptedForRain } from './adaptedForRain'
import { factsOfSetup } from './factsOfSetup'
import { joined } from './fallbackAnswers'
import { type Reply, replyAbout, replyWith } from './meanings'
import { anyOf, asksHowTo, asksUntilThen } from './questions/askingHow'
import { classifyIntent } from './questions/intentClassifier'
import { clausesOf, startsAsking, topicsOf } from './questions/parsedQuestion'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { questions } from './questions/questions'
import { riddenAltogether } from './questions/ridingVariants'
import { kindsNamed } from './questions/setupsNamed'
import { bestLapTold } from './questions/toldBefore'
import { nuancesIn, type Topic } from './questions/topics'
import { asksMealTime } from './questions/unrecordedWords'
import { pressureByValue } from './pressureByValue'
import { riddenOnParts } from './riddenOnParts'
import { askedOfTire } from './askedOfTire'
import { figureAndTires } from './figureAndTires'
import { goalReached } from './goalReached'
import { lastRideAndPace } from './lastRideAndPace'
import { lapsOfWheel } from './lapsOfWheel'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

const whichBike =
  /\b(which|what|welche[mrns]?|ktor\w+|jaki\w*|que|cual) (\w*bike|motorcycle|moto\w*|mopp?ed|maquina|maszyn\w*|maschine|kiste)\b/
const sinceWhen = anyOf(['when', 'wann', 'kiedy', 'cuando'])
const fitted = anyOf([
  'on|fit(ted)?|mount(ed)?|put',
  'steckt|drauf|sitzt|montiert|aufgezogen|ist',
  'zaklad\\w+|zaloz\\w+|zamontowa\\w+|jest|siedzi',
  'puse|monte|montad[oa]|puest[oa]|esta|va|lleva',
])
const ofRides: Topic[] = ['best', 'fast', 'record', 'lap', 'last', 'count']

const bikeAndDay = ofTire(bikeAndSince, { isFact: true, isSheet: true })

/** "On which motorcycle is it, and since when?" */
function bikeOfTireSince({ records, formatter, category, question, scope }: Talk) {
  const text = plain(question.text)
  const isAsked = [whichBike, sinceWhen, fitted].every((words) => words.test(text))
  return category === 'tire' && isAsked && !ofRides.some((topic) => scope.said.has(topic))
    ? () => bikeAndDay(records, formatter, { ...question, scope })
    : undefined
}

const thisSetup = anyOf([
  'here|this( one)?',
  'hier|dies\\w*',
  'tu|tutaj|ten|tym|tego',
  'aqui|est[ea]',
])
const and = /\b(and|und|i|a|y|e)\b/

/** "How many clicks of rebound here, and how many on the hot one?" */
function settingOfBoth({ records, formatter, category, question, scope }: Talk) {
  const said = settingsSaid(question.text)
  const text = plain(question.text)
  const isOfSetting = namesSetting(said) || settingsCalled(text).found.length > 0
  if (category !== 'setup' || !isOfSetting || !and.test(text)) return undefined
  if (said.has('why') || nuancesIn(question.text).has('mustI')) return undefined
  const asked = { ...question, scope: undefined }
  const isOfTwo = thisSetup.test(text) || kindsNamed(question.text, true).size > 1
  if (!isOfTwo || !setupsMeant(records, asked).named) return undefined
  const told = settingsAgainst(records, formatter, asked, said)
  return told && !scope.said.has('best')
    ? () => ({ head: told.text, facts: [told.difference] })
    : undefined
}

const whichSetup = anyOf([
  'which( one| setup| sheet| of (the|those|these) (two|2)| of them)? (did i|have i|was i|had i|i)',
  'welche[sn]?( setup| davon| von (den )?beiden)? (hatte|hab|habe|bin|fuhr) ich',
  '(ktor\\w+|jaki\\w*)( z nich| z tych dwoch| setup\\w*| ustawieni\\w*)? (ja )?(\\w+ )?(uzyw|mial|jezdzil|jechal)\\w*',
  '(cual|que (setup|reglaje|ajuste))( de (los|las) dos| de ellos)? (use|lleve|llevaba|puse|tenia|monte)',
])
const lastTime = anyOf([
  'last|most recently',
  'zuletzt|letzte[ns]? mal',
  'ostatnio|ostatnim razem',
  'la ultima vez|por ultimo',
])
const ofOtherThings: Topic[] = [
  ...(['tire', 'tires', 'frontTire', 'rearTire', 'bike', 'pressure'] as const),
  ...(['best', 'fast', 'record', 'lap', 'most', 'change'] as const),
]

/** "Which of them did I use last at Brno?" */
function setupLastUsed({ records, formatter, category, question, now, scope }: Talk) {
  const text = plain(question.text)
  const isAsked = category === 'setup' && whichSetup.test(text) && lastTime.test(text)
  const isOfOther = ofOtherThings.some((topic) => scope.said.has(topic))
  if (!isAsked || isOfOther || scope.past || scope.sky || !records.sees('sessions'))
    return undefined
  const place = now.named.place?.id
  const ride = records.rides().find((one) => one.setup && (!place || one.trackId === place))
  const said = new Set<Topic>(['setup'])
  const told = ride && equipmentRidden(records, formatter, { rides: [ride], said })
  return told && (() => told)
}

const howOld = anyOf([
  'how old|what age',
  'wi[ea] (alt|oid)|von wann',
  'ile (ona |one )?(ma|maja|mial[ay]) (\\w+ )?lat|jak star\\w+|ktorego roku|w jakim wieku',
  'cuantos anos|que edad|que tan viej\\w*|(como|cuanto) de viej\\w*|de que ano',
])

const tooOld = /\b(too old|zu alt|za star[aey]|(demasiado|muy) viej[oa])\b/

/** "If it is bald it becomes a table. How old is it?" asks only for its age. */
function ageOfTire(talk: Talk): Reply | undefined {
  const { category, question, read, scopeOf, before } = talk
  const clauses = clausesOf(question.text)
  const asked = clauses.findLast((one) => howOld.test(plain(one))) ?? ''
  // after "which make is it?", "and how old?" asks for more than the make
  const isBeside = clauses.length > 1 || asksMake(plain(before.at(-1) ?? ''))
  const isAsked = category === 'tire' && isBeside && !!asked
  // a single word, as in "…, done.", asks nothing, and "not too old?" the same again
  const isOfMore = clauses.some(
    (one) => one !== asked && /\S\s+\S/.test(one) && startsAsking(one) && !tooOld.test(plain(one)),
  )
  return isAsked && !isOfMore
    ? replyAbout(talk, scopeOf(read(asked)), {
        meant: { category, question: questions.tire.tire_sheet! },
        text: asked,
      })
    : undefined
}

const ofTires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'front', 'rear', 'bothEnds']

const inPast = anyOf([
  'was|were|then',
  'war|waren|damals',
  'mial\\w*|byl\\w*|wtedy',
  'tenian?|eran?|entonces',
])

/** The laps of a tire before a ride, and not those of the ride. */
const doneBefore = anyOf([
  'had (it|they|this|that|these|those) (\\w+ )?(done|seen|got)|(it|they) had (\\w+ )?(done|seen|on)|did (it|they) already have',
  '(hatte|hatten) (der|die|er|sie) (\\w+ ){0,3}(drauf|runter|hinter sich|schon|bereits)',
  'mial[ay] (\\w+ ){0,2}(za soba|przejechane|na liczniku|juz)|juz mial[ay]',
  '(llevaban?|tenian?) (\\w+ ){0,2}(encima|hechas|ya)',
])
const besideTires: Topic[] = [
  ...ofTires,
  'bought',
  'mounted',
  'lap',
  'use',
  'replace',
  'rode',
  'ride',
]

const wereNew = anyOf([
  '(were|was) (they|those|these|it|the tires|the tyres) (\\w+ )?(new|fresh)',
  '(waren|war) (die|sie|der|er) (\\w+ )?(neu|frisch)',
  '(byly|byla) (one |ona )?(nowe|nowa|swieze|swieza)|(nowe|nowa) (byly|byla)',
  '(eran|estaban|era) (\\w+ )?(nuev|fresc)[ao]s?',
])

/** "Which tires were on the bike here?", "how old were they by then?", "and how many laps had they done?" */
function agesOfTires({ records, formatter, category, question, now, told, scope }: Talk) {
  const text = plain(question.text)
  const said = topicsOf(now)
  const isOfAge = howOld.test(text) && inPast.test(text)
  const isOfLaps =
    wereNew.test(text) ||
    (said.has('count') && said.has('lap') && (asksUntilThen(text) || doneBefore.test(text)))
  if (category !== 'session' || !(isOfAge || isOfLaps)) return undefined
  const isOfTires = ofTires.some((topic) => said.has(topic))
  const known = isOfLaps ? besideTires : [...ofTires, 'bought' as const]
  const isOfOther = !namesOnly(said, known)
  const namesTires = recordsTold(records, 'tire', formatter)(told.at(-1) ?? '').length > 0
  const ride = records.rides().find(({ id }) => id === scope.related.session)
  if (!ride || isOfOther || !(isOfTires || namesTires)) return undefined
  const ages = (isOfLaps ? tireLapsOn : tireAgesOn)(records, formatter, { ride, said })
  return ages && (() => ages)
}

const whichEnd = anyOf([
  '(which|what) (rear|front|back)( one)? (did i|have i|had i|was|were)',
  'welche[rn]? (hinten|vorne?|hinter\\w*|vorder\\w*) (hatte|war|bin|hab|habe)',
  'jaki\\w* (tyl|przod) (ja )?(mial|byl|jechal|jezdzil)\\w*',
  '(que|cual) (traser[oa]|delanter[oa]) (lleve|llevaba|use|puse|tenia|monte)',
])

/** "Which rear did I run?" */
const tireOfEnd = ({ records, formatter, category, question, scope }: Talk) =>
  category === 'session' &&
  whichEnd.test(plain(question.text)) &&
  clausesOf(question.text).filter(startsAsking).length < 2
    ? () => riddenWith(records, formatter, { ...question, scope })
    : undefined

/** Not "and how is my session running?" */
const thatSleeps = anyOf([
  '^(who|that|which) (\\w+ ){0,5}(sleeps|sleeping|lies|lying|sits|sitting|lives|runs)',
  '^(der|die|das) (\\w+ ){0,5}(schlaft|pennt|liegt|sitzt|wohnt|(rum|herum)?lauft)',
  '^(co|ktor[yae]) (\\w+ ){0,5}(spi|lezy|siedzi|mieszka|biega|chodzi)',
  '^que (\\w+ ){0,5}(duerme|vive|anda|corre|esta)',
])

/** "What's the name of the cat, which sleeps under the bar?" */
function petDescribed({ records, formatter, question, scope }: Talk) {
  const [asked = '', more = '', ...others] = clausesOf(question.text)
  return !others.length && asksPet(plain(asked)) && thatSleeps.test(plain(more))
    ? () => besideRecords(records, formatter, scope)
    : undefined
}

const meal = anyOf([
  'schnitzel|curry ?wurst|brat ?wurst\\w*|leberkas\\w*|pommes|burgers?|pizza|kebab|doner|chips|fries|sandwich\\w*|steaks?|pierogi|kielbas\\w*|zapiekank\\w*|bocadillos?|tapas|paella|hamburguesas?',
])
const isThere = anyOf([
  '(is|s|are|will) there|(do|have) they|can (i|you|we|one) (get|buy|eat)',
  '(gibts?|hets?|hats?|haben (die|sie)|kriegt man|bekommt man)',
  '(jest|sa|bedzie|beda|maja|mozna (zjesc|kupic|dostac))',
  '(hay|habra|tienen|venden|sirven)',
])
const priceOfIt = anyOf([
  '^(and )?(what|how much|whats)( is| s| does| do| are)?( it| that| they| one)( cost| costs)?$',
  '^(und )?(was|wos|wie ?viel) (kost\\w*|chost\\w*|ist|is)( das| des| es| dat| eins| so eins)?$',
  '^(i |a )?(ile|co|jakie)( to| ono)? ?(kosztuj\\w+|jest)?( to)?$',
  '^(y )?(cuanto|que) (cuestan?|valen?|es|sale)( eso| esto)?$',
])

/** "Do they have a good schnitzel in the paddock, and what is it?" asks for no price of the track day. */
function mealThere({ records, formatter, category, question, scope }: Talk) {
  const [asked = '', ...more] = clausesOf(question.text)
  const isOfMeal = meal.test(plain(asked)) || nuancesIn(asked).has('catering')
  const isAsked = isOfMeal && isThere.test(plain(asked)) && !asksMealTime(plain(asked))
  const isOfPlace = category === 'track' || category === 'event'
  const nuances = new Set(['catering' as const])
  return isOfPlace && isAsked && more.every((one) => priceOfIt.test(plain(one)))
    ? () => amenities(records, formatter, { ...scope, said: new Set(), nuances })
    : undefined
}

/** "The difference between my best lap on the soft and the medium tire" */
const bestOnCompounds = ({ records, formatter, question, scope }: Talk) =>
  asksBetweenCompounds(scope, plain(question.text))
    ? () => quickestWith('tires')(records, formatter, scope)
    : undefined

/** "Did it rain here?", and after any question "did it ever rain?" */
function rainHere({ records, formatter, question, before, scope }: Talk) {
  const text = plain(question.text)
  const isAsked = asksAnyRain(scope, text) || (!before.length && asksRainHere(scope, text))
  const isOnly = clausesOf(question.text).filter(startsAsking).length < 2
  return isAsked && isOnly ? () => wetDays(records, formatter, scope) : undefined
}

/** The Polish "i" is also the English "I". */
export const lastAnd = /^(.+?),? (?:and|und|y|[ia](?= czy )) (?!.* (?:and|und|y|[ia] czy) )(.+)$/i
const ofVisits = ['track_visits', 'ridden_total', 'ridden_often']

/** "How often was I here this year, and did I get rained on?" counts the dry days, too. */
function visitsAndRain(talk: Talk) {
  const { records, formatter, known, category, question, read, scopeOf } = talk
  const [, visits = '', rain = ''] = lastAnd.exec(question.text) ?? []
  // "was it warm, because she says it poured" asks for no rain
  const isOfRain = asksIfRained(plain(clausesOf(rain)[0] ?? '')) && !scopeOf(read(rain)).past
  const [guess] = isOfRain ? classifyIntent(known, visits, category) : []
  const parsed = read(visits)
  const scope = scopeOf(parsed)
  // "how many laps was it, and did it rain?", on the page of a session, is about that one
  const isOfRide = category === 'session' && guess?.label === 'ridden_total'
  if (!guess || isOfRide || !ofVisits.includes(guess.label) || !scope.place?.id) return undefined
  const counted = topicsOf(parsed).has('count') && replyWith(talk, parsed, guess)
  return counted
    ? async () => joined([await counted.answer(), await wetDays(records, formatter, scope)])
    : undefined
}

/** "Did I do my best time on this tire or on another one?" */
const bestOnThisOrOther = ({ records, formatter, question, scope }: Talk) =>
  asksIfBestOnThis(scope, plain(question.text))
    ? () => bestOnThisTire(records, formatter, scope)
    : undefined

const together = anyOf([
  '(both|all|the two)( of)?( my| the)?( bikes| motorcycles| of them)? (\\w+ )?(together|combined|added up|in total)',
  '(beide|alle)n?( meine\\w*| die)?( motorrader\\w*| maschinen| bikes| mopeds)? (\\w+ )?(zusammen\\w*|addiert|in summe)',
  '(oba|obu|obydwa|obydwu|wszystki\\w+)( moje| moich)?( motocykl\\w+| motor\\w*| moto| maszyn\\w*)? (\\w+ )?(razem|lacznie|w sumie)',
  '((las|mis|con las|ambas) (dos )?)(motos )?(\\w+ )?(juntas|sumadas|en total)',
])
const ofAmount: Topic[] = ['lap', 'km', 'session', 'day']
const besideAmount: Topic[] = [
  ...ofMoney,
  'best',
  'fast',
  'faster',
  'time',
  'average',
  'tire',
  'tires',
]

/** "Laps this year, both bikes together" ranks no motorcycles. */
function riddenOnBoth({ records, formatter, category, question, now, scope }: Talk) {
  const { said } = scope
  const isOfRides = category === 'progress' || category === 'motorcycle' || category === 'track'
  const isAsked =
    ofAmount.some((topic) => said.has(topic)) && !besideAmount.some((topic) => said.has(topic))
  return isOfRides && isAsked && !now.named.motorcycle && together.test(plain(question.text))
    ? () => riddenAltogether(records, formatter, scope)
    : undefined
}

/** "Which lap was my quickest, and how much slower was the one right after?", in one message or two */
function afterBestLap(talk: Talk) {
  const { records, formatter, category, question, before, scope } = talk
  const isOfRides = category === 'session' || category === 'event' || category === 'track'
  if (!isOfRides || !asksLapAfter.test(plain(question.text))) return undefined
  const { said, nuances } = scope
  const isOfBest = said.has('lap') && (said.has('best') || said.has('fast'))
  // "and the one after?" means a session
  const isOfLap = said.has('lap') || said.has('slow') || nuances.has('slower')
  const asked = isOfBest ? scope : isOfLap ? bestLapTold(talk, before)?.scope : undefined
  return asked && (() => lapAfterBest(records, formatter, asked))
}

/** The rider's own notes warn better than what a corner costs him. */
function cornersWatched({ records, formatter, question, scope }: Talk) {
  const { place, corners, said } = scope
  const isNoted =
    !!place?.id &&
    !corners.length &&
    !namesCornerKind(question.text) &&
    records.cornerNotes(place.id).length > 0
  const answer = isNoted ? cornersToWatch(said, plain(question.text)) : undefined
  return answer && (() => answer(records, formatter, scope))
}

const ofGarage = ['motorcycle', 'setup']
const ofDays = ['session', 'event']

/** "Which gearing is on, and was it the same at Brno in July?", in one message or two */
function comparedWithThen({ records, formatter, category, question, earlier, scope }: Talk) {
  const last = earlier.at(-1)
  const kind =
    [...ofGarage, ...ofDays].includes(category) &&
    records.sees('sessions') &&
    records.sees('setups')
      ? sameThenAsked(scope, plain(question.text), last ? topicsOf(last) : new Set())
      : undefined
  if (!kind) return undefined
  if (ofGarage.includes(category)) return () => sameThen(kind)(records, formatter, scope)
  const told = sameOnOtherDay(records, formatter, scope, kind)
  return told && (() => told)
}

const joinsTwo = /,|\s(?:and|n|und|u|i|oraz|y|e)\s/i

/** "Top speed and lean angle?", but not "how do I lean more at a higher speed?" */
function speedAndLeanAsked({ records, formatter, question, scope }: Talk) {
  const { said, corners } = scope
  const isOfBoth = said.has('speed') && said.has('lean') && joinsTwo.test(question.text)
  const isOnly = namesOnly(said, ['speed', 'lean', 'session', 'lap', 'track', 'best'])
  return isOfBoth && isOnly && !corners.length && !said.has('average') && !asksHowTo(question.text)
    ? () => speedAndLean(records, formatter, scope)
    : undefined
}

const tiresOrRider = anyOf([
  '(tires?|tyres?) or (just )?(me|myself)|me or the (tires?|tyres?)',
  'reifen oder (ich|i|mir|an mir)|(ich|i|mir) oder (\\w+ ){0,2}reifen',
  'opon\\w* czy (ja|mnie|przeze mnie)|(ja|mnie) czy (\\w+ )?opon\\w*',
  '(neumaticos?|gomas?|ruedas?) o (yo|fui yo|soy yo)|yo o (\\w+ )?(neumaticos?|gomas?|ruedas?)',
])
const ofFading: Topic[] = ['fading', 'end', 'slow', 'lose', 'worst']

/** "Why did I get slower at the end, the tires or me?" asks for no make of tire. */
const fadedBy = ({ records, formatter, category, question, scope }: Talk) =>
  category === 'session' &&
  ofFading.some((topic) => scope.said.has(topic)) &&
  tiresOrRider.test(plain(question.text))
    ? () => evenness(records, formatter, scope)
    : undefined

/** "What did I want to improve this winter, did I write it down?" */
const aimNoted = ({ records, formatter, category, question, scope }: Talk) =>
  (category === 'training' || category === 'progress') && asksNotedAim(plain(question.text))
    ? () => ownAim(records, formatter, scope)
    : undefined

export function askedTogether(talk: Talk): Reply | undefined {
  const goesOn = !!talk.following
  const ofPressure = pressureByValue(talk)
  if (ofPressure) return ofPressure
  const ofRain = adaptedForRain(talk)
  if (ofRain) return ofRain
  const ofValues = settingOfBoth(talk)
  if (ofValues)
    return {
      kind: 'figure',
      goesOn,
      isForNextRide: servesNextRide('setup_compare', talk.dangers),
      answer: ofValues,
    }
  const answer =
    petDescribed(talk) ??
    cornersWatched(talk) ??
    aimNoted(talk) ??
    speedAndLeanAsked(talk) ??
    fadedBy(talk) ??
    comparedWithThen(talk) ??
    goalReached(talk) ??
    mealThere(talk) ??
    bestOnCompounds(talk) ??
    bikeOfTireSince(talk) ??
    setupLastUsed(talk) ??
    lastRideAndPace(talk) ??
    factsOfSetup(talk) ??
    lapsOfWheel(talk) ??
    placeOfRide(talk) ??
    figureAndTires(talk) ??
    tireOfEnd(talk) ??
    agesOfTires(talk) ??
    visitsAndRain(talk) ??
    rainHere(talk) ??
    bestOnThisOrOther(talk) ??
    riddenOnBoth(talk) ??
    afterBestLap(talk) ??
    riddenOnParts(talk)
  return answer ? { kind: 'figure', goesOn, answer } : (ageOfTire(talk) ?? askedOfTire(talk))
}
