/*
 * A prototype that adds descriptive texts and small numeric settings to its base class and reports
 * 2 as its entity type.
 */
namespace com.stonecrow.vyr.entities;

public partial class TroopType : Prototype
{
    public override int EntityType => 2;

    public string Contrib { get; set; }
    public string Description { get; set; }
    public string Icon { get; set; }
    public sbyte Level { get; set; }
    public string Name { get; set; }
    public short PauseTime { get; set; }
    public short Power { get; set; }
    public sbyte Rank { get; set; }
    public string Units { get; set; }
}
