/*
 * Styles what content lies on, from the page and its panels to dialogs and popups, for `theme.ts`
 * to spread into its `components`. Panels and popups share the fragments `panel` and `floating`.
 * The baseline entry also publishes the palette as custom properties on `:root`, so
 * `var(--navy-900)` and the like work only where MUI's `CssBaseline` is rendered. Most entries
 * take their colours from `colours`, but typography and standard alerts choose by a prop, so they
 * are functions that look the colour up in the finished theme. Default props are used where CSS
 * cannot help, as for icons, roles and heading levels.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import type { Components, Theme } from '@mui/material/styles'
import { createElement } from 'react'
import { colours, colourVariables } from './colours'
import { touchScreen, phone } from './breakpoints'

/**
 * Lets a fifth of the background through: over `ground` the result is about rgb(251, 251, 253).
 * The corner radius is not included, so papers and cards set their own. A nested card replaces the
 * two colours but keeps the border width of 1 px, so its content has the same inset as in an outer
 * card.
 */
const panel = {
  backgroundColor: 'rgba(255,255,255,.8)',
  border: '1px solid rgba(255,255,255,.9)',
}
/**
 * Opaque, unlike `panel`, because popups lie over other content that would show through. The list
 * of an autocomplete is by default a paper with elevation 1 and so gets the styles of `panel` as
 * well; the background and `border: 0` here override them.
 */
const floating = {
  backgroundColor: '#fff',
  border: 0,
  borderRadius: 8,
  boxShadow: '0 8px 28px rgba(8,16,38,.18)',
}

/** The colour of a palette path like "error.main". */
function shadeOf({ palette }: Theme, path = '') {
  // "text.secondary" becomes the role `text` and the shade `secondary`. Without a dot, as in
  // "primary", there is no shade, and the function ends with undefined. Anything after a second
  // dot is ignored.
  const [role, shade] = path.split('.')
  // A map accepts any string as a key without a cast, and it holds only the palette's own entries.
  // Values that are no palette path, such as "inherit" or "#fff", find nothing here.
  const shades = new Map<string, unknown>(Object.entries(palette)).get(role ?? '')
  // The empty object is needed for unknown roles, since `Object.entries` throws on undefined. For
  // "error.main" the lookup gives `red700`, as set in `theme.ts`.
  const colour = new Map<string, unknown>(Object.entries(shades ?? {})).get(shade ?? '')
  // The palette also contains values that are not colours, for example the number
  // `action.hoverOpacity`, and these must not get into the CSS. With undefined the `color`
  // declaration is left out, so the text keeps the colour it would have without this override.
  return typeof colour === 'string' ? colour : undefined
}

/** Styles of panels, tables, dialogs, menus, alerts and the page itself. */
export const surfaces: Components<Theme> = {
  MuiCssBaseline: {
    styleOverrides: {
      ':root': { ...colourVariables, colorScheme: 'light' },
      // otherwise the sticky buttons of a form would cover focused fields
      [phone]: { ':root:has(.form-foot)': { scrollPaddingBottom: 96 } },
    },
  },
  MuiTypography: {
    // by default MUI renders these variants as headings
    defaultProps: { variantMapping: { subtitle1: 'p', subtitle2: 'p' } },
    styleOverrides: {
      // MUI supports "text.secondary" only in `sx`, and ignores it in the `color` prop
      root: ({ ownerState, theme }) => ({ color: shadeOf(theme, ownerState.color) }),
    },
  },
  MuiPaper: {
    styleOverrides: {
      rounded: { borderRadius: 12 },
      elevation1: { ...panel, boxShadow: '0 4px 12px rgba(0,0,0,.05)' },
      outlined: { borderColor: colours.line },
    },
  },
  MuiCard: {
    styleOverrides: {
      root: {
        ...panel,
        borderRadius: 12,
        // a card inside another panel is only outlined
        '.MuiCard-root &, .glass-panel &, .MuiDialog-root &': {
          backgroundColor: 'transparent',
          borderColor: colours.line,
          boxShadow: 'none',
        },
      },
    },
  },
  MuiCardHeader: {
    defaultProps: { slotProps: { title: { variant: 'h6' } } },
    styleOverrides: {
      root: {
        padding: '18px 20px 0',
        '& + .MuiCardContent-root': { paddingTop: 12 },
      },
      action: {
        margin: 0,
        alignSelf: 'center',
        '& > .MuiButtonBase-root:not(.MuiChip-root)': { marginBlock: -6 },
        '& > .MuiButton-text:last-child': { marginRight: -10 },
      },
    },
  },
  MuiCardContent: {
    styleOverrides: {
      root: { padding: '18px 20px', '&:last-child': { paddingBottom: 18 } },
    },
  },
  MuiCardActions: {
    styleOverrides: {
      root: { padding: '8px 12px', borderTop: `1px solid ${colours.line}`, flexWrap: 'wrap' },
    },
  },
  MuiTableCell: {
    styleOverrides: {
      root: {
        padding: '9px 10px',
        borderColor: colours.line,
        fontVariantNumeric: 'tabular-nums',
        // more space between a right-aligned number and the text after it
        '&.MuiTableCell-alignRight + :not(.MuiTableCell-alignRight)': { paddingLeft: 28 },
      },
      head: {
        padding: '8px 10px',
        fontSize: '0.75rem',
        fontWeight: 600,
        lineHeight: 1.5,
        color: colours.text2,
        whiteSpace: 'nowrap',
      },
      stickyHeader: { backgroundColor: colours.navy50 },
    },
  },
  MuiTableRow: {
    styleOverrides: {
      root: {
        '&.MuiTableRow-hover:hover': { backgroundColor: 'rgba(20,38,79,.035)' },
        '&.best': { backgroundColor: 'rgba(21,115,71,.07)' },
        '&.best > td': { color: colours.green700, fontWeight: 600 },
      },
    },
  },
  MuiTablePagination: {
    styleOverrides: {
      // without wrapping, the buttons would be off the screen of a phone
      toolbar: { [phone]: { flexWrap: 'wrap', justifyContent: 'center', padding: 0 } },
      spacer: { [phone]: { display: 'none' } },
    },
  },
  MuiDialog: {
    styleOverrides: {
      paper: {
        boxShadow: '0 24px 64px rgba(8,16,38,.28)',
        [phone]: {
          '&:not(.MuiDialog-paperFullScreen)': { margin: 16, width: 'calc(100% - 32px)' },
        },
      },
    },
  },
  MuiBackdrop: {
    styleOverrides: {
      root: { '&:not(.MuiBackdrop-invisible)': { backgroundColor: 'rgba(8,16,38,.45)' } },
    },
  },
  MuiDialogTitle: {
    defaultProps: { variant: 'h5' },
    styleOverrides: { root: { padding: '20px 24px 12px', [phone]: { paddingInline: 16 } } },
  },
  MuiDialogContent: { styleOverrides: { root: { [phone]: { paddingInline: 16 } } } },
  MuiDialogActions: {
    styleOverrides: {
      root: {
        padding: '12px 24px 20px',
        gap: 12,
        [phone]: { paddingInline: 16, flexWrap: 'wrap', '& > .MuiButton-root': { flex: 'auto' } },
      },
    },
    defaultProps: { disableSpacing: true },
  },
  MuiMenu: { styleOverrides: { paper: floating } },
  MuiPopover: { styleOverrides: { paper: floating } },
  MuiAutocomplete: {
    defaultProps: { popupIcon: createElement(ExpandMore, { sx: { fontSize: 20 } }) },
    styleOverrides: {
      paper: floating,
      option: { [phone]: { minHeight: 48 } },
      // despite the larger touch target, the arrow has the same position as in a select
      endAdornment: { [touchScreen]: { marginRight: -14 } },
      root: {
        '& .MuiOutlinedInput-root': { paddingTop: 5, paddingBottom: 5 },
        '& .MuiOutlinedInput-root .MuiAutocomplete-input': { padding: '3px 4px' },
      },
    },
  },
  MuiMenuItem: {
    styleOverrides: { root: { fontSize: '0.875rem', minHeight: 40, [phone]: { minHeight: 48 } } },
  },
  MuiTooltip: {
    styleOverrides: {
      tooltip: { fontSize: '0.75rem', borderRadius: 6, backgroundColor: colours.navy900 },
    },
  },
  MuiAccordion: {
    // by default each expanded accordion is a landmark (`region`), too many for screen reader users
    defaultProps: { slotProps: { region: { role: 'group' } } },
    styleOverrides: {
      root: {
        overflow: 'hidden',
        '&::before': { display: 'none' },
        '&, &:first-of-type, &:last-of-type': { borderRadius: 12 },
        '& + &': { marginTop: 8 },
      },
    },
  },
  MuiAlert: {
    styleOverrides: {
      root: {
        borderRadius: 8,
        alignItems: 'center',
        color: colours.text,
        '.MuiAlert-root &': { padding: 0, '& > .MuiAlert-icon': { display: 'none' } },
      },
      message: { overflowWrap: 'anywhere' },
      action: { paddingTop: 0, alignItems: 'center' },
      outlined: { backgroundColor: 'rgba(255,255,255,.6)' },
      filled: { color: '#fff' },
      // The background follows the severity: a warning gets `warning.light`, which is `amber50`.
      // This is why `light` has to stay pale in the palette, as the text on it is the dark
      // `colours.text` from `root`. The fallback is the same as MUI's default severity. The
      // `color` prop of an alert has no influence on this background.
      standard: ({ ownerState, theme }) => ({
        backgroundColor: theme.palette[ownerState.severity ?? 'success'].light,
      }),
    },
  },
  MuiAlertTitle: { styleOverrides: { root: { fontWeight: 600, marginBottom: 2 } } },
  MuiSkeleton: {
    styleOverrides: {
      root: { backgroundColor: 'rgba(20,38,79,.08)' },
      rectangular: { borderRadius: 12 }, // the shape of a panel
    },
  },
}
