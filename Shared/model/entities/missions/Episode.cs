/*
 * Groups missions under a fraction and a region. Available is an int and not a bool, so it must be
 * compared with a number.
 */
namespace com.stonecrow.vyr.entities;

public partial class Episode : Entity
{
    public override int EntityType => EntityTypes.EPISODE;

    public int Available { get; set; }
    public Fraction Fraction { get; set; }
    public string Name { get; set; }
    public Region Region { get; set; }
    public List<MissionDescription> Missions { get; set; }
    public int Domination { get; set; }
}
