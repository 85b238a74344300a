/*
 * Holds the messages of the sharing code in English, Polish, German and Spanish. Sharing throws
 * them inside a Refusal, and the routes attach one to the e-mail check of an invitation.
 */
import type { TextList } from '../lib/language'

/**
 * Some texts answer more than one case, so their wording must fit all of them: onlyOwnMotorcycles
 * also appears for an archived motorcycle, and permissionGone for an id that belongs to another
 * rider. With satisfies, the object is checked against TextList but keeps its exact keys, so a
 * misspelled key fails to compile where it is used.
 */
export const texts = {
  chooseMotorcyclesToShare: {
    en: 'Choose at least one motorcycle to share',
    pl: 'Wybierz co najmniej jeden motocykl do udostępnienia',
    de: 'Wählen Sie mindestens ein Motorrad zum Teilen aus',
    es: 'Elige al menos una moto para compartir',
  },
  invitesAcrossRoles: {
    en: 'Riders invite mechanics, and mechanics invite riders',
    pl: 'Zawodnicy zapraszają mechaników, a mechanicy zawodników',
    de: 'Fahrer laden Mechaniker ein und Mechaniker Fahrer',
    es: 'Los pilotos invitan a mecánicos, y los mecánicos a pilotos',
  },
  permissionGone: {
    en: 'This permission no longer exists',
    pl: 'To uprawnienie już nie istnieje',
    de: 'Diese Berechtigung gibt es nicht mehr',
    es: 'Este permiso ya no existe',
  },
  riderNotSharing: {
    en: 'This rider does not share data with you',
    pl: 'Ten zawodnik nie udostępnia Ci danych',
    de: 'Dieser Fahrer teilt keine Daten mit Ihnen',
    es: 'Este piloto no comparte datos contigo',
  },
  onlyOwnMotorcycles: {
    en: 'You can share only your own motorcycles',
    pl: 'Możesz udostępnić tylko własne motocykle',
    de: 'Sie können nur Ihre eigenen Motorräder teilen',
    es: 'Solo puedes compartir tus propias motos',
  },
  notYourself: {
    en: 'You cannot invite yourself',
    pl: 'Nie możesz zaprosić samego siebie',
    de: 'Sie können sich nicht selbst einladen',
    es: 'No puedes invitarte a ti mismo',
  },
  mayNotEdit: {
    en: 'You do not have edit permission for this resource',
    pl: 'Nie masz uprawnień do edycji',
    de: 'Sie dürfen dies nicht bearbeiten',
    es: 'No tienes permiso para editar esto',
  },
  sharingAlready: {
    en: 'You share data with this person already',
    pl: 'Już udostępniasz dane tej osobie',
    de: 'Sie teilen bereits Daten mit dieser Person',
    es: 'Ya compartes datos con esta persona',
  },
  enterEmailToInvite: {
    en: 'Enter an e-mail address',
    pl: 'Podaj adres e-mail',
    de: 'Geben Sie eine gültige E-Mail-Adresse ein',
    es: 'Introduce un correo electrónico válido',
  },
} satisfies TextList
