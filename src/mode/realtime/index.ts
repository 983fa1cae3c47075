/** An empty mode that is not listed and never loaded. */
export default { start: [], game: {} } satisfies Partial<ModeModule>
