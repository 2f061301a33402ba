namespace LocalServer.Content;

/// <summary>What a new player starts with.</summary>
internal sealed record NewPlayer(int Credits, int Gold, Dictionary<int, int> Boosts, string Products);
