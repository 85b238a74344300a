/*
 * Narrows a task list to the tasks that pass the tab, the priority and the status together.
 */
import type { Task } from '@/contract/tasks'

export const taskTabs = [
  'all',
  'assignedToMe',
  'createdByMe',
  'completed',
  'rejected',
  'cancelled',
] as const
export type TaskTab = (typeof taskTabs)[number]

type Choice = { tab: TaskTab; userId: string; priority: string; status: string }

/** Applies the tab and both filters; an empty filter matches all tasks. */
export function chosen(tasks: Task[], { tab, userId, priority, status }: Choice) {
  const fits = (task: Task) => {
    if (tab === 'all') return true
    if (tab === 'assignedToMe') return task.assignedTo.id === userId
    if (tab === 'createdByMe') return task.createdBy.id === userId
    // The remaining tabs are statuses in lower case, so 'completed' matches 'COMPLETED'. A new tab
    // that is not a status needs its own branch above.
    return task.status === tab.toUpperCase()
  }
  return tasks.filter(
    (task) =>
      fits(task) &&
      (!priority || task.priority === priority) &&
      (!status || task.status === status),
  )
}
