/** What a person sees in each cell: a replay must end on the same. */
export const boardNow = (): unknown =>
  Object.entries(lib.posmap).map(([cell, piece]) => {
    if (!('hp' in piece)) return { cell, colour: piece.dataset.obscolor }
    const { name, hp, maxHp, node } = piece
    const cards = _status.video ? Number(node.count.textContent) : piece.countCards('h')
    return { name, cell, hp, maxHp, cards, mark: node.identity.textContent, worn: get.cardsInfo(piece.getCards('ej')).map(String) }
  })
