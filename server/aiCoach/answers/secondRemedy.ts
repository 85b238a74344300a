/** What to try against a handling problem when the first change didn't cure it, and how that setting stands. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderNote } from '../riderNotes'
import { notedRemedy, settingNames, settings } from './handling'
import { effects } from './settingAnswers'
import { heightTexts } from './settingChange'
import { detailTexts } from './setupSheet'
import { setupTexts } from './setupTexts'
import type { Symptom } from './symptoms'

/**
 * The wording of the second change, picked by `stepText` through a `way` or through a `second`
 * given as a string. `close` and `open` need both {setting} and {value}. The three preload texts
 * have no placeholders, because `stepText` hands over no values for a `second` that is a string.
 * Keep the keys in step with what a symptom may hold, since they are looked up directly.
 */
const steps = {
  close: {
    en: 'Then close this by one click: {setting} (it stands at {value}). Ride three laps.',
    pl: 'Potem dokręć o jeden klik: {setting} (jest {value}). Przejedź trzy okrążenia.',
    de: 'Schließ dann um einen Klick: {setting} (steht auf {value}). Fahr drei Runden.',
    es: 'Luego cierra un clic: {setting} (está en {value}). Rueda tres vueltas.',
  },
  open: {
    en: 'Then open this by one click: {setting} (it stands at {value}). Ride three laps.',
    pl: 'Potem odkręć o jeden klik: {setting} (jest {value}). Przejedź trzy okrążenia.',
    de: 'Öffne dann um einen Klick: {setting} (steht auf {value}). Fahr drei Runden.',
    es: 'Luego abre un clic: {setting} (está en {value}). Rueda tres vueltas.',
  },
  frontPreload: {
    en: 'Then give the fork half a turn more preload. Ride three laps.',
    pl: 'Potem zwiększ napięcie wstępne widelca o pół obrotu. Przejedź trzy okrążenia.',
    de: 'Gib der Gabel dann eine halbe Umdrehung mehr Vorspannung. Fahr drei Runden.',
    es: 'Luego dale media vuelta más de precarga a la horquilla. Rueda tres vueltas.',
  },
  rearPreload: {
    en: 'Then give the shock half a turn more preload. Ride three laps.',
    pl: 'Potem zwiększ napięcie wstępne tylnego amortyzatora o pół obrotu. Przejedź trzy okrążenia.',
    de: 'Gib dem Federbein dann eine halbe Umdrehung mehr Vorspannung. Fahr drei Runden.',
    es: 'Luego dale media vuelta más de precarga al amortiguador. Rueda tres vueltas.',
  },
  lessRearPreload: {
    en: 'Then take half a turn of preload off the shock. Ride three laps.',
    pl: 'Potem zmniejsz napięcie wstępne tylnego amortyzatora o pół obrotu. Przejedź trzy okrążenia.',
    de: 'Nimm dem Federbein dann eine halbe Umdrehung Vorspannung. Fahr drei Runden.',
    es: 'Luego quítale media vuelta de precarga al amortiguador. Rueda tres vueltas.',
  },
} satisfies Record<string, Texts>

/**
 * {value} is filled from the saved setup and not from anything the rider has tried since, so it
 * names the old value for as long as he hasn't saved his trial over it.
 */
const turnBack: Texts = {
  en: 'Turn the first change back: {setting} to {value}.',
  pl: 'Cofnij pierwszą zmianę: {setting} na {value}.',
  de: 'Nimm die erste Änderung zurück: {setting} auf {value}.',
  es: 'Deshaz el primer cambio: {setting} a {value}.',
}

/** How far and which way the first change goes. */
const firstSteps = {
  close: {
    en: 'One click, closing, which is usually clockwise: {setting}, from {value}. Ride three laps; if it is better but not gone, close it by one more.',
    pl: 'Jeden klik, dokręcając, zwykle w prawo: {setting}, od {value}. Przejedź trzy okrążenia; jeśli jest lepiej, ale jeszcze nie dobrze, dokręć o jeden więcej.',
    de: 'Einen Klick zu, meist im Uhrzeigersinn: {setting}, von {value} aus. Fahr drei Runden; ist es besser, aber noch nicht weg, schließ um einen weiteren.',
    es: 'Un clic, cerrando, casi siempre en sentido horario: {setting}, desde {value}. Rueda tres vueltas; si mejora pero no desaparece, cierra uno más.',
  },
  closeTwo: {
    en: 'Two clicks, closing, which is usually clockwise: {setting}, from {value}. Ride three laps before you change anything else.',
    pl: 'Dwa kliki, dokręcając, zwykle w prawo: {setting}, od {value}. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
    de: 'Zwei Klicks zu, meist im Uhrzeigersinn: {setting}, von {value} aus. Fahr drei Runden, bevor du etwas anderes änderst.',
    es: 'Dos clics, cerrando, casi siempre en sentido horario: {setting}, desde {value}. Rueda tres vueltas antes de tocar otra cosa.',
  },
  open: {
    en: 'One click, opening, which is usually anticlockwise: {setting}, from {value}. Ride three laps; if it is better but not gone, open it by one more.',
    pl: 'Jeden klik, odkręcając, zwykle w lewo: {setting}, od {value}. Przejedź trzy okrążenia; jeśli jest lepiej, ale jeszcze nie dobrze, odkręć o jeden więcej.',
    de: 'Einen Klick auf, meist gegen den Uhrzeigersinn: {setting}, von {value} aus. Fahr drei Runden; ist es besser, aber noch nicht weg, öffne um einen weiteren.',
    es: 'Un clic, abriendo, casi siempre en sentido antihorario: {setting}, desde {value}. Rueda tres vueltas; si mejora pero no desaparece, abre uno más.',
  },
} satisfies Record<string, Texts>

/**
 * {values} takes the whole joined list that `backToSetup` builds, so the sentence must read well
 * with several settings after the colon.
 */
const keptValues: Texts = {
  en: 'Back to what “{setup}” holds: {values}.',
  pl: 'Wróć do tego, co jest w „{setup}”: {values}.',
  de: 'Zurück auf das, was in „{setup}“ steht: {values}.',
  es: 'Vuelve a lo que guarda «{setup}»: {values}.',
}
/**
 * The advice to leave the setup as it is matters to the other answers here: the way back is read
 * from the saved setup. If a trial were saved over it, `turnBack` and `keptValues` would tell the
 * trial values in place of the old ones.
 */
const countFromClosed: Texts = {
  en: 'Change one setting at a time and write down each click, and leave the setup as it is until the change has proved itself.',
  pl: 'Zmieniaj jedno ustawienie naraz i zapisuj każdy klik, a zapisane ustawienie zostaw bez zmian, dopóki nowe się nie sprawdzi.',
  de: 'Ändere immer nur eines, schreib jeden Klick auf und lass das Setup so stehen, bis sich die Änderung bewährt hat.',
  es: 'Cambia un solo ajuste cada vez, apunta cada clic y no toques la configuración guardada hasta que el cambio funcione.',
}

/** Instead of that, where no setting of the sheet was changed first. */
const turnHeightBack: Texts = {
  en: 'Put the height back to where it was.',
  pl: 'Przywróć poprzednią wysokość.',
  de: 'Stell die Höhe zurück.',
  es: 'Vuelve a la altura de antes.',
}

/**
 * Ends the chain of advice. It names no setting or value, because by then a height, a click or a
 * preload may have been the last thing changed.
 */
const noMoreSteps: Texts = {
  en: 'I know of nothing more to try. Put the setting back to where it was best and have a suspension specialist look at it.',
  pl: 'Nie znam już nic więcej do wypróbowania. Wróć do ustawienia, które było najlepsze, i pokaż motocykl specjaliście od zawieszeń.',
  de: 'Mehr zum Probieren weiß ich nicht. Stell zurück, wie es am besten war, und lass jemanden vom Fahrwerksservice draufschauen.',
  es: 'No sé qué más probar. Vuelve al ajuste que mejor iba y pide que lo mire alguien especializado en suspensiones.',
}

/**
 * Puts two sentences together: undo the first change, then make the second. Which setting is which
 * depends on the symptom. If it has a `first` text, the height came first and its own `setting` is
 * the second step. Otherwise that `setting` came first and `second` tells what follows.
 */
function stepText(symptom: Symptom, setup: Setup, { say }: Formatter) {
  // Here `first` is the key of the symptom's main setting. It is not `symptom.first`, the text on
  // the height, which the next line tests.
  const { setting: first, second, way } = symptom
  if (symptom.first) {
    // After a height change the main setting hasn't been touched yet, so the value in the setup is
    // where it stands now, and the step counts from there.
    const step = say(steps[way], { setting: say(settings[first]), value: setup[first] })
    return `${say(turnHeightBack)} ${step}`
  }
  // The first change was made to the main setting, so it goes back to the saved value. With 12 in
  // the setup, the sentence ends in "to 12", however many clicks the rider went.
  const back = say(turnBack, { setting: say(settings[first]), value: setup[first] })
  // A string is itself a key of `steps`. An object names another setting and the way to turn it,
  // and needs the two values filled in below.
  if (typeof second === 'string') return `${back} ${say(steps[second])}`
  const { setting } = second
  // This value belongs to the second setting, while `back` holds that of the first. Mixing them up
  // would send the rider to a wrong click.
  const step = say(steps[second.way], { setting: say(settings[setting]), value: setup[setting] })
  return `${back} ${step}`
}

/** "And if that doesn't help?": `tried` counts how often that was asked before. */
export function secondRemedy(
  symptom: Symptom,
  { setup, tried }: { setup: Setup; tried: number },
  formatter: Formatter,
): Answer {
  const { say } = formatter
  // Only a count of 0 leads to a step. From 1 on the symptom has nothing left to offer, so the
  // answer points to a specialist. The fact below it names the setup and the symptom in both
  // cases, so that the rider sees which problem is still being talked about.
  return {
    head: tried ? say(noMoreSteps) : stepText(symptom, setup, formatter),
    facts: [say(setupTexts.problem, { setup: setup.name, symptom: say(symptom.name) })],
  }
}

/**
 * "How many clicks, and which way?": the first change once more, in full. What the rider's own notes say helped is told
 * as it stands there.
 */
export function firstStep(
  symptom: Symptom,
  { setup, notes }: { setup: Setup; notes: RiderNote[] },
  formatter: Formatter,
): Answer {
  const { say } = formatter
  // `clicks` matters only for whether it is truthy; the number itself never reaches the text.
  const { setting, way, clicks } = symptom
  const value = setup[setting]
  // The order is the rule here: what the rider noted himself wins, then the height text of the
  // symptom. If there is neither, `own` is undefined and the head below falls back to the click
  // step.
  const own = notedRemedy(symptom, notes, setup, formatter) ?? (symptom.first && say(symptom.first))
  // Two clicks are worded for closing only. A symptom with `clicks` whose way is `open` gets the
  // text for one click, as does any symptom without `clicks`.
  const step = firstSteps[clicks && way === 'close' ? 'closeTwo' : way]
  return { head: own ?? say(step, { setting: say(settings[setting]), value }) }
}

/** "And if it gets worse, how do I get back?": the values that the setup keeps. */
export function backToSetup({ first }: Symptom, setup: Setup, { say }: Formatter): Answer {
  // Keeps the settings whose key contains "Comp" or "Reb", with capitals as written. A new setting
  // must follow that naming to be told here, and whatever the pattern leaves out isn't mentioned
  // in the answer.
  const dampings = settingNames.filter((name) => /Comp|Reb/.test(name))
  // Gives each setting as its name and its number, parted by commas: two settings at 12 and 9 come
  // out as "name 12, other name 9", in the order of `settingNames`.
  const values = dampings.map((name) => `${say(settings[name])} ${setup[name]}`).join(', ')
  // The height isn't among the values above, so a symptom that starts with it gets a sentence of
  // its own. For others the entry in `facts` is undefined.
  return {
    head: say(keptValues, { setup: setup.name, values }),
    facts: [first && say(turnHeightBack)],
    next: say(countFromClosed),
  }
}

/** "What does that do?" */
export const effectOfRemedy = (
  { setting, first }: Symptom,
  setup: Setup,
  { say }: Formatter,
): Answer => ({
  head: first
    ? say(heightTexts.rear)
    : `${say(settings[setting])} (${setup[setting]}): ${say(effects[setting])}.`,
})

/** "What am I on now for that?": the setting that was advised last, if it has clicks. */
export function settingOfRemedy(
  { setting: advised, second, first }: Symptom,
  { setup, tried }: { setup: Setup; tried: number },
  formatter: Formatter,
): Answer {
  const { say } = formatter
  // The height is what was advised last only while `tried` is 0 and the symptom starts with it. In
  // other cases the list stays empty and the answer moves on to a setting.
  const heights = first && !tried ? detailTexts(setup, formatter, new Set(['rideHeight'])) : []
  // A sheet without heights gives an empty list too. Then the symptom's setting is told after all,
  // so the rider still gets a value.
  if (heights.length)
    return { head: say(setupTexts.values, { setup: setup.name, values: heights.join(', ') }) }
  // At 0 tries this is the symptom's own setting. Later it is that of `second`, unless `second` is
  // a string: that stands for a preload step without a setting to look up, so the symptom's own
  // setting is told again.
  const setting = tried && typeof second !== 'string' ? second.setting : advised
  return {
    head: say(setupTexts.values, {
      setup: setup.name,
      values: `${say(settings[setting])}: ${setup[setting]}`,
    }),
  }
}
