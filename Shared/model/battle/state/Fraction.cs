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
    public int IncomeScBase { get; set; }
    public sbyte IncomeScDecr { get; set; }
    public int IncomeHqBase { get; set; }
    public int IncomeHqInc { get; set; }
    public int SupplyLimit { get; set; }
    public int HqRadius { get; set; }
    public sbyte HqUnitsBase { get; set; }
    public sbyte HqUnitsInc { get; set; }
    public int ConstrRadius { get; set; }
    public int RegenerationDelay { get; set; }
    public int ShieldFogRadius { get; set; }
    public int ShieldFogBonus { get; set; }
    public short ShieldFogActEnergy { get; set; }
    public int GaiInterval { get; set; }
    public int RepairHpPerTick { get; set; }
    public sbyte FlightAccelerateLen { get; set; }
    public sbyte JumpVelocity { get; set; }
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
    public sbyte RocketLife { get; set; }
    public sbyte BomberMult { get; set; }
    public sbyte BomberStraight { get; set; }
    public sbyte FighterStraight { get; set; }
    public int FighterBoomDist { get; set; }
    public int SiegeHp { get; set; }
    public sbyte PsionicAttackEnergy { get; set; }
    public short RepairDelay { get; set; }
    public sbyte FighterMinEnergy { get; set; }
    public sbyte JumpDelay { get; set; }
    public sbyte ChestRadius { get; set; }
    public sbyte ConstrAcc { get; set; }
    public short RepairAcc { get; set; }
    public int DeployPoints { get; set; }
    public int DeployConstrTime { get; set; }
    public int DeployActiveTime { get; set; }
    public sbyte BlindEffect { get; set; }
    public short BlindTime { get; set; }
    public short ForestFireDistDrop { get; set; }
    public sbyte ForestSightDrop { get; set; }
    public short UnderwaterDmg { get; set; }
    public short FlagAttackRadius { get; set; }
    public short FlagAttackBonus { get; set; }
    public short NuclearDetectDelay { get; set; }
    public short NuclearFlightTime { get; set; }
    public sbyte WarnRadius { get; set; }
    public short UpgInfCount { get; set; }
    public short UpgVeh1Count { get; set; }
    public short UpgVeh2Count { get; set; }
    public short UpgAviaCount { get; set; }
    public short UpgNavCount { get; set; }
    public short UpgBld1Count { get; set; }
    public short UpgBld2Count { get; set; }
    public short UpgBld3Count { get; set; }
    public short DeployRes { get; set; }
    public short ContainerCaptureTime { get; set; }
    public sbyte ForestSpeedDecr { get; set; }
    public QuestDescription RootQuest { get; set; }
}
