import { type ComponentProps, lazy, Suspense } from 'react'
import { TextField } from '../forms/TextField'
import type { DateField } from './DateField'

const Field = lazy(async () => ({ default: (await import('./DateField')).DateField }))

/** For filters, which hardly anybody opens first: the list need not wait for a calendar. */
export const LaterDateField = (props: ComponentProps<typeof DateField>) => (
  <Suspense fallback={<TextField label={props.label} disabled />}>
    <Field {...props} />
  </Suspense>
)
