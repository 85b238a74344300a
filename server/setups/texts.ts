/*
 * Holds the messages for refused setups and comparisons, each in English, Polish, German and
 * Spanish. The schemas, the comparison route and the store pick them by key and pass on all four
 * languages together.
 */
import type { TextList } from '../lib/language'

/**
 * twoSetupsAtLeast and fourSetupsAtMost spell out their numbers, so they have to change together
 * with min(2) and max(4) in the comparison schema. A route test expects the English text of
 * nestedTooDeeply word for word.
 */
export const texts = {
  chooseSharedMotorcycle: {
    en: 'Choose a motorcycle that the rider shares with you',
    pl: 'Wybierz motocykl, który zawodnik Ci udostępnia',
    de: 'Wählen Sie ein Motorrad, das der Fahrer mit Ihnen teilt',
    es: 'Elige una moto que el piloto comparta contigo',
  },
  motorcycleElsewhere: {
    en: 'This motorcycle is not in the same garage as the setup',
    pl: 'Ten motocykl nie stoi w tym samym garażu co ustawienie',
    de: 'Dieses Motorrad steht nicht in derselben Garage wie das Setup',
    es: 'Esta moto no está en el mismo garaje que el setup',
  },
  twoSetupsAtLeast: {
    en: 'Choose at least two setups',
    pl: 'Wybierz co najmniej dwa ustawienia',
    de: 'Wählen Sie mindestens zwei Setups',
    es: 'Elige al menos dos setups',
  },
  fourSetupsAtMost: {
    en: 'Choose at most four setups',
    pl: 'Wybierz najwyżej cztery ustawienia',
    de: 'Wählen Sie höchstens vier Setups',
    es: 'Elige cuatro setups como máximo',
  },
  enterWholeNumber: {
    en: 'Enter a whole number',
    pl: 'Podaj liczbę całkowitą',
    de: 'Geben Sie eine ganze Zahl ein',
    es: 'Introduce un número entero',
  },
  nestedTooDeeply: {
    en: 'The details are nested too deeply',
    pl: 'Szczegóły są zbyt głęboko zagnieżdżone',
    de: 'Die Angaben sind zu tief verschachtelt',
    es: 'Los detalles están anidados a demasiada profundidad',
  },
} satisfies TextList
