import { useEffect } from 'react'
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form'

/**
 * A field that is marked as wrong is checked again while somebody corrects it. By itself a form does so
 * only once it was sent, and a wizard checks its steps long before.
 */
export function useRecheck<Fields extends FieldValues>({
  subscribe,
  getFieldState,
  trigger,
}: Pick<UseFormReturn<Fields>, 'subscribe' | 'getFieldState' | 'trigger'>) {
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback({ name }) {
          const field = name as Path<Fields> | undefined // the library's type is only text
          if (field && getFieldState(field).invalid) void trigger(field)
        },
      }),
    [subscribe, getFieldState, trigger],
  )
}
