import Delete from '@mui/icons-material/DeleteOutlined'
import Edit from '@mui/icons-material/Edit'
import Visibility from '@mui/icons-material/Visibility'
import { IconButton, Stack } from '@mui/material'
import { type ReactNode, use, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { RecordName } from './recordName'

type Action = {
  /** The accessible name and the tooltip. */
  label?: string
  to?: string
  /** `{ returnTo }` for the back button of the opened page. */
  state?: object
  onClick?: () => void
  disabled?: boolean
}
type Props = {
  /** The record's name. Only needed outside of tables and cards, which provide it. */
  of?: string
  view?: Action
  edit?: Action
  others?: (Action & { label: string; icon: ReactNode })[]
  /** Has a larger gap, so that users with gloves do not hit it by mistake. */
  remove?: Action & { icon?: ReactNode }
}

/** Icon buttons for a record in a list, in the same order everywhere, at the end of its row or card. */
export function RowActions({ of, view, edit, others = [], remove }: Props) {
  const { t } = useTranslation('common')
  const isLink = use(RecordName)?.isLink
  return (
    <Stack direction="row" className="row-actions" sx={row}>
      {view && (
        <ActionButton
          {...view}
          of={of}
          label={view.label ?? t('ariaLabel.view', 'View details')}
          tabIndex={isLink ? -1 : undefined}
        >
          <Visibility fontSize="small" />
        </ActionButton>
      )}
      {edit && (
        <ActionButton {...edit} of={of} label={edit.label ?? t('ariaLabel.edit', 'Edit item')}>
          <Edit fontSize="small" />
        </ActionButton>
      )}
      {others.map(({ icon, ...action }) => (
        <ActionButton key={action.label} {...action} of={of}>
          {icon}
        </ActionButton>
      ))}
      {remove && (
        <ActionButton
          {...remove}
          of={of}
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

type ButtonProps = Action & {
  label: string
  of?: string
  isRemoval?: boolean
  tabIndex?: number
  children: ReactNode
}

/**
 * An icon button whose accessible name contains the name of the record. Otherwise screen readers would list
 * many buttons called "Delete".
 */
export function ActionButton({ label, of, to, state, isRemoval = false, ...button }: ButtonProps) {
  const id = useId()
  const record = use(RecordName)
  return (
    <IconButton
      {...button}
      {...(to && { component: Link, to, state })}
      id={id}
      title={label}
      aria-label={of ? `${label}: ${of}` : label}
      aria-labelledby={!of && record ? `${id} ${record.ids}` : undefined}
      color={isRemoval ? 'error' : 'default'}
      className={isRemoval ? 'removal' : undefined}
      sx={{ ml: isRemoval ? 1.5 : undefined, '&.Mui-disabled': { opacity: 0.4 } }}
    />
  )
}
