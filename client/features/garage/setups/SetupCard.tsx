/*
 * Sums up one setup as a card that links to its page, with chips, sprockets and who changed it
 * last. The chips are a component of their own and render nothing for a setup that is neither
 * archived nor has a rider; the row around them then matches `:empty` and disappears along with
 * its margin.
 */
import Person from '@mui/icons-material/Person'
import { Chip, Stack } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { personName } from '../owners'
import type { AnySetup } from '../setupService'
import { motorcycleOf, sprockets } from './setupText'

/**
 * The caller supplies the buttons and the address, so the card knows nothing of editing or
 * archiving.
 */
type Props = { setup: AnySetup; actions: ReactNode; to: string }

/** A setup in a list, on phones. */
export function SetupCard({ setup, actions, to }: Props) {
  const { t } = useTranslation('setups')
  const { lastModifiedBy } = setup
  return (
    <MobileCard title={setup.name} subtitle={motorcycleOf(setup)} actions={actions} to={to}>
      <Stack direction="row" sx={{ gap: 1, mb: 0.5, '&:empty': { display: 'none' } }}>
        <SetupChips setup={setup} />
      </Stack>
      <CardRow label={t('tableHeader.sprockets', 'Sprockets (F/R)')} value={sprockets(setup)} />
      {lastModifiedBy && (
        <CardRow
          label={t('tableHeader.lastModifiedBy', 'Last Modified By')}
          value={personName(lastModifiedBy)}
        />
      )}
    </MobileCard>
  )
}

/** Chips for archived setups and for those of other riders. */
export function SetupChips({ setup }: { setup: AnySetup }) {
  // The label comes from the `common` texts, not from those of the setups.
  const { t } = useTranslation('common')
  return (
    <>
      {setup.isArchived && <Chip color="warning" label={t('label.archived', 'Archived')} />}
      {setup.rider && <Chip icon={<Person />} label={personName(setup.rider)} />}
    </>
  )
}
