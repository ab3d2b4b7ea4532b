import type { Stage } from '../../scripts/morvane/rest/workflow/stages'
import type { InterfaceSource } from '../../scripts/morvane/screen-data/definition'
import { same, type Text } from './text'

/** I information, E error, P prompt, W warning, C confirmation, S success. */
type MessageType = 'I' | 'E' | 'P' | 'W' | 'C' | 'S'
export type MessageSource = Text & { readonly type: MessageType }

/** A message whose whole text comes from whoever shows it. */
export const carrier = (type: MessageType): MessageSource => ({ type, ...same('<#>') })

/** What a feature adds to the project files. One file a feature; the build gathers them. */
export interface FeatureSource {
  /** Message code to its text; "<#>" marks the place of an argument. */
  readonly messages?: Readonly<Record<string, MessageSource>>
  /** Literal code (`LIT_…`) to its text: captions that scripts put into the page. */
  readonly literals?: Readonly<Record<string, Text>>
  /** Interfaces with more to say than their name: session, database, fields. */
  readonly interfaces?: Readonly<Record<string, InterfaceSource>>
  /** Lists of values by their id. */
  readonly lovs?: Readonly<Record<string, object>>
  /** The stages of each workflow, by its id. */
  readonly workflows?: Readonly<Record<string, readonly Stage[]>>
  /** Served by `npm start` alone, never part of a build. */
  readonly development?: boolean
  /** Files of the data folder, by name without extension. */
  readonly datafiles?: Readonly<Record<string, unknown>>
}
export const feature = (source: FeatureSource): FeatureSource => source
