/*
 * Mounts two routes in a memory router and checks that a tab picked through `useTab` survives
 * leaving the screen and coming back.
 */
import { MemoryRouter, Route, Routes, useNavigate } from 'react-router'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { useTab } from './useTab'

function Track() {
  const navigate = useNavigate()
  const [tab, open] = useTab<string>('info')
  return (
    <>
      <p>Shows {tab}</p>
      <button onClick={() => open('sessions')}>Sessions</button>
      <button onClick={() => void navigate('/session')}>Open</button>
    </>
  )
}

function Session() {
  const navigate = useNavigate()
  return <button onClick={() => void navigate(-1)}>Back</button>
}

test('the back button restores the open tab', async () => {
  // There is state but no `tab` in it, so the hook falls back to 'info'.
  const entry = { pathname: '/', state: { returnTo: '/events' } }
  const page = await render(
    <MemoryRouter initialEntries={[entry]}>
      <Routes>
        <Route path="/" element={<Track />} />
        <Route path="/session" element={<Session />} />
      </Routes>
    </MemoryRouter>,
  )
  await expect.element(page.getByText('Shows info')).toBeVisible()
  await page.getByText('Sessions').click()
  // This pushes a second entry and unmounts `Track`, so the tab can only come back from the first
  // entry's location state.
  await page.getByText('Open').click()
  await page.getByText('Back').click()
  await expect.element(page.getByText('Shows sessions')).toBeVisible()
})
