import { phone } from '../theme/breakpoints'

/**
 * For tables that compare records: one column for each record, with their number in `--columns`. On phones
 * the row header is above the values, so that four records fit side by side.
 */
export const comparisonTableStyle = {
  tableLayout: 'fixed',
  '& th:first-of-type': { pl: 2.5 },
  '& tbody tr:last-of-type > *': { borderBottom: 0 },
  '& th, & td': { overflowWrap: 'anywhere', verticalAlign: 'baseline' },
  '& th[scope=row]': { color: 'text.secondary', fontWeight: 400 },
  '& thead th': {
    whiteSpace: 'normal',
    fontSize: '0.9375rem',
    color: 'primary.dark',
  },
  '& thead': { position: 'sticky', top: 0, zIndex: 1, bgcolor: '#fff' },
  '& .section th': { pt: 2.5, fontWeight: 600, color: 'primary.dark' },
  [phone]: {
    '& thead': { top: 48 },
    '& tr': { display: 'grid', gridTemplateColumns: 'repeat(var(--columns), minmax(0, 1fr))' },
    '& td, & th, & th:first-of-type': { pl: 2 },
    '& td': { pt: 0 },
    '& tbody th': { gridColumn: '1 / -1', border: 0, pb: 0 },
    '& thead th:first-of-type': { display: 'none' },
  },
}
