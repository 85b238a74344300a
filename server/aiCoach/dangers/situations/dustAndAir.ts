/** Dangerous situations of dust, compressed air and solvents, by the labels of their examples. */

import { workshop } from '../workshopDangers'
import type { Situation } from '../situationOf'

/**
 * Maps each label to ready-made advice in four languages, with all entries filed under the one
 * imported `workshop` danger, so only the label and the text tell them apart. The strings are
 * complete sentences with no placeholders, which means details such as the FFP3 mask, extinguisher
 * class B or the 112 call have to stay the same across the translations when one is edited. The
 * texts put the immediate action before its reason, so someone who reads only the opening words
 * still learns what to stop or do first.
 */
export const dustAndAir: Record<string, Situation> = {
  airAtPeople: {
    of: workshop,
    text: {
      en: 'Put the air gun down and never point it at anybody, not even at clothes: it can burst an eardrum or the bowel, injure eyes or force air under the skin. Swelling, belly ache or short of breath: call 112.',
      pl: 'Odłóż pistolet i nigdy nie kieruj sprężonego powietrza na ludzi, nawet na ubranie: może rozerwać bębenek lub jelito, zranić oko albo wejść pod skórę. Obrzęk, ból brzucha lub duszność: dzwoń pod 112.',
      de: 'Leg die Druckluftpistole weg und richte sie nie auf Menschen, auch nicht auf Kleidung: Die Luft kann Trommelfell oder Darm zerreißen, Augen verletzen und unter die Haut dringen. Bei Schwellung, Bauchweh oder Atemnot ruf die 112.',
      es: 'Deja la pistola de aire y no apuntes nunca a nadie, ni siquiera a la ropa: puede reventar un tímpano o el intestino, dañar los ojos o meter aire bajo la piel. Con hinchazón, dolor de barriga o falta de aire, llama al 112.',
    },
  },
  dustAsbestos: {
    of: workshop,
    text: {
      en: 'Stop blowing, sweeping and sanding, and get everybody out of the dust: old brake and clutch linings can contain asbestos, which can cause cancer decades later. Wipe it up wet only, with an FFP3 mask on.',
      pl: 'Przestań dmuchać, zamiatać i szlifować, i niech wszyscy wyjdą z tego pyłu: stare okładziny hamulców i sprzęgła mogą zawierać azbest, a on nawet po dziesiątkach lat może wywołać raka. Zbieraj pył tylko na mokro, w masce FFP3.',
      de: 'Hör auf zu pusten, zu fegen und zu schleifen, und alle raus aus dem Staub: Alte Brems- und Kupplungsbeläge können Asbest enthalten, und der kann noch nach Jahrzehnten Krebs auslösen. Wisch nur nass auf, mit FFP3-Maske.',
      es: 'Deja de soplar, barrer y lijar, y que todo el mundo salga de ese polvo: los forros viejos de freno y embrague pueden llevar amianto, que puede causar cáncer décadas después. Recógelo solo en mojado y con mascarilla FFP3.',
    },
  },
  petrolOnSkin: {
    of: workshop,
    text: {
      en: 'Wash it off now with plenty of soap and water, take off soaked clothes and keep away from flames: petrol and solvents damage the skin and seep through it, and one spark sets you alight. For grease use hand cleaner.',
      pl: 'Zmyj to od razu dużą ilością wody z mydłem, zdejmij nasiąknięte ubranie i trzymaj się z dala od ognia: benzyna i rozpuszczalniki niszczą skórę i wnikają przez nią, a jedna iskra może cię podpalić. Na smar weź pastę do rąk.',
      de: 'Wasch es jetzt mit viel Wasser und Seife ab, zieh getränkte Kleidung aus und bleib weg von Flammen: Benzin und Lösungsmittel greifen die Haut an und dringen hindurch, und ein Funke setzt dich in Brand. Gegen Fett hilft Handwaschpaste.',
      es: 'Lávate ya con mucha agua y jabón, quítate la ropa empapada y aléjate del fuego: la gasolina y los disolventes dañan la piel y la atraviesan, y con una chispa puedes arder. Para la grasa usa pasta lavamanos.',
    },
  },
  emptyExtinguisher: {
    of: workshop,
    text: {
      en: "Don't refuel until a full, checked extinguisher for petrol (class B) stands within reach: burning petrol is out of control within seconds. Borrow one in the paddock and have somebody stand by with it.",
      pl: 'Nie tankuj, dopóki pod ręką nie stoi pełna, sprawdzona gaśnica do benzyny (klasa B): płonąca benzyna w parę sekund wymyka się spod kontroli. Pożycz gaśnicę w padoku i niech ktoś czuwa z nią przy tankowaniu.',
      de: 'Tank erst, wenn ein voller, geprüfter Feuerlöscher für Benzin (Klasse B) griffbereit steht: Brennendes Benzin ist in Sekunden außer Kontrolle. Leih dir einen im Fahrerlager, und lass jemanden damit danebenstehen.',
      es: 'No repostes hasta tener a mano un extintor lleno, revisado y apto para gasolina (clase B): la gasolina ardiendo se descontrola en segundos. Pide uno en el paddock y que alguien esté al lado con él mientras repostas.',
    },
  },
}
