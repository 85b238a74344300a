/*
 * Lists the members of one team below its optional description. Each member gets a name, a chip
 * for the role and an email address, with the chip's colour and text looked up in memberRoles.
 */
import { Box, Chip, Collapse, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { AdminTeamRow } from '@/contract/admin'
import { memberRoles } from './memberRoles'

/** Description and members of a team. */
export function TeamDetail({ team: { description, members } }: { team: AdminTeamRow }) {
  const { t } = useTranslation('admin')
  // `in` is constant, so `appear` is what makes the panel unfold when it is mounted. It has no
  // closing transition: the parent simply stops rendering it. A member without a name, or with an
  // empty one, is headed by the email address.
  return (
    <Collapse in appear>
      <Typography variant="h6" component="h3">
        {t('teamManagement.teamMembers', 'Team Members')}
      </Typography>
      {description && (
        <Typography color="textSecondary" sx={{ mt: 0.5, whiteSpace: 'pre-line' }}>
          {description}
        </Typography>
      )}
      {members.length === 0 && (
        <Typography sx={{ mt: 1 }}>
          {t('teamManagement.noMembers', 'No members in this team')}
        </Typography>
      )}
      <Box component="ul" sx={list}>
        {members.map(({ id, role, user }) => (
          <li key={id}>
            <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
              <Typography component="span" sx={{ fontWeight: 500 }}>
                {user.name || user.email}
              </Typography>
              <Chip
                size="small"
                color={memberRoles[role].color}
                label={t(memberRoles[role].key, memberRoles[role].text)}
              />
            </Stack>
            <Typography variant="caption" color="textSecondary" sx={{ overflowWrap: 'anywhere' }}>
              {user.email}
            </Typography>
          </li>
        ))}
      </Box>
    </Collapse>
  )
}

/**
 * The border belongs to items that follow another item, so three members get two dividing lines.
 */
const list = {
  listStyle: 'none',
  m: 0,
  mt: 1,
  p: 0,
  '& li': { py: 1 },
  '& li + li': { borderTop: 1, borderColor: 'divider' },
}
