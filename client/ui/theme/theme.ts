/*
 * Combines the palette, the typography and three sets of component overrides into one MUI theme.
 * The sets are merged only at the top level: if two of them had an entry for the same component,
 * the later one would replace the earlier one entirely, so a component's overrides belong in one
 * set.
 */
import { createTheme } from '@mui/material/styles'
import { colours } from './colours'
import { displayFace, textFace } from './fonts'
import { controls } from './themeControls'
import { fields } from './themeFields'
import { surfaces } from './themeSurfaces'

/**
 * The spacing is in em, so it grows with the text: at a root size of 16 px, an `h1` of 34 px gets
 * about 0.7 px.
 */
const display = { fontFamily: displayFace, fontWeight: 400, lineHeight: 1, letterSpacing: '.02em' }
/**
 * Sets no font family, so `h3` to `h6` keep `textFace`.
 */
const heading = { color: colours.navy900, lineHeight: 1.35 }
/**
 * Variants spread this first and then override parts of it. The unitless line height follows the
 * size: 21 px for 14 px text, 18 px for the 12 px of `caption`.
 */
const text = { fontSize: '0.875rem', lineHeight: 1.5, letterSpacing: 0 }

/** In the palette, `light` is the background of chips and alerts, never a colour for text. */
export const theme = createTheme({
  palette: {
    primary: { main: colours.navy800, dark: colours.navy900, light: colours.navy100 },
    secondary: { main: colours.red600, dark: colours.red700, light: colours.red50 },
    error: { main: colours.red700, dark: '#8c1022', light: colours.red50 },
    warning: { main: colours.amber700, dark: '#8f4207', light: colours.amber50 },
    success: { main: colours.green700, dark: '#0f5734', light: colours.green50 },
    info: { main: colours.blue700, dark: '#164a85', light: colours.blue50 },
    text: { primary: colours.text, secondary: colours.text2, disabled: '#8791a5' },
    background: { default: colours.ground, paper: '#fff' },
    divider: colours.line,
    action: {
      active: colours.text2,
      disabled: colours.text2,
      disabledBackground: 'rgba(20,38,79,.10)',
    },
  },
  typography: {
    fontFamily: textFace,
    h1: { ...display, fontSize: '2.125rem', color: colours.navy900 },
    h2: { ...display, fontSize: '1.75rem', color: colours.navy900 },
    h3: { ...heading, fontSize: '1.125rem', fontWeight: 600 },
    h4: { ...heading, fontSize: '1.25rem', fontWeight: 700 },
    h5: { ...heading, fontSize: '1.0625rem', fontWeight: 600 },
    h6: { ...heading, fontSize: '0.9375rem', fontWeight: 600 },
    subtitle1: { ...text, fontWeight: 500 },
    subtitle2: { ...text, fontWeight: 600 },
    body1: text,
    body2: text,
    caption: { ...text, fontSize: '0.75rem' },
    button: { ...text, fontWeight: 600, textTransform: 'none' },
  },
  motion: { reducedMotion: 'system' },
  focusVisible: true,
  components: { ...surfaces, ...controls, ...fields },
})
