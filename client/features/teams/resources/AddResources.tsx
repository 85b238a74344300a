/*
 * Offers the ways to add a record for a team: one form link per chosen kind and, where tracks are
 * included, an import dialog. All of them are built as one list of `Way` objects, which is then
 * drawn as a row of buttons or, on phones when every kind is offered, as a menu. The links pass
 * the team and the current path along in the router state, while the import dialog opens on this
 * page and gets the team as a prop.
 */
import Add from '@mui/icons-material/Add'
import CloudDownload from '@mui/icons-material/CloudDownload'
import { Button, ListItemIcon, Menu, MenuItem, Stack } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { ImportOfficialTrackModal } from '@/client/features/tracks/ImportOfficialTrackModal'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { type Kind, kinds } from './resourceEntries'

/**
 * Base paths, to which "/new" is added for the form. The `Record` type makes the compiler ask for
 * a path when a kind is added.
 */
const homes: Record<Kind, string> = {
  motorcycles: '/motorcycles',
  setups: '/setups',
  tires: '/tires',
  spareParts: '/spare-parts',
  tracks: '/tracks',
}

type Props = { kind: Kind | 'all'; teamId: string }

/** Links to forms that add a record for the team, and then return here. */
export function AddResources({ kind, teamId }: Props) {
  const { t } = useTranslation('team')
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const isPhone = useIsPhone()
  const [isImporting, setImporting] = useState(false)
  // 'all' keeps each kind; 'tires' gives just ['tires'].
  const chosen = kinds.filter((one) => kind === 'all' || kind === one)
  // Opens a dialog and not a route, so it is kept apart from the mapped kinds. Its `key` must
  // differ from theirs.
  const importing = {
    key: 'import',
    text: t('tracks:importModal.title', 'Import Official Tracks'),
    icon: <CloudDownload />,
    onClick: () => setImporting(true),
  }
  // The import comes first. For 'tracks' the list has two entries, import and form; for 'tires' it
  // has one; for 'all' it has the import plus one per kind.
  const ways = [
    ...(chosen.includes('tracks') ? [importing] : []),
    ...chosen.map((one) => ({
      key: one,
      text: t(`add.${one}`),
      icon: <Add />,
      // Router state keeps the return path and the team out of the URL. For 'tires' the target is
      // "/tires/new".
      onClick: () =>
        void navigate(`${homes[one]}/new`, {
          state: { returnTo: pathname, forTeam: teamId },
        }),
    })),
  ]
  return (
    <>
      {isPhone && kind === 'all' ? (
        <WaysMenu ways={ways} />
      ) : (
        <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, mb: 2 }}>
          {ways.map(({ key, text, icon, onClick }) => (
            <Button key={key} variant="outlined" startIcon={icon} onClick={onClick}>
              {text}
            </Button>
          ))}
        </Stack>
      )}
      <ImportOfficialTrackModal
        open={isImporting}
        onClose={() => setImporting(false)}
        forTeam={teamId}
      />
    </>
  )
}

type Way = { key: string; text: string; icon: ReactNode; onClick: () => void }

/** A menu on phones, where six buttons would take too much space. */
function WaysMenu({ ways }: { ways: Way[] }) {
  const { t } = useTranslation('common')
  // Holds the position and the open state in one: the menu is open while there is an anchor, and
  // null closes it.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  return (
    <>
      <Button
        fullWidth
        variant="outlined"
        startIcon={<Add />}
        aria-haspopup="menu"
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
        sx={{ mb: 1.5 }}
      >
        {t('button.add', 'Add')}
      </Button>
      <Menu anchorEl={anchor} open={!!anchor} onClose={() => setAnchor(null)}>
        {ways.map(({ key, text, icon, onClick }) => (
          <MenuItem
            key={key}
            onClick={() => {
              // Needed for the import entry above all: it stays on this page, so the menu would
              // otherwise remain open along with the dialog.
              setAnchor(null)
              onClick()
            }}
          >
            <ListItemIcon>{icon}</ListItemIcon>
            {text}
          </MenuItem>
        ))}
      </Menu>
    </>
  )
}
