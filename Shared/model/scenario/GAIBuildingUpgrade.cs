/*
 * Plan entry for an upgrade, which needs only the inherited Id, Tick and Level.
 */
namespace com.stonecrow.vyr.entities.gai;

public partial class GAIBuildingUpgrade : GAIBuilding
{
    public override int EntityType => 1012;
    public override sbyte Btype => GAI_BUILDING_UPGRADE;
}
