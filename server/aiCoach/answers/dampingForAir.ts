/** What the air does to the oil of the suspension, and what to turn for it. */

import type { Texts } from '../../lib/language'

/**
 * Less damping means opening the adjusters, which makes up for what the thicker oil adds by
 * itself. The advice is relative to the setup named in {setup}, so it makes sense only with that
 * name filled in.
 */
export const softerInCold: Texts = {
  en: 'One or two clicks less compression and rebound on “{setup}”: cold oil is thicker and damps harder.',
  pl: 'Jeden lub dwa kliki mniej tłumienia dobicia i powrotu na „{setup}”: zimny olej jest gęstszy i tłumi mocniej.',
  de: 'Bei „{setup}“ ein, zwei Klicks weniger Druck- und Zugstufe: Kaltes Öl ist zäher und dämpft stärker.',
  es: 'Uno o dos clics menos de compresión y rebote en «{setup}»: el aceite frío es más espeso y amortigua más.',
}

/** Rain tires need no warmers. */
export const warmersInCold: Texts = {
  en: 'Leave the tires in the warmers until the last minute.',
  pl: 'Opony zostaw w kocach do ostatniej minuty.',
  de: 'Lass die Reifen bis zur letzten Minute in den Wärmern.',
  es: 'Deja los neumáticos en los calentadores hasta el último minuto.',
}

/**
 * Turns the other way from the advice for cold, and only if the motorcycle feels loose. The
 * sentence claims that the records name no clicks for the heat, so it must not be given to a rider
 * whose records do name them.
 */
export const inHeat: Texts = {
  en: 'Begin with “{setup}” as it is: your records name no clicks for the heat. Hot oil damps less: if it feels loose, close compression and rebound by one click each.',
  pl: 'Zacznij od „{setup}” bez zmian: Twoje zapisy nie podają kliknięć na upał. Gorący olej tłumi słabiej: jeśli motocykl buja, zwiększ tłumienie dobicia i powrotu po jednym kliku.',
  de: 'Fang mit „{setup}“ an, wie es ist: Für Hitze stehen keine Klicks in deinen Aufzeichnungen. Heißes Öl dämpft schwächer: Fühlt es sich schwammig an, schließ Druck- und Zugstufe um je einen Klick.',
  es: 'Empieza con «{setup}» tal como está: tus registros no indican clics para el calor. El aceite caliente amortigua menos: si va suelta, cierra un clic la compresión y otro el rebote.',
}
