/*
 * Holds the record shape, the container and the list that the three request status screens share.
 * Each screen builds its definition from `caseNode` and `caseContainer`, then renders `CaseList`
 * with the same container name.
 */
import { type Call, type Piece, same, textFields } from '#page'
import { Card, RecordList, Status } from '../fragments'
import { Awaited } from '../shared/controls'
import { texts } from './texts'

/**
 * The list shows these through ids such as `cs__sts_0`, made of the node, the field and the row,
 * so a field renamed here must be renamed there too.
 */
const fields = textFields('id', 'ctgry', 'subSubCtgry', 'sts', 'opnDt', 'description', 'account')
/**
 * The interface is a parameter because the screens get the same kind of record from different
 * ones.
 */
export const caseNode = (ownInterface: string) => ({ cs: { list: true, interface: ownInterface, fields } }) as const
export const caseContainer = { type: 'LIST', nodes: ['cs'], paginationstyle: 'NONE' } as const

/**
 * `container` must be a key of the screen's definition.
 */
interface CaseListProps {
  container: string
  retry: Call
  /** Stands at the end of every request. */
  action?: Piece
}
/** Its script: `StatusList`. */
export const CaseList = ({ container, retry, action }: CaseListProps): Piece => (
  <Card>
    <Awaited id="BankStmntRowtwo_main_div" icon="service" empty={texts.none} retry={retry}>
      <div data-container={container}>
        <RecordList container={container}>
          <div class="tracked">
            <div class="tracked-head">
              <span id="cs__ctgry_0" class="tracked-name" />
              <Status>
                <span id="images_0" />
                <span id="cs__sts_0" />
              </Status>
            </div>
            <p id="cs__subSubCtgry_0" />
            <p id="cs__description_0" class="row-note" />
            <p id="cs__account_0" class="row-note" />
            <p class="row-note">
              <span id="cs__id_0" class="srID" />
              {same(' · ')}
              <span id="cs__opnDt_0" />
            </p>
            {action}
          </div>
        </RecordList>
      </div>
    </Awaited>
  </Card>
)
