import Tune from '@mui/icons-material/Tune'
import { Badge, Box, Button, Card, Collapse } from '@mui/material'
import { type ReactNode, useContext, useId, useState } from 'react'
import { createPortal } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { HeaderSlot } from '../screen/headerSlot'
import { useIsPhone } from '../theme/breakpoints'
import { TextField } from '../forms/TextField'

type Props = {
  search?: { label: string; value: string; onChange: (text: string) => void }
  /** The filter fields. On phones a button shows them. */
  children?: ReactNode
  /** The number of active filters. */
  activeCount?: number
  onClear?: () => void
  /** The label of the button that clears the filters. */
  clearText?: string
  /** Always visible at the end of the bar, like the number of results or a view toggle. */
  end?: ReactNode
  /** On phones, moves the filter button into the page header, and hides `end` while no filter is active. */
  inHeader?: boolean
}

/** Search and filters, in one compact line above a list. */
export function FilterBar({ search, children, activeCount = 0, onClear, end, ...props }: Props) {
  const { t } = useTranslation('common')
  const isPhone = useIsPhone()
  const [isOpen, setOpen] = useState(false)
  const fieldsId = useId()
  const headerSlot = useContext(HeaderSlot)
  const slot = props.inHeader ? headerSlot : null
  const clear = onClear && activeCount > 0 && (
    <Button onClick={onClear}>{props.clearText ?? t('clearFilters', 'Clear Filters')}</Button>
  )
  const searchField = search && (
    <TextField
      type="search"
      placeholder={search.label}
      value={search.value}
      onChange={({ target }) => search.onChange(target.value)}
      slotProps={{ htmlInput: { 'aria-label': search.label } }}
      sx={searchStyle}
    />
  )

  if (!isPhone && !children)
    return (
      <Box component="section" aria-label={t('filters', 'Filters')} sx={{ ...line, mb: 2 }}>
        {searchField}
        {end && <Box sx={atEnd}>{end}</Box>}
      </Box>
    )
  if (!isPhone)
    return (
      <Card component="section" aria-label={t('filters', 'Filters')} sx={bar}>
        {searchField}
        {children}
        {clear}
        {end && <Box sx={atEnd}>{end}</Box>}
      </Card>
    )
  const title = t('filters', 'Filters')
  const toggleProps = {
    variant: 'outlined',
    'aria-expanded': isOpen,
    'aria-controls': fieldsId,
    onClick: () => setOpen(!isOpen),
  } as const
  const isLineEmpty = slot && !search && !(end && activeCount > 0)
  return (
    <Box component="section" aria-label={title} sx={{ mb: isLineEmpty && !isOpen ? 0 : 1.5 }}>
      {!isLineEmpty && (
        <Box sx={{ ...line, flexWrap: 'wrap' }}>
          {searchField}
          {children && !slot && (
            <Badge badgeContent={activeCount} color="primary">
              <Button {...toggleProps} startIcon={<Tune />}>
                {title}
              </Button>
            </Badge>
          )}
          {end && <Box sx={atEnd}>{end}</Box>}
        </Box>
      )}
      {slot &&
        createPortal(
          <Badge badgeContent={activeCount} color="primary" className="filters-button">
            <Button {...toggleProps} aria-label={title} title={title} sx={{ minWidth: 48, px: 0 }}>
              <Tune />
            </Button>
          </Badge>,
          slot,
        )}
      {children && (
        <Collapse in={isOpen} id={fieldsId} unmountOnExit>
          <Card sx={{ ...bar, mt: isLineEmpty ? 0 : 1, mb: 0 }}>
            {children}
            {clear}
          </Card>
        </Collapse>
      )}
    </Box>
  )
}

const line = { display: 'flex', alignItems: 'center', gap: 1 }
const bar = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  gap: 1.5,
  px: 2,
  py: 1.5,
  mb: 2,
  '& > .MuiFormControl-root': {
    flex: { xs: '1 1 100%', sm: '1 1 132px' }, // six fields fit in a line
    maxWidth: { sm: 220 },
  },
}
const searchStyle = { flex: '1 1 200px', maxWidth: { sm: 360 } }
/** As high as an input, so that it is centred on the inputs without their labels. */
const atEnd = { display: 'flex', alignItems: 'center', minHeight: { xs: 48, sm: 42 }, ml: 'auto' }
