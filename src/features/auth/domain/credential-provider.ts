export interface Credential {
  /** What the back end trades for its own tokens. */
  token: string;
  email: string | undefined;
}

/** A sign-in SDK of the device. It fails with one of the exceptions of `sign-in-exceptions.ts`. */
export interface CredentialProvider {
  signIn(): Promise<Credential>;
  signOut(): Promise<void>;
}
