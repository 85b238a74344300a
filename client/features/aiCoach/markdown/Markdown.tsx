/*
 * Renders an answer as React elements, with its links filtered, its images left out and its tables
 * in a frame that scrolls. The text first gets its non-breaking spaces and then goes through
 * `ReactMarkdown`, which shows HTML in the answer as plain text. Styling hangs on the outer box:
 * the shared rules in `text` read three CSS variables, which depend on whether the message has a
 * light or a dark background.
 */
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
  // `safeAddress` turns a forbidden address into an empty one. Such a link then keeps its words
  // but is no longer a link.
  a: ({ href, children }) =>
    href ? (
      <a href={href} target="_blank" rel="noopener noreferrer">
        {children}
      </a>
    ) : (
      children
    ),
  // Two nested frames are needed: the inner one scrolls, while the outer one stays in place and
  // carries the marks and the arrows.
  table: ({ children }) => (
    <div className="table">
      <div ref={markHiddenColumns}>
        <table>{children}</table>
      </div>
    </div>
  ),
}

/**
 * Wide tables scroll sideways on phones. Phones show no scroll bar, so the frame is marked with the
 * sides on which columns are hidden.
 */
function markHiddenColumns(scroller: HTMLDivElement) {
  const mark = () => {
    // One pixel of tolerance, because offsets can be fractional. With a table of 600 px in a frame
    // of 358 px, `after` is true at offset 0 (358 < 599) and false at the end, offset 242 (600 <
    // 599 fails).
    const { scrollLeft, clientWidth, scrollWidth } = scroller
    const { dataset } = scroller.parentElement!
    dataset.before = String(scrollLeft > 1)
    dataset.after = String(scrollLeft + clientWidth < scrollWidth - 1)
  }
  // Watches the frame for changes of the screen and the table for changes of its content. An
  // observer also reports once when it starts, which sets the marks before anyone scrolls.
  const observer = new ResizeObserver(mark)
  observer.observe(scroller)
  observer.observe(scroller.firstElementChild!)
  scroller.addEventListener('scroll', mark, { passive: true })
  // React calls this function when the element is removed. The scroll listener needs no such step,
  // since it belongs to the element itself.
  return () => observer.disconnect()
}

/** Not rendered: an image would be requested from any server that the text names (tracking). */
const left = ['img']

/**
 * `withUnits` keeps "2.1 bar" on one line but leaves "5 sets" alone, because the "s" there is
 * followed by another letter.
 */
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

/**
 * This object and `onDark` must define the same variables, since the rules in `text` have no
 * fallback for them.
 */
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

/**
 * Has to stand before `text`, as does `arrow`: both are spread into it while the module loads.
 */
const code = {
  fontFamily: 'ui-monospace, Menlo, Consolas, monospace',
  fontSize: '0.8125rem',
  bgcolor: 'var(--ground)',
  borderRadius: 0.5,
}

/** An arrow on a side where the table goes on. */
const arrow = {
  position: 'absolute',
  top: 'calc(50% - 20px)',
  color: 'var(--navy-800)',
  fontSize: 40,
  fontWeight: 700,
  lineHeight: '40px',
  pointerEvents: 'none',
}

/**
 * The mask fades out the side on which a table goes on. Without a mark, `--before` and `--after`
 * count as 0px and nothing fades; with one, the outer 40px fade and the arrow is drawn there. The
 * arrow belongs to the outer frame, so the mask doesn't affect it. Tables with four or more
 * columns get smaller type on phones, and from five columns on also narrower cells.
 */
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
  '& .table': { position: 'relative', my: '0.5em' },
  '& .table > div': {
    overflowX: 'auto',
    maskImage:
      'linear-gradient(to right, transparent, #000 var(--before, 0px), #000 calc(100% - var(--after, 0px)), transparent)',
  },
  '& .table[data-before=true]': {
    '--before': '40px',
    '&::before': { ...arrow, content: '"‹"', left: 0 },
  },
  '& .table[data-after=true]': {
    '--after': '40px',
    '&::after': { ...arrow, content: '"›"', right: 0 },
  },
  '& table': { width: '100%', borderCollapse: 'collapse', fontVariantNumeric: 'tabular-nums' },
  '& :is(th, td)': {
    border: '1px solid var(--rule)',
    px: { xs: 0.5, sm: 1 },
    py: 0.5,
    textAlign: 'left',
    overflowWrap: 'normal',
  },
  '& th': { fontWeight: 600, bgcolor: 'var(--ground)', hyphens: 'auto' },
  '& table:has(th:nth-of-type(4))': { fontSize: { xs: '0.75rem', sm: 'inherit' } },
  '& table:has(th:nth-of-type(5)) :is(th, td)': { px: { xs: '2px', sm: 1 } },
}
