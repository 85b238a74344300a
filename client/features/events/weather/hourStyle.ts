/**
 * Styles for all elements of the row of hours. One style sheet for the row is faster on phones than
 * hundreds of styled elements.
 */
export const hourRow = {
  position: 'relative',
  display: 'flex',
  listStyle: 'none',
  overflowX: 'auto',
  m: 0,
  mx: { xs: -2, sm: -2.5 }, // extends to the edges of the panel
  p: 0,
  '& > li': {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    flex: '1 0 76px',
    minWidth: 'min-content', // makes room for "Przyczepność:"
    px: 0.5,
    py: 1,
    textAlign: 'center',
    fontVariantNumeric: 'tabular-nums',
    borderTop: '3px solid transparent',
  },
  '& > li + li': { borderLeft: '1px solid var(--line)' },
  '& > [aria-current]': {
    borderTopColor: 'var(--navy-800)',
    backgroundColor: 'var(--navy-50)',
  },
  '& .small': { typography: 'caption' },
  '& .pale': { color: 'text.secondary' },
  '& .clock': { typography: 'body1', fontWeight: 700, fontSize: '0.9375rem' },
  '& .explained': { lineHeight: 1.4 },
  '& .air': { typography: 'h2', fontSize: '1.5rem' },
  '& .rain': {
    display: 'inline-flex',
    alignItems: 'center',
    gap: 0.25,
    fontWeight: 500,
    color: 'info.main',
    '& svg': { fontSize: 13 },
  },
  '& .grip': { fontWeight: 700 },
  '& .grip.success': { color: 'success.main' },
  '& .grip.warning': { color: 'warning.main' },
  '& .grip.error': { color: 'error.main' },
  '& .surface': {
    display: 'grid',
    placeItems: 'center',
    width: 36,
    height: 36,
    my: 0.75,
    borderRadius: '50%',
    backgroundColor: 'var(--navy-950)',
    '& svg': { fontSize: 22 },
  },
}
