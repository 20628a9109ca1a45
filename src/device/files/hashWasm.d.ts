/** The package's main file holds some thirty digests; this one only the digest that storage asks for. */
declare module 'hash-wasm/dist/md5.umd.min' {
  export { createMD5 } from 'hash-wasm';
}
