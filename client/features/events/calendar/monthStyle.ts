import { colours } from '@/client/ui/look/colours'

/** Solid green for what is booked, light green for what is only planned. */
const marks = {
  '& .booked': {
    backgroundColor: colours.green700,
    color: '#fff',
    borderLeft: '3px solid #0d4a2c',
  },
  '& .interested': {
    backgroundColor: colours.green50,
    color: colours.green700,
    border: `1px solid ${colours.green700}`, // so pale a mark needs an edge
  },
}

const oneLine = { display: 'block', overflow: 'hidden', textOverflow: 'ellipsis' }

export const monthStyle = {
  p: { xs: 1.5, sm: 2.5 },
  mb: 2,
  '& .rbc-calendar': { height: { xs: 400, sm: 680 } },
  '& .rbc-month-view, & .rbc-month-row, & .rbc-header, & .rbc-day-bg': {
    borderColor: 'divider',
  },
  '& .rbc-month-view': { borderRadius: 1 },
  '& .rbc-header': { py: 1, fontWeight: 500, color: 'text.secondary' },
  '& .rbc-off-range-bg': { bgcolor: 'rgba(20,38,79,.03)' },
  '& .rbc-off-range': { color: colours.text3 },
  '& .rbc-today': { bgcolor: colours.blue50 },
  '& .rbc-date-cell': { p: 0.75 },
  '& .rbc-event': { borderRadius: 1, p: 0, '& a': { ...oneLine, px: 0.75, py: 0.25 } },
  '& .rbc-event:focus-within': { outline: `2px solid ${colours.navy800}` },
  '& .rbc-show-more': {
    px: 0.75,
    color: 'primary.main',
    background: 'none',
    pointerEvents: { xs: 'none', sm: 'auto' }, // phones list all events below
  },
  '& li': { borderRadius: 1, mt: 1 },
  '& li a': { display: 'block', px: 1.5, py: 1 },
  ...marks,
}

/** All events of a full day: the calendar opens them outside of itself. */
export const fullDayStyle = {
  '.rbc-overlay': {
    padding: 12,
    border: 0,
    borderRadius: 12,
    '& .rbc-overlay-header': { margin: '0 0 8px', padding: 0, border: 0, fontWeight: 500 },
    '& .rbc-event': { marginTop: 4, padding: '6px 10px', borderRadius: 4 },
    ...marks,
  },
}
