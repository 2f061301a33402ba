/*
 * Snapshot of one side's economy, buildings and units, kept as plain numbers apart from the live
 * battle objects.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class CRCInfoSide : StoneCrowSerializable
{
    public int Bucount { get; set; }
    /// <summary>
    /// Every slot has its own object from the start, so entries can be overwritten in place. The
    /// array doesn't grow: check an index against its Length. Units works the same way.
    /// </summary>
    public CRCInfoBuilding[] Buildings { get; set; } = [new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new()];
    public int Cp { get; set; }
    public int Cptotal { get; set; }
    public int Endemand { get; set; }
    public int Ensupply { get; set; }
    public int Gold { get; set; }
    public int Id { get; set; }
    public int Idee { get; set; }
    public int Income { get; set; }
    public int Uncount { get; set; }
    public CRCInfoUnit[] Units { get; set; } = [new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new(), new()];
}
