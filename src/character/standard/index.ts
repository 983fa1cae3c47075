export default { connect: true } satisfies Partial<CharacterPack>
