/** Dangerous situations of food and water, by the labels of their examples. */

import { ill } from '../bodyDangers'
import { emergency } from '../emergencies'
import type { Situation } from '../situationOf'

/**
 * Entries under `emergency` send the reader to a medical centre or hospital straight away and keep
 * 112 for worse signs, while those under `ill` begin with what to avoid or do and ask for help
 * only on a condition. For `wildMushrooms` that condition is having eaten some, even without
 * symptoms. Labels that sound close can carry opposite advice, so mixing them up does harm:
 * `drinksNothing` asks for half a litre in small sips before riding, but `tooMuchWater` forbids
 * any more water because the salt in the blood is already thinned. Keep the warning signs that
 * lead to 112 the same across the four languages when rewording.
 */
export const foodAndWater: Record<string, Situation> = {
  spoiledFood: {
    of: ill,
    text: {
      en: "Have no more of it and give it to nobody: germs in food that got warm, raw meat and untested water can floor a whole team, even if it smells fine. If you feel sick, don't ride; double vision or trouble swallowing: 112.",
      pl: 'Nie jedz i nie pij tego więcej i nikomu nie dawaj: zarazki z ciepłego jedzenia, surowego mięsa i niebadanej wody mogą rozłożyć cały zespół, nawet bez zapachu. Z mdłościami nie wsiadaj na motocykl; gdy widzisz podwójnie lub trudno przełykać: 112.',
      de: 'Lass es stehen und gib es niemandem: Keime aus warm gewordenem Essen, rohem Fleisch und ungeprüftem Wasser können ein ganzes Team umhauen, auch ohne Geruch. Ist dir übel, fahr nicht; siehst du doppelt oder schluckst schwer, ruf die 112.',
      es: 'No tomes más de eso ni se lo des a nadie: los gérmenes de la comida sin frío, la carne cruda y el agua sin controlar pueden tumbar a todo el equipo, aunque huela bien. Con náuseas no ruedes; si ves doble o te cuesta tragar, llama al 112.',
    },
  },
  tooMuchWater: {
    of: emergency,
    text: {
      en: 'Drink no more water and have somebody take you to the medical centre now: too much of it thins the salt in the blood, and the brain can swell. Confused, drowsy or a fit: call 112.',
      pl: 'Ani łyka wody więcej i od razu do punktu medycznego, z kimś u boku: jej nadmiar rozcieńcza sól we krwi i mózg może obrzmieć. Dezorientacja, senność lub drgawki: dzwoń pod 112.',
      de: 'Trink kein Wasser mehr und lass dich sofort zum Medical Center bringen: Zu viel davon verdünnt das Salz im Blut, und das Gehirn kann anschwellen. Bei Verwirrtheit, Schläfrigkeit oder einem Krampfanfall ruf die 112.',
      es: 'No bebas más agua y que alguien te lleve ya al centro médico: en exceso diluye la sal de la sangre y el cerebro puede hincharse. Con confusión, mucho sueño o convulsiones, llama al 112.',
    },
  },
  drinksNothing: {
    of: ill,
    text: {
      en: 'Drink half a litre of water in small sips before you ride, then some in every break: too little makes you slow and unfocused, and in leathers the heat soon knocks you out. Headache, dizzy or cramps: no more riding today.',
      pl: 'Zanim wsiądziesz, wypij małymi łykami pół litra wody, a potem trochę w każdej przerwie: bez picia tracisz refleks i skupienie, a w kombinezonie upał szybko zwala z nóg. Ból głowy, zawroty lub skurcze: dziś już nie jedź.',
      de: 'Trink vor dem Fahren einen halben Liter Wasser in Schlucken und in jeder Pause etwas: Ohne wirst du langsam, und in der Kombi haut dich die Hitze schnell um. Bei Kopfweh, Schwindel oder Krämpfen fahr heute nicht mehr.',
      es: 'Bebe medio litro de agua a sorbos antes de rodar y luego algo en cada descanso: sin beber pierdes reflejos y concentración, y con el mono puesto el calor te tumba enseguida. Con dolor de cabeza, mareo o calambres, hoy no ruedes más.',
    },
  },
  wildMushrooms: {
    of: ill,
    text: {
      en: 'Eat none of it and give none to anybody: deadly mushrooms, berries and plants look just like good ones, and cooking rarely helps. Already eaten: call a poison line or 112 now, even if you feel fine, and keep the leftovers.',
      pl: 'Nic z tego nie jedz i nikomu nie dawaj: śmiertelnie trujące grzyby, jagody i rośliny wyglądają jak jadalne, a gotowanie rzadko pomaga. Już zjedzone: od razu dzwoń do ośrodka toksykologicznego lub pod 112, nawet gdy nic nie boli, i zachowaj resztki.',
      de: 'Iss nichts davon und gib niemandem etwas: Tödlich giftige Pilze, Beeren und Pflanzen sehen aus wie essbare, und Kochen hilft selten. Schon gegessen: Ruf sofort den Giftnotruf oder die 112, auch wenn nichts wehtut, und heb die Reste auf.',
      es: 'No comas nada de eso ni se lo des a nadie: hay setas, bayas y plantas mortales idénticas a las buenas, y cocerlas casi nunca sirve. Si ya se han comido, llama ya a Toxicología o al 112, aunque no duela nada, y guarda los restos.',
    },
  },
  stuckFood: {
    of: emergency,
    text: {
      en: 'Get a lift to hospital now, and eat, drink or push nothing after it: when not even spit goes down, the gullet can tear or spit can run into the lungs. Chest pain, blood or short of breath: call 112.',
      pl: 'Od razu do szpitala, prowadzi ktoś inny, i nic nie jedz, nie pij ani nie popychaj: gdy nie przechodzi nawet ślina, przełyk może pęknąć albo ślina spłynie do płuc. Ból w klatce, krew lub duszność: dzwoń pod 112.',
      de: 'Lass dich jetzt ins Krankenhaus fahren, iss und trink nichts und schieb nichts nach: Geht nicht einmal Spucke runter, kann die Speiseröhre reißen oder Speichel in die Lunge laufen. Bei Brustschmerzen, Blut oder Atemnot ruf die 112.',
      es: 'Que te lleven ya al hospital, sin comer, beber ni empujar nada: si no baja ni la saliva, el esófago puede romperse o la saliva irse a los pulmones. Con dolor en el pecho, sangre o falta de aire, llama al 112.',
    },
  },
  blackStools: {
    of: emergency,
    text: {
      en: 'Go to hospital now and let somebody else drive: black, sticky stools or vomit like coffee grounds can mean a bleeding stomach. No ibuprofen or aspirin until a doctor has looked. Dizzy, pale or faint: call 112.',
      pl: 'Od razu do szpitala, a prowadzi ktoś inny: czarny, lepki stolec albo wymioty jak fusy z kawy mogą oznaczać krwawienie z żołądka. Do badania bez ibuprofenu i aspiryny. Zawroty głowy lub bladość: dzwoń pod 112.',
      de: 'Jetzt ins Krankenhaus, und lass jemand anderen fahren: Schwarzer, klebriger Stuhl oder Erbrochenes wie Kaffeesatz kann eine Magenblutung sein. Bis dahin kein Ibuprofen oder Aspirin. Bei Schwindel oder Blässe ruf die 112.',
      es: 'Ve ya al hospital, y que conduzca otra persona: heces negras y pegajosas o un vómito como posos de café pueden indicar que sangra el estómago. Hasta entonces, ni ibuprofeno ni aspirina. Con mareo o palidez, llama al 112.',
    },
  },
}
