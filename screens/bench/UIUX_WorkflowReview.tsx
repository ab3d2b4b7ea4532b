/*
 * Makes the page of the Review stage with the shared stagePage.
 */
import { stagePage } from './workflow-stage'

export default stagePage('UIUX_WorkflowReview', 'Review')
