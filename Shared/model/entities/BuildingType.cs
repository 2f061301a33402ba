/*
 * Describes a building by its size, facades, exits and side, and owns the list of its levels.
 */
namespace com.stonecrow.vyr.entities;

public partial class BuildingType : Prototype
{
    public override int EntityType => 8;

    public sbyte Category { get; set; }
    public short Description { get; set; }
    public sbyte[] Exit { get; set; }
    public int Explain_In { get; set; }
    public int FacadeId1 { get; set; }
    public int FacadeId2 { get; set; }
    public int FacadeId3 { get; set; }
    public Fraction Fraction { get; set; }
    public sbyte H { get; set; }
    public short HCollider { get; set; }
    public int Label_In { get; set; }
    /// <summary>
    /// TypeRules refuses a null or empty list, and Upgrades counts on the first entry when it sets
    /// a silo's Available.
    /// </summary>
    public List<BuildingLevelType> Levels { get; set; }
    public string ModelName { get; set; }
    public short Name { get; set; }
    public sbyte Order { get; set; }
    public int Quest { get; set; }
    public int RecommendNum { get; set; }
    public sbyte TrainAcc { get; set; }
    public int TrainDelay { get; set; }
    /// <summary>
    /// Tied to the id: only a wall may have an id whose last two digits are the wall's number.
    /// </summary>
    public sbyte Type { get; set; }
    public sbyte W { get; set; }
    public short WCollider { get; set; }
}
