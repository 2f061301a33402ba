namespace com.stonecrow.vyr.scenes.battle;

public static class ClientBattleHelper
{
    public static bool IsHaveAlliedPlayers() => throw Unbuilt.Yet;
    public static bool IsHaveOtherPlayers() => throw Unbuilt.Yet;
    public static bool IsSingleOrDoubleTeam() => throw Unbuilt.Yet;
    public static bool IsHaveAlliedIdle() => throw Unbuilt.Yet;
    public static bool IsHaveAlliedHQDestroyed() => throw Unbuilt.Yet;
    public static bool IsLessThan10Minutes() => throw Unbuilt.Yet;
    public static bool IsShowChat(bool needAllied) => throw Unbuilt.Yet;
    public static bool NeedShowBattleDetail() => throw Unbuilt.Yet;
}
