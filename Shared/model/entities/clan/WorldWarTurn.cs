namespace com.stonecrow.vyr.entities.clan;

/// <summary>A turn of the war between the factions over a region.</summary>
public partial class WorldWarTurn : Entity
{
    public override int EntityType => EntityTypes.WORLD_WAR_TURN;

    public Region Region { get; set; }
    public Region RegionFrom { get; set; }
    public int ScoreConfederation { get; set; }
    public int ScoreResistance { get; set; }
    public DateTime Finished { get; set; }
    public Fraction Attacker { get; set; }
    public int ConfederationPercent { get; set; }
    public Fraction Winner { get; set; }
}
