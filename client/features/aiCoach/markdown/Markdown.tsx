import { Box } from '@mui/material'
import ReactMarkdown, { type Components } from 'react-markdown'
import remarkGfm from 'remark-gfm'

type Props = { children: string; isOwnMessage?: boolean }

/**
 * Answers contain text from users and from a text model, so only web and mail links are allowed.
 */
const safeAddress = (address: string) => (/^(https?:|mailto:)/i.test(address) ? address : '')

/** Puts a non-breaking space between a number and its unit. */
const withUnits = (answer: string) =>
  answer.replace(/(?<=\d) (?=(?:s|km|mi|bar|psi|%|°[CF])(?![\p{L}\d]))/gu, '\u00a0')

const components: Components = {
  a: ({ href, children }) =>
    href ? (
      <a href={href} target="_blank" rel="noopener noreferrer">
        {children}
      </a>
    ) : (
      children
    ),
  // tables scroll sideways on phones
  table: ({ children }) => (
    <div className="table">
      <table>{children}</table>
    </div>
  ),
}

/** Not rendered: an image would be requested from any server that the text names (tracking). */
const left = ['img']

export default function Markdown({ children, isOwnMessage = false }: Props) {
  return (
    <Box sx={[text, isOwnMessage ? onDark : onLight]}>
      <ReactMarkdown
        remarkPlugins={[remarkGfm]}
        urlTransform={safeAddress}
        disallowedElements={left}
        components={components}
      >
        {withUnits(children)}
      </ReactMarkdown>
    </Box>
  )
}

const onLight = {
  '--ground': 'rgba(20,38,79,.06)',
  '--rule': 'rgba(20,38,79,.18)',
  '--link': 'var(--blue-700)',
}
const onDark = {
  '--ground': 'rgba(255,255,255,.14)',
  '--rule': 'rgba(255,255,255,.4)',
  '--link': '#fff',
}

const code = {
  fontFamily: 'ui-monospace, Menlo, Consolas, monospace',
  fontSize: '0.8125rem',
  bgcolor: 'var(--ground)',
  borderRadius: 0.5,
}

const text = {
  overflowWrap: 'anywhere',
  '& > :first-of-type': { mt: 0 },
  '& > :last-child': { mb: 0 },
  '& :is(h1, h2, h3, h4, h5, h6)': { fontWeight: 600, lineHeight: 1.35, mt: 1.5, mb: 0.5 },
  '& h1': { fontSize: '1.15rem' },
  '& h2': { fontSize: '1.1rem' },
  '& h3': { fontSize: '1rem' },
  '& :is(h4, h5, h6)': { fontSize: '0.95rem' },
  '& :is(p, ul, ol)': { my: '0.5em' },
  '& :is(ul, ol)': { pl: 2.5 },
  '& li > p': { m: 0 },
  '& :not(pre) > code': { ...code, px: 0.5 },
  '& pre': { ...code, p: 1, overflowX: 'auto' },
  '& a': { color: 'var(--link)', textDecoration: 'underline' },
  '& blockquote': { m: 0, pl: 1.5, borderLeft: '3px solid var(--rule)', fontStyle: 'italic' },
  '& hr': { border: 0, borderTop: '1px solid var(--rule)' },
  '& .table': { overflowX: 'auto', my: '0.5em' },
  '& table': { width: '100%', borderCollapse: 'collapse', fontVariantNumeric: 'tabular-nums' },
  '& :is(th, td)': {
    border: '1px solid var(--rule)',
    px: 1,
    py: 0.5,
    textAlign: 'left',
    overflowWrap: 'normal',
  },
  '& th': { fontWeight: 600, bgcolor: 'var(--ground)' },
}
