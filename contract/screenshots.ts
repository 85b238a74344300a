/** One row of a timing screen. */
export type ScreenshotLap = {
  lap: number
  /** As it was read, like "1:45.210"; one that was hard to read is for the rider to mend. */
  lap_time: string
  /** What else stands in the row, by the names of the columns. */
  extra_columns?: Record<string, string>
}

export type ScreenshotSessionData = {
  /** In the order they were ridden. */
  laps: ScreenshotLap[]
  total_laps: number
  /** Numbers that are missing between those that were read. */
  missing_laps: number[]
  best_lap: Pick<ScreenshotLap, 'lap' | 'lap_time'>
  notes?: string
}

export type ScreenshotParseResult = {
  /** All that stands in the picture. */
  ocr_text?: string
  /** Missing when there are no laps in it. */
  session_data?: ScreenshotSessionData
}

export type ScreenshotsApi = {
  /** `image` holds the file's bytes in Base64. */
  'POST /sessions/parse-screenshot': {
    body: { image: string; context?: string }
    reply: ScreenshotParseResult
  }
}
