/*
 * Lists the upgrade levels for one of Template's two profiles.
 */
namespace com.stonecrow.vyr.entities;

public partial class TemplateProfile : Entity
{
    public override int EntityType => EntityTypes.PROFILE_TEMPLATE;

    public List<UpgradeLevel> Upgrades { get; set; }
}
