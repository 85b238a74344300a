import { keyOf, withKeyOf } from '@/client/api/formKey'

/** Results say which form they come from, so that it may send them again, and corrected. */
export const fromForm = <Results extends object>(results: Results) =>
  withKeyOf(results, { ...results, form: keyOf(results) })
