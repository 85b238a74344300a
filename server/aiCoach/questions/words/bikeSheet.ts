import type { Texts } from '../../../lib/language'

/** What a question wants to know of a motorcycle's sheet, some of which no record holds. */
export const bikeDetails = {
  ecu: {
    en: 'ecu, ecu map, engine control unit',
    pl: 'ecu, sterownik*, komputer silnika',
    de: 'ecu, steuergerat*, motorsteuerung',
    es: 'ecu, centralita*',
  },
  throttleGrip: {
    en: 'throttle, quick throttle, quick turn throttle, quickaction throttle',
    pl: 'manetka gazu, manetke gazu, szybki gaz, szybkiego gazu, rollgaz*, rolgaz*',
    de: 'gasgriff*, kurzhubgas*, schnellgas*',
    es: 'acelerador*, gas rapido, puno de gas, puno rapido',
  },
  fork: {
    en: 'fork, forks, front suspension',
    pl: 'widelec, widelca, lagi, lag, przednie zawieszenie',
    de: 'gabel',
    es: 'horquilla, barras',
  },
  shock: {
    en: 'shock, rear shock, rear suspension, shock absorber',
    pl: 'amortyzator*, amor, amorek, damper, tylne zawieszenie',
    de: 'federbein*, dampfer hinten',
    es: 'amortiguador*, amorti',
  },
  modelYear: {
    en: 'what year, which year, model year, year is, how old is the bike, year was it built',
    pl: 'rocznik*, ktory rok, z ktorego roku, jaki rok, z jakiego roku',
    de: 'baujahr, bj, modelljahr, welches jahr, aus welchem jahr',
    es: 'de que ano, q ano, que ano, ano de la moto, ano es',
  },
  modified: {
    en: 'mods, modified, modifications, aftermarket, not stock, not standard, upgrades, upgraded, not original',
    pl: 'przerobion*, przerobki, modyfikacj*, nieseryjn*, nie seryjn*, nie seria, zmodyfikowan*, tuning*, nieoryginaln*, w serii, seryjn* czy, grzebane, grzebana, cos grzeban*',
    de: 'umgebaut*, umbau*, modifiziert*, zubehor, nicht serie, nicht original, getunt, tuning',
    es: 'modificad*, modificacion*, no es de serie, no son de serie, no de serie, no original*, mejoras',
  },
  vin: {
    en: 'vin, vin number, frame number, frame no, chassis number, chassis no',
    pl: 'vin, numer vin, numer ramy, nr ramy, numer nadwozia',
    de: 'fin, vin, fahrgestellnummer, rahmennummer, fahrgestellnr',
    es: 'vin, bastidor, numero de bastidor, numero de chasis',
  },
  quickshifter: {
    en: 'quickshifter*, quick shifter*, blipper*, autoblip*',
    pl: 'quickshifter*, qs, blipper*',
    de: 'quickshifter*, schaltautomat*, blipper*',
    es: 'quickshifter*, cambio rapido, blipper*',
  },
  steeringDamper: {
    en: 'steering damper',
    pl: 'amortyzator skretu, amortyzatora skretu',
    de: 'lenkungsdampfer',
    es: 'amortiguador de direccion',
  },
  /** Its purchase, not what is spent on it since. */
  bikePurchase: {
    en: 'pay for the bike, paid for the bike, pay for this bike, paid for this bike, pay for her, paid for her, buy the bike, bought the bike, buy this bike, bought this bike, buy her, bought her, bike cost me new, purchase price of the bike, what the bike cost',
    pl: 'dalem za motocykl, dalem za moto, dalem za motor, zaplacilem za motocykl, zaplacilem za moto, kupilem motocykl, kupilem moto, kupilem motor, kupilem ten motocykl, kupilam motocykl, kupilam moto, kosztowal motocykl, kosztowal mnie motocykl',
    de: 'fur das motorrad bezahlt, furs motorrad bezahlt, fur die maschine bezahlt, fur die karre bezahlt, motorrad gekauft, maschine gekauft, karre gekauft, mopped gekauft, moped gekauft, kiste gekauft, motorrad beim kauf',
    es: 'pague por la moto, pague por esta moto, compre la moto, compre esta moto, comprada la moto, me costo la moto, costo la moto, precio de la moto',
  },
} satisfies Record<string, Texts>
