/**
 * Types only the part of des.js that the PIN block needs: triple DES, fed by `update`.
 */
declare module 'des.js' {
  interface Cipher {
    readonly update: (bytes: ArrayLike<number>) => number[]
  }
  interface Options {
    readonly type: 'encrypt' | 'decrypt'
    readonly key: ArrayLike<number>
  }
  const des: { readonly EDE: { readonly create: (options: Options) => Cipher } }
  export default des
}
