namespace com.stonecrow.vyr.scenes.battle;

public static partial class ClientBattleContext
{
    public static void Clear(bool isReplay = false)
    {
    }

    public static ClientBattlePlayer? FindPlayerBySideId(ClientBattleDescription? description, int sideId) => throw Unbuilt.Yet;
    public static PublicProfile? FindProfile(ClientBattleDescription? description, int profileId) => throw Unbuilt.Yet;
    public static PublicProfile? FindProfileBySideId(ClientBattleDescription? description, int sideId) => throw Unbuilt.Yet;
}
