/*
 * Publishes the sandbox path for e-mandates as a system parameter.
 */
import { systemHas } from '../../model/lists'

systemHas({ DEBIT_EMANDATE_URL: '/sandbox/partner/e-mandates' })
