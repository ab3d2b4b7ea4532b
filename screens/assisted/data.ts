/*
 * Defines the records and lists for screens on which a customer hands in a proof. A node names the
 * fields of a record and a container names the node it lists. The larger definitions spread those
 * of the proof first and then add their own; where two share a key, the later one wins.
 */
import { textFields } from '#page'
import { ifscSearchData } from '../shared/payees/ifsc'
import { accountData } from '../shared/requests/data'

/**
 * The const type parameter keeps the literal name: list('IdProof') has nodes of type ['IdProof'],
 * not [string]. `as const` on the objects below cannot narrow what a call returns.
 */
const list = <const Node extends string>(node: Node): { type: 'LIST'; nodes: [Node]; paginationstyle: 'NONE' } => ({
  type: 'LIST',
  nodes: [node],
  paginationstyle: 'NONE',
})

/** The types of a proof and its papers. */
export const proofData = {
  nodes: {
    IdProof: { list: true, fields: textFields('AccNo') },
    AddedDocList: { list: true, fields: textFields('DocName') },
  },
  containers: { IDlist: list('IdProof'), docaddedList: list('AddedDocList') },
} as const

export const withCertificates = {
  nodes: {
    ...proofData.nodes,
    AssistedCertificate: { list: true, fields: textFields('certificate') },
    AddedDocListnew: { list: true, fields: textFields('DocName') },
  },
  containers: {
    ...proofData.containers,
    certificateList: list('AssistedCertificate'),
    docaddedList1: list('AddedDocListnew'),
  },
} as const

export const withAccounts = {
  nodes: { ...proofData.nodes, AccountDtls: { list: true, fields: textFields('AccNo', 'note') } },
  containers: { ...proofData.containers, accountlist: list('AccountDtls') },
} as const
/**
 * The values join node and field with two underscores, so they must follow the names in
 * `withAccounts`.
 */
export const accountRows = { text: 'AccountDtls__AccNo', note: 'AccountDtls__note' }

export const forClosure = {
  nodes: { ...proofData.nodes, ...accountData.nodes, ...ifscSearchData.nodes },
  containers: { ...proofData.containers, ...accountData.containers, ...ifscSearchData.containers },
} as const
