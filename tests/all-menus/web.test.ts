/*
 * Starts the resident walks on the web layout, with two lists joined as outOfReach.
 */
import { residentWalks } from './resident'

const afterChoosingACard = ['CardLimit', 'CardUpgrade', 'InstantPin', 'ModifyPin']
const forTablets = ['ChequeServicesMenu', 'DSBMenu', 'FRSregistration']

residentWalks('the site', { layout: 'web', outOfReach: [...afterChoosingACard, ...forTablets] })
