/*
 * Defines the vocabulary that a building uses for its condition, for what floats above it and for
 * the changes it reports. The two larger flag sets are combined and tested bit by bit, while the
 * plain enums hold one value at a time.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>
/// Each named state but None and Defunct has a bit of its own, so they can add up: a finished
/// building with low power has 1 + 256 = 257.
/// </summary>
[Flags]
public enum ClientBuildingStates
{
    None = 0,

    /// <summary>The construction is finished.</summary>
    Active = 1,
    Destructed = 2,
    Erased = 4,
    Unpooled = 8,
    Pooled = 16,
    LowPower = 256,
    Disconnected = 512,
    Repairing = 1024,
    UnitTraining = 2048,
    UnitTrainingDisable = 4096,

    /// <summary>Trained units wait to be taken out of the building.</summary>
    UnitLeaving = 8192,
    RallyPointIsSet = 16384,

    /// <summary>It is being built or upgraded, or is dying.</summary>
    Processing = 32768,
    ProcessPaused = 65536,
    Selected = 131072,
    SuperWeaponReady = 262144,
    SuperWeaponShooting = 524288,
    CellOccupied = 1048576,
    /// <summary>
    /// A mask, 4 + 8 + 16 = 28, for asking about three states at once.
    /// </summary>
    Defunct = Erased | Unpooled | Pooled,
}

[Flags]
public enum ClientBuildingIndicators
{
    None = 0,
    Selected = 1,
    HealthBar = 4,
    UnitTrainingBar = 16,
    ConstructingIcon = 32,
    RepairingIcon = 64,
    UpgradingIcon = 128,
    LowPowerIcon = 256,
    DisconnectedIcon = 512,
}

[Flags]
public enum ClientBuildingStyles { None = 0, IsBadModel = 1 }

public enum ClientBuildingProcessState : byte { None, Constructing, Upgrading, Destructing }

/// <summary>
/// The default value 0 means Invisible, not Undefined.
/// </summary>
public enum ClientBuildingVisibleState : sbyte { Undefined = -1, Invisible, Fogged, Visible }

public enum ClientBuildingChanges : byte { States, RallyPoint, TrainingQueue, Death }

public enum ClientBuildingDestroyType { Normal, Remove, RemoveSilent }

public enum BuildingConstructionStyle : sbyte { Instantly, Deploy, Normal }

public enum PlayAnimationWorkLoopCondition : byte { Never, Always, HaveEnergy, UnitTraining, BeforeAttack }

public enum ClientBuildingGroundState : byte { Start = 1, Wait, Loop, End, Destructed, Fade }

public enum ClientBuildingGroundWorkState { Work, Pause, FogPause }
