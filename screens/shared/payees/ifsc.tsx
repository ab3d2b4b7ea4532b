/*
 * Draws the IFSC field with the bank and branch belonging to it, and the panel in which a branch
 * is looked up by bank, state, city and branch. The entry's button calls `findIFSC` on the page,
 * and `left` tells the page when the field loses focus. In the panel, opening a list and choosing
 * a row also go to the page, while retrying, confirming and cancelling go to the app's
 * `IfscSearchOps`. `ifscSearchData` describes the four lists, and the pickers find their rows
 * through its names. Bank and branch start hidden inside a status region, so that screen readers
 * can announce them once they appear.
 */
import { type Call, calls, onPage, type Piece, textFields } from '#page'
import type { IfscSearchOps } from '../../../scripts/app/shared/payees/ifsc-search'
import { Button, ButtonBar, Panel, Summary, TextField } from '../../fragments'
import { words } from '../../fragments/words'
import { Picker } from '../controls'
import { ifscTexts as texts } from './texts'

/**
 * For the shared search operations only; what the page itself answers goes through `onPage`.
 */
const on = calls<IfscSearchOps>()

/** The IFSC with the way to its search, and the bank and branch that belong to it. Its script: `IfscField`. */
export const IfscEntry = ({ left }: { left: Call }): Piece => (
  <div class="ifsc-entry">
    <TextField
      id="IfscCodeEnq__ifscCode"
      label={texts.ifsc}
      hint={texts.ifscHint}
      missing={texts.ifscMissing}
      class="in-capitals"
      data-reads="code"
      autocomplete="off"
      spellcheck="false"
      data-on-blur={left}
    />
    <div role="status">
      <Summary
        facts={[
          {
            id: 'IfscCodeEnq__bank_ctrl_grp_div',
            name: texts.bank,
            value: <span id="IfscCodeEnq__bank" />,
            hidden: true,
          },
          {
            id: 'IfscCodeEnq__branch_ctrl_grp_div',
            name: texts.branch,
            value: <span id="IfscCodeEnq__branch" />,
            hidden: true,
          },
        ]}
      />
    </div>
    <Button
      id="findIfsc"
      look="secondary"
      small
      icon="search"
      label={texts.find}
      data-on-click={onPage((page) => page.findIFSC())}
    />
  </div>
)

/**
 * One call serves all four pickers and passes no argument, so it does not say which list is to be
 * fetched again.
 */
const retry = on((app) => app.retryIfscList())
/** Its script: `IfscSearch`. The page's data takes in `ifscSearchData`. */
export const IfscSearchPanel = (): Piece => (
  <Panel name="IFSSearchModal" title={texts.search}>
    <Picker
      id="IfscCodeEnq__bankReq_drop"
      openerId="BankInput_ul"
      container="BankPopList"
      text="Details__BankName"
      label={texts.bankName}
      missing={texts.bankMissing}
      open={onPage((page) => page.BankValueClick())}
      choose={onPage((page, self) => page.IFSCBankListClick(self))}
      retry={retry}
    />
    <Picker
      id="StateName_drop"
      openerId="StateInput_ul"
      container="StatePopList"
      text="Details1__StateName"
      label={texts.stateName}
      missing={texts.stateMissing}
      open={onPage((page) => page.StateValueClick())}
      choose={onPage((page, self) => page.IFSCStateListClick(self))}
      retry={retry}
    />
    <Picker
      id="CityName_drop"
      openerId="CityInput_ul"
      container="CityPopList"
      text="Details2__CityName"
      label={texts.cityName}
      missing={texts.cityMissing}
      open={onPage((page) => page.CityValueClick())}
      choose={onPage((page, self) => page.IFSCCityListClick(self))}
      retry={retry}
    />
    <Picker
      id="IfscCodeEnq__branchRqe_drop"
      openerId="BranchInput_ul"
      container="BranchPopList"
      text="Details3__BranchName"
      note="Details3__ifsc"
      label={texts.branchName}
      missing={texts.branchMissing}
      open={onPage((page) => page.BranchValueClick())}
      choose={onPage((page, self) => page.IFSCBranchListClick(self))}
      retry={retry}
    />
    <ButtonBar>
      <Button label={words.confirm} data-on-click={on((app) => app.ifscSearch())} />
      <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.toggleIfscModal())} />
    </ButtonBar>
  </Panel>
)

/**
 * Each list has a node of its own, though all name the interface `IFSCDet`, because a picker
 * addresses its rows by node and field: `Details2__CityName` is the field `CityName` of
 * `Details2`. `Details3` alone has two fields, as the branch picker also shows `Details3__ifsc` as
 * its note. A changed node, field or container name must change in the panel too.
 */
export const ifscSearchData = {
  nodes: {
    Details: { list: true, interface: 'IFSCDet', fields: textFields('BankName') },
    Details1: { list: true, interface: 'IFSCDet', fields: textFields('StateName') },
    Details2: { list: true, interface: 'IFSCDet', fields: textFields('CityName') },
    Details3: { list: true, interface: 'IFSCDet', fields: textFields('BranchName', 'ifsc') },
  },
  containers: {
    BankPopList: { type: 'LIST', nodes: ['Details'], paginationstyle: 'NONE' },
    StatePopList: { type: 'LIST', nodes: ['Details1'], paginationstyle: 'NONE' },
    CityPopList: { type: 'LIST', nodes: ['Details2'], paginationstyle: 'NONE' },
    BranchPopList: { type: 'LIST', nodes: ['Details3'], paginationstyle: 'NONE' },
  },
} as const
