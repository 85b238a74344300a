import { useState } from 'react'
import { isReadable, type ResultName, type Texts } from './resultFields'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'

/**
 * Unsaved text in the result fields. A refetch does not overwrite it; untouched fields show the new
 * stored value.
 */
export function useDrafts<Name extends ResultName>(stored: Texts<Name>) {
  const [typed, setTyped] = useState<{ [name in Name]?: string }>({})
  const [isChecked, setChecked] = useState(false)
  const texts: Texts<Name> = { ...stored, ...typed }
  useUnsavedChanges((Object.keys(typed) as Name[]).some((name) => texts[name] !== stored[name])) // `Object.keys` types the keys as string
  const isWrong = (name: Name) => !isReadable(name, texts[name])
  return {
    texts,
    set: (name: Name, text: string) => setTyped((before) => ({ ...before, [name]: text })),
    hasError: (name: Name) => isChecked && isWrong(name),
    /** Validates all fields and marks invalid ones. */
    check() {
      setChecked(true)
      return !(Object.keys(texts) as Name[]).some(isWrong) // `Object.keys` types the keys as string
    },
    /** Removes what has been saved; text typed since then is kept. */
    forget: () =>
      setTyped((before) => {
        const left = Object.entries(before).filter(([name, text]) => text !== texts[name as Name])
        return Object.fromEntries(left) as typeof before // a subset of the same keys
      }),
  }
}

export type Drafts<Name extends ResultName> = ReturnType<typeof useDrafts<Name>>
