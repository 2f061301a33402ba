namespace com.stonecrow.vyr.scenes.battle;

public static class BattleInitializeHelper
{
    public static void Initialize(NetworkAddress address, int battleId, string battleSessionId, BattleMissionDescription battleDescription, PlayerIdentifier identifier,
        long startTime, bool isLogoutToLogonScene, long sendRequestTime, bool isBypassingMainServer, bool isFastResumptionEnabled, int attemptsCount) => throw Unbuilt.Yet;
    public static void InitializeWithoutServerPvE(BattleMissionDescription battleDescription, bool isFirstMission, bool isLogoutToLogonScene) => throw Unbuilt.Yet;
    public static void InitializeReplay(PublicBattleResults battleResults, ClientByteBuffer replayBuffer, long sendRequestTime) => throw Unbuilt.Yet;
}
