import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/Edit'
import Visibility from '@mui/icons-material/Visibility'
import { IconButton, Stack } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'

type Action = {
  /** What it is called when it is read aloud or pointed at. */
  label?: string
  to?: string
  onClick?: () => void
  disabled?: boolean
}
type Props = {
  view?: Action
  edit?: Action
  others?: (Action & { label: string; icon: ReactNode })[]
  /** Set apart, so that no glove meets it by mistake. */
  remove?: Action & { icon?: ReactNode }
}

/** What can be done with one record of a list: always in this order, at the end of its row or card. */
export function RowActions({ view, edit, others = [], remove }: Props) {
  const { t } = useTranslation('common')
  return (
    <Stack direction="row" className="row-actions" sx={row}>
      {view && (
        <ActionButton {...view} label={view.label ?? t('ariaLabel.view', 'View details')}>
          <Visibility fontSize="small" />
        </ActionButton>
      )}
      {edit && (
        <ActionButton {...edit} label={edit.label ?? t('ariaLabel.edit', 'Edit item')}>
          <Edit fontSize="small" />
        </ActionButton>
      )}
      {others.map(({ icon, ...action }) => (
        <ActionButton key={action.label} {...action}>
          {icon}
        </ActionButton>
      ))}
      {remove && (
        <ActionButton
          {...remove}
          label={remove.label ?? t('ariaLabel.delete', 'Delete item')}
          isRemoval
        >
          {remove.icon ?? <Delete fontSize="small" />}
        </ActionButton>
      )}
    </Stack>
  )
}

const row = { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', my: -1, mr: -1 }

type ButtonProps = Action & { label: string; isRemoval?: boolean; children: ReactNode }

const ActionButton = ({ label, to, isRemoval = false, ...button }: ButtonProps) => (
  <IconButton
    {...button}
    {...(to && { component: Link, to })}
    title={label}
    aria-label={label}
    color={isRemoval ? 'error' : 'default'}
    className={isRemoval ? 'removal' : undefined}
    sx={{ ml: isRemoval ? 1.5 : undefined, '&.Mui-disabled': { opacity: 0.4 } }}
  />
)
