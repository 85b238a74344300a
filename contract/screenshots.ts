/** One row of a timing screen. */
export type ScreenshotLap = {
  lap: number
  /** As it was read, like "1:45.210"; one that was hard to read is for the rider to mend. */
  lap_time: string
  /** It may have been misread: the rider compares it with the picture. */
  is_uncertain?: boolean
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
  /** Whose laps these are, as the picture names him, where it shows those of several. */
  rider?: string
  /** Rows with a lap time that were not taken, as they stand in the picture. */
  left_out?: string[]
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
