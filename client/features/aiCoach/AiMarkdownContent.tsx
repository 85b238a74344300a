import { Typography } from '@mui/material'
import { useMemo } from 'react'
import { latePart } from '@/client/ui/loading/latePart'
import { cleanAnswer } from './cleanAnswer'

type Props = {
  /** An answer as it was stored. */
  content: string
  /** It stands in one's own, dark bubble. */
  isOwnMessage?: boolean
}

/** What there is to read while the renderer is on its way, or when it doesn't come. */
const Plain = ({ children }: { children: string }) => (
  <Typography component="div" sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
    {children}
  </Typography>
)

const Markdown = latePart(() => import('./markdown/Markdown'), { Waiting: Plain, Failed: Plain })

/** An answer of the coach, tidied and formatted. */
export function AiMarkdownContent({ content, isOwnMessage = false }: Props) {
  const answer = useMemo(() => cleanAnswer(content), [content])
  if (!answer) return null
  return <Markdown isOwnMessage={isOwnMessage}>{answer}</Markdown>
}
