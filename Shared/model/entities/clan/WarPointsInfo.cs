/*
 * Gives a span of points its description, hint and icon. Nothing here checks that ValueMin is
 * below ValueMax.
 */
namespace com.stonecrow.vyr.entities;

public partial class WarPointsInfo : Entity
{
    public override int EntityType => EntityTypes.WAR_POINTS_INFO;

    public int ValueMin { get; set; }
    public int ValueMax { get; set; }
    public string Desc { get; set; }
    public string Hint { get; set; }
    public string Icon { get; set; }
}
