import { TextField } from '../forms/TextField'
import { lazyComponent } from '../loading/lazyComponent'

/** `DateField` for filters. Lazy-loaded, so that lists do not wait for the code of the calendar. */
export const LazyDateField = lazyComponent(async () => (await import('./DateField')).DateField, {
  Waiting: ({ label }) => <TextField label={label} disabled />,
})
