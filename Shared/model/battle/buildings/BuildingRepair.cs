/*
 * Carries an Hp value and a tick as plain serializable data.
 */
namespace com.stonecrow.vyr.entities;

public partial class BuildingRepair : StoneCrowSerializable
{
    public int Hp { get; set; }
    public int Tick { get; set; }
}
