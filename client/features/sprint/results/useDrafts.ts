import { useState } from 'react'
import { isReadable, type ResultName, type Texts } from './resultFields'
import { useUnsaved } from '@/client/ui/forms/unsaved'

/**
 * What somebody types over stored results. It stays until it is saved, whatever is read meanwhile;
 * fields that nobody touched follow the record.
 */
export function useDrafts<Name extends ResultName>(stored: Texts<Name>) {
  const [typed, setTyped] = useState<{ [name in Name]?: string }>({})
  const [isChecked, setChecked] = useState(false)
  const texts: Texts<Name> = { ...stored, ...typed }
  useUnsaved((Object.keys(typed) as Name[]).some((name) => texts[name] !== stored[name])) // its own names
  const isWrong = (name: Name) => !isReadable(name, texts[name])
  return {
    texts,
    set: (name: Name, text: string) => setTyped((before) => ({ ...before, [name]: text })),
    hasError: (name: Name) => isChecked && isWrong(name),
    /** Whether all can be read; what cannot is marked from now on. */
    check() {
      setChecked(true)
      return !(Object.keys(texts) as Name[]).some(isWrong) // a record of just these names
    },
    /** After a save: what was typed since stays. */
    forget: () =>
      setTyped((before) => {
        const left = Object.entries(before).filter(([name, text]) => text !== texts[name as Name])
        return Object.fromEntries(left) as typeof before // some of the same names
      }),
  }
}

export type Drafts<Name extends ResultName> = ReturnType<typeof useDrafts<Name>>
