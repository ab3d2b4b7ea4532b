import type { CDPSession, JSHandle, Page } from 'playwright-core'
import type { Figure } from './figure'
import { fixedList } from './fixed-list'
import { painted } from './rounds'

const slowdown = 4
/** In milliseconds: who waits longer for an answer to a touch feels it. A slower machine may take as many lists. */
const limit = { time: 200, lists: 5 }

/** A page on a slow phone: tells the longest time that a step keeps it deaf. */
export class SlowPhone {
  static async on(page: Page): Promise<SlowPhone> {
    const longest = await page.evaluateHandle(() => {
      const task = { duration: 0 }
      new PerformanceObserver((list) => {
        for (const { duration } of list.getEntries()) task.duration = Math.max(task.duration, duration)
      }).observe({ type: 'longtask' })
      return task
    })
    return new SlowPhone(page, await page.context().newCDPSession(page), longest, await fixedList(page))
  }
  readonly #lists: number[] = []
  private constructor(
    private readonly page: Page,
    private readonly device: CDPSession,
    private readonly longest: JSHandle<{ duration: number }>,
    private readonly insertList: JSHandle<() => void>,
  ) {}

  async during(step: () => Promise<unknown>): Promise<number> {
    await painted(this.page)
    await this.device.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    this.#lists.push(await this.insertList.evaluate(timeOf))
    await painted(this.page)
    await this.longest.evaluate((task) => void (task.duration = 0))
    await step()
    await painted(this.page)
    await this.device.send('Emulation.setCPUThrottlingRate', { rate: 1 })
    return this.longest.evaluate(({ duration }) => duration)
  }

  /** Of several visits the shortest counts: another program that takes the machine can only add. */
  figure(step: string, times: readonly number[]): Figure {
    const list = Math.min(...this.#lists)
    return {
      what: `Longest task while ${step}`,
      value: Math.min(...times),
      unit: 'ms',
      limit: Math.round(Math.max(limit.time, limit.lists * list)),
      note: `CPU ${slowdown} times slower; the fixed list takes ${Math.round(list)} ms`,
    }
  }
}

/** Runs in the page. */
function timeOf(insert: () => void): number {
  const start = performance.now()
  insert()
  return performance.now() - start
}
