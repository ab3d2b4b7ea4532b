import { driver, type DriveStep } from 'driver.js'
import { caption } from '../texts'

/** Leads through a page: each step lights up one element and says a few words beside it. */
export interface TourStep {
  readonly element: string
  readonly name: string
  readonly text: string
  readonly side: 'top' | 'right' | 'bottom' | 'left'
}
interface TourWords {
  readonly next: string
  readonly previous: string
  readonly done: string
}

/** `mayStay` is asked at each change of the page: the tour gives way to what opens above it. */
export function startTour(
  steps: readonly TourStep[],
  { next, previous, done }: TourWords,
  mayStay: () => boolean,
): void {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches
  const watch = new MutationObserver(() => mayStay() || tour.destroy())
  const tour = driver({
    steps: steps.map(({ element, name, text, side }): DriveStep => ({
      element: `#${element}`,
      popover: { title: name, description: text, side, align: 'center' },
    })),
    animate: !isStill,
    smoothScroll: false,
    showProgress: false,
    disableActiveInteraction: true,
    stagePadding: 4,
    stageRadius: 8,
    popoverClass: 'tour',
    nextBtnText: next,
    prevBtnText: previous,
    doneBtnText: done,
    closeBtnLabel: caption('LIT_UI_CLOSE'),
    onDestroyed: () => watch.disconnect(),
  })
  tour.drive()
  watch.observe(document.body, { subtree: true, childList: true, attributeFilter: ['class', 'open'] })
}
