/*
 * Keeps tasks and their history in SQLite. Tasks are read only within the user's own team, and
 * `toTask` turns the rows into tasks. A status change or a new assignee follows one path: read the
 * task, check the rules, update the row and record an event with `tell`. `step` and `reassign`
 * open a transaction for this, while `handOver` opens none and runs inside that of the member
 * store.
 */
import type { Database } from 'better-sqlite3'
import {
  isOpenTask,
  type Task,
  type TaskDraft,
  type TaskEvent,
  type TaskFilter,
  type TaskStep,
} from '@/contract/tasks'
import type { UserSummary } from '@/contract/users'
import { transaction } from '../lib/database'
import { LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { inOwnTeam, isManager, type Membership, type Memberships } from '../teams/membership'
import { personIn } from '../teams/person'
import { taskDraft } from './taskFields'
import { objectionTo, stampsOf } from './taskSteps'
import { texts } from './texts'

/**
 * `-?` makes optional members required, because a column without a value arrives as null and is
 * not absent.
 */
type Row = { [Name in keyof Task]-?: string | null }
type EventRow = { [Name in keyof TaskEvent]: string }
type EventDraft = Pick<TaskEvent, 'type' | 'metadata'>

/**
 * `assignedToId` is left out since the whole person is selected as `assignedTo` instead.
 */
const columns = `id, ${taskDraft.keyof().exclude(['assignedToId']).options.join()}, status, createdAt,
  completedAt, rejectedAt, rejectionReason, cancelledAt, cancellationReason,
  ${personIn('assignedToId')} AS assignedTo, ${personIn('createdById')} AS createdBy`
const mine = `SELECT ${columns} FROM task WHERE ${inOwnTeam}`

/**
 * Drops null columns, so a task that was never rejected has no `rejectedAt` at all. The two people
 * arrive as JSON text and are parsed apart from the rest.
 */
function toTask({ assignedTo, createdBy, ...row }: Row) {
  const known = Object.entries(row).filter(([, value]) => value !== null)
  const people = { assignedTo: JSON.parse(assignedTo!), createdBy: JSON.parse(createdBy!) }
  return { ...Object.fromEntries(known), ...people } as Task // the columns have the names of its members
}

export type TaskStore = ReturnType<typeof taskStore>

export function taskStore(database: Database, clock: () => Date, memberships: Memberships) {
  const tasks = table(database, 'task', taskDraft.keyof().options)
  const events = table(database, 'taskEvent', ['type', 'metadata'])
  const now = () => clock().toISOString()

  /** A task of another team is answered with 404. */
  function get(userId: string, id: string) {
    // The team condition is part of the query, so a foreign task and an id that does not exist get
    // the same answer.
    const row = database.prepare<object, Row>(`${mine} AND id = @id`).get({ userId, id })
    if (!row) throw new Refusal(404, sharedTexts.notInTeam)
    return toTask(row)
  }

  const tell = (taskId: string, actorId: string, event: EventDraft) =>
    events.insert(event, { taskId, actorId, createdAt: now() })

  function hand(task: Task, assignee: Pick<UserSummary, 'id' | 'name'>, actorId: string) {
    tasks.update(task.id, { assignedToId: assignee.id })
    // `task` was read before the update and still names the old assignee.
    const metadata = { oldAssignee: task.assignedTo.name, newAssignee: assignee.name }
    tell(task.id, actorId, { type: 'REASSIGNMENT', metadata })
  }

  /** Refuses users to whom no task of this team can be assigned. */
  function assignable(teamId: string, id: string) {
    // Somebody without a membership gives undefined here, which differs from the team id, so he is
    // refused like a member of another team.
    if (memberships.of(id)?.teamId !== teamId) throw new Refusal(400, texts.assigneeInactive)
    return database
      .prepare<[string], UserSummary>('SELECT id, name FROM user WHERE id = ?')
      .get(id)!
  }

  // A filter that is null switches its own condition off: with only `status` given, the conditions
  // for priority and assignee hold for each row. `pluck` returns bare ids instead of row objects.
  const idsOf = database
    .prepare<object, string>(
      `SELECT id FROM task
       WHERE ${inOwnTeam} AND (@status IS NULL OR status = @status)
         AND (@priority IS NULL OR priority = @priority)
         AND (@assignedToId IS NULL OR assignedToId = @assignedToId)
       ORDER BY createdAt DESC, id`,
    )
    .pluck()
  // `json_each` lets one prepared statement take a varying number of ids as a single parameter.
  // The order is repeated because `IN` does not keep that of the ids, and `id` settles ties
  // between equal creation times.
  const rowsOf = database.prepare<object, Row>(
    `${mine} AND id IN (SELECT value FROM json_each(@ids)) ORDER BY createdAt DESC, id`,
  )

  function list(userId: string, { status, priority, assignedToId }: TaskFilter = {}) {
    const ids = idsOf.all({
      userId,
      status: status ?? null,
      priority: priority ?? null,
      assignedToId: assignedToId ?? null,
    })
    // The ids are read at once, the rows only for those that `LongList` passes to this function.
    return new LongList(ids, (some) =>
      rowsOf.all({ userId, ids: JSON.stringify(some) }).map(toTask),
    )
  }

  return {
    get,
    list,

    add({ userId, teamId }: Membership, draft: TaskDraft) {
      // Called for its refusal, before anything is inserted.
      assignable(teamId, draft.assignedToId)
      const ours = { teamId, createdById: userId, status: 'PENDING', createdAt: now() }
      return get(userId, tasks.insert(draft, ours))
    },

    /** In a transaction: if two users take the same step, the second is refused. */
    step: (userId: string, id: string, { status, ...reasons }: TaskStep) =>
      transaction(database, () => {
        // Read inside the transaction: of two users who acknowledge a task, the second finds
        // ACKNOWLEDGED as `from` and gets a 409.
        const task = get(userId, id)
        const objection = objectionTo({
          from: task.status,
          to: status,
          is: {
            assignee: task.assignedTo.id === userId,
            creator: task.createdBy.id === userId,
            manager: isManager(memberships.of(userId)!),
          },
        })
        if (objection) throw new Refusal(409, objection)
        const reason = reasons.rejectionReason ?? reasons.cancellationReason ?? null
        // All stamps are written at each step, so those of the previous status become null. An
        // earlier reason then remains only in the events.
        tasks.update(id, {}, { status, ...stampsOf(status, now(), reason) })
        // Spreading null adds nothing, so an event without a reason has no `reason` member.
        const metadata = { newValue: status, ...(reason && { reason }) }
        tell(id, userId, { type: 'STATUS_CHANGE', metadata })
        return get(userId, id)
      }),

    reassign: (userId: string, id: string, assigneeId: string) =>
      transaction(database, () => {
        const task = get(userId, id)
        // Being the assignee gives no right to pass the task on; that takes its creator or a
        // manager.
        if (task.createdBy.id !== userId && !isManager(memberships.of(userId)!))
          throw new Refusal(403, texts.onlyLeadersReassign)
        // Without this check `hand` would record a reassignment from a person to himself.
        if (task.assignedTo.id === assigneeId) throw new Refusal(409, texts.alreadyAssigned)
        hand(task, assignable(task.teamId, assigneeId), userId)
      }),

    /** Reassigns all open tasks of a member. */
    handOver(teamId: string, { from, to }: { from: string; to: string }) {
      // Checked once before the loop, so an heir outside the team is refused even when there is
      // nothing to hand over.
      const heir = assignable(teamId, to)
      // The list is read as `to`, whose team is known to be the right one. `hand` changes the
      // column that the list was filtered by, but the ids were collected beforehand, so no task is
      // skipped. Closed tasks keep their assignee.
      for (const task of list(to, { assignedToId: from }))
        if (isOpenTask(task)) hand(task, heir, to)
    },

    events(userId: string, id: string) {
      // The query below filters by the task id alone, so this call is what keeps out other teams.
      get(userId, id)
      // `rowid` settles the order of events with the same timestamp.
      return database
        .prepare<[string], EventRow>(
          `SELECT id, type, metadata, createdAt, ${personIn('actorId')} AS actor
           FROM taskEvent WHERE taskId = ? ORDER BY createdAt, rowid`,
        )
        .all(id)
        .map(
          ({ metadata, actor, ...event }) =>
            // written by `tell`
            ({ ...event, metadata: JSON.parse(metadata), actor: JSON.parse(actor) }) as TaskEvent,
        )
    },
  }
}
