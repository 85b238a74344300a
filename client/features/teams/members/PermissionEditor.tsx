/*
 * Renders a set of permission flags as grouped checkboxes and keeps no state of its own. A click
 * passes the current flags through `toggled` and hands the complete new set to `onChange`; the
 * owner has to store it and pass it back for the checkbox to change. `isLocked` disables a view
 * permission as long as its edit permission is on.
 */
import { Box, Checkbox, FormControlLabel, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TeamMemberPermissions } from '@/contract/teams'
import { flagGroups, isLocked, toggled } from './permissions'

type Props = {
  /**
   * Read and not mutated: `toggled` copies it for each change.
   */
  flags: TeamMemberPermissions
  onChange: (flags: TeamMemberPermissions) => void
  /**
   * Adds to the locks and doesn't replace them, so a locked view permission stays disabled when
   * this is false.
   */
  disabled?: boolean
  /** Adds a description to each permission. */
  hasDescriptions?: boolean
  /**
   * Shown below the groups as an alert, which screen readers announce when it appears.
   */
  error?: string
}

/** The ten permissions of a member, in groups. */
export function PermissionEditor({ flags, onChange, error, ...props }: Props) {
  const { t } = useTranslation('teams')
  return (
    <>
      <Typography variant="body2" color="textSecondary" sx={{ mb: 1 }}>
        {t('permissions.editRequiresView', 'Edit permissions automatically grant View permissions')}
      </Typography>
      <Box sx={groups}>
        {flagGroups.map((group) => (
          <Box key={group.title}>
            <Typography variant="subtitle2">{group.title}</Typography>
            {group.flags.map((flag) => (
              <FormControlLabel
                key={flag}
                sx={{ display: 'flex', minHeight: 44, alignItems: 'center', mr: 0 }}
                disabled={props.disabled || isLocked(flags, flag)}
                control={
                  <Checkbox checked={flags[flag]} onChange={() => onChange(toggled(flags, flag))} />
                }
                label={
                  <Stack>
                    {t(`permissions.${flag}`)}
                    {props.hasDescriptions && (
                      <Typography variant="caption" color="textSecondary">
                        {t(`permissions.descriptions.${flag}`)}
                      </Typography>
                    )}
                  </Stack>
                }
              />
            ))}
          </Box>
        ))}
      </Box>
      {error && (
        <Typography role="alert" color="error" sx={{ mt: 1 }}>
          {error}
        </Typography>
      )}
    </>
  )
}

/**
 * One column on phones, two from `sm` up. `minmax(0, 1fr)` allows a column to become narrower than
 * its content, so a long label can't push the grid wider.
 */
const groups = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: '1fr', sm: 'repeat(2, minmax(0, 1fr))' },
}
