import { useEffect } from 'react'
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form'

/**
 * Validates a field with an error again on every change. react-hook-form does this only after a submit,
 * but wizards validate each step before that.
 */
export function useRevalidation<Fields extends FieldValues>({
  subscribe,
  getFieldState,
  trigger,
}: Pick<UseFormReturn<Fields>, 'subscribe' | 'getFieldState' | 'trigger'>) {
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback({ name }) {
          const field = name as Path<Fields> | undefined // typed as a plain string by react-hook-form
          if (field && getFieldState(field).invalid) void trigger(field)
        },
      }),
    [subscribe, getFieldState, trigger],
  )
}
