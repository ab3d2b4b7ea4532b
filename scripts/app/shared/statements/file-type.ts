export type FileType = 'pdf' | 'xls'

/** iOS gets its spreadsheets in the newer format. */
export const fileTypeOf = (wanted: FileType): FileType | 'xlsx' =>
  wanted === 'xls' && morvane.plugin.deviceType() === 'IOS' ? 'xlsx' : wanted
