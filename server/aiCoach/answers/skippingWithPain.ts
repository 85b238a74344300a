/** "Can I skip one if my back is stiff?": which exercises of this week's plan load what hurts, and which are left. */

import type { Texts } from '../../lib/language'
import { partsIn } from '../../raceReady/bodyParts'
import { limitedIn } from '../../raceReady/painIn'
import { exerciseNamed } from '../../raceReady/translatePlan'
import type { Answering } from './answerParts'
import { openOnes } from './practiceAnswers'
import { partsText } from './suitedExercises'
import { trainingTexts } from './trainingTexts'

const texts = {
  leaveOut: {
    en: 'Yes. Leave out what loads it ({parts}), or do it slowly and only as far as it doesn’t hurt: {loading}.',
    pl: 'Tak. Pomiń to, co obciąża ({parts}), albo rób to powoli i tylko do granicy bólu: {loading}.',
    de: 'Ja. Lass weg, was es belastet ({parts}), oder mach es langsam und nur so weit, wie es nicht wehtut: {loading}.',
    es: 'Sí. Deja lo que lo carga ({parts}), o hazlo despacio y solo hasta donde no duela: {loading}.',
  },
  keep: {
    en: 'Keep the rest: {names}.',
    pl: 'Resztę ćwicz dalej: {names}.',
    de: 'Den Rest mach weiter: {names}.',
    es: 'Lo demás, sigue con ello: {names}.',
  },
  nothingLoads: {
    en: 'You can, but you need not: nothing that is left in this week’s plan loads it ({parts}).',
    pl: 'Możesz, ale nie musisz: nic z tego, co zostało w planie na ten tydzień, tego nie obciąża ({parts}).',
    de: 'Kannst du, musst du aber nicht: Was diese Woche im Plan noch offen ist, belastet es nicht ({parts}).',
    es: 'Puedes, pero no hace falta: nada de lo que queda en el plan de esta semana lo carga ({parts}).',
  },
} satisfies Record<string, Texts>

export const skippingWithPain: Answering = (records, formatter, { text }) => {
  const { say, list, tag } = formatter
  const hurting = limitedIn(text) ?? partsIn(text)
  const parts = partsText(hurting, formatter)
  const { days } = records.training().planned(tag)
  const open = [
    ...new Set(
      days
        .slice(records.weekday)
        .flatMap(openOnes)
        .map(({ name }) => name),
    ),
  ]
  const loading = open.filter((name) =>
    exerciseNamed(name)?.loads.some((part) => hurting.includes(part)),
  )
  const others = open.filter((name) => !loading.includes(name))
  const kept = others.length > 0 && say(texts.keep, { names: list(others) })
  const leftOut = say(texts.leaveOut, { ...parts, loading: list(loading) })
  return {
    head: loading.length
      ? [leftOut, kept].filter(Boolean).join(' ')
      : say(texts.nothingLoads, parts),
    facts: [say(trainingTexts.stopAt)],
    next: say(trainingTexts.notePain),
  }
}
