import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { lapTimeToText, readTypedLap } from '../parseLapTime'

type Props = {
  lapNumber: number
  /** Milliseconds; 0 for a lap that was just added. */
  time: number
  onChange: (time: number) => void
}

/** An editable lap time. Invalid text stays in the field and blocks saving. */
export function LapTimeEditCell({ lapNumber, time, onChange }: Props) {
  const { t } = useTranslation('sessions')
  const input = useRef<HTMLInputElement>(null)
  const [typed, setTyped] = useState<string>()
  const [isWrong, setWrong] = useState(false)
  const [isNew] = useState(time === 0)

  /** Applies the typed time; returns whether it is valid. */
  function take() {
    if (typed === undefined || (time === 0 && !typed.trim())) return true
    const read = readTypedLap(typed)
    setWrong(read === null)
    if (read === null) return false
    setTyped(undefined)
    onChange(read)
    return true
  }

  // blocks a click on "Update" while the field with invalid text still has the focus
  const holdBack = useEffectEvent((event: Event) => {
    if (take()) return
    event.preventDefault()
    event.stopPropagation()
    input.current?.focus()
  })
  const isOpen = typed !== undefined
  useEffect(() => {
    const form = input.current?.form
    if (!isOpen || !form) return
    form.addEventListener('submit', holdBack, { capture: true })
    return () => form.removeEventListener('submit', holdBack, { capture: true })
  }, [isOpen])
  useEffect(() => {
    if (isNew) input.current?.focus()
  }, [isNew])

  // scrolls to the error message, which may be hidden in the scrolling list
  useEffect(() => {
    if (isWrong) input.current?.closest('td')?.scrollIntoView({ block: 'nearest' })
  }, [isWrong])

  return (
    <TextField
      inputRef={input}
      value={typed ?? (time ? lapTimeToText(time) : '')}
      onChange={({ target }) => {
        setTyped(target.value)
        setWrong(false)
      }}
      onBlur={take}
      onKeyDown={(event) => {
        if (event.key !== 'Enter') return
        event.preventDefault() // Enter must not submit the form
        take()
      }}
      error={isWrong ? t('form.validation.lapTime', 'Type it like 1:44.871') : undefined}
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
