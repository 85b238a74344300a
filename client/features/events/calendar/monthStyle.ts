import { colours } from '@/client/ui/colours'

/** Solid green for what is booked, light green for what is only planned. */
const marks = {
  '& .booked': {
    bgcolor: colours.green700,
    color: '#fff',
    borderLeft: '3px solid #0d4a2c',
  },
  '& .interested': {
    bgcolor: colours.green50,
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
  '& li': { borderRadius: 1, mt: 1 },
  '& li a': { display: 'block', px: 1.5, py: 1 },
  ...marks,
}
