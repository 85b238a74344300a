/*
 * Offers the directions of a track in a select field, with an empty option for no direction.
 */
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type TrackDirection, trackDirections } from '@/contract/tracks'

/**
 * The empty string stands for "no direction chosen", because a select has no value for undefined.
 */
type Choice = TrackDirection | ''

type Props = {
  value: Choice
  onChange: (direction: Choice) => void
  /** Label of the empty option. */
  none: string
}

/** Clockwise or anticlockwise. */
export function DirectionField({ value, onChange, none }: Props) {
  const { t } = useTranslation('tracks')
  // A direction added to the contract will not compile until it has a name here.
  const names: Record<TrackDirection, string> = {
    clockwise: t('drawing.clockwise', 'Clockwise'),
    counterclockwise: t('drawing.counterclockwise', 'Counter-clockwise'),
  }
  // The event carries a plain string. Looking it up in `trackDirections` gives it its type back,
  // and whatever is not a direction, including the empty option, becomes ''.
  return (
    <SelectField
      label={t('drawing.direction', 'Direction')}
      options={trackDirections.map((each) => ({ value: each, label: names[each] }))}
      placeholder={none}
      value={value}
      onChange={({ target }) =>
        onChange(trackDirections.find((each) => each === target.value) ?? '')
      }
    />
  )
}
