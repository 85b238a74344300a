import { SelectField } from '@/client/ui/SelectField'
import type { TrackDirection } from '@/contract/tracks'

type Choice = TrackDirection | ''

type Props = {
  value: Choice
  onChange: (direction: Choice) => void
  /** The words for no direction. */
  none: string
}

const choices: { value: TrackDirection; label: string }[] = [
  { value: 'clockwise', label: 'Clockwise' },
  { value: 'counterclockwise', label: 'Counter-clockwise' },
]

/** Which way round a track is ridden. */
export const DirectionField = ({ value, onChange, none }: Props) => (
  <SelectField
    label="Direction"
    options={choices}
    placeholder={none}
    value={value}
    onChange={({ target }) =>
      onChange(choices.find((choice) => choice.value === target.value)?.value ?? '')
    }
  />
)
