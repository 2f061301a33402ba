namespace LocalServer;

internal enum ContestKind { WarTurn, Cooperative, Tournament }

/// <summary>What is over between many players.</summary>
/// <param name="Places">Of the profiles that had part in it, the best first.</param>
/// <param name="Clans">The best first. Only tournaments compare them.</param>
internal sealed record EndedContest(ContestKind Kind, int Id, IReadOnlyList<ContestPlace> Places, params IReadOnlyList<int> Clans);

internal readonly record struct ContestPlace(int ProfileId, int Place, int Value);
