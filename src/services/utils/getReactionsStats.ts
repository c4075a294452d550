type Voter = { votes?: { votedType?: { voteType?: string; reactions?: unknown[] | null } | null }[] | null }

/** Counts reactions on a wishlist item: 0 all, 1 likes, 2 dislikes. */
export const getReactionsStats = (voters: Voter[] | null | undefined, mode = 0) => {
  const votes = (voters ?? []).flatMap(voter => voter.votes ?? [])
  const likes = votes.filter(({ votedType }) => votedType?.voteType === 'LIKE')
  const dislikes = votes.filter(({ votedType }) => votedType?.voteType === 'DISLIKE')
  if (mode === 1) return likes.length
  if (mode === 2) return dislikes.length
  return mode === 0
    ? [...likes, ...dislikes].reduce((sum, { votedType }) => sum + (votedType?.reactions?.length ?? 0), 0)
    : 0
}
