namespace com.stonecrow.vyr.scenes.battle;

public enum BattleState { None, WaitRun, Run, Finish, Stop }

public enum ClientBattlePlayersType { PvE, PvP }

/// <summary>What the model of a battle starts from.</summary>
public sealed class InitializationBattleInfo
{
    public Battle Battle = null!;

    /// <summary>The mission's script, where the battle doesn't bring it along.</summary>
    public string? GaiContent = "";

    /// <summary>The side that is played or watched.</summary>
    public int SideId = -1;

    /// <summary>A mission that the client runs and the server follows.</summary>
    public bool IsHalfControlled;

    public int ReproductionLastTick = -1;
    public int ProfileGold, ProfileCredits;

    /// <summary>The highest number that the own side has given an order to build.</summary>
    public int RequestId;
}

/// <summary>What the map of a battle is built from.</summary>
public sealed class InitializationBattleMapInfo
{
    public string? MapPrefabFilename, MinimapTextureFilename;

    /// <summary>Degrees, in steps of 90.</summary>
    public int MapRotation;

    public ClientBattleDifficulty Difficulty;

    // Only for a battle that is put together from a map's files.
    public string? WalkableMapFilename, GaiFilename;
    public Dictionary<int, string> BehaviorTreeNames = [];
    public Dictionary<int, TextAsset> SideFractions = [];
    public Dictionary<int, int> SideAlliances = [];
}

/// <summary>A building that was ordered and that the model hasn't confirmed yet.</summary>
public readonly record struct NotApprovedBuildingInfo(BuildingType Prototype, ClientBuildingGround BuildingGround);

public sealed class ClientBattleStatistics
{
    /// <summary>When the player asked for the battle.</summary>
    public long TimeInitiationBattle { get; set; }

    public long TimeStartBattleInitialize { get; set; }

    public UIBattleStatistics UIBattleStatistics { get; } = new();

    public BattleEntityIndex BattleEntityIndexes { get; } = new();
}

/// <summary>Serial numbers for the names of view objects: reading one uses it up. Each is read by one thread only.</summary>
public sealed class BattleEntityIndex
{
    public int UnitIndex => field++;
    public int MineIndex => field++;
    public long BulletIndex => field++;
    public int BuildingIndex => field++;
    public int FlagIndex => field++;
}

/// <summary>A battle can't be loaded.</summary>
public sealed class BattleStarterException(string message, ClientEventPairList? parameters = null, Exception? inner = null)
    : SCException(message, parameters, inner)
{
    public BattleStarterException(string message, Exception inner) : this(message, null, inner)
    {
    }
}
