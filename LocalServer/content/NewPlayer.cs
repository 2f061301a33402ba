namespace LocalServer.Content;

/// <summary>What a new player starts with, and what he gets with the welcome when the last step of the guide is done.</summary>
internal sealed record NewPlayer(int Credits, int Gold, Dictionary<int, int> Boosts, string Products, int LastGuideStep, string WelcomeGoods);
