import Person from '@mui/icons-material/Person'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box, Chip, Stack } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/CardRow'
import { MobileCard } from '@/client/ui/MobileCard'
import { StatGrid } from '@/client/ui/StatGrid'
import { StatItem } from '@/client/ui/StatItem'
import { personName } from '../owners'
import type { Sheet } from '../setupService'
import { makeAndModel, sprockets } from './sheet'

type Props = { setup: Sheet; actions: ReactNode; onOpen: () => void }

/** One sheet of a list, on phones. */
export function SetupCard({ setup, actions, onOpen }: Props) {
  const { t } = useTranslation('setups')
  const { motorcycle, createdBy, lastModifiedBy } = setup
  return (
    <MobileCard
      title={setup.name}
      subtitle={makeAndModel(setup)}
      actions={actions}
      onClick={onOpen}
    >
      <Stack direction="row" sx={{ gap: 1, mb: 1.5, '&:empty': { display: 'none' } }}>
        <SetupChips setup={setup} />
      </Stack>
      <StatGrid columns={2}>
        <StatItem value={sprockets(setup)} label={t('tableHeader.sprockets', 'Sprockets (F/R)')} />
        <StatItem
          value={<Box sx={personStyle}>{personName(createdBy ?? {}) || '-'}</Box>}
          label={t('common:label.created', 'Created')}
        />
      </StatGrid>
      <Box sx={{ mt: 1 }}>
        {lastModifiedBy && (
          <CardRow
            label={t('tableHeader.lastModifiedBy', 'Last Modified By')}
            value={personName(lastModifiedBy)}
          />
        )}
        {motorcycle?.nickname && (
          <CardRow
            icon={<TwoWheeler fontSize="small" />}
            label={t('tableHeader.motorcycle', 'Motorcycle')}
            value={motorcycle.nickname}
          />
        )}
      </Box>
    </MobileCard>
  )
}

/** As high as the figure beside it. */
const personStyle = { typography: 'subtitle1', lineHeight: '24px', overflowWrap: 'anywhere' }

/** What sets a sheet apart: it is put away, or belongs to a rider. */
export function SetupChips({ setup }: { setup: Sheet }) {
  const { t } = useTranslation('common')
  return (
    <>
      {setup.isArchived && <Chip color="warning" label={t('label.archived', 'Archived')} />}
      {setup.rider && <Chip icon={<Person />} label={personName(setup.rider)} />}
    </>
  )
}
