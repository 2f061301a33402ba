/*
 * Holds the common base of the view classes and an attribute that describes a component by groups,
 * subgroup, type and flags. Groups and flags are bit sets that can be combined, while subgroup and
 * type each take a single value.
 */
namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>The base of the battle's view classes.</summary>
public class StagehandUsageCheckable : SceneComponent;

/// <summary>Says on which models a component belongs, and beside which others.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class ComponentUsageCheckerAttribute(ComponentUsageGroups groups, ComponentUsageSubgroup subgroup, ComponentUsageType type, ComponentUsageFlags flags)
    : Attribute
{
    public ComponentUsageGroups Groups { get; set; } = groups;
    public ComponentUsageSubgroup Subgroup { get; set; } = subgroup;
    public ComponentUsageType Type { get; set; } = type;
    public ComponentUsageFlags Flags { get; set; } = flags;
}

/// <summary>
/// Each named group has a bit of its own, so a new one needs an unused power of two. Any sets all
/// 31 lower bits and so already includes it.
/// </summary>
[Flags]
public enum ComponentUsageGroups
{
    Unit = 1, Building = 2, BuildingGround = 4, BuildingTrainer = 8, Bullet = 16, BonusBox = 32, Flag = 64, Mine = 128, CheckPoint = 256,
    Flash = 4096, FlashCreator = 8192, Mark = 16384, Any = int.MaxValue,
}

public enum ComponentUsageSubgroup { Common, Weapon, MoveEngine, DeminingEngine, FlashEffector, SoundEffector, Flash }

/// <summary>
/// Numbered by position from 0, so a member put in the middle shifts the values of those after it.
/// </summary>
public enum ComponentUsageType
{
    Common, Weapon, Animation, MoveEngineHorz, MoveEngineVert, MoveEngineOrientation, MoveEngineCameraVisible, DeminingEngine,
    FlashEffectorMove, FlashEffectorJump, FlashEffectorDeath, FlashEffectorSuperWeapon,
    SoundEffectorMove, SoundEffectorSpecMode, SoundEffectorDeath, SoundEffectorBuilding, FlashItem, FlashShield, Explosion,
}

/// <summary>
/// All is the sum of the three permissions, 1 + 2 + 4, and has to grow with a new one.
/// </summary>
[Flags]
public enum ComponentUsageFlags { None = 0, AllowMultiple = 1, AllowSameUsageType = 2, AllowDifferentUsageTypes = 4, All = 7 }
