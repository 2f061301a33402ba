namespace com.stonecrow.vyr.entities;

/// <summary>The name and picture of a level.</summary>
public partial class Rank : Entity
{
    public override int EntityType => EntityTypes.RANK;

    public string Name { get; set; }
    public string Icon { get; set; }
}
