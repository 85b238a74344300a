import { Link } from '@mui/material'

/** An address that somebody typed: a link if it leads to the web, else only its text. */
export const WebAddress = ({ url }: { url: string }) =>
  /^https?:\/\//i.test(url) ? (
    <Link href={url} target="_blank" rel="noopener noreferrer" sx={link}>
      {url}
    </Link>
  ) : (
    url
  )

/** Room for a glove that takes none on the page. */
const link = { display: 'inline-block', py: 1.5, my: -1.5, overflowWrap: 'anywhere' }
