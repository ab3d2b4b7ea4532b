import './contract'

Object.assign(globalThis, { gCustomMessage: '', gisFavSet: false } satisfies Partial<typeof globalThis>)
