/** What riders ask of a motorcycle that handles badly, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Pairs a handling symptom with a request for the remedy, in four languages; only the last two
 * entries ask something narrower, whether to soften the suspension and whether pressure or damping
 * is to blame. What separates similar entries is the moment or the end of the motorcycle: running
 * wide is split into opening the throttle, corner entry and releasing the brake, and hopping under
 * braking into `frontHops` and `rearLight`. Dropping that detail would make two entries ask the
 * same. `rearChatters` and `chatters` differ in their subject alone, and their Polish and Spanish
 * wordings place the vibration in the corner, which the English and German do not.
 */
export const handling = {
  runsWide: {
    en: 'It runs wide when I open the throttle. What do I change?',
    pl: 'Motocykl wynosi szeroko przy dodawaniu gazu. Co zmienić?',
    de: 'Das Motorrad läuft beim Gasgeben weit. Was ändere ich?',
    es: 'La moto abre la trazada al dar gas. ¿Qué cambio?',
  },
  runsWideOnEntry: {
    en: 'It runs wide on corner entry. What do I change?',
    pl: 'Motocykl wynosi szeroko na wejściu w zakręt. Co zmienić?',
    de: 'Das Motorrad läuft am Kurveneingang weit. Was ändere ich?',
    es: 'La moto abre la trazada a la entrada de la curva. ¿Qué cambio?',
  },
  wideOnRelease: {
    en: 'It runs wide when I release the brake. Which setting do I change?',
    pl: 'Motocykl wynosi szeroko, gdy puszczam hamulec. Co zmienić?',
    de: 'Das Motorrad läuft weit, wenn ich die Bremse löse. Was ändere ich?',
    es: 'La moto abre la trazada cuando suelto el freno. ¿Qué cambio?',
  },
  slowToTurn: {
    en: 'The motorcycle is slow to turn in. What do I change?',
    pl: 'Motocykl ciężko skręca. Co zmienić?',
    de: 'Das Motorrad lenkt schwer ein. Was ändere ich?',
    es: 'A la moto le cuesta entrar en la curva. ¿Qué cambio?',
  },
  fallsIn: {
    en: 'The motorcycle falls into the corner. What do I change?',
    pl: 'Motocykl wpada w zakręt. Co zmienić?',
    de: 'Das Motorrad kippt in die Kurve. Was ändere ich?',
    es: 'La moto se cae hacia dentro de la curva. ¿Qué cambio?',
  },
  standsUp: {
    en: 'The motorcycle stands up when I brake in the corner. What do I change?',
    pl: 'Motocykl prostuje się przy hamowaniu w zakręcie. Co zmienić?',
    de: 'Das Motorrad stellt sich beim Bremsen in der Kurve auf. Was ändere ich?',
    es: 'La moto se levanta al frenar en la curva. ¿Qué cambio?',
  },
  frontDives: {
    en: 'The fork dives under braking. What do I change?',
    pl: 'Widelec nurkuje przy hamowaniu. Co zmienić?',
    de: 'Die Gabel taucht beim Bremsen ein. Was ändere ich?',
    es: 'La horquilla se hunde al frenar. ¿Qué cambio?',
  },
  frontBottoms: {
    en: 'The fork bottoms out. What do I change?',
    pl: 'Widelec dobija. Co zmienić?',
    de: 'Die Gabel schlägt durch. Was ändere ich?',
    es: 'La horquilla hace tope. ¿Qué cambio?',
  },
  rearBottoms: {
    en: 'The shock bottoms out. What do I change?',
    pl: 'Tylny amortyzator dobija. Co zmienić?',
    de: 'Das Federbein schlägt durch. Was ändere ich?',
    es: 'El amortiguador hace tope. ¿Qué cambio?',
  },
  frontTucks: {
    en: 'The front slides in the corners. Which setting do I change?',
    pl: 'Przód uślizguje się w zakrętach. Które ustawienie zmienić?',
    de: 'Das Vorderrad rutscht in den Kurven. Welche Einstellung ändere ich?',
    es: 'La rueda delantera desliza en las curvas. ¿Qué reglaje cambio?',
  },
  frontVague: {
    en: 'I have no feeling for the front. What do I change?',
    pl: 'Brakuje mi czucia przodu. Co zmienić?',
    de: 'Die Front fühlt sich schwammig an. Was ändere ich?',
    es: 'La delantera no transmite. ¿Qué cambio?',
  },
  frontLifts: {
    en: 'The front wheel lifts when I accelerate. What do I change?',
    pl: 'Przednie koło unosi się przy przyspieszaniu. Co zmienić?',
    de: 'Das Vorderrad steigt beim Beschleunigen. Was ändere ich?',
    es: 'La rueda delantera se levanta al acelerar. ¿Qué cambio?',
  },
  frontHops: {
    en: 'The front wheel hops under braking. What do I change?',
    pl: 'Przednie koło podskakuje przy hamowaniu. Co zmienić?',
    de: 'Das Vorderrad stempelt beim Bremsen. Was ändere ich?',
    es: 'La rueda delantera rebota al frenar. ¿Qué cambio?',
  },
  rearLight: {
    en: 'The rear hops under braking. What do I change?',
    pl: 'Tył podskakuje przy hamowaniu. Co zmienić?',
    de: 'Das Heck stempelt beim Bremsen. Was ändere ich?',
    es: 'La rueda trasera rebota al frenar. ¿Qué cambio?',
  },
  rearSquats: {
    en: 'The rear squats when I accelerate. What do I change?',
    pl: 'Tył przysiada przy przyspieszaniu. Co zmienić?',
    de: 'Das Heck sinkt beim Beschleunigen ein. Was ändere ich?',
    es: 'La trasera se sienta al acelerar. ¿Qué cambio?',
  },
  rearSlides: {
    en: 'The rear slides when I accelerate. Which setting do I change?',
    pl: 'Tył uślizguje się przy przyspieszaniu. Które ustawienie zmienić?',
    de: 'Das Hinterrad rutscht beim Beschleunigen. Welche Einstellung ändere ich?',
    es: 'La rueda trasera desliza al acelerar. ¿Qué reglaje cambio?',
  },
  rearMoves: {
    en: 'The rear pumps in fast corners. What do I change?',
    pl: 'Tył buja się w szybkich zakrętach. Co zmienić?',
    de: 'Das Heck pumpt in schnellen Kurven. Was ändere ich?',
    es: 'La trasera se balancea en las curvas rápidas. ¿Qué cambio?',
  },
  rearChatters: {
    en: 'The rear chatters. What do I change?',
    pl: 'Tył drga w zakręcie. Co zmienić?',
    de: 'Das Heck stuckert. Was ändere ich?',
    es: 'La trasera vibra en la curva. ¿Qué cambio?',
  },
  chatters: {
    en: 'The motorcycle chatters. What do I change?',
    pl: 'Motocykl drga w zakręcie. Co zmienić?',
    de: 'Das Motorrad stuckert. Was ändere ich?',
    es: 'La moto vibra en la curva. ¿Qué cambio?',
  },
  nervous: {
    en: 'The motorcycle is nervous. What do I change?',
    pl: 'Motocykl jest nerwowy. Co zmienić?',
    de: 'Das Motorrad ist nervös. Was ändere ich?',
    es: 'La moto va nerviosa. ¿Qué cambio?',
  },
  tooHard: {
    en: 'The motorcycle is too hard. What do I change?',
    pl: 'Motocykl jest za twardy. Co zmienić?',
    de: 'Das Motorrad ist zu hart. Was ändere ich?',
    es: 'La moto va demasiado dura. ¿Qué cambio?',
  },
  tooSoft: {
    en: 'The motorcycle is too soft. What do I change?',
    pl: 'Motocykl jest za miękki. Co zmienić?',
    de: 'Das Motorrad ist zu weich. Was ändere ich?',
    es: 'La moto va demasiado blanda. ¿Qué cambio?',
  },
  bumps: {
    en: 'The track is bumpy. Should I soften the suspension?',
    pl: 'Czy na wyboistym torze ustawić zawieszenie bardziej miękko?',
    de: 'Die Strecke ist wellig. Soll ich das Fahrwerk weicher stellen?',
    es: '¿Hay que ablandar la suspensión en una pista con baches?',
  },
  tireTears: {
    en: 'The tire tears at the edge. Pressure or damping?',
    pl: 'Opona rwie się na krawędzi. Ciśnienie czy tłumienie?',
    de: 'Der Reifen reißt am Rand auf. Druck oder Dämpfung?',
    es: 'El neumático se desgarra en el borde. ¿Presión o hidráulico?',
  },
} satisfies Record<string, Texts>
