/** Returns the visible state of the board. A replay must end with the same state. */
export const describeBoard = (): unknown =>
  Object.entries(lib.posmap).map(([cell, piece]) => {
    if (!('hp' in piece)) return { cell, colour: piece.dataset.obscolor }
    const { name, hp, maxHp, node } = piece
    const cards = _status.video ? Number(node.count.textContent) : piece.countCards('h')
    return { name, cell, hp, maxHp, cards, mark: node.identity.textContent, worn: get.cardsInfo(piece.getCards('ej')).map(String) }
  })
