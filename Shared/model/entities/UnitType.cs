/*
 * Defines a kind of unit: price, training time, life, transport, looks and side. What the unit can
 * do lies one level down, in the UnitStateType objects of States, which in turn list weapons.
 * UpgradeUnit.Owner and QueueElement.UnType point here.
 */
namespace com.stonecrow.vyr.entities;

public partial class UnitType : Prototype
{
    public override int EntityType => 11;

    public short Barracks { get; set; }
    public int Capacity { get; set; }
    public sbyte Category { get; set; }
    public sbyte Cp { get; set; }
    public int Create_count { get; set; }
    public sbyte Cross { get; set; }
    public sbyte DemineRadius { get; set; }
    public sbyte DemineSpeedReduce { get; set; }
    public short DemineTime { get; set; }
    public short Description { get; set; }
    public int Explain_In { get; set; }
    public int FacadeId1 { get; set; }
    public int FacadeId2 { get; set; }
    public int FacadeId3 { get; set; }
    public int FacadeId4 { get; set; }
    /// <summary>
    /// Separate from UnitStateType.Flags; the bit constants there are declared for that class's own
    /// property.
    /// </summary>
    public sbyte Flags { get; set; }
    public Fraction Fraction { get; set; }
    public int Group { get; set; }
    public string Guide_tips { get; set; }
    public int Label_In { get; set; }
    public short Life { get; set; }
    public int LoadRadius { get; set; }
    public string ModelName { get; set; }
    public string Model_texture { get; set; }
    /// <summary>
    /// Name, NameLong and Description are numbers here, unlike the string names of other entities,
    /// so they cannot be shown as text directly.
    /// </summary>
    public short Name { get; set; }
    public short NameLong { get; set; }
    public sbyte Order { get; set; }
    public int Price { get; set; }
    public int Price_melee { get; set; }
    public int Quest { get; set; }
    public int RankPvp { get; set; }
    public int Score { get; set; }
    public int Score_melee { get; set; }
    public int Skin_id { get; set; }
    public sbyte Spec { get; set; }
    public List<UnitStateType> States { get; set; }
    public sbyte TickFromSpec { get; set; }
    public sbyte TickToSpec { get; set; }
    public int TimeTrain { get; set; }
    /// <summary>
    /// Stored apart from TimeTrain; setting either leaves the other unchanged.
    /// </summary>
    public int TimeTrainInit { get; set; }
    public bool Torpedo { get; set; }
    public int Transport_radius { get; set; }
    public sbyte Type { get; set; }
    public int Upkeep { get; set; }
    public sbyte WeaponPriority { get; set; }
    public int Weight { get; set; }
}
