import { caption } from '../texts'

export function initTags(definitionId: string, elementId: string): void {
  const field = document.getElementById(elementId) as HTMLInputElement
  const definition = morvane.data.scrmetadata.elmsmap[definitionId]
  const hint = definition ? (definition.placeholder ?? '') : caption('LIT_UI_ADD_TAG')
  import('../later/tags').then(
    ({ startTags }) => startTags(field, hint),
    (failure: unknown) => console.error(`Field ${elementId} stays plain:`, failure),
  )
}
