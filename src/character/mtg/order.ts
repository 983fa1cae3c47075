export default { order: { character: ['mtg_jiding', 'mtg_jiesi', 'mtg_lilianna'] } } satisfies Order
