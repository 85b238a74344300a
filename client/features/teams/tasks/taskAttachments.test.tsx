/*
 * Follows an attachment through the running app: a new user and team, a task, an upload through
 * the service, then a click on the download button of the task page.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { teamService } from '@/client/state/teamService'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'
import { taskService } from '../taskService'
import { taskAttachmentService } from './taskAttachmentService'

test('the file of a task is saved under its name, also by a browser that fetches it late', async () => {
  const { id: userId } = await signUp()
  const { id: teamId } = await teamService.createTeam({ name: 'Night Shift' })
  const job = { teamId, title: 'Fuel', priority: 'LOW' as const, assignedToId: userId }
  const { id } = await taskService.create(job)
  const file = new File(['20 litres, 98 octane'], 'fuel.txt', { type: 'text/plain' })
  const files = taskAttachmentService(id)
  const onPercent = vi.fn()
  await files.upload(file, onPercent)
  expect(onPercent).toHaveBeenLastCalledWith(100)

  const saved: HTMLAnchorElement[] = []
  // Stands in for the browser's own download and records the link instead. It must be a
  // `function`, as an arrow function would have no `this` to hold the clicked anchor.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    saved.push(this)
  })
  await openApp(`/tasks/${id}`)
  await page.getByRole('button', { name: 'Download' }).click()
  // The file is fetched before the link is clicked, so the test polls until the link turns up.
  await expect.poll(() => saved.map(({ download }) => download)).toEqual(['fuel.txt'])
  expect(await (await fetch(saved[0]!.href)).text()).toBe('20 litres, 98 octane')
  // An unknown id rejects with "Attachment not found", not with the general text that `download`
  // passes along.
  await expect(files.download('gone')).rejects.toThrow('Attachment not found')
})
