namespace com.stonecrow.vyr.entities.clan;

public partial class WorldWarRegion : Entity
{
    public override int EntityType => 86;

    public Fraction Owner { get; set; }
    public Region Region { get; set; }
}
