import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { newId } from '@/client/api/newId'
import { complain } from '@/client/api/log'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { parseUploadedTimingFile } from '../import/parseTimingFile'
import { type ImportedSession, messageOf } from '../import/timingFile'
import { ownSessions } from './ridersInFile'

/** The sessions of a file that contains several, without those saved already. */
export type Detected = {
  sessions: ImportedSession[]
  /** Numbers of the selected sessions. Files of organisers also contain those of other riders. */
  wanted: number[]
  /** The number of sessions in the file, and how many have been saved. */
  total: number
  stored: number
  id: string
}

type Options = {
  /** Called before another file is parsed. */
  onStart: () => void
  /** Called if the file contains only one session. */
  onSession: (session: ImportedSession) => void
}

/**
 * Parses the file of a timing system. A single session goes into the form, several are kept in
 * `detected`.
 */
export function useTimingFile({ onStart, onSession }: Options) {
  const { t } = useTranslation('sessions')
  const [parser, setParser] = useState('auto')
  const [fileName, setFileName] = useState('')
  const [isReading, setIsReading] = useState(false)
  const [error, setError] = useState('')
  const [leftOut, setLeftOut] = useState<string[]>()
  const [detected, setDetected] = useState<Detected>()
  const name = useAppSelector(selectUser)?.name ?? ''

  const unreadable = (reason: string) =>
    t('form.csv.errorFailedParse', 'Failed to parse CSV: {{error}}', { error: reason })

  function fail(text: string) {
    setError(text)
    setFileName('')
  }

  async function take(file: File) {
    const reading = await parseUploadedTimingFile(file, parser === 'auto' ? undefined : parser)
    const { success, sessions, errors, warnings } = reading
    setLeftOut(reading.leftOut)
    if (!success) return fail(errors.join('\n') || unreadable('Unknown error'))
    const [first] = sessions
    if (!first) return fail(t('form.csv.errorNoValidLaps', 'No valid laps were found in the file.'))
    if (warnings.length) console.warn('Parse warnings:', warnings)
    if (sessions.length === 1) onSession(first)
    else
      setDetected({
        sessions,
        wanted: ownSessions(sessions, name),
        total: sessions.length,
        stored: 0,
        id: newId(),
      })
  }

  async function read(file: File) {
    onStart()
    forget()
    setFileName(file.name)
    setIsReading(true)
    try {
      await take(file)
    } catch (failure) {
      complain('Parse error:', failure)
      fail(unreadable(messageOf(failure)))
    } finally {
      setIsReading(false)
    }
  }

  function forget() {
    setDetected(undefined)
    setLeftOut(undefined)
    setFileName('')
    setError('')
  }

  return {
    parser,
    setParser,
    fileName,
    isReading,
    error,
    leftOut,
    detected,
    setDetected,
    read,
    forget,
  }
}

export type TimingFileReading = ReturnType<typeof useTimingFile>
