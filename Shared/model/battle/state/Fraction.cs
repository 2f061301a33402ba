namespace com.stonecrow.vyr.entities;

/// <summary>A faction with the battle parameters that its sides start from.</summary>
[TextFields(nameof(Name))]
public partial class Fraction : Entity
{
    public const int CONFEDERATION_ID = 1;
    public const int RESISTANCE_ID = 2;
    public const int EVOLVERS_ID = 3;

    public override int EntityType => EntityTypes.FRACTION;

    public string Name { get; set; }

    /// <summary>How far from the headquarters construction yards may stand, in cells.</summary>
    public int HqRadius { get; set; }

    /// <summary>How far from a construction yard other buildings may stand, in cells.</summary>
    public int ConstrRadius { get; set; }

    /// <summary>The command points that headquarters give.</summary>
    public sbyte HqUnitsBase { get; set; }

    /// <summary>How many more each of their upgrades gives.</summary>
    public sbyte HqUnitsInc { get; set; }

    /// <summary>Ticks of any construction while a script lets the side deploy.</summary>
    public int DeployConstrTime { get; set; }

    /// <summary>Ticks for which it may, unless the script says.</summary>
    public int DeployActiveTime { get; set; }

    /// <summary>The gold at the start.</summary>
    public short DeployRes { get; set; }

    /// <summary>Gold that headquarters earn in a minute.</summary>
    public int IncomeHqBase { get; set; }

    /// <summary>How much more with each of their upgrades.</summary>
    public int IncomeHqInc { get; set; }

    /// <summary>Gold that the first supply depot earns in a minute.</summary>
    public int IncomeScBase { get; set; }

    /// <summary>What each further depot earns, in per cent of the one before: more is better.</summary>
    public sbyte IncomeScDecr { get; set; }

    /// <summary>Ticks after a hit until life comes back by itself.</summary>
    public int RegenerationDelay { get; set; }

    /// <summary>Ticks after a hit until a building can be repaired for gold.</summary>
    public short RepairDelay { get; set; }

    /// <summary>Life that such a repair gives in a tick.</summary>
    public int RepairHpPerTick { get; set; }

    /// <summary>Per cent more life that buildings regain by themselves.</summary>
    public short RepairAcc { get; set; }

    /// <summary>How much slower units are in a forest, in ticks for a cell.</summary>
    public sbyte ForestSpeedDecr { get; set; }

    /// <summary>How much less far they see from there, in cells.</summary>
    public sbyte ForestSightDrop { get; set; }

    /// <summary>How much less far a sniper shoots from there, in hundredths of a cell.</summary>
    public short ForestFireDistDrop { get; set; }

    /// <summary>The per cent of an explosion that gets through the surface of the water.</summary>
    public short UnderwaterDmg { get; set; }

    /// <summary>From how far idle units come to the help of one that fights, in cells.</summary>
    public sbyte WarnRadius { get; set; }

    /// <summary>The computer deploys a gun only against units that have so much life together, or a building.</summary>
    public int SiegeHp { get; set; }

    /// <summary>Per cent less damage by units that are blinded.</summary>
    public sbyte BlindEffect { get; set; }

    /// <summary>Ticks for which its smoke grenades blind.</summary>
    public short BlindTime { get; set; }

    /// <summary>Per cent more damage by units near a flag that was taken.</summary>
    public short FlagAttackBonus { get; set; }

    /// <summary>The energy that a psionic spends on an attack.</summary>
    public sbyte PsionicAttackEnergy { get; set; }

    /// <summary>How far a shield, a fog or a rally reaches, in hundredths of a cell.</summary>
    public int ShieldFogRadius { get; set; }

    /// <summary>Per cent less damage to units under a shield, and more by those that rally.</summary>
    public int ShieldFogBonus { get; set; }

    /// <summary>The energy that switching one of them on costs.</summary>
    public short ShieldFogActEnergy { get; set; }

    /// <summary>Ticks for one cell of a jump: less is faster.</summary>
    public sbyte JumpVelocity { get; set; }

    /// <summary>Ticks for which a unit stands before a jump, and again after it.</summary>
    public sbyte JumpDelay { get; set; }

    /// <summary>Ticks of a plane's run-up, and of its landing.</summary>
    public sbyte FlightAccelerateLen { get; set; }

    /// <summary>The per cent of its energy that a fighter needs to be sent out.</summary>
    public sbyte FighterMinEnergy { get; set; }

    /// <summary>From how near a fighter flies straight on past its target, in cells.</summary>
    public sbyte FighterStraight { get; set; }

    /// <summary>How far apart its shots strike the ground, in hundredths of a cell.</summary>
    public int FighterBoomDist { get; set; }

    /// <summary>How far bombers fly straight on before and after a short row of bombs, in cells together.</summary>
    public sbyte BomberStraight { get; set; }

    /// <summary>How far they do so before and after a long one, each in thirtieths of its length.</summary>
    public sbyte BomberMult { get; set; }

    /// <summary>
    /// Where the four planes of an airport stand, in hundredths of a cell from its middle, and where they look, in
    /// degrees.
    /// </summary>
    public int AirfieldDx0 { get; set; }
    public int AirfieldDy0 { get; set; }
    public int AirfieldRot0 { get; set; }
    public int AirfieldDx1 { get; set; }
    public int AirfieldDy1 { get; set; }
    public int AirfieldRot1 { get; set; }
    public int AirfieldDx2 { get; set; }
    public int AirfieldDy2 { get; set; }
    public int AirfieldRot2 { get; set; }
    public int AirfieldDx3 { get; set; }
    public int AirfieldDy3 { get; set; }
    public int AirfieldRot3 { get; set; }

    /// <summary>Ticks that a nuclear missile flies, however far.</summary>
    public short NuclearFlightTime { get; set; }

    /// <summary>How many ticks before the impact of an enemy's the side is warned.</summary>
    public short NuclearDetectDelay { get; set; }

    /// <summary>From how far units take crates and check points, in cells; that of the first side counts for all.</summary>
    public sbyte ChestRadius { get; set; }

    /// <summary>Ticks that they need for a crate.</summary>
    public short ContainerCaptureTime { get; set; }

    // Nothing reads these; they only remain in the format.
    public int SupplyLimit { get; set; }
    public int GaiInterval { get; set; }
    public sbyte RocketLife { get; set; }
    public sbyte ConstrAcc { get; set; }
    public int DeployPoints { get; set; }
    public short FlagAttackRadius { get; set; }
    public short UpgInfCount { get; set; }
    public short UpgVeh1Count { get; set; }
    public short UpgVeh2Count { get; set; }
    public short UpgAviaCount { get; set; }
    public short UpgNavCount { get; set; }
    public short UpgBld1Count { get; set; }
    public short UpgBld2Count { get; set; }
    public short UpgBld3Count { get; set; }
    public QuestDescription RootQuest { get; set; }
}
