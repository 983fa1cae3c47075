export default { connect: true } satisfies Partial<CardPack>
