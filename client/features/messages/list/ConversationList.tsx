/*
 * Shows the conversation list with its tabs, search and selection mode. The data narrows in steps:
 * the active or archived list is read, split into coach and people, then filtered by the search.
 * The head, the tabs and the rows all work from these results, and the selection lives here
 * because both the head and the rows change it.
 */
import Search from '@mui/icons-material/Search'
import { Box, InputAdornment, List, Skeleton, Stack, Tab, Tabs, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Loaded } from '@/client/ui/loading/Loaded'
import { TextField } from '@/client/ui/forms/TextField'
import type { Conversation } from '@/contract/messages'
import { isAiCoachConversation } from '../coachConversation'
import { useConversations } from '../messageService'
import { CoachGroups } from './CoachGroups'
import { ConversationRow } from './ConversationRow'
import { matches } from './conversationText'
import { ListHead } from './ListHead'

type Props = {
  userId: string
  openId: string | undefined
  onOpen: (id: string) => void
  /** Called after conversations were archived or restored. */
  onMoved: () => void
}

export function ConversationList({ userId, openId, onOpen, onMoved }: Props) {
  const { t } = useTranslation('messaging')
  const [isArchived, setArchived] = useState(false)
  // Undefined until a tab is pressed; until then the open conversation decides.
  const [chosenTab, setTab] = useState<'people' | 'coach'>()
  const [search, setSearch] = useState('')
  // Undefined means no selection mode, while an empty array means selecting with nothing ticked
  // yet.
  const [selected, setSelected] = useState<string[]>()
  const reads = useConversations(isArchived)
  // Without data the list counts as empty, so that the head and the tabs can be drawn while the
  // first read is still running.
  const all = reads.data ?? []
  const withCoach = all.filter(isAiCoachConversation)
  const isOpenWithCoach = withCoach.some(({ id }) => id === openId)
  // A pressed tab wins for good. Otherwise the tab can change from people to coach when the data
  // arrives and shows that the open conversation is with the coach.
  const tab = chosenTab ?? (isOpenWithCoach ? 'coach' : 'people')
  // Comparing by identity works because withCoach holds the very objects of all. Of five
  // conversations with two in withCoach, the people tab gets the other three.
  const ofTab = tab === 'coach' ? withCoach : all.filter((one) => !withCoach.includes(one))
  const shown = ofTab.filter((one) => matches(one, userId, search))

  // If there is no selection yet, this starts one with the given id.
  const toggle = (id: string) =>
    setSelected(
      selected?.includes(id) ? selected.filter((one) => one !== id) : [...(selected ?? []), id],
    )
  // Shared by the plain list and the coach groups, which is why the key is set here. Outside of
  // selection mode isSelected becomes undefined, and the row then shows a face instead of a
  // checkbox; a press opens the conversation or ticks it accordingly.
  const rowOf = (conversation: Conversation) => (
    <ConversationRow
      key={conversation.id}
      conversation={conversation}
      userId={userId}
      isOpen={conversation.id === openId}
      isSelected={selected?.includes(conversation.id)}
      onPress={() => (selected ? toggle(conversation.id) : onOpen(conversation.id))}
    />
  )
  // A count of zero leaves the bare label. The counts passed in ignore the search.
  const counted = (label: string, count: number) => (count ? `${label} (${count})` : label)

  return (
    <Stack sx={{ height: '100%', minHeight: 0 }}>
      <ListHead
        isArchived={isArchived}
        onView={(next) => {
          setArchived(next)
          // The ids belong to the view in which they were picked, so another view starts without a
          // selection.
          setSelected(undefined)
        }}
        shownIds={shown.map(({ id }) => id)}
        isEmpty={!all.length}
        selected={selected}
        onSelect={setSelected}
        onMoved={onMoved}
      />
      <Tabs
        value={tab}
        onChange={(_event, next: typeof tab) => setTab(next)}
        variant="fullWidth"
        aria-label={t('conversationList', 'Conversations')}
        sx={{ borderBottom: 1, borderColor: 'divider' }}
      >
        <Tab
          value="people"
          label={`👥 ${counted(t('tabs.people', 'People'), all.length - withCoach.length)}`}
        />
        <Tab
          value="coach"
          label={`🧠 ${counted(t('tabs.aiCoach', 'AI Coach'), withCoach.length)}`}
        />
      </Tabs>
      <Box sx={{ px: 2, py: 1.25 }}>
        <TextField
          fullWidth
          size="small"
          type="search"
          value={search}
          placeholder={t('search', 'Search messages...')}
          onChange={(event) => setSearch(event.target.value)}
          slotProps={{
            htmlInput: { 'aria-label': t('search', 'Search messages...') },
            input: {
              startAdornment: (
                <InputAdornment position="start">
                  <Search fontSize="small" />
                </InputAdornment>
              ),
            },
          }}
        />
      </Box>
      <Box sx={{ flex: 1, minHeight: 0, overflowY: 'auto' }}>
        <Loaded reads={reads} skeleton={<RowSkeletons />}>
          {() => {
            // This has to come before the check of shown, which is empty in this case too and
            // would give the narrower message.
            if (!all.length)
              return (
                <EmptyState
                  title={t('noConversations', 'No conversations yet')}
                  message={t(
                    'noConversationsDescription',
                    'Start sharing data with mechanics to begin messaging',
                  )}
                />
              )
            // Blank search text matches everything, so if it is blank, the chosen tab itself is
            // empty and the message depends on that tab.
            if (!shown.length)
              return (
                <Typography color="textSecondary" sx={{ p: 2, textAlign: 'center' }}>
                  {search.trim()
                    ? t('noResults', 'No messages found')
                    : tab === 'coach'
                      ? t(
                          'tabs.emptyAi',
                          'No AI Coach conversations yet. Ask a question from anywhere in the app.',
                        )
                      : t('tabs.emptyPeople', 'No conversations with other people yet.')}
                </Typography>
              )
            // The groups mount only when there is something to show, so their initial state is
            // taken from loaded conversations. They mount anew after a change of tab, which
            // forgets what was opened by hand.
            return (
              <List disablePadding component="div">
                {tab === 'coach' ? (
                  <CoachGroups
                    conversations={shown}
                    openId={openId}
                    isSearching={search.trim() !== ''}
                    rowOf={rowOf}
                  />
                ) : (
                  shown.map(rowOf)
                )}
              </List>
            )
          }}
        </Loaded>
      </Box>
    </Stack>
  )
}

const RowSkeletons = () => (
  <Stack sx={{ gap: 2, p: 2 }} aria-busy="true">
    {[0, 1, 2, 3, 4].map((row) => (
      <Stack key={row} direction="row" sx={{ gap: 1.5, alignItems: 'center' }}>
        <Skeleton variant="circular" width={48} height={48} />
        <Box sx={{ flex: 1 }}>
          <Skeleton width="60%" />
          <Skeleton width="90%" />
        </Box>
      </Stack>
    ))}
  </Stack>
)
