/** The charting kit, with all that turns a description into its options. */
export { draw } from '../../charts/kit/draw'
