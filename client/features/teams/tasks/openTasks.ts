import type { Task } from '@/contract/tasks'

const closed: Task['status'][] = ['COMPLETED', 'REJECTED', 'CANCELLED']

/** Whether there is still something to do. */
export const isOpen = ({ status }: Pick<Task, 'status'>) => !closed.includes(status)
