import type { Texts } from '../../../lib/language'

/** Words for training, food and recovery. */
export const training = {
  train: {
    en: 'trained, train, training, trains, workout*, exercis*, gym, work out, drills, do for my',
    pl: 'treningow*, w treningu, trenow*, trening*, treningu, cwicz*, silown*, trenuje',
    de: 'einheit, einheiten, training*, trainier*, *ubung*, fitnessstudio, workout*, *training',
    es: 'entren*, ejerc*, gimnasio, gym',
  },
  plan: {
    en: 'plan, plans, programme, program, schedule',
    pl: 'planie, plan*, plan, planu, plany',
    de: 'plan, *plan, trainingsplan, programm',
    es: 'plan, planes, programa',
  },
  generate: {
    en: 'generate, make, create, build, build me',
    pl: 'wygeneruj, zrob, stworz, uloz',
    de: 'generiere, erstell*, mach mir',
    es: 'genera, generar, hazme, crea',
  },
  physical: {
    en: 'physical*, fit, fitter, fitness, get fit, body, shape, physically',
    pl: 'fizyczn*, sprawn*, formie, cialo',
    de: 'korperlich*, fit, fitness, fitter, korper',
    es: 'fisic*, forma, en forma, cuerpo',
  },
  raceWeek: {
    en: 'race week, taper*, 7 day, week before the race, week before a race, days before the race',
    pl: 'tydzien wyscig*, tygodniu wyscig*, taper*, 7 dniow*, tydzien przed wyscigiem',
    de: 'rennwoche, taper*, 7 tag*, woche vor dem rennen',
    es: 'semana de carrera, la semana de la carrera, taper*, 7 dias, semana antes de la carrera',
  },
  sleep: {
    en: 'sleep, sleeping, slept, asleep, insomnia',
    pl: 'snu, sen, snie, spac, spanie, spie, spalem, spalam, zasnac, zasypiam, bezsennosc',
    de: '*schlaf*',
    es: 'sueno, dormir, duermo, dormi, dormido, dormirme, insomnio',
  },
  volume: {
    en: 'volume, intensity, less, reduce*',
    pl: 'objetosc*, intensywnosc*, zmniejsz*',
    de: '*umfang*, *volumen*, intensitat*, reduzier*',
    es: 'volumen, intensidad, reduc*',
  },
  recover: {
    en: 'day off, off day, take off, days off, break after, sore after, soreness, aching after, recover*, rest, rest day, rest days, recuperat*, rebuild*',
    pl: 'mam wolne, dzien wolny, wolny dzien, przerwa po, wolne po, zakwas*, regener*, odnow*, odpocz*, odbudow*',
    de: 'hab ich frei, habe ich frei, frei, pause, pausieren, lange pause, *erhol*, ausruhen, regener*, ruhetag*',
    es: 'parar, dias libres, agujetas, recuper*, descans*',
  },
  endurance: {
    en: 'endurance, 24, 24 hour, long race, long distance',
    pl: 'dlugodystans*, endurance, 24, 24h',
    de: 'langstreck*, endurance, 24, 24h',
    es: 'relevo*, resistencia, endurance, 24, 24h',
  },
  food: {
    en: 'pasta, rice, banana, bananas, dinner, supper, snacks, eat, eating, food, nutrit*, meal*, breakfast, snack*, carb*, carbs, glyco*, diet, brekkie, brekky',
    pl: 'makaron*, ryz, banan*, obiad, kolacj*, przekask*, jesc, zjesc, jedzen*, odzyw*, sniadan*, weglow*, gliko*, dieta',
    de: 'nudeln, pasta, reis, banane, bananen, abendessen, mittagessen, zwischendurch essen, essen, esse, ess ich, *ernahr*, fruhstuck*, kohlenh*, glyko*, snack*, *essen, jause, brotzeit, znuni, zvieri, vesper',
    es: 'arroz, platano, platanos, energia, almuerzo, almorzar, cena, cenar, tentempie, comer, como antes de, como entre, comida, nutric*, desayun*, carbohid*, hidratos, gluco*, dieta',
  },
  drink: {
    en: 'coffee, caffeine, energy drink*, pre hydrate, drink, drinking, hydrat*, prehydrate, dehydrat*, water, refuel*, electrolyte*',
    pl: 'kawa, kawe, kawy, kofein*, energetyk*, pic, wypic, nawad*, nawod*, odwod*, wody, woda, elektrolit*, napoj*',
    de: 'kaffee, koffein, energydrink*, trink*, *hydrier*, dehydr*, wasser*, elektrolyt*',
    es: 'cafe, cafeina, energetica, beber, bebo, bebida, hidrat*, prehidr*, deshidr*, agua, electrolit*',
  },
  armPump: {
    en: 'arm pump, armpump, forearms burn, forearms burning, forearms get hard, forearms hard, forearms tired, arms burn, arms get hard, arms tired, arms get tired, arms are dead, hands get tired, hands cramp, pumped up, pumped arms, pumped forearms, forearm*, grip, grip strength, cramp*, hands tired',
    pl: 'arm pump*, arm pump, armpump, rece puchna, puchna rece, puchna mi rece, rece mi puchna, rece pala, przedramiona pala, twarde przedramiona, przedrami*, chwyt*, skurcz*, uscisk',
    de: 'arm pump, armpump, arme zu, arme machen zu, unterarme machen zu, unterarme brennen, harte unterarme, dicke arme, harte arme, *unterarm*, *griff*, krampf*, dicke unterarme',
    es: 'arm pump, armpump, brazos cargados, antebrazos cargados, cargan los brazos, cargan los antebrazos, brazos duros, antebrazo*, agarre, calambre*, sindrome compartimental',
  },
  strength: {
    en: 'bench press*, squat*, deadlift*, leg, power, powerful, strength, stronger, strong, strengthen*, muscle*, core, abs, weights, neck, load, lifting, legs, upper body, connective, structural, shoulders, back muscles',
    pl: 'wyciskan*, wyciskac, przysiad*, plecy, plecow, mocniejsz*, mocny, mocn*, silow*, silniej*, sila, sile, sily, miesni*, wzmocn*, kark*, szyj*, obciazen*, core, brzuch*, nogi, strukturaln*',
    de: 'bankdruck*, kniebeuge*, kreuzheb*, schultern, rucken, *kraft*, starker, starke, *muskel*, nacken*, rumpf*, core, bauch*, gewichte, belastung*, beine, strukturell*',
    es: 'press de banca, sentadilla*, peso muerto, fuerza, fuerte*, fortalec*, musculo*, cuello, core, abdomin*, pesas, carga, piernas, estructural*',
  },
  mobility: {
    en: 'mobil*, stretch*, flexib*, range of motion, hip, hips, hip mobility, warm up, warmup, supple, shoulder rom, rom',
    pl: 'rozgrz*, mobiln*, rozciag*, elastycz*, biod*, rozgrzew*, gibk*, ruchomosc*',
    de: '*beweglich*, dehn*, *mobilitat*, *huft*, aufwarm*',
    es: 'movil*, estir*, flexib*, cadera*, calent*, elasticidad',
  },
  /** What some riders leave out. */
  sport: {
    en: 'jog, jogging, go running, for a run, a run, swim, swimming, skipping rope, jump rope, burpees, box jumps, squats, pull ups, pullups, overhead press',
    pl: 'biegac, bieganie, biegania, pobiegac, przebiezk*, jogging, joggingu, plywac, plywanie, plywania, poplywac, skakanka, skakance, burpees, przysiad*, podciagan*, podciagac',
    de: 'joggen, jogging, laufen gehen, laufen geh, laufen gehn, schwimmen, seilspringen, seilhupfen, burpees, kniebeug*, klimmzug*',
    es: 'correr, trotar, footing, nadar, natacion, saltar a la comba, burpees, sentadill*, dominad*',
  },
  conditioning: {
    en: 'heart, get tired, worn out after, run out of steam, tire out, out of energy, tiring, conditioning, condition training, stamina, cardio, cardiovascular, aerob*, hiit, interval*, tired, fatigue, exhausted, out of breath, heart rate, bpm, zone 2, endurance training, physical demands',
    pl: 'serce, mecze, mecza, padam, nie mam sily, brak sil, wykonczony po, kondycj*, kondycyj*, wydoln*, cardio, kardio, aerob*, hiit, interwal*, zmecz*, zadyszk*, tetno, tetna, uderzen',
    de: 'mudigkeit, erschopfung, platt, kaputt nach, ausser atem, keine kraft mehr, schlapp, ausgepowert, *kondition*, ausdauer*, cardio, kardio, aerob*, hiit, intervall*, mude, erschopft, puls, puste, herzfrequenz, schlage, schlagen',
    es: 'sin aliento, corazon, canso, me canso, agotad*, sin fuelle, reviento, sin fuerzas, acondic*, cardio, aerob*, hiit, interval*, cansad*, fatiga, cansancio, pulsaciones, fondo, ppm, exigencias',
  },
  mental: {
    en: 'confidence, confident, fear, scared, afraid, anxiety, stress, stressed, relax*, nervy, composed, cool down my head, jitters, mental*, nerves, nervous, anxious, calm*, visuali*, breath*, psych*, head game, concentration',
    pl: 'presja, presji, pewnosc, pewnosci siebie, strach, boje sie, lek przed, uspok*, zrelaks*, trema, treme, opanow*, mental*, nerw*, stres*, wizualiz*, oddech*, oddych*, psych*, spokojn*, glowa do',
    de: 'selbstvertrauen, angst, angste, stress, gestresst, vertrauen, ruhig*, beruhig*, gelassen*, lampenfieber, aufregung, mental*, nerv*, aufgeregt, visualisier*, atem*, psych*, ruhig',
    es: 'confianza, miedo, estres, nervioso, relaj*, tranquil*, agobi*, mental*, nervi*, visualiz*, respirac*, psic*, calma*',
  },
  periods: {
    en: 'periodi*, off season, offseason, pre season, preseason, in season, winter, phase, phases, over the season',
    pl: 'fazy, periodyz*, poza sezonem, przed sezonem, zima, zime, zimie, faza',
    de: '*periodi*, nebensaison, off season, offseason, vorsaison, winter, phase, phasen, uber die saison',
    es: 'periodi*, pretemporada, fuera de temporada, invierno, fase, fases',
  },
} satisfies Record<string, Texts>
