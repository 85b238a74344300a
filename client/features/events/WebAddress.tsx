import { Link } from '@mui/material'

/** Renders a URL typed by a user. Only http and https become links; anything else stays text. */
export const WebAddress = ({ url }: { url: string }) =>
  /^https?:\/\//i.test(url) ? (
    <Link href={url} target="_blank" rel="noopener noreferrer" sx={link}>
      {url}
    </Link>
  ) : (
    url
  )

/** A large touch target that takes no extra space on the page. */
const link = { display: 'inline-block', py: 1.5, my: -1.5, overflowWrap: 'anywhere' }
