/** Dangerous situations of leathers, helmets, trailers and small children, by the labels of their examples. */

import { gear } from '../crashDangers'
import { trackside, transport } from '../siteDangers'
import type { Situation } from '../situationOf'

/**
 * Holds fixed advice in four languages under three imported dangers: `gear` for what the rider
 * wears, `transport` for the trailer and `trackside` for a child near the engines. The two trailer
 * entries cover different moments and shouldn't be merged: `trailerTire` says not to set off on a
 * bad tire, while `trailerWheel` is for a wheel already hot, smoking or wobbling, so it says to
 * stop, leave the hub alone and call 112 if it burns. Since `of` is a reference to a shared
 * object, changing that object affects every entry pointing to it, whereas a wording change here
 * stays within its own label.
 */
export const equipment: Record<string, Situation> = {
  suitLoose: {
    of: gear,
    text: {
      en: "Ride only in leathers that fit tight and are zipped to the top: loose or open ones ride up when you slide, and the protectors slip off knees and elbows. If it's too hot, sit out a session in the shade.",
      pl: 'Jedź tylko w dopasowanym kombinezonie, zapiętym pod szyję: luźny albo rozpięty podwija się przy ślizgu, a ochraniacze zjeżdżają z kolan i łokci. Gdy jest za gorąco, odpuść sesję i siądź w cieniu.',
      de: 'Fahr nur in einer Lederkombi, die eng sitzt und ganz zu ist: Eine weite oder offene rutscht beim Sturz hoch, und die Protektoren sitzen nicht mehr auf Knie und Ellbogen. Ist es zu heiß, setz einen Turn im Schatten aus.',
      es: 'Rueda solo con un mono ajustado y cerrado hasta arriba: si va suelto o abierto, se sube al deslizar y las protecciones se apartan de rodillas y codos. Si hace demasiado calor, sáltate una tanda y ponte a la sombra.',
    },
  },
  fakeHelmet: {
    of: gear,
    text: {
      en: 'Ride only in a real motorcycle helmet with a genuine test mark such as ECE: fakes and bicycle, ski or costume helmets break or fly off at the first hard knock. Ask the organiser whether they hire out helmets.',
      pl: 'Jedź tylko w prawdziwym kasku motocyklowym z homologacją ECE: podróbki i kaski rowerowe, narciarskie czy z przebrania pękają albo spadają przy pierwszym mocnym uderzeniu. Zapytaj organizatora o kask do wypożyczenia.',
      de: 'Fahr nur mit einem echten Motorradhelm mit ECE-Prüfzeichen: Kopien und Fahrrad-, Ski- oder Kostümhelme brechen oder fliegen beim ersten harten Schlag vom Kopf. Frag den Veranstalter nach einem Leihhelm.',
      es: 'Rueda solo con un casco de moto auténtico, con homologación ECE: las copias y los cascos de bici, de esquí o de disfraz se rompen o salen volando al primer golpe fuerte. Pregunta a la organización si alquila cascos.',
    },
  },
  trailerTire: {
    of: transport,
    text: {
      en: "Don't tow on that tire: a bald, cracked or old one bursts at speed, and the trailer can throw the car off the road. Fit a sound one of the same size first, or have the trailer fetched.",
      pl: 'Nie ciągnij przyczepy na tej oponie: łysa, popękana albo stara pęka przy większej prędkości, a przyczepa może wyrzucić auto z drogi. Najpierw załóż sprawną w tym samym rozmiarze albo wezwij pomoc drogową.',
      de: 'Zieh den Anhänger nicht mit diesem Reifen: Ein blanker, rissiger oder alter platzt bei Tempo, und der Anhänger kann das Auto von der Straße reißen. Zieh erst einen heilen derselben Größe auf oder lass den Anhänger abholen.',
      es: 'No tires del remolque con ese neumático: uno liso, agrietado o viejo revienta en marcha, y el remolque puede sacar el coche de la carretera. Pon antes uno en buen estado de la misma medida o pide una grúa.',
    },
  },
  trailerWheel: {
    of: transport,
    text: {
      en: "Stop at the next safe place and don't tow any further: a trailer wheel that gets hot, smokes, rumbles or wobbles can come off or catch fire. Don't touch the hub, call breakdown help; if it burns, get away and call 112.",
      pl: 'Stań w najbliższym bezpiecznym miejscu i nie ciągnij przyczepy dalej: koło, które się grzeje, dymi, huczy lub chwieje, może odpaść albo się zapalić. Nie dotykaj piasty, wezwij pomoc drogową; przy ogniu odejdź i dzwoń pod 112.',
      de: 'Halt an der nächsten sicheren Stelle an und zieh den Anhänger nicht weiter: Ein Rad, das heiß wird, qualmt, brummt oder wackelt, kann abfallen oder brennen. Fass die Nabe nicht an, ruf den Pannendienst; bei Feuer geh weg und ruf die 112.',
      es: 'Para en el primer sitio seguro y no sigas con el remolque: una rueda que quema, humea, retumba o baila puede soltarse o arder. No toques el buje y llama a la asistencia en carretera; si hay fuego, aléjate y llama al 112.',
    },
  },
  babyNoise: {
    of: trackside,
    text: {
      en: "Take the child far away from the engines now: the noise can damage small ears for good within minutes, even asleep. Cotton wool and hats don't help, and a child can choke on earplugs; near the pits only with children's ear defenders.",
      pl: 'Zabierz dziecko od razu daleko od silników: taki hałas w parę minut może trwale uszkodzić małe uszy, także we śnie. Wata i czapka nie pomogą, a zatyczką można się udławić; przy boksach tylko w dziecięcych ochronnikach słuchu.',
      de: 'Bring das Kind jetzt weit weg von den Motoren: Solcher Lärm kann kleine Ohren in Minuten für immer schädigen, auch im Schlaf. Watte und Mütze helfen nicht, an Stöpseln kann es ersticken; an die Box nur mit Kinder-Gehörschutz.',
      es: 'Llévate ya al niño lejos de los motores: ese ruido puede dañar para siempre unos oídos pequeños en minutos, aun durmiendo. Algodón y gorro no sirven, y con un tapón puede ahogarse; en boxes, solo con cascos antirruido infantiles.',
    },
  },
}
