/*
 * Condenses one tire into a card that links to its detail page. The title and subtitle are joined
 * from the fields that are filled in, while usage and creation date go into a small grid below.
 * TireTable renders it and supplies the action buttons.
 */
import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { Tire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'
import { useUsageText } from './useUsageText'

/**
 * `as const` keeps the literal colour names, since a plain string would not fit a colour property.
 */
const statusColours = { New: 'success', Used: 'info', Retired: 'error' } as const

/**
 * The actions are built by the caller, so a card offers the same ones as a table row.
 */
type Props = { tire: Tire; actions: ReactNode }

/** A tire in the list, on phones. */
export function TireCard({ tire, actions }: Props) {
  const { t, i18n } = useTranslation('tires')
  const word = useTireWords()
  const usageOf = useUsageText()
  // Compound and orientation may be missing, and the subtitle drops empty parts before joining.
  // With only the compound "Soft" it starts with "Soft" and no dash; with neither, it is just the
  // unique ID, without a leading dot.
  const { compound, orientation, status } = tire
  return (
    <MobileCard
      title={`${tire.make} ${tire.model}`}
      subtitle={[
        [compound, orientation && word(orientation)].filter(Boolean).join(' - '),
        `${t('tableHeader.uniqueId', 'Unique ID')}: ${tire.uniqueID}`,
      ]
        .filter(Boolean)
        .join(' · ')}
      status={{ label: word(status), color: statusColours[status] }}
      actions={actions}
      to={`/tires/${tire.id}`}
    >
      <StatGrid columns={2}>
        <StatItem
          value={<Box sx={text}>{usageOf(tire)}</Box>}
          label={t('tableHeader.usage', 'Usage')}
        />
        <StatItem
          value={<Box sx={text}>{formatDay(tire.createdAt, i18n.language)}</Box>}
          label={t('common:label.created', 'Created')}
        />
      </StatGrid>
    </MobileCard>
  )
}

/** A text font, since the display font is too wide here. */
const text = { typography: 'subtitle1', lineHeight: '24px' }
