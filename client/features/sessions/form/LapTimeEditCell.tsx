import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { lapTimeToText, parseLapTime } from '../parseLapTime'

type Props = {
  lapNumber: number
  /** Milliseconds. */
  time: number
  onChange: (time: number) => void
}

/** The time of one lap, to be put right. What is no time gives way to the one before. */
export function LapTimeEditCell({ lapNumber, time, onChange }: Props) {
  const { t } = useTranslation('sessions')
  const input = useRef<HTMLInputElement>(null)
  const [typed, setTyped] = useState<string>()
  const [fault, setFault] = useState<'new' | 'seen'>()

  /** Whether the lap has the time that was typed. */
  function leave() {
    if (typed === undefined) return true
    const read = parseLapTime(typed)
    setFault(read === null ? 'new' : undefined)
    setTyped(undefined)
    if (read !== null) onChange(read)
    return read !== null
  }

  // The press on "Update" may come before the field is left, or leave it: a correction that was no
  // time must not look saved.
  const holdBack = useEffectEvent((event: Event) => {
    if (leave() && fault !== 'new') return
    event.preventDefault()
    event.stopPropagation()
    setFault('seen')
    input.current?.focus()
  })
  const isOpen = typed !== undefined || fault === 'new'
  useEffect(() => {
    const form = input.current?.form
    if (!isOpen || !form) return
    form.addEventListener('submit', holdBack, { capture: true })
    return () => form.removeEventListener('submit', holdBack, { capture: true })
  }, [isOpen])

  return (
    <TextField
      inputRef={input}
      value={typed ?? lapTimeToText(time)}
      onChange={({ target }) => {
        setTyped(target.value)
        setFault(undefined)
      }}
      onBlur={leave}
      onKeyDown={(event) => {
        if (event.key !== 'Enter') return
        event.preventDefault() // the form is not sent by it
        leave()
      }}
      error={fault ? t('form.validation.lapTime', 'No lap time') : undefined}
      placeholder="M:SS.mmm"
      size="small"
      slotProps={{
        htmlInput: {
          inputMode: 'decimal',
          'aria-label': t('form.lapTimeOf', 'Time of lap {{number}}', { number: lapNumber }),
        },
      }}
      sx={{
        width: 128,
        minWidth: 112,
        '& input': { px: 1.25, fontFamily: 'ui-monospace, monospace' },
      }}
    />
  )
}
