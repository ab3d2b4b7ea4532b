/*
 * Describes, for development, the value lists, interfaces and workflow that the benches use. The
 * lists inside an entry run in parallel: in BenchBranches the third column is CODE, with the title
 * 'Code' and the filter 'N'. A column added in the middle therefore needs a value at the same
 * place in each of them. In the nodes of BenchInstalments some lists stop before the last field,
 * so inserting a field early on shifts what the later values belong to.
 */
import { feature } from '#page'

/**
 * Builds the `dtypes` list for columns that are all strings: `texts(3)` gives ['String', 'String',
 * 'String']. The count must match the number of `columns` beside it, as nothing here compares the
 * two. A count of 0 gives an empty list.
 */
const texts = (count: number): string[] => Array.from({ length: count }, () => 'String')

/** What the developers' benches ask of the sandbox bank. */
export default feature({
  development: true,
  lovs: {
    BenchStates: { columns: ['NAME', 'CODE'], dtypes: texts(2), sessionRequired: 'N' },
    BenchBranches: {
      columns: ['BRANCH', 'CITY', 'CODE'],
      titles: ['Branch', 'City', 'Code'],
      dtypes: texts(3),
      filters: ['Y', 'Y', 'N'],
      querybydefault: 'Y',
      sessionRequired: 'N',
    },
  },
  interfaces: {
    BenchNote: { offlinesupport: 'Y' },
    BenchInstalments: {
      servicetype: 'ISO8583',
      dateformat: 'yyyy-MM-dd',
      nodes: [
        {
          name: 'Message_Req',
          fields: ['F4', 'F47', 'F48'],
          dtyp: ['NUMBER', 'STRING', 'STRING'],
          cents: ['Y'],
          lentyp: ['V', 'F', 'V'],
          minlen: ['', '8'],
        },
        {
          name: 'Plan',
          fields: ['shop', 'months', 'day'],
          dtyp: ['STRING', 'INTEGER', 'DATE'],
          minlen: ['12', '2', '4'],
          pad: ['R', 'L'],
          padchar: ['SPACE', 'ZERO'],
        },
        {
          name: 'Instalment',
          fields: ['due', 'amount', 'note'],
          dtyp: ['DATE', 'NUMBER', 'STRING'],
          pattern: ['yyMMdd'],
          cents: ['N', 'Y'],
          lentyp: ['F', 'F', 'V'],
          minlen: ['6', '12'],
        },
      ],
    },
  },
  workflows: {
    BenchNote: [
      { stageid: 'DRAFT', screenid: 'UIUX_WorkflowDraft', seqno: 1 },
      { stageid: 'REVIEW', screenid: 'UIUX_WorkflowReview', seqno: 2 },
    ],
  },
})
