/*
 * Holds the messages for a year, an odometer reading and an oil change interval that are out of
 * range, in English, Polish, German and Spanish.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the shape while keeping the literal keys, so a misspelt message name fails to
 * compile.
 */
export const texts = {
  enterYear: {
    en: 'Enter a year after 0',
    pl: 'Podaj rok większy od 0',
    de: 'Geben Sie ein Jahr nach 0 ein',
    es: 'Introduce un año posterior al 0',
  },
  odometerNegative: {
    en: 'The odometer cannot be negative',
    pl: 'Przebieg nie może być ujemny',
    de: 'Der Kilometerstand kann nicht negativ sein',
    es: 'El cuentakilómetros no puede ser negativo',
  },
  oilIntervalTooShort: {
    en: 'The oil change interval must be at least 1',
    pl: 'Okres między wymianami oleju musi wynosić co najmniej 1',
    de: 'Das Ölwechselintervall muss mindestens 1 betragen',
    es: 'El intervalo de cambio de aceite debe ser de 1 como mínimo',
  },
} satisfies TextList
