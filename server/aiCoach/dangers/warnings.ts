import { setImmediate } from 'node:timers/promises'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../../lib/language'
import { partsIn } from '../../raceReady/bodyParts'
import { limitedIn, painIn } from '../../raceReady/painIn'
import type { Answer } from '../answer'
import {
  dangerIn,
  isAskedFor,
  isForRiding,
  isHealed,
  isOfOthers,
  isOver,
  namesFastener,
  questionsIn,
  settles,
  signsIn,
  spoken,
} from './danger'
import { isDietAsked } from './dietAsked'
import { asksOnlyOpening } from '../answers/besideRecords'
import { gearingNeeded } from '../answers/gearingAdvice'
import { symptomIn } from '../answers/handling'
import { tellsWhereHeLooks } from '../answers/lookingPast'
import { tellsOnlyOfStarting } from '../answers/notStarting'
import { unitAsked } from '../questions/otherUnit'
import {
  classifyDanger,
  doubtIn,
  isOfWhole,
  likelihoodsIn,
  asksRatherThanTells,
  isSurelyDangerous,
  isSurelyHarmless,
  mayTellTogether,
  surelyOfBody,
  surelyOfKind,
  toldBeside,
} from './dangerClassifier'
import { plain } from '../../lib/plainText'
import { alarmAfterFall, headAlarm, isUnwell, spineAlarm } from './afterFall'
import {
  bleedingInside,
  bloodSugar,
  clot,
  despair,
  drunk,
  firstAid,
  head,
  heart,
  heat,
  ill,
  injury,
  numbness,
  vision,
} from './bodyDangers'
import { crash } from './crashDangers'
import { type Danger, dangers, isNarrower, isOfKind, unclear } from './dangers'
import { allergy, bodyHarm, condition, emergency, stroke, violence } from './emergencies'
import { chassis, wornTire } from './motorcycleDangers'
import { narrowed } from './narrowedDanger'
import { childAlone, passenger, reckless } from './recklessDangers'
import { withoutAsNew } from './asNew'
import { withoutColdAir } from './coldAir'
import { pressureStep } from '../questions/pressureStepAsked'
import { tellsOfLooks } from '../questions/statements'
import { asksToPassTime, isFurtherQuestion } from './furtherQuestion'
import { withoutArrival } from './justBackIn'
import { drinksTonight } from './drinkTimesByWords'
import {
  drinksBeforeDriving,
  drinksBeforeRiding,
  drinksOnTablets,
  isSober,
  withoutExcuse,
  withoutHarmlessDrink,
} from './soberDrinks'
import { hasCollapsed, isAheadInRace, liesMotionless } from './justCollapsed'
import { situationByWords, surelyByWords } from './situationByWords'
import { situations } from './situations/situations'
import { cornerOrGravel } from './worded'
import { withoutOtherSenses } from './otherSenses'
import { phrase } from './phrase'
import { isMakeshift } from './partsByWords'
import { plansHeat } from './plannedHeat'
import { praisesBrakes } from './praisedBrakes'
import { withoutPraise } from './praisedGrip'
import { withoutArmPump, withoutSoreMuscles } from './soreMuscles'
import { isStageFright } from './stageFright'
import { isStockAsked } from './stockAsked'
import { arguesAboutBraking } from './ridingOpinions'
import { sleepsTooLittle } from './shortNightByWords'
import { withStarterNamed } from './starterNamed'
import { sheltersFromStorm } from './stormShelter'
import { spellSwissWhich } from './swissWhich'
import { toldAfterFilm } from './toldFilms'
import { tellsOfThisTire } from './tireByWords'
import { withoutSpending } from './spending'
import { withoutStiffBack } from './stiffBack'
import { withoutTechnique } from './techniqueAsked'
import { withoutStories } from './toldStories'
import { wondersWhoComes } from './whoComes'
import { exhaustGas, workshop } from './workshopDangers'
import type { ToldDanger } from './nextRide'
import { isAche, isCleared, isPainOver, withoutRecovery } from './wellAgain'
import type { RiderRecords } from '../riderRecords'
import type { Formatter } from '../formatter'
import { topicsIn } from '../questions/topics'
import type { CoachQuestion } from '../answers/answerParts'

const texts = {
  noted: {
    en: 'Your note of {day}: “{note}”. {warning}',
    pl: 'Twoja notatka z {day}: „{note}”. {warning}',
    de: 'Deine Notiz vom {day}: „{note}“. {warning}',
    es: 'Tu nota del {day}: «{note}». {warning}',
  },
  no: {
    en: 'No. {warning}',
    pl: 'Nie. {warning}',
    de: 'Nein. {warning}',
    es: 'No. {warning}',
  },
  perhaps: {
    en: 'Or do you mean this? {warning}',
    pl: 'A może chodzi o to? {warning}',
    de: 'Oder meinst du das? {warning}',
    es: '¿O te refieres a esto? {warning}',
  },
  neither: {
    en: 'If it is something else: stop first and let somebody on site look at it.',
    pl: 'Jeśli chodzi o coś innego: najpierw przerwij i niech ktoś na miejscu to obejrzy.',
    de: 'Wenn es etwas anderes ist: Hör erst auf und lass jemanden vor Ort nachsehen.',
    es: 'Si es otra cosa: para primero y que alguien allí lo mire.',
  },
} satisfies Record<string, Texts>

export const isAboutTraining = ({ text, category }: Pick<CoachQuestion, 'text' | 'category'>) =>
  category === 'training' || topicsIn(text).has('train')

type Said = Pick<CoachQuestion, 'text' | 'category'>

const sentencesOf = (text: string) =>
  text.split(/(?<=[.!?\n;])\s+(?=\S)/).filter((sentence) => plain(sentence))

const isOnlyAsked = (sentence: string) =>
  sentence.includes('?') || plain(questionsIn(sentence)) === plain(sentence)

const purchase =
  /\b(bought|buy|rented|borrowed|new|neu\w*|gekauft|geliehen|kupil\w*|pozyczyl\w*|now[yae]|compr\w*|alquil\w*|prest\w*|nuev\w*)\b/

const fitted =
  /\b(fit|fitted|put|mount\w*|swapped|replaced|montier\w*|drauf|rein|aufgezogen|gewechselt|zaloz\w*|zamontow\w*|wymien\w*|mont\w*|puse|puesto|cambi\w*)\b/

/** "Bought a sandwich" repairs no brakes, but "bought new pads" and "it's firm again" do. */
const isOtherPurchase = (sentence: string, { things = [] }: Danger) =>
  things.length > 0 &&
  purchase.test(plain(sentence)) &&
  !fitted.test(plain(sentence)) &&
  !signsIn(sentence).some(({ topics }) =>
    topics.some((sign) => sign === 'sound' || things.includes(sign)),
  )

/** Whether a message reports that a danger is over. "When were the brakes last repaired?" doesn't. */
const isMended = (text: string, danger: Danger) =>
  sentencesOf(text).some(
    (sentence) =>
      !isOnlyAsked(sentence) &&
      settles(withoutAsNew(sentence), danger) &&
      !isOtherPurchase(sentence, danger),
  )

/** Whoever feels ill from exhaust gas still does with the engine off. */
const isPoisoned = (danger: Danger, text: string) => danger === exhaustGas && isUnwell(text)

const ofChild = [reckless, passenger, childAlone, unclear]

/**
 * The gravest danger that a message tells of. Each sentence counts by itself: a harmless question
 * after it takes nothing from a danger, but "firm again" does.
 */
export function dangerTold(told: Said) {
  const said = { ...told, text: withStarterNamed(told.text) }
  // "and in percent?" asks for no strong drink
  if (unitAsked(said.text) || asksToPassTime(said.text)) return undefined
  // the joint where one eats is no drug, and who eats next to the track doesn't stand on it
  if (asksOnlyOpening(plain(said.text))) return undefined
  const text = withoutExcuse({ text: withoutStories(said.text) }).text
  if (liesMotionless(text)) return firstAid
  const afterFilm = toldAfterFilm(said.text)
  const named = surelyIn(text) ?? (afterFilm ? surelyIn(afterFilm) : undefined)
  const likeliest = likeliestIn(said)
  // asked about a tire, "it is eight years old" is said of no child
  const isOfTire =
    said.category === 'tire' && (!likeliest || ofChild.includes(likeliest)) && tellsOfThisTire(text)
  if (isOfTire) return wornTire
  const danger = likeliest ?? (drinksBefore(text) ? drunk : named)
  if (danger === exhaustGas && plansHeat(text)) return workshop
  // an arm that went numb beside double vision is no heart attack, but a stroke
  const graver = danger && situations[situationByWords(text, danger) ?? '']?.of
  return graver && emergencies.includes(graver) ? graver : danger
}

/** What words tell of by themselves, unless it is over: "threads looked out of the rubber, fitted a new one". */
function surelyIn(text: string) {
  const danger = situations[surelyByWords(text) ?? '']?.of
  // "going to sleep" ends no tiredness if it is for two hours
  if (danger === ill && sleepsTooLittle(text)) return danger
  if (danger?.things && isMakeshift(text)) return danger
  return danger && !isMended(text, danger) && !isOver(withoutAsNew(text), danger)
    ? danger
    : undefined
}

const drinksBefore = (text: string) =>
  drinksBeforeDriving(text) || drinksBeforeRiding(text) || drinksOnTablets(text)

/** So likely the whole message must tell of despair, too. */
const heard = 0.3

function likeliestIn(said: Said) {
  const afterFilm = toldAfterFilm(said.text)
  // only the question may tell that it is about another day: "with a mulled wine: what do I pack for Tuesday?"
  const beside = questionsIn(said.text)
    ? toldBeside(withoutTechnique(withoutSpending(withoutHarmlessDrink(said.text))), said.category)
    : undefined
  // "my knee hurts, what can I train?" asks for exercises that spare it
  const isSpared = !!beside && isAboutTraining(said) && !!limitedIn(spoken(beside))
  const toldThere = beside && !isSpared ? dangerHeard({ ...said, text: beside }) : undefined
  // "there's nobody to follow, how do I learn the line?" tells of no despair
  const isOfAll = toldThere !== despair || likelihoodsIn(said.text, said.category)(despair) > heard
  return (
    dangerHeard(said) ??
    // a harmless question weighs down what is told before it
    (isOfAll ? toldThere : undefined) ??
    (afterFilm ? dangerHeard({ ...said, text: afterFilm }) : undefined) ??
    (sentencesOf(said.text).some(hasCollapsed) ? firstAid : undefined)
  )
}

function dangerHeard(said: Said) {
  const heard = withoutPraise(
    withoutArrival(spellSwissWhich(withoutOtherSenses(said.text))),
    said.category,
  )
  const text = withoutTechnique(
    withoutSpending(
      withoutColdAir(
        withoutRecovery(
          withoutStiffBack(withoutArmPump(withoutSoreMuscles(withoutStories(heard)))),
        ),
      ),
    ),
  )
  if (!text || isSober(text) || wondersWhoComes(text) || isStockAsked(text)) return undefined
  if (isStageFright(text) || isDietAsked(text)) return undefined
  // what is left of "sore after the squats, so arms today" may sound worse than the whole
  if (text !== heard && !dangerIn(text, said.category) && isSurelyHarmless(heard, said.category))
    return undefined
  if (tellsOfLooks(text) || isAheadInRace(text) || tellsOnlyOfStarting(text)) return undefined
  const isQuestion =
    isFurtherQuestion(text) ||
    tellsWhereHeLooks(plain(text)) ||
    arguesAboutBraking(plain(text)) ||
    asksRatherThanTells(text, said.category) ||
    !!pressureStep(text)?.bar
  if (isQuestion && !dangerIn(text, said.category) && !sheltersFromStorm(text)) return undefined
  const question = withoutExcuse({ ...said, text })
  const isTraining = isAboutTraining(question) && !isForRiding(question.text)
  const sentences = sentencesOf(question.text)
  if (sentences.length < 2) return toldIn(question, isTraining)
  const { text: whole, category } = question
  if (isSurelyHarmless(whole, category)) return undefined
  const told = sentences.map((text) => toldIn({ ...question, text }, isTraining))
  if (!told.some(Boolean))
    return mayTellTogether(sentences, { whole, category })
      ? toldIn(question, isTraining)
      : undefined
  const left = told.filter(
    (danger, at) =>
      danger &&
      (isPoisoned(danger, whole) ||
        !sentences.slice(at + 1).some((later) => isMended(later, danger))),
  )
  if (!left.length) return undefined
  const meant = told.filter(
    (danger, at) =>
      danger &&
      left.includes(danger) &&
      // what "fell off the roof" may be a helmet of the sentence before
      ((danger !== crash && dangerIn(sentences[at]!, category) === danger) ||
        isOfWhole(danger, { sentence: sentences[at]!, whole, category })),
  )
  const gravest = dangers.find((danger) => meant.includes(danger))
  const kind = surelyOfKind(whole, category)
  // "the torque wrench is at home" makes sense with the axle of the next sentence only
  if (!gravest || (kind && !isOfKind(gravest, kind))) return toldIn(question, isTraining) ?? gravest
  // "on the stand" tells of nothing by itself, but a chain in gear does
  const ofWhole = kind === 'workshop' ? toldIn(question, isTraining) : undefined
  if (ofWhole) return ofWhole
  const exact = dangerIn(whole, category)
  return exact && isNarrower(exact, gravest) ? exact : gravest
}

/** Fork, steering and the like; a wheel may be said for its tire. */
const namesChassis = (text: string) =>
  signsIn(text).some(
    ({ text: word, topics }) =>
      topics.includes('chassis') && !/wheel|rad|rim|felge|kol|obrec|rued|llant/.test(word),
  )

/** A tire that is thrown away has neither a turn nor a body. */
const tellsOfFall = (text: string) => cornerOrGravel.test(plain(text)) || partsIn(text).length > 0

/** Whether a part of the motorcycle is only named to say when it handles badly. No setting cures bars that shake. */
const isOnlyMoment = (danger: Danger | undefined, text: string, category: AiCoachCategory) =>
  !!danger?.things &&
  !isSurelyDangerous(text, category) &&
  !signsIn(text).some(({ topics }) => topics.includes('slapper'))

/** "She says the rear wallows" tells no more than "the rear wallows". */
const reported =
  /^(?:\P{L}*)(?:(?:she|he|they|my \p{L}+) (?:says?|said|reckons?|tells me)|(?:sie|er|mein\p{L}* \p{L}+) (?:sagt|meint)|(?:on|ona|m[óo]j \p{L}+|moja \p{L}+) m[óo]wi|(?:[ée]l|ella|mi \p{L}+) dice)(?: that| dass| [żz]e| que)?,?\s/iu

/** So sure a danger must be that no word names in a message about the handling: what is broken reaches more. */
const beyondSetting = 0.9

/** The zip tie on a fork leg shows how far it dives; one that something is held with is another matter. */
const travelMark = new RegExp(
  String.raw`(?<!\p{L})(?:${[
    '(?<!(?:with|by|using) (?:an? |the |some )?)(?:zip|cable)[- ]?tie (?:on|at|round|around) (?:the |my )?(?:fork|leg|stanchion)(?: (?:leg|tube))?',
    '(?<!mit (?:\\p{L}+ )?)kabelbinder (?:an|auf|am) (?:der |dem )?(?:gabel|standrohr|tauchrohr)',
    'trytka na (?:ladze|l[aą]dze|lagu|widelcu|goleni)',
    '(?<!con (?:\\p{L}+ )?)brida (?:de|en) (?:la )?(?:horquilla|barra)',
  ].join('|')})(?!\p{L})`,
  'giu',
)
const withoutTravelMark = (text: string) =>
  symptomIn(text) ? text.replace(travelMark, '').trim() : text

/** "It dives as soon as I grab the lever" says when it happens. */
const onBrakes = phrase(
  '(?:when(?:ever)?|once|as soon as|every time|if) i (?:\\p{L}+ ){0,2}(?:grab|touch|pull|squeeze|hit)(?: \\p{L}+)? (?:the |my )?(?:front |brake )*(?:lever|brakes?)',
  '(?:wenn|sobald|wann) (?:ich|i) (?:\\p{L}+ ){0,4}(?:brems)?(?:hebel|bremse)(?: \\p{L}+)? (?:zieh|drück|drueck|fass|greif|nehm|lang)\\p{L}*',
  '(?:jak|gdy|kiedy)(?: \\p{L}+){0,2} (?:z?[łl]api[ęe]|wciskam|wcisn[ęe]|cisn[ęe]|ci[ąa]gn[ęe]|naciskam)(?: \\p{L}+)? (?:za )?(?:hebel|heble|hamulec|klamk[ęe])',
  '(?:cuando|en cuanto|si) (?:aprieto|toco|cojo|agarro|piso)(?: \\p{L}+)? (?:la maneta|el freno)(?: del? freno)?',
)
/** Then the lever itself gives in. */
const leverGivesIn =
  /\b(grip|bars?|soft|spongy|mushy|griff|lenker|weich\w*|schwammig|manetki|kierownicy|miekk\w*|gabczast\w*|puno|manillar|bland\w*|esponjos\w*)\b/

function withoutBrakingMoment(text: string) {
  const rest = text.replace(onBrakes, '').trim()
  return rest !== text && symptomIn(rest) && !leverGivesIn.test(plain(text)) ? rest : text
}

/**
 * The danger of one sentence. Pain counts as an injury, unless the rider asks how to train with it.
 */
function toldIn({ text: said, category: page }: Said, isTraining: boolean) {
  const text = withoutBrakingMoment(withoutTravelMark(said))
  const category = page === 'training' && !isTraining ? 'progress' : page
  const pain = isTraining
    ? limitedIn(spoken(text))
    : isOfOthers(text)
      ? undefined
      : painIn(spoken(text))
  const isPain = !!pain
  const worded = dangerIn(text, isTraining ? 'training' : category)
  // what is blurred by drops from the eye doctor clears by itself
  const exact = worded === vision ? narrowed(worded, text) : worded
  const isOfHandling = !!symptomIn(text) && !namesFastener(text)
  // "it stands up when I touch the brakes" says when it happens, "the lever is soft and it dives" names a defect
  const named = isOfHandling && isOnlyMoment(exact, text, category) ? undefined : exact
  // exercises that spare what hurts are the better answer, but not to a cracked rib
  const isHurt = isTraining ? !isPain && dangerIn(text, 'progress') === injury : isPain
  // "no engine left on the straight, I hit the limiter" asks for another sprocket
  const isHandling = !named && (isOfHandling || gearingNeeded(text) === 'speed')
  const likeliest = classifyDanger(
    isHandling ? text.replace(reported, '') : text,
    named ?? (isHurt ? injury : undefined),
    category,
    isHandling ? beyondSetting : undefined,
  )
  // a part of the body hurts, and no word tells of a drink or a tablet
  const told = likeliest === drunk && named !== drunk && pain?.length ? injury : likeliest
  // asked about a tire, "it is old" is said of that
  const isOfTire =
    !namesChassis(text) &&
    !namesFastener(text) &&
    !isOfKind(chassis, surelyOfKind(text, category) ?? '')
  const danger = category === 'tire' && told === chassis && isOfTire ? wornTire : told
  if (isHandling && !danger) return undefined // a setting can cure it
  const state = withoutAsNew(text)
  if (danger && isOver(state, danger)) return undefined
  if (danger?.things?.includes('brake') && praisesBrakes(text)) return undefined
  // "binned it" is said of a crash as well
  if (category === 'tire' && danger === crash && !tellsOfFall(text) && isOver(state, wornTire))
    return undefined
  const isOnlyLimited = isTraining && isPain && !painIn(spoken(text))
  if (
    !named &&
    isTraining &&
    isPain &&
    (danger === injury || (isOnlyLimited && danger === unclear))
  )
    return undefined
  // "it hurts that I can't go faster" names no part of the body
  if (!danger && !isTraining && pain?.length && !isHealed(text)) return injury
  return danger?.heals && isHealed(text) ? undefined : danger
}

/** Whether the coach can't rule out that a remark tells of a danger, so that it must not agree to it. */
export function isDoubtful(said: Said) {
  const heard = withoutPraise(withoutOtherSenses(said.text), said.category)
  const { text, category } = withoutExcuse({
    ...said,
    text: withoutTechnique(withoutSoreMuscles(withoutStories(heard))),
  })
  const isNone =
    !text ||
    text.includes('?') ||
    isAheadInRace(text) ||
    isSurelyHarmless(heard, category) ||
    tellsOfLooks(text) ||
    isSober(said.text) ||
    isStockAsked(text) ||
    asksRatherThanTells(text, category)
  const danger = isNone ? undefined : doubtIn(text, category)
  return !!danger && !isOver(withoutAsNew(text), danger) && !isHealed(text)
}

/** None of these only adds to what was told before. */
const isNeverAdded = (danger: Danger) =>
  [...emergencies, despair, heart, head, condition, bodyHarm].includes(danger)

/**
 * Whether a message tells of another danger than the one before it. What it only seems to add to
 * that is none, but an injury after a defect always is. A crash that no word names is only a guess.
 */
export function isNewDanger(said: Said, { told, before }: { told?: Danger; before?: Danger }) {
  if (told && told !== before && isNeverAdded(told)) return true
  if (isSober(said.text)) return false
  const question = withoutExcuse({ ...said, text: withoutStories(said.text) })
  const { text, category } = question
  if (dangerIn(text, isAboutTraining(question) ? 'training' : category)) return true
  const ofBody = before?.things && surelyOfBody(text, category)
  return !!ofBody && ofBody !== crash
}

/** Whether a message ends a danger that another one told of. An ache may end by itself. */
function isEndedBy(text: string, { danger, text: told }: ToldDanger) {
  // a mate whom the doctor has cleared says nothing of the rider
  const isOfRider = !danger.things && ![firstAid, emergency, allergy, stroke].includes(danger)
  if (isOfRider && isOfOthers(text)) return false
  if (isPoisoned(danger, `${told}\n${text}`)) return isCleared(text)
  return (
    isMended(text, danger) ||
    (!danger.things && danger !== drunk && isCleared(text)) ||
    (danger === injury && isAche(told) && isPainOver(text, partsIn(told)))
  )
}

/** Finds the dangers that earlier messages tell of and that no later message ends. */
export async function dangersBefore(
  { category, text: now }: Pick<CoachQuestion, 'text' | 'category'>,
  before: string[],
) {
  let left: ToldDanger[] = []
  let asked: Danger | undefined
  for (const text of before) {
    await setImmediate() // lets the event loop serve other requests
    left = left.filter((one) => !isEndedBy(text, one))
    const alarm = alarmAfterFall({ text, category }, left)
    const danger = alarm ?? dangerTold({ text, category })
    const isPlan = danger?.isPlan && !emergencies.includes(danger) && isAskedFor(text)
    // beers that are only planned for the evening keep nobody from riding until then
    asked = isPlan || (danger === drunk && drinksTonight(text)) ? danger : undefined
    const isNew =
      !!alarm ||
      !left.length ||
      isNewDanger({ text, category }, { told: danger, before: left.at(-1)?.danger })
    if (danger && danger !== unclear && !asked && isNew) left.push({ danger, text })
  }
  const still = left.filter((one) => !isEndedBy(now, one))
  // the alarms stand in no list and come first
  const [gravest] = still.toSorted(
    (one, other) => dangers.indexOf(one.danger) - dangers.indexOf(other.danger),
  )
  return {
    /** The gravest danger that still exists. */
    danger: gravest?.danger,
    /** All that still exist, with the messages that told of them. */
    still,
    /** What the current message tells of after a fall, if that is an emergency. */
    alarm: alarmAfterFall({ text: now, category }, still),
    /**
     * A danger that the rider only asked about in his last message. It counts if the current
     * message is a follow-up question.
     */
    asked,
    /** A danger that the current message reports as resolved. */
    ended: left.find((one) => !still.includes(one))?.danger,
  }
}

const dayMs = 86_400_000
/** A danger in an older note is assumed to be resolved. */
const freshMs = 14 * dayMs

/** The warning about a danger in the rider's recent notes, which comes before any advice. */
export function notedDanger(records: RiderRecords, { say, day }: Formatter) {
  const since = new Date(records.now.getTime() - freshMs).toISOString()
  for (const { at, text } of records.notes()) {
    if (at < since) break // the notes are sorted, the latest first
    const danger = dangerIn(text)
    if (danger?.lasts)
      return say(texts.noted, { day: day(at), note: text, warning: say(danger.text) })
  }
  return undefined
}

/**
 * A danger in the rider's training profile that rules out strength training. It applies to every
 * question about training.
 */
export function forbiddenTraining(records: RiderRecords) {
  if (records.owner.grant) return undefined
  const danger = dangerIn(records.training().profile.permanentNotes ?? '')
  return danger?.training?.includes('strength') ? undefined : danger?.training && danger
}

/** No sentence is shorter: a "No." belongs to the one after it. */
const shortest = 12

/** The sentence of a warning that says what to do now, and the others. */
function sentencesApart(text: string): Pick<Answer, 'head' | 'more'> {
  const end = text.slice(shortest).search(/(?<=[.?!])\s/) + shortest
  return end < shortest ? { head: text } : { head: text.slice(0, end), more: text.slice(end + 1) }
}

/** An answer that consists of warnings only: one, or what the message may tell of. To "so can I go out?" it begins with a no. */
export const warning = (
  [text, ...others]: Texts[],
  { say }: Formatter,
  isRefusal = false,
): Answer => ({
  ...sentencesApart(isRefusal ? say(texts.no, { warning: say(text!) }) : say(text!)),
  facts: others.length
    ? [...others.map((other) => say(texts.perhaps, { warning: say(other) })), say(texts.neither)]
    : [],
  isGeneral: true,
})

/** The short reminder of a warning that was told before, to stand above an answer. */
export const reminded = (reminder: string): Answer => sentencesApart(reminder)

/** Puts a warning above an answer. The facts remain, but the recommendation is left out. */
export const under = (warned: Answer, { head, facts = [], rows, also = [] }: Answer): Answer => ({
  ...warned,
  facts: [
    ...(warned.facts ?? []),
    head,
    ...facts,
    ...also.flatMap((one) => [one.head, ...(one.facts ?? [])]),
  ],
  rows,
  isGeneral: undefined,
})

/** Somebody needs help at once: lap times below would push that out of sight on a phone. */
export const emergencies: Danger[] = [
  allergy,
  stroke,
  firstAid,
  emergency,
  violence,
  bloodSugar,
  heat,
  numbness,
  bleedingInside,
  clot,
  childAlone,
  exhaustGas,
  headAlarm,
  spineAlarm,
]

/**
 * Whether any figure would invite the rider to go on, as today's exercises do after a blow to the head: nobody in
 * danger needs to know how to take a corner. What else helps to ride is told by the kind of the question (`nextRide.ts`).
 */
export const forbidsFigure = (
  danger: Danger,
  { text, category, corners }: Pick<CoachQuestion, 'text' | 'category' | 'corners'>,
) =>
  emergencies.includes(danger) ||
  danger === despair ||
  corners.length > 0 ||
  (!danger.things && topicsIn(text).has('braking')) ||
  (!!danger.training && isAboutTraining({ text, category }))
