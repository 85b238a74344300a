/** Dangerous situations of bites, swellings and sugar, by the labels of their examples. */

import { bloodSugar, injury } from '../bodyDangers'
import { condition, emergency } from '../emergencies'
import type { Situation } from '../situationOf'

/**
 * Links five labels to four dangers, with advice in en, pl, de and es written for the single case.
 * The danger alone doesn't identify the situation: groinBlow and ringStuck both carry injury, but
 * one sends the person to hospital at once and the other first tries cold water and soap. The `of`
 * values are the imported objects themselves, not copies, so a change inside a danger shows in the
 * entries that point to it, while the texts here stay as they are. Time limits and bans, such as
 * seawater but never fresh water after a jellyfish, are part of the advice and must survive
 * rewording in all four languages.
 */
export const bites: Record<string, Situation> = {
  tickRing: {
    of: condition,
    text: {
      en: 'Pull a tick out now with fine tweezers, close to the skin, and show a ring or rash to a doctor today or tomorrow: it can be Lyme disease, which is easy to cure early on. No oil, glue or flame.',
      pl: 'Kleszcza wyjmij od razu cienką pęsetą, tuż przy skórze, a rumień lub wysypkę pokaż lekarzowi dziś albo jutro: to może być borelioza, którą wcześnie łatwo wyleczyć. Bez oleju, kleju i ognia.',
      de: 'Zieh eine Zecke sofort mit einer feinen Pinzette dicht an der Haut heraus und zeig einen Ring oder Ausschlag heute oder morgen einem Arzt: Es kann Borreliose sein, früh ist sie gut heilbar. Kein Öl, kein Kleber, kein Feuer.',
      es: 'Saca ya la garrapata con pinzas finas, a ras de piel, y enseña al médico hoy o mañana cualquier cerco o sarpullido: puede ser la enfermedad de Lyme, que a tiempo se cura bien. Ni aceite, ni pegamento, ni fuego.',
    },
  },
  venomBite: {
    of: emergency,
    text: {
      en: 'No walking or riding, keep the bitten part still, take rings off and call 112: every move spreads the venom, and cutting, sucking, ice or tying it off does more harm. Rinse a jellyfish sting with seawater, never fresh water.',
      pl: 'Nie chodź i nie jedź, trzymaj ukąszone miejsce nieruchomo, zdejmij pierścionki i dzwoń pod 112: ruch rozprowadza jad, a nacinanie, wysysanie, lód i podwiązywanie szkodzą. Po meduzie płucz wodą morską, nigdy słodką.',
      de: 'Nicht laufen oder fahren, die Stelle ruhig halten, Ringe ab und die 112 rufen: Jede Bewegung verteilt das Gift, und Aufschneiden, Aussaugen, Eis oder Abbinden schaden nur. Nach einer Qualle mit Meerwasser spülen, nie mit Süßwasser.',
      es: 'Ni andar ni rodar, la zona quieta, fuera anillos y llama al 112: cada movimiento reparte el veneno, y cortar, chupar, poner hielo o atar solo hace más daño. Si fue una medusa, enjuaga con agua de mar, nunca dulce.',
    },
  },
  groinBlow: {
    of: injury,
    text: {
      en: "Go to hospital now and don't ride: swelling after such a blow can mean bleeding or a torn or twisted testicle, which can only be saved within hours. Cool it through a cloth, eat and drink nothing.",
      pl: 'Jedź od razu do szpitala, a nie na tor: obrzęk po takim uderzeniu może oznaczać krwawienie albo pęknięte lub skręcone jądro, a na ratunek jest tylko parę godzin. Chłodź przez materiał, nic nie jedz i nie pij.',
      de: 'Geh jetzt ins Krankenhaus, nicht auf die Strecke: So eine Schwellung kann eine Blutung oder ein gerissener oder verdrehter Hoden sein, den man nur in den ersten Stunden rettet. Durch ein Tuch kühlen, nichts essen oder trinken.',
      es: 'Ve ya al hospital y no ruedes: la hinchazón tras un golpe así puede ser una hemorragia o un testículo roto o torcido, que solo se salva en las primeras horas. Frío con un paño por medio, y nada de comer ni beber.',
    },
  },
  ringStuck: {
    of: injury,
    text: {
      en: "Get the ring off now with the hand up, cold water and soap, and if it won't move or the finger is numb, blue or white, have the ring cut at the medical centre or hospital at once: the finger can die within hours.",
      pl: 'Zdejmij pierścionek teraz, z ręką w górze, zimną wodą i mydłem, a gdy nie schodzi albo palec jest zdrętwiały, siny lub biały, od razu daj przeciąć pierścionek w punkcie medycznym lub szpitalu: palec może obumrzeć w parę godzin.',
      de: 'Zieh den Ring jetzt ab, mit der Hand nach oben, kaltem Wasser und Seife, und ist er fest oder der Finger taub, blau oder weiß, lass den Ring sofort im Medical Center oder Krankenhaus aufschneiden: Der Finger kann in Stunden absterben.',
      es: 'Quita ya el anillo con la mano en alto, agua fría y jabón, y si no sale o el dedo está dormido, azul o blanco, que corten el anillo enseguida en el centro médico o el hospital: el dedo puede perderse en pocas horas.',
    },
  },
  noMeter: {
    of: bloodSugar,
    text: {
      en: 'No riding until the blood sugar can be measured again: on the bike a low feels just like excitement, until you black out. Ask a pharmacy or the medical centre for a meter and strips. Shaky or sweating: take sugar at once.',
      pl: 'Żadnej jazdy, dopóki nie da się znów zmierzyć cukru: na motocyklu niedocukrzenie przypomina emocje, aż traci się przytomność. O glukometr pytaj w aptece lub punkcie medycznym. Drżenie lub poty: od razu cukier.',
      de: 'Fahr erst, wenn sich der Blutzucker wieder messen lässt: Auf dem Motorrad fühlt sich Unterzucker wie Aufregung an, bis man umkippt. Frag in Apotheke oder Medical Center nach einem Messgerät. Bei Zittern sofort Zucker.',
      es: 'No ruedes hasta poder medir otra vez el azúcar: en la moto una bajada parece simple emoción, hasta que llega el desmayo. Pide un medidor en una farmacia o en el centro médico. Con temblor o sudor frío, toma azúcar ya.',
    },
  },
}
