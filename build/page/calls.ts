import { Call } from './jsx-runtime'

const self = Symbol('this')
const event = Symbol('event')
type Argument = string | number | boolean | null | undefined | typeof self | typeof event

/**
 * Event calls of a page, checked against the unit that answers them:
 *
 *     const on = calls<TransferOwnOps>()
 *     <input type="text" data-on-input={on((app, self) => app.amountTyped(self))} />
 */
export function calls<Ops extends object>(
  namespace = 'morvane.app',
): (call: (app: Ops, self: never, event: never) => unknown) => Call {
  return (call) => record(namespace, call as Recorded)
}

/** The same for operations that every page has: `onPage((page) => page.toggleModal('terms'))`. */
export const onPage = (call: (page: PageGlobals, self: never, event: never) => unknown): Call =>
  record('', call as Recorded)

type Recorded = (root: object, self: symbol, event: symbol) => unknown
function record(root: string, call: Recorded): Call {
  let text = ''
  const slot = (path: string): object =>
    new Proxy(() => {}, {
      get: (_target, name) => slot(path ? `${path}.${String(name)}` : String(name)),
      apply: (_target, _this, args: Argument[]) => {
        text = `${path}(${args.map(literal).join(',')})`
      },
    })
  call(slot(root), self, event)
  if (!text) throw new Error(`No call in ${call.toString()}`)
  return new Call(text)
}

function literal(argument: Argument): string {
  if (argument === self) return 'this'
  if (argument === event) return 'event'
  if (typeof argument === 'string') return `'${argument.replace(/[\\']/g, '\\$&')}'`
  return String(argument)
}
