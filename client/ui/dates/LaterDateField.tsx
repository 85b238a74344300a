import { TextField } from '../forms/TextField'
import { latePart } from '../loading/latePart'

/** For filters, which hardly anybody opens first: the list need not wait for a calendar. */
export const LaterDateField = latePart(async () => (await import('./DateField')).DateField, {
  Waiting: ({ label }) => <TextField label={label} disabled />,
})
