/*
 * Checks the way from a rider's own words to the exercises left for him. One table feeds sentences
 * in four languages to `painIn`. The later tests hand sore parts or permanent notes to
 * `suitableExercises` and search the English names it returns. They share one widely equipped
 * profile, so that a missing exercise points to the injury and not to absent equipment.
 */
import { expect, test } from 'vitest'
import { standardProfile } from '@/contract/raceReady'
import { type BodyPart, everyJoint } from './bodyParts'
import { painIn } from './painIn'
import { exclusionsIn, suitableExercises } from './suitableExercises'

// An empty list means pain without a named place, undefined means no pain, and `toEqual` keeps the
// two apart. The result is sorted, so expected parts stand in alphabetical order. Prevention shows
// the finest line: "prevent back pain" gives undefined, but "my knee pain" has an owner and a
// part, and gives the knee.
test.each<[string, BodyPart[] | undefined]>([
  ['My knee hurts, what can I train?', ['knee']],
  ['my sholder is killing me', ['shoulder']],
  ['I broke my collarbone last month', ['neck', 'shoulder']],
  ['elbow pain after braking hard', ['elbow']],
  ['got a bad back, which exercises?', ['back']],
  ['twisted my ankle', ['ankle']],
  ['Everything hurts today', []],
  ['Mir tut die Hüfte weh', ['hip']],
  ['hab Knieprobleme', ['knee']],
  ['Handgelenk verstaucht, was geht noch?', ['wrist']],
  ['Nackenschmerzen seit Brno', ['neck']],
  ['boli mnie łokieć', ['elbow']],
  ['Skręciłem kostkę', ['ankle']],
  ['mam problem z biodrem', ['hip']],
  ['kontuzja barku, co moge cwiczyc', ['shoulder']],
  ['me duele la muñeca', ['wrist']],
  ['tengo la rodilla mal, me han operado', ['knee']],
  ['dolor de cuello', ['neck']],
  // no pain
  ['How do I get a stronger neck?', undefined],
  ['Wie bekomme ich mehr Kraft im Nacken?', undefined],
  ['How do I prevent back pain?', undefined],
  ['How do I prevent my knee pain from coming back?', ['knee']],
  ['The back is too stiff', undefined],
  ['problem in left hand corners', undefined],
  ['Does rain hurt my lap times?', undefined],
  ['Was war in meiner vorletzten Session?', undefined],
  ['when am I back at Brno?', undefined],
  ['Schon was abgehakt oder nur Stollen gegessen?', undefined],
  ['Was hätte ich diese Woche machen sollen?', undefined],
])('the pain in "%s" is at %j', (text, parts) => expect(painIn(text)?.toSorted()).toEqual(parts))

const equipment = ['gym', 'bicycle', 'pool', 'motocross'] as const
const profile = { ...standardProfile, equipment: [...equipment] }
const namesFor = (hurting: BodyPart[]) =>
  suitableExercises(profile, hurting)
    .map(({ name }) => name.en)
    .join()

// The patterns have no word boundaries, so "run" would also match inside a longer word such as
// "crunch".
test.each<[BodyPart, RegExp]>([
  [
    'knee',
    /squat|deadlift|bicycle|bike|spin|row|run|walk|swim|burpee|tuck|hip|legs|bridge|motocross/i,
  ],
  ['hip', /squat|deadlift|bicycle|spin|row|run|walk|swim|burpee|tuck|hip|legs|bridge|dead bug/i],
  ['ankle', /squat|deadlift|bicycle|spin|run|walk|swim|burpee|tuck|calves|push-up|motocross/i],
  [
    'back',
    /squat|deadlift|row|press|run|swim|burpee|pull-up|upper back|bridge|dead bug|motocross/i,
  ],
  ['neck', /neck|with weight|deadlift|press|pull-up|swim|bicycle|tuck|run|upper back|motocross/i],
  ['shoulder', /pull-up|push-up|press|deadlift|row|swim|boxing|punches|shoulder|burpee|motocross/i],
  ['elbow', /pull-up|push-up|press|deadlift|row|swim|boxing|punches|grip|burpee|motocross/i],
  ['wrist', /pull-up|push-up|press|deadlift|row|bicycle|spin|grip|burpee|motocross/i],
])('no exercise loads a sore %s', (part, excluded) => {
  // Proves that the pattern finds something without an injury; otherwise the next check could pass
  // for a misspelt name.
  expect(namesFor([])).toMatch(excluded)
  expect(namesFor([part])).not.toMatch(excluded)
  // An empty list would satisfy the check above, so something must remain.
  expect(namesFor([part])).not.toBe('')
})

// This is an exact match, so the names and their order in the list count too.
test('if everything hurts, only mental exercises are left', () =>
  expect(namesFor(everyJoint)).toBe('Laps in your head,Calm breathing'))

test.each([
  'concussion last week',
  'cardiologist forbids high intensity',
  'wstrząśnienie mózgu w zeszłym tygodniu',
  'Arzt sagt kein Sport bis März',
  'arritmia, nada de esfuerzos',
])('notes: "%s" leaves only mobility and mental exercises', (permanentNotes) => {
  const kinds = suitableExercises({ ...profile, permanentNotes }).map(({ category }) => category)
  // Both categories must be present: an empty list fails just as a strength exercise does.
  expect([...new Set(kinds)].sort()).toEqual(['mental', 'mobility'])
})

// Naming a part is not enough. In the last note the sore elbow does not draw in the neck, which
// the rider wants to train.
test.each([
  ['bad knees', ['knee']],
  ['Hüfte operiert 2024', ['hip']],
  ['lewy łokieć', ['elbow']],
  ['quiero fortalecer el cuello', []],
  ['more neck work please; elbow is sore', ['elbow']],
])('notes: "%s" excludes %j', (notes, parts) => expect(exclusionsIn(notes).parts).toEqual(parts))

// A bare "due to knee" rules out running and similar loads but keeps gentle exercises. A word for
// surgery, damage or present pain excludes those too, even when it follows in the next sentence.
test.each([
  ['never running due to knee', true],
  ['nie biegam przez kolano', true],
  ['kein Laufen wegen Knie', true],
  ['nunca correr por la rodilla', true],
  ['never running due to knee surgery', false],
  ['no running, torn meniscus in my knee', false],
  ['kein Laufen wegen Kniearthrose', false],
  ['never running due to knee, which still hurts', false],
  ['never running due to knee. Operated in May', false],
])('notes: "%s" allow what is gentle on the knee: %s', (permanentNotes, isAllowed) => {
  const names = suitableExercises({ ...profile, permanentNotes }).map(({ name }) => name.en)
  // Hip bridges are the probe, as the table of sore parts above lists them among what a hurting
  // knee rules out.
  expect(names.includes('Hip bridges')).toBe(isAllowed)
  expect(names.join()).not.toMatch(/\brun|squats|burpee/i)
})
