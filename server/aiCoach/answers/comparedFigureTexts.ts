import type { Texts } from '../../lib/language'

export const comparedFigureTexts = {
  more: {
    en: '{gap} more: {value} against {past} ({other}).',
    pl: 'O {gap} więcej: {value} wobec {past} ({other}).',
    de: '{gap} mehr: {value} gegen {past} ({other}).',
    es: '{gap} más: {value} frente a {past} ({other}).',
  },
  less: {
    en: '{gap} less: {value} against {past} ({other}).',
    pl: 'O {gap} mniej: {value} wobec {past} ({other}).',
    de: '{gap} weniger: {value} gegen {past} ({other}).',
    es: '{gap} menos: {value} frente a {past} ({other}).',
  },
  same: {
    en: 'The same: {value}, as before ({other}).',
    pl: 'Tyle samo: {value}, tak jak wcześniej ({other}).',
    de: 'Gleich: {value}, wie zuvor ({other}).',
    es: 'Igual: {value}, como antes ({other}).',
  },
  asEven: {
    en: 'The same: {value} between the clean laps of both ({other}).',
    pl: 'Tyle samo: {value} między czystymi okrążeniami w obu ({other}).',
    de: 'Gleich: {value} zwischen den sauberen Runden von beiden ({other}).',
    es: 'Igual: {value} entre las vueltas limpias de ambas ({other}).',
  },
  moreEven: {
    en: 'More even: clean laps within {value} against {past} ({other}).',
    pl: 'Równiej: czyste okrążenia w granicach {value} wobec {past} ({other}).',
    de: 'Gleichmäßiger: saubere Runden innerhalb von {value} gegen {past} ({other}).',
    es: 'Más regular: vueltas limpias dentro de {value} frente a {past} ({other}).',
  },
  lessEven: {
    en: 'Less even: clean laps within {value} against {past} ({other}).',
    pl: 'Mniej równo: czyste okrążenia w granicach {value} wobec {past} ({other}).',
    de: 'Weniger gleichmäßig: saubere Runden innerhalb von {value} gegen {past} ({other}).',
    es: 'Menos regular: vueltas limpias dentro de {value} frente a {past} ({other}).',
  },
  quickerOnAverage: {
    en: '{gap} quicker on average: {value} against {past} ({other}).',
    pl: 'Średnio o {gap} szybciej: {value} wobec {past} ({other}).',
    de: 'Im Schnitt {gap} schneller: {value} gegen {past} ({other}).',
    es: '{gap} más rápido de media: {value} frente a {past} ({other}).',
  },
  slowerOnAverage: {
    en: '{gap} slower on average: {value} against {past} ({other}).',
    pl: 'Średnio o {gap} wolniej: {value} wobec {past} ({other}).',
    de: 'Im Schnitt {gap} langsamer: {value} gegen {past} ({other}).',
    es: '{gap} más lento de media: {value} frente a {past} ({other}).',
  },
  nothingThen: {
    en: '{where}: {value}. Nothing of that kind is recorded for {when}.',
    pl: '{where}: {value}. Z tego czasu nie ma takiego zapisu: {when}.',
    de: '{where}: {value}. Aus dieser Zeit ist nichts davon aufgezeichnet: {when}.',
    es: '{where}: {value}. De ese tiempo no hay nada así registrado: {when}.',
  },
  nothingBefore: {
    en: '{where}: {value}. There is no earlier figure to compare it with.',
    pl: '{where}: {value}. Nie ma wcześniejszej wartości do porównania.',
    de: '{where}: {value}. Ein früherer Wert zum Vergleichen fehlt.',
    es: '{where}: {value}. No hay un valor anterior con el que compararlo.',
  },
} satisfies Record<string, Texts>
