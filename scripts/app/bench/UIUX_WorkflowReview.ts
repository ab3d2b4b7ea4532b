import { screenOps } from '#morvane'
import { stageOps } from './workflow-stage'

screenOps({ load_UIUX_WorkflowReview: (): void => morvane.wf.loadWorkflowData(), ...stageOps })
