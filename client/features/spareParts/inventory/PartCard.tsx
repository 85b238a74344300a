/*
 * Shows one part as a card that links to its detail page. The action buttons come from the table,
 * so card and row offer the same ones, and the colours come from the shared stock rules.
 */
import Place from '@mui/icons-material/PlaceOutlined'
import { Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import type { SparePart } from '@/contract/spareParts'
import { quantityColour, statusColours } from '../stockColours'

type Props = { part: SparePart; actions: ReactNode }

/** A part on phones: quantity and storage location. */
export function PartCard({ part, actions }: Props) {
  const { t } = useTranslation('spare-parts')
  // The part number appears beside the manufacturer; if it is missing, the filter before the join
  // prevents a trailing dash. Category and status fall back to their raw value if they have no
  // translation.
  const { name, manufacturer, partNumber, category, quantity, location, status } = part
  // May be undefined, in which case the number keeps the colour it inherits.
  const colour = quantityColour(part)
  return (
    <MobileCard
      title={name}
      subtitle={
        <>
          {manufacturer && <div>{[manufacturer, partNumber].filter(Boolean).join(' - ')}</div>}
          {t(`category.${category}`, category)}
        </>
      }
      status={{ label: t(`status.${status}`, status), color: statusColours[status] }}
      actions={actions}
      to={`/spare-parts/${part.id}`}
    >
      <Typography component="div" sx={facts}>
        <span>
          {t('tableHeader.quantity', 'Qty')}{' '}
          <Typography
            component="strong"
            className="num"
            sx={{ fontSize: '1.25rem', fontWeight: 700, color: colour && `${colour}.main` }}
          >
            {quantity}
          </Typography>
        </span>
        {location && (
          <span>
            <Place fontSize="small" sx={{ verticalAlign: 'text-bottom' }} /> {location}
          </span>
        )}
      </Typography>
    </MobileCard>
  )
}

/**
 * The wrapping lets a long location move below the quantity on a narrow screen.
 */
const facts = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  justifyContent: 'space-between',
  columnGap: 2,
  color: 'text.secondary',
}
