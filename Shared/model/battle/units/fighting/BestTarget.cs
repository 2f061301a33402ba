namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The best enemy unit of a search so far. Standing ones go before moving ones, then counts the rank, then the
/// nearest beyond the least radius; with areaCover the score of the surroundings decides. On a tie the first stays.
/// </summary>
internal struct BestTarget(int radius, int minRadius, bool areaCover)
{
    /// <summary>The rank after those of the armour classes.</summary>
    public const int WorstRank = 3;

    private int bestRank = WorstRank;
    private bool bestMoving = true;
    private int bestDistance = radius + 1;

    public Unit Unit { get; private set; }

    public int Score { get; private set; } = -999999;

    /// <summary>Whether the distance alone rules a candidate out.</summary>
    public readonly bool isOutOfReach(int distance) =>
        distance > radius || (distance < minRadius && Unit != null && bestDistance >= minRadius);

    public readonly bool isBeatenBy(Unit candidate, int rank, int score, int distance)
    {
        if (areaCover)
        {
            return Unit == null || score > Score || (bestDistance < minRadius && distance > bestDistance);
        }

        if (candidate.Moving != bestMoving)
        {
            return bestMoving;
        }

        if (rank != bestRank)
        {
            return rank < bestRank;
        }

        return bestDistance < minRadius ? distance > bestDistance : distance >= minRadius && distance < bestDistance;
    }

    public void take(Unit candidate, int rank, int score, int distance)
    {
        Unit = candidate;
        Score = score;
        bestRank = rank;
        bestMoving = candidate.Moving;
        bestDistance = distance;
    }
}
