export default { translate: { zhenfa: '阵法' } } satisfies Partial<CardPack>
