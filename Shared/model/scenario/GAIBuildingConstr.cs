/*
 * Plan entry for a new building, with type, cell and angle; GAIBuildingsBase.init indexes these
 * entries by Id.
 */
namespace com.stonecrow.vyr.entities.gai;

public partial class GAIBuildingConstr : GAIBuilding
{
    public override int EntityType => 1011;
    public override sbyte Btype => GAI_BUILDING_CONSTR;

    public short Angle { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
