namespace com.stonecrow.vyr.scenes.battle.entities;

[Flags]
public enum ClientUnitStates
{
    None = 0,
    Active = 1 << 1,
    PreDead = 1 << 2,
    Dead = 1 << 3,
    Erased = 1 << 4,
    Unpooled = 1 << 5,
    Pooled = 1 << 6,
    Defunct = Erased | Unpooled | Pooled,
    CameraInvisible = 1 << 8,
    FogInvisible = 1 << 9,

    /// <summary>The model has been neither shown nor hidden in this life.</summary>
    VisibilityUndefined = 1 << 12,
    NeedSetVisibility = 1 << 13,

    /// <summary>The model is switched off.</summary>
    FullInvisible = 1 << 14,

    /// <summary>It does anything but stand.</summary>
    Processing = 1 << 15,
    SpecialMode = 1 << 16,

    /// <summary>The special mode is a siege mode.</summary>
    UserSpecialMode = 1 << 17,

    /// <summary>An amphibian on the surface that isn't its own.</summary>
    OutlanderMode = 1 << 18,
    ShieldEmit = 1 << 19,
    UnderShield = 1 << 20,
    FoggerEmit = 1 << 21,

    /// <summary>One of its weapons has a target.</summary>
    Targeted = 1 << 22,
    Selected = 1 << 23,
    InForest = 1 << 24,
    BuffEmit = 1 << 25,
    UnderBuff = 1 << 26,
}

[Flags]
public enum ClientUnitStyles { None = 0, IsBadModel = 1, Amphibian = 2 }

public enum ClientUnitProcessState : byte { None, Creating, Training, Idle, Moving, Jumping, MineLaying, TranslateToSpec, TranslateFromSpec, Dying }

public enum ClientUnitTaskType
{
    Undefined = -1, None, Patrol, Defend, HoldPosition, Hide, Bombard, Mining, Demining, DontShoot, Loading, TransportLoad, TransportUnLoad,
}

/// <summary>What the fog lets the own alliance see of a unit.</summary>
public enum ClientUnitVisibleState : sbyte { Undefined = -1, Invisible, Hidden, Visible, Detected }

/// <summary>How a unit is coloured.</summary>
public enum ClientUnitVisibleType : sbyte { Undefined = -1, Visible, Hidden, HiddenInForest, Detected, DetectedInForest }

/// <summary>What the menu over a unit shows.</summary>
[Flags]
public enum ClientUnitIndicators : byte
{
    None = 0, Selected = 1, HealthBar = 2, EnergyBar = 4, GroupIcon = 8, TaskIcon = 16, HideIcon = 32, TransportBar = 64, Buff = 128,
}

/// <summary>The abilities of a unit's state, bit for bit as in its record.</summary>
[Flags]
public enum ClientUnitStateSpecType
{
    Movable = 1 << 0,
    Patrol = 1 << 1,
    Bombard = 1 << 2,
    Bomber = 1 << 3,
    ToSiege = 1 << 4,
    FromSiege = 1 << 5,
    ToShield = 1 << 6,
    FromShield = 1 << 7,
    ToFog = 1 << 8,
    FromFog = 1 << 9,
    Defend = 1 << 10,
    PsiAttack = 1 << 11,
    MineGround = 1 << 12,
    MineBuilding = 1 << 13,
    FighterGuard = 1 << 14,
    AircraftRebase = 1 << 15,
    HoldPosition = 1 << 16,
    Hide = 1 << 17,
    Unhide = 1 << 18,
    DemineGround = 1 << 19,
    DontShoot = 1 << 20,
    CanShoot = 1 << 21,
    TakePositions = 1 << 22,
    SameSpeed = 1 << 23,
    Load = 1 << 24,
    UnLoad = 1 << 25,
    CanLoaded = 1 << 26,
    ToBuff = 1 << 27,
    FromBuff = 1 << 28,
    Stop = 1 << 30,
}

public static class ClientUnitStateSpecTypeEx
{
    public const ClientUnitStateSpecType Undefined = (ClientUnitStateSpecType)(-1);
    public const ClientUnitStateSpecType All = (ClientUnitStateSpecType)((1 << 29) - 1) | ClientUnitStateSpecType.Stop;
}
