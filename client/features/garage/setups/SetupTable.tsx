/*
 * Draws a list of setups through ResponsiveTable, as table rows or as cards, with the same actions
 * in both. The list first passes through useGrowing, which returns the part to draw and a node,
 * `end`, that is hung inside the last drawn row or card. What a row offers is decided per setup
 * from `canEdit`, the two handlers and `archivingId`, and handed on as one set of props. A
 * placeholder for the loading time is exported beside it.
 */
import { Box, Card, Skeleton, Stack } from '@mui/material'
import { type ReactNode, useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ResponsiveTable } from '@/client/ui/ResponsiveTable'
import { personName } from '../owners'
import { type ActionsProps, SetupActions } from './SetupActions'
import { SetupCard, SetupChips } from './SetupCard'
import { makeAndModel, type Sheet, sprockets } from './sheet'
import { useGrowing } from '../useGrowing'

type Props = Pick<ActionsProps, 'home' | 'onEdit' | 'onArchive'> & {
  setups: Sheet[]
  canEdit?: (setup: Sheet) => boolean
  archivingId?: string
}

/** Sheets as a table, on phones as cards. Cards and buttons stay as they are while the list grows. */
export function SetupTable({ setups, home, onEdit, onArchive, ...props }: Props) {
  // A caller that gives no `canEdit` leaves every setup editable, so `onEdit` alone then decides.
  const { canEdit = () => true, archivingId } = props
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  // The last element is found by reference: of drawn rows a, b and c only c carries `end`, and an
  // empty list shows none.
  const { drawn, end } = useGrowing(setups)
  const missing = t('common:value.notAvailable', 'Not available')
  // Memoized so that the cards receive the same `onOpen` on each render until the address or
  // `navigate` changes.
  const open = useCallback(({ id }: Sheet) => void navigate(`${home}/${id}`), [navigate, home])
  const actionsOf = (setup: Sheet): ActionsProps => ({
    setup,
    home,
    onEdit: canEdit(setup) ? onEdit : undefined,
    onArchive,
    isArchiving: setup.id === archivingId,
  })
  /** The last one drawn brings the next. */
  const withEnd = (setup: Sheet, content: ReactNode) => (
    <Box sx={{ position: 'relative' }}>
      {content}
      {setup === drawn.at(-1) && end}
    </Box>
  )

  return (
    <ResponsiveTable
      data={drawn}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      stickyHeader
      onRowClick={open}
      columns={[
        {
          id: 'name',
          label: t('tableHeader.name', 'Name'),
          // This column holds `end` for table rows and has no hidden flag; in a column that is
          // hidden on small screens the node would go with it.
          format: (_value, setup) =>
            withEnd(
              setup,
              <Stack direction="row" sx={nameStyle}>
                {setup.name || missing}
                <SetupChips setup={setup} />
              </Stack>,
            ),
        },
        {
          id: 'motorcycle',
          label: t('tableHeader.motorcycle', 'Motorcycle'),
          tabletHidden: true,
          format: (_value, setup) => makeAndModel(setup) ?? missing,
        },
        {
          id: 'sprockets',
          label: t('tableHeader.sprockets', 'Sprockets (F/R)'),
          format: (_value, setup) => sprockets(setup),
        },
        {
          id: 'createdBy',
          label: t('tableHeader.createdBy', 'Created By'),
          mobileHidden: true,
          // `||` and not `??`, so that an empty name also falls back to the text.
          format: (_value, { createdBy }) => personName(createdBy ?? {}) || missing,
        },
        {
          id: 'lastModifiedBy',
          label: t('tableHeader.lastModifiedBy', 'Last Modified By'),
          mobileHidden: true,
          format: (_value, { lastModifiedBy }) => personName(lastModifiedBy ?? {}) || missing,
        },
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          format: (_value, setup) => <SetupActions {...actionsOf(setup)} />,
        },
      ]}
      renderCard={(setup) => withEnd(setup, <SetupCard {...actionsOf(setup)} onOpen={open} />)}
    />
  )
}

const nameStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 1, fontWeight: 500 }

export const SetupTableSkeleton = () => (
  <Card sx={{ px: 2.5, py: 1 }} aria-busy="true">
    {[0, 1, 2, 3, 4, 5].map((row) => (
      <Skeleton key={row} height={48} />
    ))}
  </Card>
)
