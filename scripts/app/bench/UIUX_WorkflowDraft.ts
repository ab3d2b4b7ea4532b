import { screenOps } from '#morvane'
import { stageOps } from './workflow-stage'

screenOps({ load_UIUX_WorkflowDraft: (): void => morvane.wf.loadWorkflowData(), ...stageOps })
