/*
 * Holds the messages of the picture reader in English, Polish, German and Spanish. Most entries
 * are plain lists of translations, while one is a function that puts a number into its texts. The
 * reader and the search for the sender's laps pass entries to a `Refusal` together with its
 * status, so all languages travel with the error. The reader also takes the English text alone for
 * its log.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the entries against `TextList` but keeps their inferred types:
 * `texts.readerUnavailable.en` is known to exist, and a misspelled key does not compile.
 */
export const texts = {
  severalRiders: {
    en: 'The picture shows several riders, and none of them is clearly you. Write your name or start number beside it as it stands there, like "#46", or cut the picture down to your laps.',
    pl: 'Obraz pokazuje kilku zawodników i nie wiadomo, który to Ty. Wpisz obok swoje nazwisko lub numer startowy tak, jak tam stoi, np. „#46”, albo przytnij obraz do swoich okrążeń.',
    de: 'Das Bild zeigt mehrere Fahrer, und keiner ist eindeutig Sie. Schreiben Sie Ihren Namen oder Ihre Startnummer so daneben, wie sie dort steht, etwa „#46“, oder schneiden Sie das Bild auf Ihre Runden zu.',
    es: 'La imagen muestra a varios pilotos y no está claro cuál eres tú. Escribe al lado tu nombre o dorsal tal como aparece, por ejemplo «#46», o recorta la imagen a tus vueltas.',
  },
  pictureTooSlow: {
    en: 'This picture takes too long to read. Please cut it down to the laps.',
    pl: 'Odczyt tego obrazu trwa zbyt długo. Przytnij go do samych okrążeń.',
    de: 'Das Lesen dieses Bildes dauert zu lange. Bitte schneiden Sie es auf die Runden zu.',
    es: 'Leer esta imagen lleva demasiado tiempo. Recórtala para que solo se vean las vueltas.',
  },
  choosePicture: {
    en: 'Choose a picture',
    pl: 'Wybierz obraz',
    de: 'Wählen Sie ein Bild',
    es: 'Elige una imagen',
  },
  pictureUnreadable: {
    en: 'The picture could not be read. Please try a JPG or PNG file.',
    pl: 'Nie udało się odczytać obrazu. Spróbuj pliku JPG lub PNG.',
    de: 'Das Bild konnte nicht gelesen werden. Bitte versuchen Sie es mit einer JPG- oder PNG-Datei.',
    es: 'No se ha podido leer la imagen. Prueba con un archivo JPG o PNG.',
  },
  readerUnavailable: {
    en: 'Screenshot reading is not available on this server',
    pl: 'Odczytywanie zrzutów ekranu nie jest dostępne na tym serwerze',
    de: 'Das Auslesen von Screenshots ist auf diesem Server nicht verfügbar',
    es: 'La lectura de capturas no está disponible en este servidor',
  },
  // The number goes into each text unformatted, so 12.5 would keep its decimal point in German
  // too.
  pictureTooLarge: (megapixels: number) => ({
    en: `The picture is too large: at most ${megapixels} megapixels`,
    pl: `Obraz jest za duży: najwyżej ${megapixels} megapikseli`,
    de: `Das Bild ist zu groß: höchstens ${megapixels} Megapixel`,
    es: `La imagen es demasiado grande: como máximo ${megapixels} megapíxeles`,
  }),
} satisfies TextList
