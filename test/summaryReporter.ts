import type { FullConfig, Reporter, Suite } from '@playwright/test/reporter'

/** A Playwright reporter whose last line is a summary: "12 passed, 0 failed, 0 skipped". */
export default class SummaryReporter implements Reporter {
  private suite?: Suite

  onBegin(_config: FullConfig, suite: Suite) {
    this.suite = suite
  }

  onEnd() {
    const ends = this.suite?.allTests().map((journey) => journey.outcome()) ?? []
    const failed = ends.filter((end) => end === 'unexpected').length
    const skipped = ends.filter((end) => end === 'skipped').length
    console.log(`${ends.length - failed - skipped} passed, ${failed} failed, ${skipped} skipped`)
  }
}
