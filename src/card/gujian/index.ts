export default { cardType: { food: 0.3 }, translate: { food: '食物' } } satisfies Partial<CardPack>
