/*
 * Sends the task requests to the server and offers the reads as query hooks. Each reply goes
 * through accepted or deleted together with a message for failure, and most functions then pick
 * the one field their caller needs. The hooks join these functions with the keys from
 * taskQueryKeys, so the cached results are found again by those same keys.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type { TaskDraft, TaskFilter, TaskStep } from '@/contract/tasks'
import { taskQueryKeys } from './taskKeys'

export const taskService = {
  list: async (id: string, query: TaskFilter) =>
    accepted(await call('GET /teams/:id/tasks', { params: { id }, query }), 'Failed to fetch tasks')
      .tasks,
  get: async (id: string) =>
    accepted(await call('GET /tasks/:id', { params: { id } }), 'Failed to load tasks').task,
  create: async (body: TaskDraft) =>
    accepted(await call('POST /tasks', { body }), 'Failed to create task').task,
  step: async (id: string, body: TaskStep) =>
    accepted(
      await call('PUT /tasks/:id/status', { params: { id }, body }),
      'Failed to update task status',
    ).task,
  // Returns the accepted reply whole, unlike step, which picks the task out of it.
  reassign: async (id: string, assignedToId: string) =>
    accepted(
      await call('PUT /tasks/:id/reassign', { params: { id }, body: { assignedToId } }),
      'Failed to reassign task',
    ),
  events: async (id: string) =>
    accepted(await call('GET /tasks/:id/events', { params: { id } }), 'Failed to load notes')
      .events,
}

/** Comments on a task. */
export const taskNoteService = (id: string) => ({
  // The task id is bound by the enclosing function, so the methods take only what differs from
  // call to call.
  list: async () =>
    accepted(await call('GET /tasks/:id/notes', { params: { id } }), 'Failed to load notes').notes,
  create: async (body: { content: string }) =>
    accepted(await call('POST /tasks/:id/notes', { params: { id }, body }), 'Failed to add note')
      .note,
  update: async (noteId: string, content: string) =>
    accepted(
      await call('PUT /tasks/:id/notes/:noteId', { params: { id, noteId }, body: { content } }),
      'Failed to update note',
    ),
  delete: async (noteId: string) =>
    deleted(
      await call('DELETE /tasks/:id/notes/:noteId', { params: { id, noteId } }),
      'Failed to delete note',
    ),
})

/** The team's tasks, newest first; empty without a team. */
export const useTasks = (teamId = '', filter: TaskFilter = {}) =>
  useQuery({
    queryKey: taskQueryKeys.list(teamId, filter),
    // An empty team id gives an empty list without a request. The filter is part of the key, so
    // each team and filter pair has its own cached list.
    queryFn: () => (teamId ? taskService.list(teamId, filter) : []),
  })

export const useTask = (id: string) =>
  useQuery({ queryKey: taskQueryKeys.detail(id), queryFn: () => taskService.get(id) })

/**
 * list is handed over uncalled. That works because it takes the id from its closure and needs
 * neither this nor an argument.
 */
export const useTaskNotes = (id: string) =>
  useQuery({ queryKey: taskQueryKeys.notes(id), queryFn: taskNoteService(id).list })

export const useTaskEvents = (id: string) =>
  useQuery({ queryKey: taskQueryKeys.events(id), queryFn: () => taskService.events(id) })
