/*
 * Holds the sentences that set a figure of one ride or time against another, and the names of
 * these figures, in four languages. comparedFigure picks a sentence and fills its placeholders
 * through say, so renaming a placeholder here means renaming the value that is passed there. Some
 * entries are parts of others: a name from figureNames goes into {what}, and others goes into
 * {other}. These are therefore written as they stand within a sentence, and comparedFigure
 * capitalizes the finished comparison, which may begin with one. It looks names up by the figure
 * asked about, so a new figure needs its name here too.
 */
import type { Texts } from '../../lib/language'

/**
 * {gap} comes without a sign, so the words alone tell the direction. For variation and lap times a
 * higher value is the worse one: 1.2 s against 0.8 s is "less even". comparedFigure takes a
 * sentence for equal figures when both values read the same once written out, even if they differ
 * slightly, hence no {gap} in those. With nothing to compare, nothingThen is for a time that was
 * named and nothingBefore for none. It uses others only for two rides or more, so the plural is
 * fixed, and Polish puts {count} last, where no noun has to agree with it.
 */
export const comparedFigureTexts = {
  more: {
    en: '{what} {gap} more: {value} ({now}) against {past} ({other}).',
    pl: '{what}, o {gap} więcej: {value} ({now}) wobec {past} ({other}).',
    de: '{what}, {gap} mehr: {value} ({now}) gegen {past} ({other}).',
    es: '{what}, {gap} más: {value} ({now}) frente a {past} ({other}).',
  },
  less: {
    en: '{what} {gap} less: {value} ({now}) against {past} ({other}).',
    pl: '{what}, o {gap} mniej: {value} ({now}) wobec {past} ({other}).',
    de: '{what}, {gap} weniger: {value} ({now}) gegen {past} ({other}).',
    es: '{what}, {gap} menos: {value} ({now}) frente a {past} ({other}).',
  },
  same: {
    en: '{what} the same: {value} ({now}), as before ({other}).',
    pl: '{what} bez zmian: {value} ({now}), tak jak wcześniej ({other}).',
    de: '{what} gleich: {value} ({now}), wie zuvor ({other}).',
    es: '{what} igual: {value} ({now}), como antes ({other}).',
  },
  asEven: {
    en: 'Just as even: your clean laps vary by {value} ({now}), as before ({other}).',
    pl: 'Tak samo równo: rozrzut czystych okrążeń {value} ({now}), tak jak wcześniej ({other}).',
    de: 'Genauso gleichmäßig: Deine sauberen Runden schwanken um {value} ({now}), wie zuvor ({other}).',
    es: 'Igual de regular: tus vueltas limpias varían un {value} ({now}), como antes ({other}).',
  },
  moreEven: {
    en: 'More even: your clean laps vary by {value} ({now}) against {past} ({other}).',
    pl: 'Równiej: rozrzut czystych okrążeń {value} ({now}) wobec {past} ({other}).',
    de: 'Gleichmäßiger: Deine sauberen Runden schwanken um {value} ({now}) gegen {past} ({other}).',
    es: 'Más regular: tus vueltas limpias varían un {value} ({now}) frente a {past} ({other}).',
  },
  lessEven: {
    en: 'Less even: your clean laps vary by {value} ({now}) against {past} ({other}).',
    pl: 'Mniej równo: rozrzut czystych okrążeń {value} ({now}) wobec {past} ({other}).',
    de: 'Weniger gleichmäßig: Deine sauberen Runden schwanken um {value} ({now}) gegen {past} ({other}).',
    es: 'Menos regular: tus vueltas limpias varían un {value} ({now}) frente a {past} ({other}).',
  },
  quickerOnAverage: {
    en: '{gap} quicker on average: {value} ({now}) against {past} ({other}).',
    pl: 'Średnio o {gap} szybciej: {value} ({now}) wobec {past} ({other}).',
    de: 'Im Schnitt {gap} schneller: {value} ({now}) gegen {past} ({other}).',
    es: '{gap} más rápido de media: {value} ({now}) frente a {past} ({other}).',
  },
  slowerOnAverage: {
    en: '{gap} slower on average: {value} ({now}) against {past} ({other}).',
    pl: 'Średnio o {gap} wolniej: {value} ({now}) wobec {past} ({other}).',
    de: 'Im Schnitt {gap} langsamer: {value} ({now}) gegen {past} ({other}).',
    es: '{gap} más lento de media: {value} ({now}) frente a {past} ({other}).',
  },
  others: {
    en: 'average of the {count} other sessions that day',
    pl: 'średnia pozostałych sesji tego dnia: {count}',
    de: 'Schnitt der {count} anderen Sessions des Tages',
    es: 'media de las otras {count} tandas de ese día',
  },
  nothingThen: {
    en: '{where}, {what}: {value}. Nothing of that kind is recorded for {when}.',
    pl: '{where}, {what}: {value}. Z tego czasu nie ma takiego zapisu: {when}.',
    de: '{where}, {what}: {value}. Aus dieser Zeit ist nichts davon aufgezeichnet: {when}.',
    es: '{where}, {what}: {value}. De ese tiempo no hay nada así registrado: {when}.',
  },
  onlyOne: {
    en: '{where}, {what}: {value}. No other ride of that day has this figure, so there is nothing to compare it with.',
    pl: '{where}, {what}: {value}. Żadna inna jazda tego dnia nie ma tej wartości, więc nie ma z czym porównać.',
    de: '{where}, {what}: {value}. Keine andere Fahrt des Tages hat diesen Wert, also fehlt der Vergleich.',
    es: '{where}, {what}: {value}. Ninguna otra rodada de ese día tiene este dato, así que no hay con qué compararlo.',
  },
  nothingBefore: {
    en: '{where}, {what}: {value}. There is no earlier figure to compare it with.',
    pl: '{where}, {what}: {value}. Nie ma wcześniejszej wartości do porównania.',
    de: '{where}, {what}: {value}. Ein früherer Wert zum Vergleichen fehlt.',
    es: '{where}, {what}: {value}. No hay un valor anterior con el que compararlo.',
  },
} satisfies Record<string, Texts>

/** What is compared, within a sentence. */
export const figureNames = {
  lean: { en: 'lean angle', pl: 'złożenie', de: 'Schräglage', es: 'inclinación' },
  speed: {
    en: 'top speed',
    pl: 'najwyższa prędkość',
    de: 'Höchstgeschwindigkeit',
    es: 'velocidad máxima',
  },
  heartRate: { en: 'heart rate', pl: 'tętno', de: 'Puls', es: 'pulso' },
  consistent: {
    en: 'variation of the clean laps',
    pl: 'rozrzut czystych okrążeń',
    de: 'Schwankung der sauberen Runden',
    es: 'variación de las vueltas limpias',
  },
  average: {
    en: 'average lap',
    pl: 'średnie okrążenie',
    de: 'Durchschnittsrunde',
    es: 'vuelta media',
  },
} satisfies Record<string, Texts>
