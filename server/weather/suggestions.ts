/*
 * Picks packing and riding advice from the figures of past years. Each rule looks at the figures
 * and gives either the number to print or false, and the texts of the rules that apply are filled
 * in with that number. Several rules can apply at once, and their advice keeps the order of the
 * table, so rain comes first and wind last. With no rule met the list is empty.
 */
import type { HistoricalWeather } from '@/contract/weather'
import { inLanguage, type Texts } from '../lib/language'

/**
 * The part of the reply that is known before the advice is added. The figures arrive rounded, so
 * the limits below are compared with the same numbers that the reader sees.
 */
type Figures = Pick<HistoricalWeather, 'temperature' | 'precipitation' | 'wind' | 'conditions'>

/** Each rule returns a figure for `{n}` in its text, or false when it does not apply. */
const rules: [rule: (figures: Figures) => number | false, texts: Texts][] = [
  [
    ({ precipitation, conditions }) =>
      precipitation.rainProbability >= 50 || conditions.estimatedWetPercent >= 20
        ? precipitation.rainProbability
        : false,
    {
      en: 'Pack rain tires and rain gear: the chance of rain is {n}%.',
      pl: 'Spakuj opony deszczowe i strój przeciwdeszczowy: szansa na deszcz to {n}%.',
      de: 'Regenreifen und Regenkombi einpacken: Es regnet mit {n} % Wahrscheinlichkeit.',
      es: 'Lleva neumáticos y ropa de lluvia: la probabilidad de lluvia es del {n} %.',
    },
  ],
  [
    ({ temperature }) => temperature.min <= 1 && temperature.min,
    {
      en: 'Check the track for ice in the early hours: it gets down to {n}°C.',
      pl: 'Rano sprawdź, czy tor nie jest oblodzony: temperatura spada do {n}°C.',
      de: 'Früh am Morgen auf Eis achten: Es wird bis zu {n} °C kalt.',
      es: 'Comprueba si hay hielo a primera hora: se baja hasta {n} °C.',
    },
  ],
  [
    ({ temperature }) => temperature.dayAvg < 12 && temperature.dayAvg,
    {
      en: 'Use tire warmers and take the first laps easy: by day it has only {n}°C on average.',
      pl: 'Używaj koców grzewczych i spokojnie zacznij pierwsze okrążenia: w dzień jest średnio tylko {n}°C.',
      de: 'Reifenwärmer nutzen und ruhig beginnen: Tagsüber sind es im Schnitt nur {n} °C.',
      es: 'Usa calentadores y empieza con calma: de día hay de media solo {n} °C.',
    },
  ],
  [
    ({ temperature }) => temperature.dayMax >= 30 && temperature.dayMax,
    {
      en: 'Bring shade and plenty of water: it gets up to {n}°C.',
      pl: 'Zabierz coś do osłony przed słońcem i dużo wody: bywa do {n}°C.',
      de: 'Schatten und viel Wasser mitbringen: Es wird bis zu {n} °C warm.',
      es: 'Lleva sombra y mucha agua: se llega a {n} °C.',
    },
  ],
  [
    ({ temperature }) =>
      temperature.dayMax - temperature.dayMin >= 12 && temperature.dayMax - temperature.dayMin,
    {
      en: 'Set the tire pressures anew around noon: the air warms by up to {n}°C.',
      pl: 'Około południa ustaw ciśnienie w oponach od nowa: powietrze ociepla się nawet o {n}°C.',
      de: 'Reifendruck mittags neu einstellen: Die Luft erwärmt sich um bis zu {n} °C.',
      es: 'Ajusta de nuevo las presiones a mediodía: el aire se calienta hasta {n} °C.',
    },
  ],
  [
    ({ wind }) => wind.maxSpeed >= 50 && wind.maxSpeed,
    {
      en: 'Tie the tent down well: gusts reach {n} km/h.',
      pl: 'Dobrze przymocuj namiot: porywy sięgają {n} km/h.',
      de: 'Zelt gut festmachen: Böen erreichen {n} km/h.',
      es: 'Sujeta bien la carpa: hay rachas de {n} km/h.',
    },
  ],
]

/** Advice for the expected weather, in the reader's language. */
export const suggestions = (figures: Figures, locale?: string) =>
  rules.flatMap(([rule, texts]) => {
    // The number printed need not be the one that met the limit: with 33% rain and 31% wet track,
    // the first rule applies because of the wet track but prints 33.
    const figure = rule(figures)
    // Compare with false itself, as 0 is a valid figure: a minimum of 0°C must still warn of ice.
    // The replacement fills the first {n} only, so a text can hold one.
    return figure === false ? [] : [inLanguage(locale, texts).replace('{n}', String(figure))]
  })
