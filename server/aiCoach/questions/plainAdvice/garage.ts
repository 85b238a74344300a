/** What riders ask of the care of any motorcycle and its tires, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Holds workshop questions in four languages, and `satisfies` checks their shape at compile time
 * while the exact keys remain known to the type checker, so renaming a key breaks typed uses of it
 * instead of yielding undefined. Some wordings carry a premise: `rearLowerPressure` takes it as
 * given that the rear tire has less pressure than the front, while `pressureInCold` leaves the
 * direction open. `tireStorage` is about the tires alone, `winterStorage` about the whole
 * motorcycle. The languages differ in detail, too: for `chainAndSprockets` the Spanish names the
 * front and the rear sprocket separately, and for `turnedTire` it leaves out the rim.
 */
export const garage = {
  checkingValves: {
    en: 'How do I check the valve clearance?',
    pl: 'Jak sprawdzić luz zaworowy?',
    de: 'Wie prüfe ich das Ventilspiel?',
    es: '¿Cómo mido el juego de válvulas?',
  },
  checkingOil: {
    en: 'How do I check the oil level?',
    pl: 'Jak sprawdzić poziom oleju?',
    de: 'Wie prüfe ich den Ölstand?',
    es: '¿Cómo compruebo el nivel de aceite?',
  },
  changingOil: {
    en: 'How do I change the oil?',
    pl: 'Jak wymienić olej?',
    de: 'Wie wechsle ich das Öl?',
    es: '¿Cómo cambio el aceite?',
  },
  tireWorn: {
    en: 'How do I recognise a worn tire?',
    pl: 'Jak rozpoznać zużytą oponę?',
    de: 'Wie erkenne ich einen abgefahrenen Reifen?',
    es: '¿Cómo reconozco un neumático gastado?',
  },
  rearLowerPressure: {
    en: 'Why does the rear tire have less pressure than the front one?',
    pl: 'Dlaczego tylna opona ma niższe ciśnienie niż przednia?',
    de: 'Warum hat der Hinterreifen weniger Druck als der Vorderreifen?',
    es: '¿Por qué lleva el neumático trasero menos presión que el delantero?',
  },
  tireAge: {
    en: 'How old may a tire be?',
    pl: 'Jak stara może być opona?',
    de: 'Wie alt darf ein Reifen sein?',
    es: '¿Cuántos años puede tener un neumático?',
  },
  chainAndSprockets: {
    en: 'Do I have to change the sprockets together with the chain?',
    pl: 'Czy razem z łańcuchem trzeba wymienić zębatki?',
    de: 'Muss ich mit der Kette auch die Ritzel wechseln?',
    es: '¿Hay que cambiar el piñón y la corona junto con la cadena?',
  },
  pressureInCold: {
    en: 'More or less tire pressure when it is colder?',
    pl: 'Wyższe czy niższe ciśnienie w oponach, gdy jest zimniej?',
    de: 'Mehr oder weniger Reifendruck, wenn es kälter ist?',
    es: '¿Más o menos presión en los neumáticos cuando hace más frío?',
  },
  warmersHowLong: {
    en: 'How long do the tires stay in the warmers?',
    pl: 'Jak długo grzać opony w kocach?',
    de: 'Wie lange bleiben die Reifen in den Reifenwärmern?',
    es: '¿Cuánto tiempo están los neumáticos en los calentadores?',
  },
  tireStorage: {
    en: 'How do I store tires over the winter?',
    pl: 'Jak przechowywać opony zimą?',
    de: 'Wie lagere ich Reifen im Winter?',
    es: '¿Cómo guardo los neumáticos en invierno?',
  },
  winterStorage: {
    en: 'How do I prepare the motorcycle for the winter?',
    pl: 'Jak przygotować motocykl na zimę?',
    de: 'Wie mache ich das Motorrad winterfest?',
    es: '¿Cómo preparo la moto para el invierno?',
  },
  chainSlack: {
    en: 'How much slack should the chain have?',
    pl: 'Jaki luz powinien mieć łańcuch?',
    de: 'Wie viel Durchhang soll die Kette haben?',
    es: '¿Cuánta holgura debe tener la cadena?',
  },
  sag: {
    en: 'How do I measure the sag?',
    pl: 'Jak zmierzyć sag?',
    de: 'Wie messe ich den Negativfederweg?',
    es: '¿Cómo mido el sag?',
  },
  noStart: {
    en: 'The motorcycle won’t start: what do I check?',
    pl: 'Motocykl nie odpala: co sprawdzić?',
    de: 'Das Motorrad springt nicht an: Was prüfe ich?',
    es: 'La moto no arranca: ¿qué miro?',
  },
  turnedTire: {
    en: 'Is it worth turning a tire round on the rim?',
    pl: 'Czy warto obrócić oponę na feldze?',
    de: 'Lohnt es sich, den Reifen auf der Felge zu drehen?',
    es: '¿Merece la pena darle la vuelta al neumático?',
  },
  courseOrParts: {
    en: 'Is a riding course better than new parts?',
    pl: 'Czy lepiej wydać na szkolenie niż na części?',
    de: 'Ist ein Fahrtraining besser als neue Teile?',
    es: '¿Es mejor un curso que piezas nuevas?',
  },
} satisfies Record<string, Texts>
