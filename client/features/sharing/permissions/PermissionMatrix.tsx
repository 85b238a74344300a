/*
 * Displays the permission flags as a table with one row per type of data and reports changes
 * without keeping any state. A click on a checkbox goes from `ResourceRow` to `PermissionMatrix`,
 * where `changeOf` turns it into the flags that have to change together. The parent merges these
 * into its permissions and passes the result back.
 */
import {
  Button,
  Checkbox,
  Stack,
  Table,
  TableBody,
  TableCell,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SharingPermissionFlags } from '@/contract/sharing'
import {
  changeOf,
  everything,
  type Flag,
  nothing,
  type SharingResource,
  sharingResources,
} from './permissionFlags'

type Props = {
  permissions: SharingPermissionFlags
  /** Receives only the changed flags. */
  onChange?: (changes: Partial<SharingPermissionFlags>) => void
  /** Read-only, to show the permissions of a template. */
  disabled?: boolean
}

/** Table of permissions: view and edit for each type of data. */
export function PermissionMatrix({ permissions, onChange, disabled = false }: Props) {
  const { t } = useTranslation('dataSharing')
  // When disabled, the two buttons disappear and every checkbox is locked. Both buttons pass a
  // complete set of flags, so they overwrite all rows at once.
  return (
    <>
      {!disabled && (
        <Stack direction="row" sx={{ gap: 1 }}>
          <Button onClick={() => onChange?.(everything)}>
            {t('matrix.selectAll', 'Select All')}
          </Button>
          <Button onClick={() => onChange?.(nothing)}>{t('matrix.clearAll', 'Clear All')}</Button>
        </Stack>
      )}
      <Table size="small" sx={{ ...table, opacity: disabled ? 0.9 : 1 }}>
        <TableHead>
          <TableRow>
            <TableCell>{t('matrix.resource', 'Resource')}</TableCell>
            <TableCell align="center">{t('matrix.view', 'View')}</TableCell>
            <TableCell align="center">{t('matrix.edit', 'Edit')}</TableCell>
          </TableRow>
        </TableHead>
        <TableBody>
          {sharingResources.map((resource) => (
            <ResourceRow
              key={resource.key}
              resource={resource}
              permissions={permissions}
              disabled={disabled}
              onPress={(flag) => onChange?.(changeOf(permissions, resource, flag))}
            />
          ))}
        </TableBody>
      </Table>
    </>
  )
}

type RowProps = {
  resource: SharingResource
  permissions: SharingPermissionFlags
  disabled: boolean
  onPress: (flag: Flag) => void
}

/**
 * One row of the table. It reports just the pressed flag; working out the new values is left to
 * the matrix, which knows the rule that links view and edit.
 */
function ResourceRow({ resource, permissions, disabled, onPress }: RowProps) {
  const { t } = useTranslation('dataSharing')
  const { key, info, viewFlag, editFlag } = resource
  // The flag name doubles as the translation key of the accessible label, since the checkbox has
  // no visible text of its own.
  const box = (flag: Flag, isOff = false) => (
    <Checkbox
      checked={permissions[flag]}
      disabled={disabled || isOff}
      onChange={() => onPress(flag)}
      slotProps={{ input: { 'aria-label': t(flag) } }}
    />
  )
  // The edit box is locked while its view flag is off: without `allowSetups`, `canWriteSetups`
  // cannot be ticked. Maintenance has no view flag, so it shows a dash in that column, and the
  // `undefined` passed as `isOff` falls back to false, which leaves its edit box usable.
  return (
    <TableRow>
      <TableCell component="th" scope="row">
        <Typography sx={{ fontWeight: 500 }}>{t(`matrix.${key}`)}</Typography>
        <Typography variant="caption" color="textSecondary">
          {t(info)}
        </Typography>
      </TableCell>
      <TableCell align="center">{viewFlag ? box(viewFlag) : '—'}</TableCell>
      <TableCell align="center">{box(editFlag, viewFlag && !permissions[viewFlag])}</TableCell>
    </TableRow>
  )
}

/** Narrow enough to fit on a phone without scrolling. */
const table = {
  '& .MuiTableCell-root': { px: { xs: 0.5, sm: 1.5 }, py: 0.75 },
  '& .MuiTableCell-root:not(:first-of-type)': { width: { xs: 56, sm: 120 } },
}
