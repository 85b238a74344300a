/*
 * Shows motorcycles as a responsive grid of labelled checkboxes. Which boxes are ticked follows
 * from `selectedIds`; a click computes a new list of ids and hands it to the parent, which must
 * pass it back for the tick to change.
 */
import { Box, Checkbox, Chip, FormControlLabel, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { type ShareableMotorcycle, useMotorcycleFacts } from './shareableMotorcycle'

type Props = {
  motorcycles: ShareableMotorcycle[]
  selectedIds: string[]
  onChange: (ids: string[]) => void
}

/** Selects the shared motorcycles. Selected ids that are not in the list stay selected. */
export function MotorcycleTicks({ motorcycles, selectedIds, onChange }: Props) {
  const { t } = useTranslation('common')
  const factsOf = useMotorcycleFacts()
  // Builds a new array instead of changing the given one. With a and b selected, toggling b yields
  // [a], and toggling c yields [a, b, c].
  const toggle = (id: string) =>
    onChange(
      selectedIds.includes(id) ? selectedIds.filter((other) => other !== id) : [...selectedIds, id],
    )
  return (
    <Box sx={grid}>
      {motorcycles.map((motorcycle) => {
        const isSelected = selectedIds.includes(motorcycle.id)
        return (
          <FormControlLabel
            key={motorcycle.id}
            sx={{ ...tick, ...(isSelected && ticked) }}
            control={<Checkbox checked={isSelected} onChange={() => toggle(motorcycle.id)} />}
            label={
              <>
                <Typography component="span" sx={{ fontWeight: 500 }}>
                  {motorcycleName(motorcycle)}
                </Typography>
                {motorcycle.isArchived && (
                  <Chip label={t('archived', 'Archived')} color="warning" sx={{ ml: 1 }} />
                )}
                <Typography component="span" variant="caption" sx={facts}>
                  {factsOf(motorcycle)}
                </Typography>
              </>
            }
          />
        )
      })}
    </Box>
  )
}

/**
 * The inner `min` stops a column from overflowing a narrow container: at 200px wide the minimum is
 * 200px, not 260px. Wider containers get as many columns as fit.
 */
const grid = {
  display: 'grid',
  width: '100%',
  gap: 1,
  gridTemplateColumns: 'repeat(auto-fill, minmax(min(260px, 100%), 1fr))',
}
const tick = {
  m: 0,
  px: 0.5,
  py: 0.75,
  border: 1,
  borderColor: 'divider',
  borderRadius: 2,
  overflowWrap: 'anywhere',
}
/**
 * Must be spread after `tick`, because it replaces that style's border colour.
 */
const ticked = { borderColor: 'primary.main', bgcolor: 'primary.light' }
const facts = { display: 'block', color: 'text.secondary' }
