import type { Interface } from './bank'
/** Every file of the folder `interfaces` gives a table of its own; the build gathers them. */
export declare const tables: readonly Readonly<Record<string, Interface>>[]
