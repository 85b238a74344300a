/*
 * Renders one shared motorcycle as a card with its name, rider, year, odometer and due
 * maintenance. The priority of the next oil service colours both the stripe at the left edge and
 * the oil section, through one shared colour map. Selection belongs to the parent: the card only
 * shows isSelected and reports a click through onToggle. Whatever the maintenance status lacks is
 * left out, so an empty status still gives a valid card.
 */
import OilBarrel from '@mui/icons-material/OilBarrel'
import Visibility from '@mui/icons-material/Visibility'
import {
  Box,
  Card,
  Checkbox,
  Chip,
  IconButton,
  LinearProgress,
  Stack,
  Tooltip,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { MaintenanceOverviewEntry, MaintenancePriority } from '@/contract/sharing'
import { motorcycleName } from '../motorcycleName'
import type { GarageEntry } from './garageEntry'

/**
 * Maps priorities to palette names of MUI. The satisfies clause makes a missing priority a type
 * error, while "as const" keeps the literal types that the color props need.
 */
const colours = { high: 'error', medium: 'warning', low: 'success' } as const satisfies Record<
  MaintenancePriority,
  string
>

type Props = {
  entry: GarageEntry
  isSelected: boolean
  /** Undefined if the mechanic has only read access. */
  onToggle?: () => void
}

export function GarageCard({ entry, isSelected, onToggle }: Props) {
  const { t } = useTranslation('maintenance')
  const { distance } = useFormatters()
  // Both parts may be absent, since the dashboard passes an empty status for a motorcycle without
  // an overview entry.
  const { nextOilService, upcomingMaintenance = [] } = entry.maintenanceStatus
  const name = motorcycleName(entry)
  // A missing rider name is dropped together with its separator, but a missing year shows as N/A:
  // without both, the line is just "N/A".
  const facts = [entry.rider?.name, entry.productionYear ?? 'N/A'].filter(Boolean).join(' • ')
  // Gives a palette path such as "error.main" for high priority. Without an oil service the stripe
  // stays in place but is transparent.
  const edge = nextOilService ? `${colours[nextOilService.priority]}.main` : 'transparent'

  // The checkbox exists only with onToggle. At most two upcoming tasks are shown, in the order
  // received; low priority gets the neutral chip colour here, whereas the oil section uses the
  // success colour for it.
  return (
    <Card
      className={`motorcycle-card ${isSelected ? 'selected' : ''}`}
      sx={{
        ...card,
        '&::before': { ...stripe, bgcolor: edge },
        bgcolor: isSelected ? 'info.light' : undefined,
      }}
    >
      <Stack direction="row" sx={{ alignItems: 'flex-start', gap: 1 }}>
        {onToggle && (
          <Checkbox
            checked={isSelected}
            onChange={onToggle}
            slotProps={{ input: { 'aria-label': name } }}
            sx={{ mt: -1, ml: -1 }}
          />
        )}
        <Box sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
          <Typography variant="h3" component="h2">
            {name}
          </Typography>
          <Typography color="text.secondary">{facts}</Typography>
          <Typography color="text.secondary" className="num" sx={capitalised}>
            {t('common:odometer', 'odometer')}: {distance(entry.odometer)}
          </Typography>
        </Box>
        <Tooltip title={t('common:viewDetails', 'View Details')}>
          <IconButton
            component={Link}
            to={`/shared/motorcycles/${entry.id}`}
            aria-label={t('common:viewDetails', 'View Details')}
            sx={{ mt: -1, mr: -1 }}
          >
            <Visibility fontSize="small" />
          </IconButton>
        </Tooltip>
      </Stack>
      {nextOilService && <OilService service={nextOilService} />}
      {upcomingMaintenance.length > 0 && (
        <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 0.75, mt: 1.5 }}>
          <Typography variant="caption">{t('upcomingTasks', 'Upcoming Tasks')}:</Typography>
          {upcomingMaintenance.slice(0, 2).map(({ type, priority }, index) => (
            <Chip
              key={index}
              label={t(`type.${type}`)}
              color={priority === 'low' ? 'default' : colours[priority]}
            />
          ))}
        </Stack>
      )}
    </Card>
  )
}

/** The translated word is in lower case. */
const capitalised = { '&::first-letter': { textTransform: 'uppercase' } }

/**
 * The relative position makes the card the reference for the absolutely placed stripe, and the
 * hidden overflow clips the stripe at the rounded corners.
 */
const card = { position: 'relative', overflow: 'hidden', px: 2, py: 2 } as const
/**
 * A pseudo-element is not drawn without content. The inset pins it to the top, bottom and left
 * edges and leaves the right one free, so that the width of 4 pixels applies.
 */
const stripe = { content: '""', position: 'absolute', inset: '0 auto 0 0', width: 4 }

const dueStyle = { display: 'flex', alignItems: 'center', gap: 0.75, fontWeight: 500 }

type OilProps = { service: NonNullable<MaintenanceOverviewEntry['nextOilService']> }

/**
 * The sign of the distance carries the state and the figure is shown without it: -250 reads as 250
 * overdue, 250 as 250 remaining. Exactly 0 already counts as overdue.
 */
function OilService({ service: { priority, percentage, distance } }: OilProps) {
  const { t } = useTranslation('maintenance')
  const figures = useFormatters()
  const left = figures.distance(Math.abs(distance), 0)
  const state = distance <= 0 ? t('overdue', 'overdue') : t('common:remaining', 'remaining')
  const label = t('oilService.nextDue', 'Next Due')
  return (
    <Box sx={{ mt: 1.5 }}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', mb: 0.75 }}>
        <Typography component="div" sx={dueStyle}>
          <OilBarrel fontSize="small" color={colours[priority]} />
          {label}
        </Typography>
        <Typography className="num" sx={{ fontWeight: 500 }}>
          {left} {state}
        </Typography>
      </Stack>
      <LinearProgress
        variant="determinate"
        color={colours[priority]}
        value={percentage}
        aria-label={label}
      />
    </Box>
  )
}
