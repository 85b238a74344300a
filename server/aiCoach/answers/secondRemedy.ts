/** What to try against a handling problem when the first change didn't cure it, and how that setting stands. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { settings } from './handling'
import { setupTexts } from './setupTexts'
import type { Symptom } from './symptoms'

const steps = {
  close: {
    en: 'Turn the first change back, then close this by one click: {setting} (it stands at {value}). Ride three laps.',
    pl: 'Cofnij pierwszą zmianę, potem dokręć o jeden klik: {setting} (jest {value}). Przejedź trzy okrążenia.',
    de: 'Nimm die erste Änderung zurück und schließ dann um einen Klick: {setting} (steht auf {value}). Fahr drei Runden.',
    es: 'Deshaz el primer cambio y luego cierra un clic: {setting} (está en {value}). Rueda tres vueltas.',
  },
  open: {
    en: 'Turn the first change back, then open this by one click: {setting} (it stands at {value}). Ride three laps.',
    pl: 'Cofnij pierwszą zmianę, potem odkręć o jeden klik: {setting} (jest {value}). Przejedź trzy okrążenia.',
    de: 'Nimm die erste Änderung zurück und öffne dann um einen Klick: {setting} (steht auf {value}). Fahr drei Runden.',
    es: 'Deshaz el primer cambio y luego abre un clic: {setting} (está en {value}). Rueda tres vueltas.',
  },
  frontPreload: {
    en: 'Turn the first change back, then give the fork half a turn more preload. Ride three laps.',
    pl: 'Cofnij pierwszą zmianę, potem zwiększ napięcie wstępne widelca o pół obrotu. Przejedź trzy okrążenia.',
    de: 'Nimm die erste Änderung zurück und gib der Gabel dann eine halbe Umdrehung mehr Vorspannung. Fahr drei Runden.',
    es: 'Deshaz el primer cambio y luego dale media vuelta más de precarga a la horquilla. Rueda tres vueltas.',
  },
  rearPreload: {
    en: 'Turn the first change back, then give the shock half a turn more preload. Ride three laps.',
    pl: 'Cofnij pierwszą zmianę, potem zwiększ napięcie wstępne tylnego amortyzatora o pół obrotu. Przejedź trzy okrążenia.',
    de: 'Nimm die erste Änderung zurück und gib dem Federbein dann eine halbe Umdrehung mehr Vorspannung. Fahr drei Runden.',
    es: 'Deshaz el primer cambio y luego dale media vuelta más de precarga al amortiguador. Rueda tres vueltas.',
  },
  lessRearPreload: {
    en: 'Turn the first change back, then take half a turn of preload off the shock. Ride three laps.',
    pl: 'Cofnij pierwszą zmianę, potem zmniejsz napięcie wstępne tylnego amortyzatora o pół obrotu. Przejedź trzy okrążenia.',
    de: 'Nimm die erste Änderung zurück und nimm dem Federbein dann eine halbe Umdrehung Vorspannung. Fahr drei Runden.',
    es: 'Deshaz el primer cambio y luego quítale media vuelta de precarga al amortiguador. Rueda tres vueltas.',
  },
} satisfies Record<string, Texts>

const noMoreSteps: Texts = {
  en: 'I know of nothing more to try. Put the setting back to where it was best and have a suspension specialist look at it.',
  pl: 'Nie znam już nic więcej do wypróbowania. Wróć do ustawienia, które było najlepsze, i pokaż motocykl specjaliście od zawieszeń.',
  de: 'Mehr zum Probieren weiß ich nicht. Stell zurück, wie es am besten war, und lass jemanden vom Fahrwerksservice draufschauen.',
  es: 'No sé qué más probar. Vuelve al ajuste que mejor iba y pide que lo mire alguien especializado en suspensiones.',
}

function stepText({ second }: Symptom, setup: Setup, { say }: Formatter) {
  if (typeof second === 'string') return say(steps[second])
  const { setting, way } = second
  return say(steps[way], { setting: say(settings[setting]), value: setup[setting] })
}

/** "And if that doesn't help?": `tried` counts how often that was asked before. */
export function secondRemedy(
  symptom: Symptom,
  { setup, tried }: { setup: Setup; tried: number },
  formatter: Formatter,
): Answer {
  const { say } = formatter
  return {
    head: say(setupTexts.problem, { setup: setup.name, symptom: say(symptom.name) }),
    next: tried ? say(noMoreSteps) : stepText(symptom, setup, formatter),
  }
}

/** "What am I on now for that?" */
export const settingOfRemedy = (
  { setting }: Symptom,
  setup: Setup,
  { say }: Formatter,
): Answer => ({
  head: say(setupTexts.values, {
    setup: setup.name,
    values: `${say(settings[setting])}: ${setup[setting]}`,
  }),
})
