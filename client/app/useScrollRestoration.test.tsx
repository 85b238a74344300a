/*
 * Runs useScrollRestoration in a real browser page, once with a router in memory and once with the
 * browser's own history. The first test uses a list that grows late, the second a page that has
 * its full height from the start. Both scroll, wait a frame so that the hook's scroll listener has
 * stored the position, and only then navigate.
 */
import { useEffect, useState } from 'react'
import {
  BrowserRouter,
  Link,
  MemoryRouter,
  Route,
  Routes,
  useLocation,
  useNavigate,
} from 'react-router'
import { expect, onTestFinished, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { BackButton } from '@/client/ui/screen/BackButton'
import { useScrollRestoration } from './useScrollRestoration'

/** Its rows appear after the first render, like those of a real list. */
function List() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    const timer = setTimeout(() => setHeight(5_000), 50)
    return () => clearTimeout(timer)
  }, [])
  return (
    <div style={{ height }}>
      <Link to="/record">Open</Link>
    </div>
  )
}

/**
 * Laps changes the query but not the path, so the hook treats it as the same screen.
 */
function Record() {
  const navigate = useNavigate()
  return (
    <div style={{ height: 5_000 }}>
      <button onClick={() => void navigate(-1)}>Back</button>
      <Link to="/record?tab=laps">Laps</Link>
    </div>
  )
}

function Screens() {
  const location = useLocation()
  useScrollRestoration(location)
  return (
    <Routes location={location}>
      <Route path="/" element={<List />} />
      <Route path="/record" element={<Record />} />
    </Routes>
  )
}

test('a new screen opens at its top, and going back restores the scroll position', async () => {
  const page = await render(
    <MemoryRouter>
      <Screens />
    </MemoryRouter>,
  )
  // A click from script does not scroll the element into view first, so the position set by the
  // test stays as it is.
  const press = (name: string) => (page.getByText(name).element() as HTMLElement).click()
  // Before its timer has fired the list has no height, and scrolling to 2,000 would end near the
  // top.
  await expect.poll(() => document.body.scrollHeight).toBeGreaterThan(4_000)
  window.scrollTo(0, 2_000)
  await new Promise(requestAnimationFrame) // the scroll event fires with the next frame

  press('Open')
  await expect.element(page.getByText('Back')).toBeInTheDocument()
  expect(window.scrollY).toBe(0)

  window.scrollTo(0, 700)
  press('Laps') // a tab of the same record
  await new Promise(requestAnimationFrame)
  expect(window.scrollY).toBe(700)

  // Twice, because the tab has an entry of its own: the first press leads from /record?tab=laps to
  // /record, the second to the list.
  press('Back')
  await new Promise(requestAnimationFrame)
  press('Back')
  // The list mounts again without height, so the position can be reached only after its timer:
  // hence the polling.
  await expect.poll(() => window.scrollY).toBe(2_000)
})

test('the back button above a record restores the scroll position of the list, too', async () => {
  const address = location.href
  // BrowserRouter changes the address of the test page itself, so it is put back even if the test
  // fails.
  onTestFinished(() => history.replaceState(null, '', address))
  history.replaceState(null, '', '/sessions')
  function Sessions() {
    const here = useLocation()
    useScrollRestoration(here)
    return (
      <div style={{ height: 5_000 }}>
        {here.pathname === '/sessions' ? <Link to="/sessions/42">Open</Link> : <BackButton />}
      </div>
    )
  }
  const page = await render(
    <BrowserRouter>
      <Sessions />
    </BrowserRouter>,
  )
  window.scrollTo(0, 2_000)
  await new Promise(requestAnimationFrame)
  const open = page.getByText('Open').element() as HTMLElement
  open.click()
  await expect.poll(() => window.scrollY).toBe(0)
  const back = page.getByRole('button', { name: 'Back' }).element() as HTMLElement
  back.click()
  await expect.poll(() => window.scrollY).toBe(2_000)
  expect(location.pathname).toBe('/sessions')
})
