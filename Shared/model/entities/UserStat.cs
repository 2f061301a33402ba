/*
 * Names a user statistic; its identity comes from Entity.
 */
namespace com.stonecrow.vyr.entities;

public partial class UserStat : Entity
{
    public override int EntityType => 27;

    public string Name { get; set; }
}
