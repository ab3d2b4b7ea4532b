/*
 * Tries lists of values on one form and in a table of rows, on a page for developers. The state
 * chosen in the form is the bind variable of both branch fields, so it also narrows the list
 * opened from a visit's row. A search button hands itself and its container to openList, while a
 * typed branch in the form goes to the framework for validation. What comes back is placed by the
 * field names in returnfields.
 */
import { calls, field, page, same, screenData } from '#page'
import type { ListsBenchOps } from '../../scripts/app/bench/UIUX_ListsBench'
import { Card, DropList, IconButton, RecordTable, TextField } from '../fragments'
import { BenchFrame } from './bench-frame'

const on = calls<ListsBenchOps>()
const lov = calls<MorvaneLov>('morvane.lov')
const title = 'Lists of values'
/**
 * Shared by both branch fields, which add their own returnfields. Those lists are read side by
 * side: branch comes first and code third in each, so adding a returned column means changing
 * both. A visit has no city field.
 */
const ofBranches = {
  lovid: 'BenchBranches',
  bindvariables: ['Home__state'],
  lovwidthclass: 'lcol6',
  lovminwidth: '36em',
}

export default page({
  screen: 'UIUX_ListsBench',
  title: same(title),
  layouts: ['IB', 'MB'],
  development: true,
  definition: screenData({
    nodes: {
      Home: {
        fields: {
          state: field.text({ lovid: 'BenchStates' }),
          branch: field.freeText({ ...ofBranches, returnfields: ['Home__branch', 'Home__city', 'Home__code'] }),
          city: field.text(),
          code: field.text(),
        },
      },
      Visit: {
        list: true,
        fields: {
          branch: field.freeText({ ...ofBranches, returnfields: ['Visit__branch', '', 'Visit__code'] }),
          code: field.text(),
        },
      },
    },
    containers: {
      home: { type: 'FORM', nodes: ['Home'] },
      visits: { type: 'TABLE', nodes: ['Visit'], paginationstyle: 'NONE' },
    },
  }),
  // Ids join node and field with two underscores, as in Home__branch, and must match the
  // definition. The table's cells add the row number: Visit__branch_0 belongs to row 0.
  view: () => (
    <BenchFrame
      title={title}
      hint="The state binds the list of branches. Open the list, or type a branch: “Mysuru Fort” has one match, “Mysuru” has several."
    >
      <Card title={same('One record')}>
        <DropList id="Home__state" label={same('State')} placeholder={same('All states')} />
        <TextField
          id="Home__branch"
          label={same('Branch')}
          data-on-change={lov((lov) => lov.validateLovData('Home__branch', 'home'))}
          end={
            <IconButton
              id="findBranch"
              icon="search"
              label={same('Find a branch')}
              data-on-click={on((app, self) => app.openList(self, 'home'))}
            />
          }
        />
        <TextField id="Home__city" label={same('City')} readonly />
        <TextField id="Home__code" label={same('Code')} readonly />
      </Card>
      <Card title={same('Many records')}>
        <RecordTable
          container="visits"
          caption={same('Branches to visit')}
          columns={[
            {
              heading: same('Branch to visit'),
              cell: (
                <div class="control with-end">
                  <input type="text" id="Visit__branch_0" aria-label={same('Branch to visit')} />
                  <IconButton
                    icon="search"
                    label={same('Find a branch')}
                    data-on-click={on((app, self) => app.openList(self, 'visits'))}
                  />
                </div>
              ),
            },
            { heading: same('Code'), cell: <span id="Visit__code_0" /> },
          ]}
        />
      </Card>
    </BenchFrame>
  ),
})
