/*
 * Gives MUI's controls their shape and colours, for `theme.ts` to spread into its `components`.
 * Heights come in pairs: a compact one for the mouse and 48 px under `touchScreen`. The small and
 * large sizes repeat the touch rule because their styles come after those of `root`, and their
 * plain height would otherwise win on touch screens too.
 */
import type { Components, Theme } from '@mui/material/styles'
import { colours } from './colours'
import { touchScreen } from './breakpoints'

/** Makes the touch target larger than the visible element, for users with gloves. */
const touchArea = {
  position: 'relative',
  '&::after': { content: '""', position: 'absolute', inset: '-10px -4px' },
} as const

/**
 * The text colour comes first, then the background. Both are strings, so the compiler does not
 * notice if they are swapped.
 */
const soft = (color: string, backgroundColor: string) => ({ color, backgroundColor })

/**
 * The keys are the values of a chip's `color` prop. Only `primary` is light text on a dark ground.
 * `secondary` is navy here, although the secondary colour of the palette is red.
 */
const chipColours = {
  default: soft(colours.navy800, colours.navy50),
  primary: soft('#fff', colours.navy800),
  secondary: soft(colours.navy800, colours.navy100),
  success: soft(colours.green700, colours.green50),
  warning: soft(colours.amber700, colours.amber50),
  error: soft(colours.red700, colours.red50),
  info: soft(colours.blue700, colours.blue50),
}

/** Styles of buttons, chips, tabs and other controls. */
export const controls: Components<Theme> = {
  MuiButton: {
    defaultProps: { disableElevation: true },
    styleOverrides: {
      root: {
        borderRadius: 8,
        minHeight: 40,
        padding: '0 16px',
        whiteSpace: 'nowrap',
        [touchScreen]: { minHeight: 48 },
      },
      sizeSmall: { minHeight: 32, padding: '0 10px', [touchScreen]: { minHeight: 48 } },
      sizeLarge: { minHeight: 44, padding: '0 20px', [touchScreen]: { minHeight: 48 } },
      outlined: {
        '--variant-outlinedBorder': colours.edge,
        backgroundColor: 'rgba(255,255,255,.6)',
      },
      text: { minWidth: 0, padding: '0 10px' },
    },
  },
  MuiIconButton: {
    styleOverrides: { root: { [touchScreen]: { minWidth: 48, minHeight: 48 } } },
  },
  MuiChip: {
    styleOverrides: {
      // A function, since the colours depend on the props of each chip. A chip with
      // `color="error"` gets `red700` on `red50`. With `variant="outlined"` it gets only the
      // border colour from here, and its text keeps the colour from MUI. A colour that has no
      // entry in `chipColours` would spread undefined, which adds no styles.
      root: ({ ownerState }) => ({
        height: 24,
        fontSize: '0.75rem',
        fontWeight: 500,
        ...(ownerState.variant === 'outlined'
          ? { borderColor: colours.edge }
          : chipColours[ownerState.color ?? 'default']),
      }),
      label: { padding: '0 10px' },
      clickable: { ...touchArea, [touchScreen]: { height: 48, borderRadius: 24 } },
      icon: { fontSize: 16, color: 'inherit' },
      deleteIcon: { fontSize: 16, color: 'inherit', opacity: 0.7 },
    },
  },
  MuiTabs: {
    styleOverrides: { indicator: { height: 3, borderRadius: 2 } },
  },
  MuiTab: {
    styleOverrides: {
      root: { minHeight: 48, minWidth: 64, padding: '0 16px', color: colours.text2 },
    },
  },
  MuiToggleButton: {
    styleOverrides: {
      root: {
        height: 40,
        padding: '0 14px',
        borderRadius: 8,
        borderColor: colours.edge,
        color: colours.text2,
        backgroundColor: 'rgba(255,255,255,.6)',
        [touchScreen]: { height: 48 },
        '&.Mui-selected, &.Mui-selected:hover': soft('#fff', colours.navy800),
      },
      sizeSmall: { height: 32, padding: '0 10px', [touchScreen]: { height: 48 } },
    },
  },
  MuiLink: { defaultProps: { underline: 'hover' }, styleOverrides: { root: { fontWeight: 500 } } },
  MuiLinearProgress: {
    styleOverrides: {
      root: { height: 6, borderRadius: 3, backgroundColor: colours.navy100 },
      bar: { borderRadius: 3 },
    },
  },
  MuiFormControlLabel: {
    styleOverrides: { root: { [touchScreen]: { minHeight: 48 } } },
  },
  MuiBadge: { styleOverrides: { badge: { fontWeight: 600 } } },
}
