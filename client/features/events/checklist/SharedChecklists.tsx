import ExpandMore from '@mui/icons-material/ExpandMore'
import ListIcon from '@mui/icons-material/FormatListBulleted'
import {
  Accordion,
  AccordionDetails,
  AccordionSummary,
  Avatar,
  Chip,
  Stack,
  Typography,
} from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { FilterBar } from '@/client/ui/FilterBar'
import { Panel } from '@/client/ui/Panel'
import { Screen } from '@/client/ui/Screen'
import { SelectField } from '@/client/ui/SelectField'
import type { ChecklistItem, SharedChecklist } from '@/contract/checklist'
import { checklistService, useSharedChecklists } from '../checklistService'
import { AddItem } from './AddItem'
import { progressOf } from './Progress'
import { TickRow } from './TickRow'

/** The checklists of a mechanic's riders, which he helps to work off. */
export default function SharedChecklists() {
  const { t } = useTranslation('checklists')
  const [riderId, setRiderId] = useState('')
  return (
    <Screen
      label={t('navigation:sharedGarage', 'Shared Garage')}
      title={t('pageTitle', 'Track Day Checklist')}
      intro={t('sharedChecklistsSubtitle', 'View and manage checklists shared with you by riders')}
      reads={useSharedChecklists()}
      empty={{
        icon: <ListIcon />,
        title: t(
          'emptySharedChecklists',
          'No shared checklists found. Riders need to grant you checklist access in their sharing settings.',
        ),
      }}
    >
      {(checklists) => (
        <>
          {checklists.length > 1 && (
            <FilterBar activeCount={riderId ? 1 : 0} onClear={() => setRiderId('')}>
              <SelectField
                label={t('dataSharing:filterByRider', 'Filter by Rider')}
                placeholder={t('dataSharing:allRiders', 'All Riders')}
                options={ownersOf(checklists).map((rider) => ({
                  value: rider.id,
                  label: personName(rider),
                }))}
                value={riderId}
                onChange={({ target }) => setRiderId(target.value)}
              />
            </FilterBar>
          )}
          {checklists
            .filter(({ rider }) => !riderId || rider.id === riderId)
            .map((checklist) => (
              <OfRider key={checklist.rider.id} {...checklist} />
            ))}
        </>
      )}
    </Screen>
  )
}

function OfRider({ rider, items, canEdit }: SharedChecklist) {
  const { t } = useTranslation('checklists')
  const categories = new Set(items.map(({ category }) => category))
  return (
    <Panel sx={{ mb: 2 }}>
      <Head rider={rider} items={items} />
      {canEdit && (
        <AddItem
          label={t('addItemPlaceholder', 'Add new item...')}
          add={(item) => checklistService.addFor(rider.id, item)}
        />
      )}
      {items.length === 0 && (
        <Typography color="textSecondary" sx={{ mt: 2 }}>
          {t('noItems', 'No checklist items')}
        </Typography>
      )}
      {[...categories].map((category) => (
        <Group
          key={category}
          title={category || t('uncategorized', 'Uncategorized')}
          items={items.filter((item) => item.category === category)}
          riderId={rider.id}
          canEdit={canEdit}
        />
      ))}
    </Panel>
  )
}

function Head({ rider, items }: Pick<SharedChecklist, 'rider' | 'items'>) {
  const { t } = useTranslation('checklists')
  const { checked, total, percent } = progressOf(items)
  return (
    <Stack direction="row" sx={{ alignItems: 'center', gap: 1.5, mb: 2 }}>
      <Avatar sx={{ bgcolor: 'primary.main' }}>
        {(personName(rider) || '?').charAt(0).toUpperCase()}
      </Avatar>
      <div>
        <Typography variant="h6" component="h2">
          {personName(rider)}
        </Typography>
        <Typography variant="caption" color="textSecondary">
          {`${checked} / ${total} ${t('completed', 'completed')} (${Math.round(percent)}%)`}
        </Typography>
      </div>
    </Stack>
  )
}

type GroupProps = { title: string; items: ChecklistItem[]; riderId: string; canEdit: boolean }

function Group({ title, items, riderId, canEdit }: GroupProps) {
  const { t } = useTranslation('dataSharing')
  const { checked, total } = progressOf(items)
  return (
    <Accordion defaultExpanded disableGutters elevation={0} sx={section}>
      <AccordionSummary expandIcon={<ExpandMore />}>
        <Typography sx={{ fontWeight: 500, flexGrow: 1 }}>{title}</Typography>
        <Chip size="small" label={`${checked}/${total}`} sx={{ mr: 1 }} />
      </AccordionSummary>
      <AccordionDetails sx={{ p: 0 }}>
        {items.map((item) => (
          <TickRow
            key={item.id}
            item={item}
            tick={(isChecked) => checklistService.tickFor(riderId, { id: item.id, isChecked })}
            refusal={
              canEdit
                ? undefined
                : t('noWritePermission', 'You do not have edit permission for this resource')
            }
          />
        ))}
      </AccordionDetails>
    </Accordion>
  )
}

const section = {
  bgcolor: 'transparent',
  '&::before': { display: 'none' },
  '& > h3 > button': { px: 0 },
}
