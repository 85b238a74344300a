import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { newId } from '@/client/api/newId'
import { complain } from '@/client/api/log'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { parseUploadedTimingFile } from '../import/parseTimingFile'
import { type ImportedSession, messageOf } from '../import/timingFile'
import { ownSessions } from './ridersInFile'

/** The rides of a file that held several, as far as they are not stored yet. */
export type Detected = {
  sessions: ImportedSession[]
  /** The numbers of those that become sessions: files of organisers have other people's rides, too. */
  wanted: number[]
  /** How many the file had, and how many are stored by now. */
  total: number
  stored: number
  id: string
}

type Options = {
  /** Another file is about to be read. */
  onStart: () => void
  /** The file holds this one ride. */
  onSession: (session: ImportedSession) => void
}

/** Reads the file of a timing system. One ride goes into the form, several are kept in `detected`. */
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
