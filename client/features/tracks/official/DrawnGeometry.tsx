/*
 * Shows the position, start/finish line, sectors and outline held in the form's fields, and turns
 * edits and deletions into partial changes. It keeps no state: values come in through fields and
 * leave through onChange. Drawing itself happens on a map elsewhere, so the buttons merely request
 * a mode through onDraw and read the current one back from mode. A finished drawing therefore
 * shows up here as new fields.
 */
import { Button, Chip, Stack, Typography } from '@mui/material'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import type { GeoPoint, TrackMapEditMode } from '../trackGeometry'
import type { Part } from './OfficialDetails'
import { mistakesIn, renumbered } from './officialFields'

/**
 * The drawing mode belongs to the parent, because the map has to follow it as well as these
 * buttons.
 */
type Props = Part & { mode: TrackMapEditMode; onDraw: (mode: TrackMapEditMode) => void }

/**
 * Rounds for display alone; the fields keep their full precision. A latitude of 52.42 is shown as
 * 52.42000.
 */
const textOf = ({ lat, lng }: GeoPoint) => `(${lat.toFixed(5)}, ${lng.toFixed(5)})`

/** Lists the drawn geometry, with buttons to delete or redraw each part. */
export function DrawnGeometry({ fields, onChange, ...drawing }: Props) {
  const { startFinish, sectors, outline } = fields
  const mistakes = mistakesIn(fields)
  // Closes the gap after a deletion: removing sector 2 of 1, 2 and 3 leaves 1 and the former 3,
  // now numbered 2. The parent relies on this when it numbers a new sector by the count of those
  // present.
  const without = (number: number) =>
    renumbered(sectors.filter(({ sectorNumber }) => sectorNumber !== number))

  // Deleting the start/finish line passes the key with the value undefined. The parent spreads the
  // change over its fields, so leaving the key out would keep the old line.
  return (
    <>
      <FormSection title="GPS Coordinates" spacing={2}>
        <FormField size="half">
          <TextField
            label="Center Lat"
            decimal
            value={fields.lat}
            error={mistakes.lat}
            onChange={({ target }) => onChange({ lat: target.value })}
          />
        </FormField>
        <FormField size="half">
          <TextField
            label="Center Lng"
            decimal
            value={fields.lng}
            error={mistakes.lng}
            onChange={({ target }) => onChange({ lng: target.value })}
          />
        </FormField>
      </FormSection>
      <FormSection title="Start/Finish Line" spacing={2}>
        {startFinish ? (
          <Chip
            label={`${textOf(startFinish.point1)} → ${textOf(startFinish.point2)}`}
            onDelete={() => onChange({ startFinish: undefined })}
          />
        ) : (
          <Typography color="textSecondary">Not set</Typography>
        )}
        <FormField>
          <DrawButton
            {...drawing}
            draws="startFinish"
            start="Draw S/F Line"
            stop="Cancel Drawing"
          />
        </FormField>
      </FormSection>
      <FormSection title={`Sectors (${sectors.length})`} spacing={2}>
        {sectors.length > 0 && (
          <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
            {sectors.map(({ sectorNumber }) => (
              <Chip
                key={sectorNumber}
                label={`S${sectorNumber}`}
                onDelete={() => onChange({ sectors: without(sectorNumber) })}
              />
            ))}
          </Stack>
        )}
        <FormField>
          <DrawButton {...drawing} draws="sector" start="Add Sector" stop="Cancel" />
        </FormField>
      </FormSection>
      <FormSection title={`Track Outline (${outline.length} points)`} spacing={2}>
        <DrawButton {...drawing} draws="outline" start="Draw Outline" stop="Stop Drawing" />
        {outline.length > 0 && (
          <Button variant="outlined" onClick={() => onChange({ outline: [] })}>
            Clear Outline
          </Button>
        )}
      </FormSection>
    </>
  )
}

type ButtonProps = Pick<Props, 'mode' | 'onDraw'> & {
  /**
   * The mode that this button switches on, and by which it recognises that it is active.
   */
  draws: TrackMapEditMode
  start: string
  stop: string
}

/**
 * A toggle: pressing the active button returns to 'none', while pressing another one switches
 * straight to its mode, with no need to cancel first. At most one of the buttons is active,
 * because they compare against one shared mode.
 */
const DrawButton = ({ mode, onDraw, draws, start, stop }: ButtonProps) => (
  <Button
    variant={mode === draws ? 'contained' : 'outlined'}
    onClick={() => onDraw(mode === draws ? 'none' : draws)}
  >
    {mode === draws ? stop : start}
  </Button>
)
