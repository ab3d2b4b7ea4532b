/** What both stages of the bench's workflow do. */
async function leaveAfter(saving: Promise<string>): Promise<void> {
  const status = await saving
  if (status === 'success') morvane.util.launchScreen('UIUX_WorkflowBench')
  else morvane.data.setElemValue('stageStatus', `Not saved: ${status}`)
}

export const stageOps = {
  submitStage: (): void => void leaveAfter(morvane.wf.persistWFStage('submit')),
  updateStage: (): void => void leaveAfter(morvane.wf.updateWFStage('update')),
}
export type StageOps = typeof stageOps
