import { driver, type DriveStep } from 'driver.js'
import { caption } from '../texts'

/** Leads through a page: each step lights up one element and says a few words beside it. */
export interface TourStep {
  readonly element: string
  readonly text: string
  readonly side: 'top' | 'right' | 'bottom' | 'left'
}
interface TourWords {
  readonly next: string
  readonly previous: string
  readonly done: string
}

export function startTour(steps: readonly TourStep[], { next, previous, done }: TourWords): void {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches
  driver({
    steps: steps.map(({ element, text, side }): DriveStep => ({
      element: `#${element}`,
      popover: { description: text, side, align: 'center' },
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
  }).drive()
}
