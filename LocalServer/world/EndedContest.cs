namespace LocalServer;

internal enum ContestKind { WarTurn, Cooperative, Tournament }

/// <summary>What is over between many players. The places are those of the profiles that had part in it, the best first.</summary>
internal sealed record EndedContest(ContestKind Kind, int Id, IReadOnlyList<ContestPlace> Places);

internal readonly record struct ContestPlace(int ProfileId, int Place, int Value);
