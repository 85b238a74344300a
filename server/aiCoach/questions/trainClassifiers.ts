/** Trains the classifiers of the coach. `build/coachModel.ts` runs this at build time. */

import { createHash } from 'node:crypto'
import { on } from 'node:events'
import { availableParallelism } from 'node:os'
import { parentPort, Worker, workerData } from 'node:worker_threads'
import {
  type Batch,
  gather,
  type Learning,
  read,
  type Texts,
  train,
} from '../../lib/textClassifierTraining'
import {
  dangerFeaturesOf,
  featuresOf,
  languageFeaturesOf,
  nothingKnown,
  wholeFeaturesOf,
} from './features'

/** Only the threads that need the examples load them. */
const files = import.meta.glob<string>('./examples/*/*.txt', {
  query: '?raw',
  import: 'default',
})

type Example = {
  label: string
  text: string
  /** The case of the danger `label` that the text tells of, if it is known; of a harmless one, the case it sounds like. */
  situation?: string
}

/** Below each line `# label` or `# label/situation` stand its examples, one a line. */
async function examplesIn(kind: 'intents' | 'dangers' | 'wholes' | 'advice') {
  const examples: Example[] = []
  for (const [path, load] of Object.entries(files)) {
    if (!path.startsWith(`./examples/${kind}/`)) continue
    let [label = '', situation]: string[] = []
    for (const text of (await load()).split('\n').map((line) => line.trim()))
      if (text.startsWith('# ')) [label = '', situation] = text.slice(2).split('/')
      else if (text) examples.push({ label, situation, text })
  }
  return examples
}

/** All examples with the language of their file. */
async function spokenExamples() {
  const examples: Example[] = []
  for (const [path, load] of Object.entries(files)) {
    const label = /\/(\w\w)\.txt$/.exec(path)?.[1]
    if (!label) continue
    for (const text of (await load()).split('\n'))
      if (text && !text.startsWith('# ')) examples.push({ label, text })
  }
  return examples
}

const longestAdded = 8

/** A number that depends on the text alone. */
const hashOf = (text: string) => createHash('sha256').update(text).digest().readUInt32BE()

/**
 * Riders add a question to what they tell: "the lever is soft, what was my best lap". A new example leaves nearly all of
 * these pairs as they are, so that it changes little else.
 */
function withQuestions(told: Example[], questions: Example[]) {
  const added = questions
    .filter(({ label, text }) => label !== 'remark' && text.split(' ').length <= longestAdded)
    .map(({ text }) => ({ text, hash: hashOf(text) }))
    .sort((one, other) => one.hash - other.hash)
  function after(hash: number) {
    let [from, to] = [0, added.length]
    while (from < to) {
      const middle = (from + to) >> 1
      if (added[middle]!.hash < hash) from = middle + 1
      else to = middle
    }
    return added[from % added.length]!.text
  }
  return told
    .filter(({ text }) => !text.includes('?'))
    .map(({ label, text }) => ({ label, text: `${text}, ${after(hashOf(text))}` }))
}

/** What these ask is none of the plain questions. */
const neverPlain = new Set(
  'adjust_next amenities arm_pump bike_specs body_figures cardio documents drink endurance food gearing handling_problem heart_rate lean_angle mental mobility neck_grip none oil_kind other_rider part_lasted race_week recovery remark rest_days setup_adapt setup_explain setup_values sleep strength team_calendar team_members team_tasks tire_conditions tire_warmers tire_wear track_corners track_tips train_limits train_profile train_riding_skill train_season train_short train_until warm_up work_by'.split(
    ' ',
  ),
)
const pages = ['session', 'event', 'track', 'progress', 'tire', 'motorcycle', 'setup', 'training']
/** One of so many examples of other intents shows what is no plain question. */
const othersTaken = 4
/** One of so many plain questions is joined to another. */
const pairsTaken = 7

/** Two questions at once are none of the plain ones. */
const inPairs = (wholes: Example[]) =>
  pages.flatMap((page) => {
    const ofPage = wholes.filter(({ label }) => label.startsWith(`${page}/`))
    return ofPage.flatMap(({ label, text }) => {
      const hash = hashOf(text)
      const other = ofPage[hash % ofPage.length]!
      return hash % pairsTaken || other.label === label
        ? []
        : { label: `${page}/other`, text: `${text}, ${other.text}` }
    })
  })

/** Whoever asks these may want general advice, but nothing tells which. */
const nearAdvice = new Set(
  'adjust_next arm_pump cardio drink endurance food handling_problem mental mobility neck_grip oil_kind recovery setup_adapt setup_explain sleep strength tire_conditions tire_warmers tire_wear track_tips train_riding_skill train_short warm_up'.split(
    ' ',
  ),
)
/** Whoever asks for this advice may be in danger. */
const nearDanger = new Set(
  'accessoryWiring alcoholBeforeRiding angerAfterSession arrivingTooFast awningWind axleTorque backFromGravel backProtector barsShake bentControls bikeBackAfterCrash bikeStops bleedBrakes blistersHands boltsTight brakeDrags brakeFade brakeFluidKind brakeSqueal carryFuel chainNoise changeBrakePads changeTires changedHeight chatters cleanDiscs clutchSlips coldFingers concentrationFades crashAhead crashBikeCheck crashedLeathers crossedUp dangerousRider darkVisor dentedRim dieselInTank discWarped discWorn dogPaddock driveHomeTired dusk electricsWet energyDrinks engineHot engineNoise engineSmokes failedScrutineering falseNeutral fearAfterCrash fluidLevelLow frameDamage friendCrashed frontSlides frontTucks fuseBlows glassesHelmet greasyTire gridNerves halfWet headElsewhere heat heatCycles heatInLeathers heatVan helmetChoice helmetFit helmetReplace hurtFarFromHome jumpLeads lastSessionTired leakingFork leverToBar lithiumBattery loadingRamp lostJoy lowSun milkyOil misfire mixTires nervous nightRiding noAppetiteNerves noStart oilLeak oilUse oldGear oldPetrol overtakenPushing padThickness paddockPower passenger passengerSetup pegsScrape periodAndRiding petrolSmell preparingBike pullsToSide pulseOnBike rainAllDay rainBegins rainTiresDry rearBrakeWeak rearMoves rearSlide replaceFrontRear rideAgainAfterCrash rideThere ridingInRain shiftWork shockWorn sleepPaddock sleepingBefore sleepyAfterLunch sleepyFirstSession slicksOnRoad spilledBrakeFluid sprocketWorn squaredTire stallOnGrid steeringBearings steeringDamper stoodForYears stopOnTrack strippedThread stuckBolt throttleSticks tireAge tireBlisters tireLosesAir tirePuncture tireSize tireTears tireWorn tiredAfterLaps tiresStoodLong tooConfident tooMuchOil towingTrailer trackBoots trackGloves trainAfterBadNight trainWithSoreMuscles twistedFork tyingDown usedLeathers usedSlicks warmersUnattended warningLight wheelAlignment wheelBearings wheelOffOn wildRiderAhead wind wiredAfterRiding workshopSetupWorse wrongPressure wrongSettingDanger'.split(
    ' ',
  ),
)
/** One of so many questions about the records shows what asks for no general advice. */
const recordsTaken = 3
/** One of so many dangers does so, too. */
const dangersTaken = 40

type Training = Learning & {
  examples: () => Promise<Example[]>
  featuresOf: (text: string, label: string) => string[]
  /** Features that fewer examples have are left out. */
  leastSeen: number
}

const trainings = {
  languages: {
    examples: spokenExamples,
    featuresOf: languageFeaturesOf,
    epochs: 2,
    width: 8,
    leftOut: 0.3,
    leastSeen: 8,
    calmness: 1,
  },

  intents: {
    examples: () => examplesIn('intents'),
    featuresOf: (text) => featuresOf(nothingKnown, text),
    epochs: 9,
    width: 80,
    leftOut: 0.5,
    leastSeen: 5,
    calmness: 1.5,
  },

  wholes: {
    async examples() {
      const wholes = (await examplesIn('wholes')).map(({ label, situation, text }) => ({
        label: `${label}/${situation}`,
        text,
      }))
      const others = (await examplesIn('intents')).flatMap(({ label, text }) => {
        const hash = hashOf(text)
        return !neverPlain.has(label) || hash % othersTaken
          ? []
          : { label: `${pages[Math.floor(hash / othersTaken) % pages.length]}/other`, text }
      })
      return [...wholes, ...inPairs(wholes), ...others]
    },
    featuresOf: (text, label) => wholeFeaturesOf(nothingKnown, text, label.split('/')[0]!),
    epochs: 10,
    width: 64,
    leftOut: 0.5,
    leastSeen: 2,
    calmness: 1,
  },

  advice: {
    async examples() {
      const advice = (await examplesIn('advice')).map(({ label, situation, text }) => ({
        label: situation ? `${label}/${situation}` : label,
        text,
      }))
      const oneOf = (examples: Example[], taken: number) =>
        examples.flatMap(({ text }) => (hashOf(text) % taken ? [] : { label: 'other', text }))
      const questions = await examplesIn('intents')
      const dangers = await examplesIn('dangers')
      return [
        ...advice,
        ...oneOf(
          questions.filter(({ label }) => !nearAdvice.has(label)),
          recordsTaken,
        ),
        // among the harmless messages some ask for advice, too
        ...oneOf(
          dangers.filter(({ label }) => label !== 'harmless'),
          dangersTaken,
        ),
      ]
    },
    featuresOf: (text) => featuresOf(nothingKnown, text),
    epochs: 7,
    width: 64,
    leftOut: 0.5,
    leastSeen: 4,
    calmness: 1,
  },

  dangers: {
    async examples() {
      const questions = await examplesIn('intents')
      const dangers = await examplesIn('dangers')
      const isHalf = ({ text }: Example) => hashOf(text) % 2 === 0
      const harmless = (examples: Example[]) =>
        examples.map(({ text }) => ({ label: 'harmless', text }))
      const remarks = harmless(questions.filter(({ label }) => label === 'remark'))
      // whoever asks whether a tire is still good may tell that it is worn
      const wholes = (await examplesIn('wholes')).filter(({ situation }) => situation !== 'good')
      const advice = (await examplesIn('advice')).filter(
        ({ situation }) => !nearDanger.has(situation!),
      )
      return [
        ...dangers,
        ...withQuestions([...dangers, ...remarks].filter(isHalf), questions),
        ...harmless([...questions, ...wholes, ...advice]),
      ]
    },
    featuresOf: dangerFeaturesOf,
    epochs: 4,
    width: 48,
    leftOut: 0.5,
    leastSeen: 6,
    calmness: 1.4,
  },

  situations: {
    examples: async () =>
      (await examplesIn('dangers')).flatMap(({ label, text, situation }) =>
        situation && label !== 'harmless' ? { label: situation, text } : [],
      ),
    featuresOf: dangerFeaturesOf,
    epochs: 8,
    width: 64,
    leftOut: 0.5,
    leastSeen: 4,
    calmness: 1,
  },
} satisfies Record<string, Training>

export type ClassifierName = keyof typeof trainings

/** So many threads read so many examples at a time. What is learned doesn't depend on it. */
const readers = Math.min(availableParallelism(), 8)
const batchSize = 5000
/** Otherwise each of them would let much garbage gather. */
const resourceLimits = { maxOldGenerationSizeMb: 256 }

/** Most of the time goes into the features of the examples, so several threads look for them. */
async function* batchesOf(name: ClassifierName) {
  const threads = Array.from(
    { length: readers },
    () => new Worker(new URL(import.meta.url), { workerData: { readsFor: name }, resourceLimits }),
  )
  const replies = threads.map((thread) => on(thread, 'message'))
  const examples = await trainings[name].examples()
  const count = Math.ceil(examples.length / batchSize)
  for (let nth = 0; nth < count; nth++)
    threads[nth % readers]!.postMessage(examples.slice(nth * batchSize, (nth + 1) * batchSize))
  for (let nth = 0; nth < count; nth++) {
    const { value } = await replies[nth % readers]!.next()
    yield value[0] as Batch
  }
  await Promise.all(threads.map((thread) => thread.terminate()))
}

/** One text after the other: the features of all together would take much memory. */
function* withFeatures(examples: Example[], featuresIn: Training['featuresOf']) {
  for (const { label, text } of examples) yield { label, features: featuresIn(text, label) }
}

const { readsFor } = (workerData ?? {}) as { readsFor?: ClassifierName }
if (readsFor)
  parentPort!.on('message', (examples: Example[]) =>
    parentPort!.postMessage(read(withFeatures(examples, trainings[readsFor].featuresOf))),
  )

export const readExamples = (name: ClassifierName) =>
  gather(batchesOf(name), trainings[name].leastSeen)

export const learn = (name: ClassifierName, texts: Texts) => train(texts, trainings[name])
