/*
 * Shows one rider's checklist to another person, split into one accordion for each category. The
 * items arrive as props and the progress figures are worked out from them on each render, so there
 * is no local copy to keep in step. Adding and ticking both go through checklistService together
 * with the rider's id. The canEdit flag decides whether the add field is there at all and whether
 * the rows carry a refusal text.
 */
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
import { useTranslation } from 'react-i18next'
import { personName } from '@/client/features/garage/owners'
import { Panel } from '@/client/ui/screen/Panel'
import type { ChecklistItem, SharedChecklist } from '@/contract/checklist'
import { AddItem } from './checklist/AddItem'
import { progressOf } from './checklist/Progress'
import { TickRow } from './checklist/TickRow'
import { checklistService } from './checklistService'

/** A rider's checklist as seen by a mechanic, who can tick items with permission. */
export function RiderChecklist({ rider, items, canEdit }: SharedChecklist) {
  const { t } = useTranslation('checklists')
  // A Set keeps the order in which values were first added, so the groups follow the items:
  // categories Tools, Papers, Tools give two groups with Tools first. Names are compared exactly,
  // so "Tools" and "tools" would be two groups. An empty category forms a group of its own, and
  // only its title is replaced by the fallback text.
  const categories = new Set(items.map(({ category }) => category))
  return (
    <Panel sx={{ mb: 2 }}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1 }}>
        <Head rider={rider} items={items} />
        <Stack direction="row" sx={{ flexWrap: 'wrap', justifyContent: 'end', gap: 1 }}>
          <Chip
            icon={<ListIcon />}
            label={t('itemCount', '{{count}} items', { count: items.length })}
          />
          {!canEdit && <Chip label={t('common:label.readOnly', 'Read Only')} />}
        </Stack>
      </Stack>
      {canEdit && (
        <AddItem
          label={t('addItemPlaceholder', 'Add new item...')}
          add={(item) => checklistService.addFor(rider.id, item)}
          failed={t('addError', 'Failed to add checklist item')}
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

/**
 * Counts across all categories, while the chip in each Group covers its own items only. If the
 * rider has no usable name, the avatar shows a question mark, because charAt on an empty string
 * would leave it blank.
 */
function Head({ rider, items }: Pick<SharedChecklist, 'rider' | 'items'>) {
  const { t } = useTranslation('checklists')
  const { checked, total } = progressOf(items)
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
          {t(
            'dataSharing:mechanic.checklistProgress',
            'Progress: {{checked}} / {{total}} items completed',
            { checked, total },
          )}
        </Typography>
      </div>
    </Stack>
  )
}

type GroupProps = { title: string; items: ChecklistItem[]; riderId: string; canEdit: boolean }

/**
 * Expects items that are already filtered to one category, so its chip counts just those: 2
 * checked out of 5 reads "2/5". Without edit permission the rows are still rendered, but each one
 * receives the reason as its refusal; with permission the refusal is undefined.
 */
function Group({ title, items, riderId, canEdit }: GroupProps) {
  const { t } = useTranslation('checklists')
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
            done={t('updateSuccess', 'Checklist item updated')}
            failed={t('updateError', 'Failed to update checklist item')}
            refusal={
              canEdit
                ? undefined
                : t(
                    'dataSharing:noWritePermission',
                    'You do not have edit permission for this resource',
                  )
            }
          />
        ))}
      </AccordionDetails>
    </Accordion>
  )
}

/**
 * Makes the accordion blend into the panel around it. The ::before rule hides the divider line
 * that MUI draws above an accordion. The last selector relies on the summary being a button
 * directly inside an h3; if that markup changed, the side padding would return without any error.
 */
const section = {
  bgcolor: 'transparent',
  '&::before': { display: 'none' },
  '& > h3 > button': { px: 0 },
}
