/*
 * Hands the checklist query to the screen frame and renders the items it gives back: progress
 * while there are items, the field for new ones, then the rows. Adding, ticking and deleting go
 * straight to checklistService. No copy of the list is kept here, so apart from a row's own
 * optimistic tick, what is shown follows the query.
 */
import ChecklistIcon from '@mui/icons-material/Checklist'
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { RowActions } from '@/client/ui/tables/RowActions'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { ChecklistItem } from '@/contract/checklist'
import { checklistService, useChecklistItems } from '../checklistService'
import { AddItem } from './AddItem'
import { ListActions } from './ListActions'
import { Progress } from './Progress'
import { TickRow } from './TickRow'

/** The rider's general checklist for every event. */
export default function Checklist() {
  const { t } = useTranslation('checklists')
  return (
    <Screen
      title={t('pageTitle', 'Track Day Checklist')}
      intro={t('pageSubtitle', "Ensure you're fully prepared for your track day")}
      aside={<ListActions />}
      reads={useChecklistItems()}
      failure={t('fetchErrorPrefix', 'Error loading checklist: ')}
    >
      {(items) => (
        <Panel>
          {items.length > 0 && <Progress items={items} />}
          <AddItem
            add={checklistService.add}
            label={t('newItemLabel', 'New Checklist Item')}
            variant="contained"
          />
          <Items items={items} />
        </Panel>
      )}
    </Screen>
  )
}

function Items({ items }: { items: ChecklistItem[] }) {
  const { t } = useTranslation('checklists')
  // One deletion serves all rows: a row passes its item to ask, and the question is rendered once,
  // after the list.
  const deletion = useDeletion<ChecklistItem>({
    remove: checklistService.delete,
    title: t('common:dialog.confirmDeletionTitle', 'Confirm Deletion'),
    nameOf: ({ name }) => name,
    message: () =>
      t(
        'deleteConfirmMessage',
        'Are you sure you want to delete this checklist item? This action cannot be undone.',
      ),
    deleted: t('deleteSuccess', 'Item deleted.'),
    failed: t('deleteErrorPrefix', 'Failed to delete item: '),
  })
  // This return has to stay below the hooks. Deleting the last item turns a filled list into an
  // empty one between two renders, and React needs the same hooks in both.
  if (items.length === 0)
    return (
      <Typography color="textSecondary" sx={{ py: 4, textAlign: 'center' }}>
        <ChecklistIcon sx={{ display: 'block', mx: 'auto', mb: 1, fontSize: 48 }} />
        {t('emptyList', 'No checklist items yet. Add some above!')}
      </Typography>
    )
  // The item's id as key keeps the state of a running tick with its item when rows above it
  // disappear. A tick sends isChecked alone, so it does not write the name.
  return (
    <>
      {items.map((item) => (
        <TickRow
          key={item.id}
          item={item}
          tick={(isChecked) => checklistService.update({ id: item.id, data: { isChecked } })}
        >
          <RowActions of={item.name} remove={{ onClick: () => deletion.ask(item) }} />
        </TickRow>
      ))}
      {deletion.question}
    </>
  )
}
