import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/SelectField'
import type { TrackDirection } from '@/contract/tracks'

type Choice = TrackDirection | ''

type Props = {
  value: Choice
  onChange: (direction: Choice) => void
  /** The words for no direction. */
  none: string
}

/** Which way round a track is ridden. */
export function DirectionField({ value, onChange, none }: Props) {
  const { t } = useTranslation('tracks')
  const choices: { value: TrackDirection; label: string }[] = [
    { value: 'clockwise', label: t('drawing.clockwise', 'Clockwise') },
    { value: 'counterclockwise', label: t('drawing.counterclockwise', 'Counter-clockwise') },
  ]
  return (
    <SelectField
      label={t('drawing.direction', 'Direction')}
      options={choices}
      placeholder={none}
      value={value}
      onChange={({ target }) =>
        onChange(choices.find((choice) => choice.value === target.value)?.value ?? '')
      }
    />
  )
}
