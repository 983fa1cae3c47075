/** A mode without rules yet: it stands in no list, and nobody loads it. */
export default { start: [], game: {} } satisfies Partial<ModeModule>
