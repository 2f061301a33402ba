/*
 * Forms a chain of experience levels through Next, so code walking it must stop at null.
 */
namespace com.stonecrow.vyr.entities;

public partial class ProfileLevel : Entity
{
    public override int EntityType => 30;

    public int GiveGold { get; set; }
    public List<Entity> GiveItems { get; set; }
    public ProfileLevel Next { get; set; }
    public Rank Rank { get; set; }
    public int Xp { get; set; }
}
