import ExpandMore from '@mui/icons-material/ExpandMore'
import type { Components, Theme } from '@mui/material/styles'
// imports only types: the code of the date pickers is loaded with the screens that use them
import type {} from '@mui/x-date-pickers/themeAugmentation'
import { colours } from './colours'
import { touchScreen, phone } from './breakpoints'

/** The label is above the field, so the border needs no gap (notch) for it. */
const outline = {
  top: 0,
  borderColor: colours.edge,
  '& legend': { display: 'none' },
} as const

const box = {
  borderRadius: 8,
  minHeight: 42,
  fontSize: '0.875rem',
  backgroundColor: 'rgba(255,255,255,.85)',
  [touchScreen]: { minHeight: 48 },
  // iOS zooms in when a field with smaller text gets the focus
  [phone]: { fontSize: '1rem' },
}

const chevron = { top: 'calc(50% - 10px)', fontSize: 20, color: colours.text2 }

/** Long options are cut off before the arrow. This needs a border, since text overflows into the padding. */
const oneLine = {
  paddingRight: 0,
  borderRight: '32px solid transparent',
  overflow: 'hidden',
  whiteSpace: 'nowrap',
  textOverflow: 'ellipsis',
  // a larger touch target: only the select element opens the list, not the frame around it
  [touchScreen]: { paddingBlock: 12 },
} as const

/** Styles of text fields, selects and date pickers. */
export const fields: Components<Theme> = {
  MuiInputLabel: {
    defaultProps: { shrink: true, disableAnimation: true },
    styleOverrides: {
      root: {
        position: 'static',
        transform: 'none',
        maxWidth: '100%',
        marginBottom: 6,
        fontSize: '0.75rem',
        fontWeight: 500,
        lineHeight: 1.5,
        whiteSpace: 'normal',
        color: colours.text2,
        '&.Mui-focused': { color: colours.text2 },
        '&.Mui-error': { color: colours.text2 },
      },
    },
  },
  MuiOutlinedInput: {
    defaultProps: { notched: false },
    styleOverrides: {
      root: {
        ...box,
        '&.Mui-error .MuiOutlinedInput-notchedOutline': {
          borderWidth: 2,
          borderColor: colours.red600,
        },
        '&.MuiInputBase-adornedStart .MuiOutlinedInput-input': { paddingLeft: 0 },
        '&.Mui-disabled': { backgroundColor: 'rgba(20,38,79,.04)' },
        '&.Mui-disabled .MuiOutlinedInput-notchedOutline': { borderColor: colours.line },
      },
      input: {
        padding: '9px 13px',
        height: 24,
        '&::placeholder': { color: colours.text3, opacity: 1 },
      },
      multiline: { padding: '9px 13px', '& textarea': { padding: 0 } },
      notchedOutline: outline,
    },
  },
  MuiSelect: {
    defaultProps: { IconComponent: ExpandMore },
    styleOverrides: { icon: chevron },
  },
  MuiNativeSelect: {
    defaultProps: { IconComponent: ExpandMore },
    styleOverrides: { icon: chevron, select: { '&&&': oneLine } },
  },
  MuiInputAdornment: {
    styleOverrides: {
      root: {
        '& .MuiTypography-root': { color: colours.text3, fontSize: '0.8125rem' },
      },
    },
  },
  MuiFormHelperText: {
    styleOverrides: {
      root: {
        margin: '6px 0 0',
        fontSize: '0.75rem',
        lineHeight: 1.5,
        color: colours.text2,
        '&.Mui-disabled': { color: colours.text2 }, // explains why the field is disabled
      },
    },
  },
  MuiPickersOutlinedInput: {
    defaultProps: { notched: false },
    styleOverrides: {
      // on phones as high as other fields
      root: { ...box, padding: '0 13px', [phone]: { ...box[phone], minHeight: 56 } },
      sectionsContainer: { padding: '9px 0' },
      notchedOutline: outline,
    },
  },
}
