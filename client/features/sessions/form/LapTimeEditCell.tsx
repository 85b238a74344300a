import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/TextField'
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
  const [typed, setTyped] = useState<string>()
  const [isWrong, setIsWrong] = useState(false)

  function leave() {
    if (typed === undefined) return
    const read = parseLapTime(typed)
    setIsWrong(read === null)
    setTyped(undefined)
    if (read !== null) onChange(read)
  }

  return (
    <TextField
      value={typed ?? lapTimeToText(time)}
      onChange={({ target }) => {
        setTyped(target.value)
        setIsWrong(false)
      }}
      onBlur={leave}
      onKeyDown={(event) => {
        if (event.key !== 'Enter') return
        event.preventDefault() // the form is not sent by it
        leave()
      }}
      error={isWrong ? t('form.validation.lapTime', 'No lap time') : undefined}
      placeholder="M:SS.mmm"
      size="small"
      slotProps={{
        htmlInput: {
          inputMode: 'decimal',
          'aria-label': t('form.lapTimeOf', 'Time of lap {{number}}', { number: lapNumber }),
        },
      }}
      sx={{ width: 128, '& input': { fontFamily: 'ui-monospace, monospace' } }}
    />
  )
}
