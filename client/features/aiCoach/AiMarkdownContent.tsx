import { Typography } from '@mui/material'
import { useMemo } from 'react'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { cleanAnswer } from './cleanAnswer'

type Props = {
  /** The Markdown text as stored. */
  content: string
  /** For the user's own messages, which have a dark background. */
  isOwnMessage?: boolean
}

/**
 * Fallback: plain text while the lazy-loaded Markdown renderer is loading, or if it fails to load.
 */
const Plain = ({ children }: { children: string }) => (
  <Typography component="div" sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
    {children}
  </Typography>
)

const Markdown = lazyComponent(() => import('./markdown/Markdown'), {
  Waiting: Plain,
  Failed: Plain,
})

/** Cleans up and renders a Markdown answer of the coach. */
export function AiMarkdownContent({ content, isOwnMessage = false }: Props) {
  const answer = useMemo(() => cleanAnswer(content), [content])
  if (!answer) return null
  return <Markdown isOwnMessage={isOwnMessage}>{answer}</Markdown>
}
