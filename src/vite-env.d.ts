interface ImportMetaEnv {
  /** Texts given when the application is built; they replace values of its flavour. */
  readonly BUILD_DEFINITIONS: Readonly<Record<string, string | undefined>>;
}
