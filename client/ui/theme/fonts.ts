import './fonts.css'

/** For normal text. */
export const textFace = 'Roboto, Helvetica, Arial, sans-serif'

/** For page titles and key figures. */
export const displayFace = 'CaptureSmallz, "Bebas Neue", sans-serif'
