namespace com.stonecrow.vyr.entities.clan;

public partial class WorldWarTurn : Entity
{
    public override int EntityType => 54;

    public Fraction Attacker { get; set; }
    public int ConfederationPercent { get; set; }
    public DateTime Finished { get; set; }
    public Region Region { get; set; }
    public Region RegionFrom { get; set; }
    public int ScoreConfederation { get; set; }
    public int ScoreResistance { get; set; }
    public Fraction Winner { get; set; }
}
