/*
 * Describes a band of war points by minimum and maximum, with its texts and icon.
 */
namespace com.stonecrow.vyr.entities;

public partial class WarPointsInfo : Entity
{
    public override int EntityType => 142;

    public string Desc { get; set; }
    public string Hint { get; set; }
    public string Icon { get; set; }
    public int ValueMax { get; set; }
    public int ValueMin { get; set; }
}
