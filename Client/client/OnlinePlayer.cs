namespace com.stonecrow.vyr.client.utils;

/// <summary>Tells the game server's datagrams who is online, and in which scene.</summary>
public sealed class OnlinePlayer : IHeartBeatSource
{
    public int? ProfileId => ClientContext.ActiveProfile?.Profile?.Id;

    public string Scene => ApplicationUtils.CurScene.ToString();

    public NetworkAddress ServerAddress => ClientMainContext.ServerAddress;
}
