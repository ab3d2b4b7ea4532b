import type { JSHandle, Page } from 'playwright-core'

/**
 * What machines are compared by: a list of 1,000 elements in a frame, with a style of its own. None of it is the app's,
 * so that a heavy page earns itself no allowance. Answers what inserts it and lays it out, between two time stamps.
 */
export const fixedList = (page: Page): Promise<JSHandle<() => void>> =>
  page.evaluateHandle(() => {
    const frame = document.createElement('iframe')
    frame.style.cssText = 'position: fixed; top: 0; width: 600px; height: 800px; visibility: hidden'
    document.body.append(frame)
    const { contentDocument, contentWindow } = frame
    const sheet = new (contentWindow as unknown as typeof globalThis).CSSStyleSheet()
    sheet.replaceSync(`
      li { display: flex; gap: 8px; padding: 8px 12px; border-bottom: 1px solid #ccc; font: 16px/1.4 sans-serif }
      b { flex: 1 } span { color: #555 } small { border-radius: 4px; background: #eee; padding: 2px 4px }`)
    contentDocument!.adoptedStyleSheets = [sheet]
    const rows = Array.from(
      { length: 250 },
      (_, at) => `<li><b>Entry number ${at}</b><span>Some words about it</span><small>${at * 37} rupees</small></li>`,
    )
    return () => {
      console.timeStamp('from')
      contentDocument!.body.innerHTML = rows.join('')
      contentDocument!.body.getBoundingClientRect()
      console.timeStamp('to')
      contentDocument!.body.replaceChildren()
    }
  })
