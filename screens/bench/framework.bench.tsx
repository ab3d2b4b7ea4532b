/*
 * Lists the benches that have pages of their own, with a button for each that launches its screen.
 */
import { onPage } from '#page'
import { section } from './section'
import { Try } from './try'

/**
 * Label first, then the screen name given to launchScreen, which must equal the page's own screen.
 */
const benches = [
  ['Lists of values', 'UIUX_ListsBench'],
  ['ISO 8583', 'UIUX_IsoBench'],
  ['Workflow', 'UIUX_WorkflowBench'],
  ['Unsent requests', 'UIUX_OfflineBench'],
  ['Saved templates', 'UIUX_TemplatesBench'],
] as const

export default section({
  title: 'What the framework offers to screens',
  view: () => (
    <>
      {benches.map(([label, screen]) => (
        <Try label={label} call={onPage((page) => page.morvane.util.launchScreen(screen))} />
      ))}
    </>
  ),
})
