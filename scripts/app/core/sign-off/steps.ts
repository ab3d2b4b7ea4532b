import { Alone } from './alone'

/** The steps of a sign-off. One that breaks off lets the next one through, and the customer is told. */
export class Steps extends Alone {
  constructor(readonly brokenOff: () => unknown = () => morvane.util.displayMessage('BA_GENERIC_ERROR')) {
    super()
  }

  override run<Result>(step: () => Promise<Result>): Promise<Result | undefined> {
    return super.run(async () => {
      try {
        return await step()
      } catch (failure) {
        console.error('Sign-off failed:', failure)
        await this.brokenOff()
        return undefined
      }
    })
  }
}
