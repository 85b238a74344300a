/*
 * Draws one category of suggestions: a heading with a checkbox for the whole group, then a row for
 * each suggestion with its reason and stock status. Nothing is stored here. The checkboxes are
 * computed from `isChosen`, and each click goes back to the owner through `choose`, with the full
 * group or with a single suggestion.
 */
import { Box, Checkbox, Chip, FormControlLabel, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { PackingSuggestion } from '@/contract/packing'

/**
 * `as const` keeps the literal colour names that `Chip` accepts. A status that is not listed falls
 * back to the default colour in `Row`.
 */
const stockColours = {
  IN_STOCK: 'success',
  LOW_STOCK: 'warning',
  OUT_OF_STOCK: 'error',
  NOT_TRACKED: 'info',
} as const

type Props = {
  title: string
  suggestions: PackingSuggestion[]
  isChosen: (suggestion: PackingSuggestion) => boolean
  choose: (suggestions: PackingSuggestion[], isChosen: boolean) => void
}

/** The suggestions of one category; the heading selects them all. */
export function SuggestionGroup({ title, suggestions, isChosen, choose }: Props) {
  const count = suggestions.filter(isChosen).length
  // With 2 of 5 chosen, the heading's checkbox is indeterminate and a click selects all 5. Only
  // when all 5 are chosen does a click clear the group.
  const isWhole = count === suggestions.length
  // Using the index as key works because the rows hold no state of their own that could end up on
  // another suggestion.
  return (
    <Box component="section" sx={{ '& + &': { mt: 2 } }}>
      <FormControlLabel
        control={
          <Checkbox
            checked={isWhole}
            indeterminate={count > 0 && !isWhole}
            onChange={() => choose(suggestions, !isWhole)}
          />
        }
        label={
          <Typography variant="h6" component="h3">{`${title} (${suggestions.length})`}</Typography>
        }
      />
      {suggestions.map((suggestion, index) => (
        <Row
          key={index} // names are not unique
          suggestion={suggestion}
          isChosen={isChosen(suggestion)}
          onChange={(next) => choose([suggestion], next)}
        />
      ))}
    </Box>
  )
}

type RowProps = {
  suggestion: PackingSuggestion
  isChosen: boolean
  onChange: (isChosen: boolean) => void
}

/**
 * The checkbox is controlled: it changes only after `onChange` has reached the owner and a new
 * `isChosen` comes back.
 */
function Row({ suggestion, isChosen, onChange }: RowProps) {
  const { t } = useTranslation('packing')
  const { name, reason, stockStatus } = suggestion
  return (
    <Stack direction="row" sx={row}>
      <FormControlLabel
        control={<Checkbox checked={isChosen} onChange={(_event, next) => onChange(next)} />}
        label={
          <>
            {name}
            {reason && (
              <Typography variant="caption" component="div" color="textSecondary">
                {reason}
              </Typography>
            )}
          </>
        }
        sx={{ flexGrow: 1, minWidth: 0, minHeight: 48, mr: 1, overflowWrap: 'anywhere' }}
      />
      <Chip
        size="small"
        color={stockColours[stockStatus] ?? 'default'}
        label={t(`stock.${stockStatus}`)}
      />
    </Stack>
  )
}

const row = { alignItems: 'center', py: 0.5, borderTop: 1, borderColor: 'divider' }
